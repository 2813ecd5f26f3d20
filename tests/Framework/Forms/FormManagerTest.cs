/*
 * Checks how the form manager runs a stack of forms in a headless game. The tests start a first
 * form, push or pop others and step the machine, then read lists and counters that the small
 * classes at the end fill. Engine writes into the same list as its TestForm, so one list shows the
 * order of both. Hooks, updates and drawing run inside a step, while GetForm finds a pushed form
 * at once.
 */
using System.Collections.Generic;
using Xunit;
using zorva.framework.form;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Framework.Tests;

public class FormManagerTest : GameTest
{
	[Fact]
	public void TheEngineRunsAroundTheForm()
	{
		TestForm form = new();
		Engine engine = form.SetEngine(new Engine(form.Calls));
		Start(form);
		machine_.Step();
		Assert.Equal(["pre init", "init", "post init", "pre update 0", "update", "post update", "pre draw 0", "draw", "post draw"], form.Calls);
		form.Calls.Clear();
		engine.Open = false;
		// With Open false both pre hooks refuse, so the form's own update and draw and the post
		// hooks are skipped. Frame was 0 in the full frame and stays at 1 through the three
		// refused ones.
		machine_.Step(3);
		Assert.Equal(["pre update 1", "pre draw 1", "pre update 1", "pre draw 1", "pre update 1", "pre draw 1"], form.Calls);
		form.Calls.Clear();
		form.Pop();
		// The popped form finishes within the next step, without another update or draw.
		machine_.Step();
		Assert.Equal(["pre finish", "finish", "post finish"], form.Calls);
	}

	[Fact]
	public void ADialogIsDrawnInTheMiddleUnlessAnotherFormCoversIt()
	{
		List<(float, float)> origins = [];
		TestForm game = new();
		TestForm dialog = new(FormStyles.Dialog) { Drawing = g => origins.Add((g.GetOriginX(), g.GetOriginY())) };
		machine_.Window.Resize(479, 320);
		Start(game);
		IApplication.GetCurrentApp().SetScaleRatio(100);
		machine_.Step();
		forms_.Push(dialog);
		// The numbers fit a 240 by 240 form in the middle: (479 - 240) / 2 = 119.5 loses its half,
		// and (320 - 240) / 2 = 40.
		Assert.Equal([(119, 40)], Draw());
		dialog.Offset = new Point(1, 2, 0);
		dialog.Position = new Point(10, 20, 0);
		// A set position replaces the centring and the offset is added to it: 10 + 1 and 20 + 2.
		Assert.Equal([(11, 22)], Draw());
		TestForm popup = new(FormStyles.Popup);
		forms_.Push(popup);
		Assert.Equal([(11, 22)], Draw());
		popup.Push(new WaitForm());
		// The popup let the dialog be drawn below it. The WaitForm doesn't, so no origin is noted.
		Assert.Empty(Draw());

		(float, float)[] Draw()
		{
			// Emptied before the step, so that an origin from an earlier frame can't pass for a
			// new one.
			origins.Clear();
			machine_.Step();
			return [.. origins];
		}
	}

	[Fact]
	public void WidgetsThatFloatGoOnUnderOtherForms()
	{
		TestForm game = new();
		Widget floating = game.AddComponent(new Widget(), UIComponent.DisplayModes.Float, 0);
		Widget own = game.AddComponent(new Widget(), UIComponent.DisplayModes.Form, 0);
		Start(game);
		game.Push(new TestForm(FormStyles.Dialog));
		machine_.Step(3);
		// The dialog lies on top during all three steps, so only the floating widget counts them.
		Assert.Equal((3, 0), (floating.Updates, own.Updates));
	}

	[Fact]
	public void TheHighestFormOfAKindIsFound()
	{
		TestForm game = new() { type_ = new Id(5) };
		TestForm dialog = new(FormStyles.Dialog);
		Start(game);
		game.Push(dialog);
		// Without an id the search takes the topmost TestForm. With id 5 it passes over the
		// dialog, whose type differs.
		Assert.Equal((dialog, game, null), (forms_.GetForm<TestForm>(), forms_.GetForm<TestForm>(new Id(5)), forms_.GetForm<WaitForm>()));
	}

	[Fact]
	public void TheApplicationsEventsReachTheCommonControl()
	{
		Start(new TestForm());
		Control control = new();
		IApplication.GetCurrentApp().SetCommonControl(control);
		machine_.Step();
		machine_.Focus(false);
		machine_.Focus(true);
		FormManagerBase.ProcessEvent(AppEventType.Browser, "https://example.com");
		Assert.Equal(["1", "5", "3 https://example.com"], control.Events);
	}

	private sealed class Engine(List<string> calls) : FormEngine
	{
		public bool Open { get; set; } = true;

		public override void PreInit() => calls.Add("pre init");

		public override void PostInit() => calls.Add("post init");

		public override bool PreUpdate()
		{
			calls.Add($"pre update {Frame}");
			return Open;
		}

		public override void PostUpdate() => calls.Add("post update");

		public override bool PreDraw(Graphics g)
		{
			calls.Add($"pre draw {Frame}");
			return Open;
		}

		public override void PostDraw(Graphics g) => calls.Add("post draw");

		public override void PreFinish() => calls.Add("pre finish");

		public override void PostFinish() => calls.Add("post finish");
	}

	private sealed class Widget : UIComponent
	{
		public Widget()
			: base("") =>
			Enable = true;

		public int Updates { get; private set; }

		protected override void OnUpdate() => Updates++;
	}

	private sealed class Control : CommonControl
	{
		public List<string> Events { get; } = [];

		/// <summary>
		/// Notes the event's number, and the address behind it if the event carries one.
		/// </summary>
		public override void OnEvent(Id evtId, int value, Dictionary<string, object> param) =>
			Events.Add(param.TryGetValue("url", out object? url) ? $"{evtId.Value} {url}" : $"{evtId.Value}");
	}
}
