using System;
using System.Collections.Generic;
using System.Linq;
using data;
using form;
using Game.Tests.Screens;
using Host.Headless;
using Xunit;
using zorva.framework.form;
using zorva.framework.script;
using zorva.vessa.type;

namespace Game.Tests.Windows;

/// <summary>Somebody reads quickly, and clicks where his hand lies. Nobody who does so with each click elsewhere needs fewer of them.</summary>
public sealed class QuickReaderTest
{
	/// <summary>One event of so many is told.</summary>
	private const int STEP = 9;
	private const int MOST = 60;

	/// <summary>The event in which the boy speaks, and then the secretary.</summary>
	private const int SHOOTING_STAR = 303;

	private readonly Player player_ = new(static hub => hub.frmGame_);

	private static HeadlessMachine Machine => RunningGame.Instance.Machine;

	private static bool IsReading => FormManager.GetInstance().GetTopForm() is SubForm;

	/// <param name="pause">Milliseconds from one click to the next.</param>
	[Theory]
	[InlineData(333)]
	[InlineData(200)]
	public void NoneOfHisClicksIsLost(int pause)
	{
		// When he has read all, he clicks on grass.
		Map.Camp.Mow(player_.Map, new Rect(22, 20, 12, 12));
		player_.Screen.world_.Camera.Center = player_.Map.GetCellCenter(28, 26);
		List<Action> tales =
		[
			.. EventData.data.OfType<EventData>().Where(static row => row.id_ % STEP == 0 && !ScriptData.CheckEmpty(row.execsScript_))
				.Select(static row => (Action)(() => row.Execute(null, null))),
			() => player_.Screen.Push(new SubForm(SubForm.TYPE_NENMATSU)),
			() => player_.Screen.Push(SubForm.MakeNews(5, "")),
		];
		foreach (Action tell in tales)
			Assert.InRange(Read(tell, pause, 0), 1, Read(tell, pause, 100));
	}

	/// <summary>Between two who speak there is a pause. A click then, or right after it, shows all that the second one says.</summary>
	/// <param name="frames">From the click that ends what the first one says.</param>
	[Theory]
	[InlineData(4)]
	[InlineData(7)]
	public void HeNeedNotWaitForTheNextOneToSpeak(int frames)
	{
		EventData.data.First(static row => row?.id_ == SHOOTING_STAR).Execute(null, null);
		player_.Wait(30);
		Click(frames);
		Click(4);
		string text = player_.Text;
		player_.Wait(30);
		Assert.True(IsReading);
		Assert.Equal(text, player_.Text);
	}

	/// <summary>The first click shows all of a window that appears bit by bit. Only a click of its own closes it.</summary>
	[Fact]
	public void ADoubleClickClosesNothingUnread()
	{
		SubForm[] windows =
		[
			SubForm.MakeMoney(1000), SubForm.MakePopularity(3), SubForm.MakeEvent(EventMessageData.data.First(static row => row != null), ""), new SubForm(SubForm.TYPE_GETSUMATSU_GAMEN),
		];
		foreach (SubForm window in windows)
		{
			player_.Screen.Push(window);
			player_.Wait(10);
			Click(3);
			Click(10);
			Assert.Same(window, FormManager.GetInstance().GetTopForm());
			Click(10);
			Assert.NotSame(window, FormManager.GetInstance().GetTopForm());
			player_.CloseWindows();
			player_.Wait(20);
		}
	}

	/// <param name="way">From one click to the next, and back.</param>
	/// <returns>How many clicks it took.</returns>
	private int Read(Action tell, int pause, int way)
	{
		tell();
		player_.Wait(6);
		double next = Machine.Clock.Monotonic;
		int clicks = 0;
		// Something more may be told a moment later.
		for (int rest = 0; rest < 10 && clicks < MOST; rest = IsReading ? 0 : rest + 1)
		{
			if (IsReading && Machine.Clock.Monotonic >= next)
			{
				Machine.Input.Click(Machine.Window.Width / 2 + (clicks % 2 * way), Machine.Window.Height / 2);
				next += pause;
				clicks++;
			}
			player_.Wait(1);
		}
		player_.CloseWindows();
		player_.Wait(20);
		return clicks;
	}

	private void Click(int wait)
	{
		Machine.Input.Click(Machine.Window.Width / 2, Machine.Window.Height / 2);
		player_.Wait(wait);
	}
}
