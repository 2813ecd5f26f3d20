using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using Album;
using form;
using Host;
using ui;
using Xunit;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace Game.Tests.Windows;

/// <summary>
/// Opens all that the album shows, over a new camp and over one that has much, presses every key there, and touches whatever can be
/// touched. Nothing may go wrong, and whatever can be touched has to change something. A new window is tested as soon as it is in the
/// album.
/// </summary>
public sealed class EveryWindowTest : LogListener
{
	private static readonly Key[] KEYS = [Key.Down, Key.Right, Key.Up, Key.Left, Key.Enter, Key.Enter];

	private static readonly Regex JAPANESE = new("[ぁ-ヿ一-鿿]+");

	private readonly RunningGame game_ = RunningGame.Instance;
	private readonly List<string> errors_ = [];

	/// <summary>What was touched in a chapter, and the first step in which nothing changed; null once something has.</summary>
	private readonly Dictionary<(int Id, int Value), string?> idle_ = [];

	private bool isRich_;

	/// <summary>What is being done.</summary>
	private string step_ = "";

	public EveryWindowTest() => Log.SetListener(this);

	private static AppData Hub => AppData.GetInstance();

	private static FormManager Forms => FormManager.GetInstance();

	private static FormBase Top => Forms.GetTopForm();

	void LogListener.OnRecvLog(string log) => errors_.Add($"{step_}: {log}");

	[Theory]
	[InlineData(false)]
	[InlineData(true)]
	public void NothingGoesWrong(bool isRich)
	{
		isRich_ = isRich;
		string chapter = "";
		foreach (Page page in Chapter.All.Where(static page => page.IsWindow))
		{
			// What has been done in one window may be seen in the next ones.
			if (!page.Name.StartsWith(chapter, StringComparison.Ordinal) || chapter == "")
			{
				NoteDead();
				Begin();
			}
			chapter = page.Name[..(page.Name.IndexOf('-') + 1)];
			if (!Open(page))
			{
				if (isRich)
					errors_.Add($"{page.Name} doesn't open");
				continue;
			}
			Do($"{page.Name} by keys", () => game_.Strike(KEYS));
			CheckBack(page);
			HashSet<(int, int)> touched = [];
			// A touch may have led somewhere else.
			for (FormBase? window = null; (Top == window || Open(page)) && FindNext(touched) is { } next;)
			{
				window = Top;
				touched.Add((next.id, next.value));
				Do($"{page.Name}, touching {next.id} {next.value:X}", () => Touch(next));
			}
		}
		NoteDead();
		Assert.True(errors_.Count == 0, string.Join('\n', errors_));
	}

	/// <summary>A text without a translation is shown as it is, and so is one that is filled before it is looked up.</summary>
	[Fact]
	public void InEnglishNothingIsShownInJapanese()
	{
		isRich_ = true;
		Language.SetLanguagePack(Language.ZORVA_ENGLISH, null, false);
		Begin();
		foreach (Page page in Chapter.All.Where(static page => page.IsWindow && !page.Name.StartsWith("developer-", StringComparison.Ordinal)))
		{
			// The player has named his camp himself.
			if (Open(page) && JAPANESE.Matches(game_.Machine.DrawnText.Replace(RichGame.NAME, "", StringComparison.Ordinal)) is [_, ..] rest)
				errors_.Add($"{page.Name} shows {string.Join(", ", rest)}");
		}
		Assert.True(errors_.Count == 0, string.Join('\n', errors_));
	}

	/// <summary>Whoever can go back gets out of the window.</summary>
	private void CheckBack(Page page)
	{
		if (!Open(page) || !ZvSoftLabel.IsShowSoftLabel(ZvSoftLabel.MODORU))
			return;
		FormBase window = Top;
		// The first press may close a sub menu.
		for (int i = 0; i < 2 && Top == window; i++)
			Do($"{page.Name}, going back", () => game_.Strike(Key.Escape));
		if (Forms.GetFormIndex(window) >= 0)
			errors_.Add($"{page.Name} doesn't close");
	}

	private void Begin()
	{
		if (isRich_)
			RichGame.Begin();
		else
			Hub.NewGame(0, ["テスト\b", 1L]);
		(Hub.frmGame_, Hub.frmShop_) = (new GameForm(), new ShopForm());
		Forms.ChangeCurrentForm(Hub.frmGame_, false);
		game_.Machine.Step(2);
	}

	/// <returns>Is it a window, and has the game something to show there?</returns>
	private bool Open(Page page)
	{
		if (Forms.GetFormIndex(Hub.frmGame_) < 0)
			Forms.ChangeCurrentForm(Hub.frmGame_, false);
		while (Top != Hub.frmGame_)
		{
			Top.Pop();
			game_.Machine.Step();
		}
		Do(page.Name, () =>
		{
			try
			{
				page.Open();
			}
			catch (InvalidOperationException) when (!isRich_)
			{
				// A new camp lacks what the page is about.
			}
			game_.Machine.Step(4);
			if (Top != Hub.frmGame_)
				page.Then?.Invoke();
			for (int i = 0; i < page.Presses; i++)
				game_.Strike(Key.Enter);
			// Nobody answers a question that he hasn't read.
			game_.Machine.Step(10);
		});
		return Top is SubForm;
	}

	private void Do(string step, Action action)
	{
		step_ = step;
		// Some windows ask for a new name.
		if (game_.Machine.Dialogs.Unused == 0)
			game_.Machine.Dialogs.Enter("新しい名前");
		try
		{
			action();
		}
		catch (Exception e)
		{
			throw new InvalidOperationException($"{step}: {zorva.vessa.io.PlayerPrefs.GetString(zorva.framework.ZorvaEngine.PREF_ERROR)}", e);
		}
	}

	private static TouchComponent? FindNext(HashSet<(int, int)> touched) => new SurfaceBase[] { GameView.GetInstance(), GamePad.GetInstance() }
		.SelectMany(static surface => Enumerable.Range(0, surface.GetComponentLength()).Select(i => surface.GetComponent(i)))
		// Of two arrows, the second one leads on. Then there is a way back for the first.
		.LastOrDefault(component => !touched.Contains((component.id, component.value)));

	private void Touch(TouchComponent component)
	{
		// After so many frames, all that blinks is as it was.
		const int BLINKING = 20;
		(int, int) key = (component.id, component.value);
		bool isIdle = IsIdle(component);
		// Only a row has done enough when it has brought the cursor.
		bool isRow = component.id == ZvGameView.ID_SLIST;
		string before = Describe(isRow);
		Click(component);
		game_.Machine.Step(BLINKING);
		if (Describe(isRow) != before)
			idle_[key] = null;
		else if (!isIdle)
			idle_.TryAdd(key, step_);
		game_.Strike(Key.Enter);
	}

	/// <summary>Whoever clicks in the middle of a thing has to hit it.</summary>
	private void Click(TouchComponent component)
	{
		const int SMALL = 8;
		SurfaceBase surface = component.surface_;
		float scale = surface.GetScaleRatio() / 100f;
		Rect area = component.GetArea(isMouse: true);
		bool isBehind = component.GetPriority() <= 0 || component.Check(TouchOption.FLAG_THROUGH);
		game_.Machine.Input.Click(surface.GetX() + scale * (area.X + area.Width / 2f), surface.GetY() + scale * (area.Y + area.Height / 2f));
		game_.Machine.Step();
		if (!isBehind && (!surface.CheckFirstTouch(component.id, component.value) || Math.Min(area.Width, area.Height) < SMALL))
			errors_.Add($"{step_}: the mouse misses it");
	}

	/// <summary>What is dragged, lies below all else, or has been chosen already, needn't answer a touch.</summary>
	private static bool IsIdle(TouchComponent component)
	{
		const int INDEX = 0xFFFF;
		if (component.id is ZvGameView.ID_VSCROLLBAR or ZvGameView.ID_VSCROLLBAR2 or ZvGameView.ID_TRACKBAR or ZvGameView.ID_UNMARKER)
			return true;
		bool isChoice = component.id is ZvGameView.ID_SLIST or ZvGameView.ID_KEYDOWN || component.option?.keys is [0];
		return isChoice && (Get(component.value & ~INDEX) & INDEX) == (component.value & INDEX);
	}

	private static int Get(int kind) => Top is SubForm window ? window.GetTouchValue(kind, 0) : 0;

	/// <summary>All that a touch may change: the window on top, its choices and its texts.</summary>
	private string Describe(bool withCursor)
	{
		IEnumerable<int> choices = Enumerable.Range(0, ZvGameView.VALUE_DUMMY >> 16).Select(static kind => kind << 16)
			.Where(kind => withCursor || kind != ZvGameView.VALUE_SELECT).Select(Get);
		return $"{Forms.Count} {Top.GetHashCode()} {string.Join(' ', choices)} {game_.Machine.DrawnText}";
	}

	/// <summary>A button may have nothing to do on one page, but not on all of them.</summary>
	private void NoteDead()
	{
		errors_.AddRange(idle_.Values.OfType<string>().Select(static step => $"{step} changes nothing"));
		idle_.Clear();
	}
}
