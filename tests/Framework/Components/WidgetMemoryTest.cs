/*
 * Measures the bytes that widgets allocate while they are updated and drawn, and demands none once
 * they have settled. Widgets supplies a factory for each kind, Add shows what it makes, and the
 * test then puts measuring callbacks in place of the form's own. Both callbacks overwrite their
 * result with every frame, so a sum belongs to the latest one.
 */
using System;
using R.Framework;
using Xunit;
using zorva.framework.component;
using zorva.framework.effect;
using zorva.framework.world.objects;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Framework.Tests;

public sealed class WidgetMemoryTest : WidgetTest
{
	/// <summary>
	/// Holds factories and not widgets, because Add calls them only after it has shown the form and
	/// set the pictures that widgets are made with.
	/// </summary>
	public static TheoryData<string, Func<UIComponent>> Widgets => new()
	{
		{ "menu", MakeMenu },
		{ "notices", MakeNotices },
		{ "message", MakeMessage },
		{ "event", MakeEvent },
		{ "confetti", MakeConfetti },
		{ "label", () => new LabelComponent("label", "Camp") { BackColor = Graphics.RED, IsBold = true, IsShadow = true } },
		{ "button", () => new ButtonCaller() },
		{ "world", MakeWorld },
	};

	/// <summary>Once a widget has been shown for a while, updating and drawing it takes no memory.</summary>
	[Theory, MemberData(nameof(Widgets))]
	public void AFrameTakesNoMemory(string name, Func<UIComponent> make)
	{
		UIComponent widget = Add(make);
		widget.Name = name;
		long updating = 0;
		long drawing = 0;
		// The delegate for UpdateComponents is allocated before Measure reads the counter, and so
		// isn't counted.
		form_.Updating = () => updating = Measure(form_.UpdateComponents);
		form_.Drawing = g =>
		{
			long before = GC.GetAllocatedBytesForCurrentThread();
			form_.DrawComponents(g);
			drawing = GC.GetAllocatedBytesForCurrentThread() - before;
		};
		// The first frames may fill caches and grow lists, which is no cost of a settled widget.
		machine_.Step(50);
		Assert.Equal(0, Allocated.Least(() =>
		{
			machine_.Step();
			return updating + drawing;
		}));
	}

	private static long Measure(Action action)
	{
		// Counts the current thread alone, so that work elsewhere in the process doesn't disturb
		// the result.
		long before = GC.GetAllocatedBytesForCurrentThread();
		action();
		return GC.GetAllocatedBytesForCurrentThread() - before;
	}

	private static WorldComponent MakeWorld()
	{
		WorldComponent world = new("camp");
		// The fire is added first because the second effect tracks it and the camera follows it.
		// That way both kinds of following are measured along with the balloon.
		Effect fire = world.Add(new Effect { Seb = TestPictures.Make([(9, 9), (9, 9)], Component.resource), Wait = 1000 });
		world.Add(new Effect()).SetTracking(fire, default);
		world.Add(new BalloonObject("やあ", -1, 0, Balloon.Colors.Blue, BalloonObject.Styles.Shake));
		world.Camera.SetFollowTarget(fire, 2, 6, 0);
		return world;
	}

	private static ZvMenuComponent MakeMenu()
	{
		Id[] ids = [ZvMenuComponent.Regist("camp", null), ZvMenuComponent.Regist("tent", null)];
		NamedMenu menu = new();
		menu.AddMenu(ids[0], true);
		menu.AddMenu(ids[0], ids[1], true);
		// Tent was added under camp, so camp is expanded to have an entry of both levels in the
		// menu.
		menu.Expand(ids[0]);
		return menu;
	}

	private static ZvPopupMessageComponent MakeNotices()
	{
		ZvPopupMessageComponent notices = new("notices", ZvPopupMessageComponent.PopupStyles.BottomUp);
		notices.SetPosition(0, 0, 240, 342);
		notices.AddFixedMessage("Build more!", null, null, null, null);
		return notices;
	}

	private static MessageDialogComponent MakeMessage()
	{
		MessageDialogComponent dialog = new("message");
		dialog.SetText("Save?", ["Yes", "No"], 0);
		return dialog;
	}

	private static EventDialogComponent MakeEvent()
	{
		EventDialogComponent dialog = new("event", WidgetPictures.MakeFramed(180, 81, 3), 0, null);
		dialog.SetChara(Component.Confetti, EventDialogComponent.CharaStyles.LargeHappy);
		dialog.SetText("Guests!", 1);
		return dialog;
	}

	private static ConfettiComponent MakeConfetti()
	{
		ConfettiComponent confetti = new("confetti");
		confetti.MakeConfettis();
		return confetti;
	}

	private sealed class NamedMenu() : ZvMenuComponent("menu", Styles.Classic)
	{
		/// <summary>
		/// Draws the name as it is, without building a string, which would count as memory of the
		/// menu.
		/// </summary>
		protected override void OnDrawMenuItem(
			Graphics g, float x, float y, int width, int height, MenuItem menu, RectF textRect, Styles style, MenuStates state) =>
			g.DrawText(menu.Name, textRect.X, textRect.Y, textRect.Width, 0);
	}

	/// <summary>Draws a button by a call with every frame.</summary>
	private sealed class ButtonCaller() : ComponentBase("caller")
	{
		/// <summary>
		/// Passes nothing that is newly made here, so that what is measured comes from the button.
		/// </summary>
		protected override void OnDraw(Graphics g, float x, float y, float width, float height) =>
			ButtonComponent.Draw(
				g, "button", 5, 5, Component.PopupBtn, 0, 1, "OK", 1, ButtonComponent.Flags.None, Anchor.Left, Keys.None, true, null);
	}
}
