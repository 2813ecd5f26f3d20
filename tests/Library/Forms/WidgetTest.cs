/*
 * Checks how widgets are updated, drawn, touched, searched and disposed through the forms that
 * hold them. The constructor ties the update and drawing of form A to its components, so each
 * machine_.Step passes from the form to its widgets. The Widget class notes its calls in the same
 * list as the forms, "u" for update, "d" for draw and "-" for dispose, which lets Read show the
 * order of both together. The last test uses silent forms and widgets instead, because it counts
 * allocated bytes.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Xunit;
using zorva.vessa.surface;
using zorva.vessa.ui;

public sealed class WidgetTest : FormsTest
{
	private readonly NotingForm a_;

	public WidgetTest()
	{
		a_ = Make("A");
		a_.Updating = () =>
		{
			a_.UpdateComponents();
			return true;
		};
		a_.Drawing = a_.DrawComponents;
		Show(a_);
	}

	/// <summary>
	/// Update does nothing before the first drawing. The first frame makes up for it while drawing,
	/// hence "uA dA ux dx"; from the second frame on the update comes before the form is drawn.
	/// </summary>
	[Fact]
	public void AWidgetIsUpdatedOnceBeforeItIsFirstDrawn()
	{
		Widget widget = a_.AddComponent(new Widget("x", notes_));
		widget.Update();
		Assert.Empty(notes_);
		machine_.Step(2);
		Assert.Equal("uA dA ux dx uA ux dA dx", Read());
	}

	[Fact]
	public void AWidgetGoesBeforeThoseThatItHolds()
	{
		Widget x = a_.AddComponent(new Widget("x", notes_));
		// AddComponent returns the widget that was added, so z goes into y, not into x. Siblings
		// are updated from last to first, v before x, but drawn from first to last.
		x.AddComponent(new Widget("y", notes_)).AddComponent(new Widget("z", notes_));
		x.AddComponent(new Widget("m", notes_), UIComponent.DisplayModes.Manual, 0);
		a_.AddComponent(new Widget("v", notes_));
		machine_.Step();
		Read();
		machine_.Step();
		// The one that is drawn by hand never was, so it has no updates.
		Assert.Equal("uA uv ux uy uz dA dx dy dz dv", Read());
	}

	/// <summary>
	/// Without Visible, x is not even placed and stays at 0. With Alpha 0 it is placed and updated
	/// but not drawn, and y gets no update. Without Enable both are drawn but not updated, and the
	/// touch areas they ask for are not kept.
	/// </summary>
	[Theory]
	[InlineData("visible", "uA dA", 0)]
	[InlineData("alpha", "uA dA ux", 30)]
	[InlineData("enable", "uA dA dx dy", 30)]
	public void AWidgetCanBeOff(string what, string expected, float position)
	{
		Widget x = a_.AddComponent(new Widget("x", notes_));
		x.AddComponent(new Widget("y", notes_));
		x.Visible = what != "visible";
		x.Alpha = what == "alpha" ? 0 : 255;
		x.Enable = what != "enable";
		a_.Drawing = g => x.Draw(g, 30, 0, 10, 10);
		machine_.Step();
		Assert.Equal(expected, Read());
		Assert.Equal(position, x.Position.X);
		// Nothing of it can be touched.
		Assert.Equal(0, surface_.GetComponentLength());
	}

	[Fact]
	public void OnlyWidgetsOfTheTopFormAndThoseThatFloatCanBeTouched()
	{
		Widget x = a_.AddComponent(new Widget("x", notes_));
		Widget y = x.AddComponent(new Widget("y", notes_) { Enable = false });
		// A floating widget has no parent, though it was added through x, but it still knows its
		// form. It stays touchable when B covers A.
		Widget z = x.AddComponent(new Widget("z", notes_), UIComponent.DisplayModes.Float, 3);
		machine_.Step();
		Assert.Equal([x, y, z], Owners());
		Assert.Equal((null, a_, 3), (z.Parent, z.Form, z.Layer));
		forms_.Push(Make("B"));
		machine_.Step();
		Assert.Equal([z], Owners());
		Assert.True(x.Enable);
		Assert.False(y.Enable);
		Assert.Null(UIComponent.Current);
	}

	[Fact]
	public void AWidgetThatIsOffAnswersNobody()
	{
		Widget x = new("x", notes_);
		TouchEvent evt = new();
		// The widget itself answers false, the index and true. Once it is off, the results are
		// true, inactive and false, which shows that its own handlers are not asked.
		Assert.Equal((false, 7, true), (x.DoTouchEvent(evt), x.DoGetTouchValue(0, 7).Value, x.DoSetTouchValue(0, 0)));
		x.Enable = false;
		Assert.Equal((true, false, false), (x.DoTouchEvent(evt), x.DoGetTouchValue(0, 7).Active, x.DoSetTouchValue(0, 0)));
	}

	[Theory]
	[InlineData("remove")]
	[InlineData("dispose")]
	public void AWidgetLeavesWithAllThatItHolds(string way)
	{
		Widget holder = a_.AddComponent(new Widget("h", notes_));
		Widget x = a_.AddComponent(new Widget("x", notes_));
		// Joining the holder takes x away from the form. The form's RemoveComponent below
		// therefore leaves x alone, and only the holder's disposes it, y before x.
		holder.AddComponent(x);
		Widget y = x.AddComponent(new Widget("y", notes_));
		if (way == "remove")
		{
			a_.RemoveComponent(x);
			Assert.Equal([holder], a_.Components);
			Assert.False(x.IsDispose);
			holder.RemoveComponent(x);
		}
		else
			x.Dispose();
		Assert.Equal("-y -x", Read());
		Assert.Equal([holder], a_.Components);
		Assert.Empty(holder.Components);
		Assert.True(x.IsDispose && y.IsDispose);
		x.Dispose();
		Assert.Empty(notes_);
	}

	[Fact]
	public void AWidgetMayLeaveWhileAllAreUpdated()
	{
		Widget[] widgets = [.. "abcd".Select(name => a_.AddComponent(new Widget(name.ToString(), notes_)))];
		machine_.Step();
		// Updates run from d down to a: d has had its turn, c is in the middle of its own and b is
		// still to come. So b must be skipped and a still reached.
		widgets[2].Updating = () =>
		{
			widgets[2].Dispose();
			widgets[3].Dispose();
			widgets[1].Dispose();
		};
		Read();
		machine_.Step();
		Assert.Equal("uA ud uc -c -d -b ua dA da", Read());
	}

	[Fact]
	public void AFormFindsItsWidgetsAndThoseThatFloat()
	{
		NotingForm other = Make("B");
		Widget own = a_.AddComponent(new Widget("x", notes_));
		Special special = a_.AddComponent(new Special(notes_));
		Widget floating = other.AddComponent(new Widget("f", notes_), UIComponent.DisplayModes.Float, 0);
		other.AddComponent(new Widget("hidden", notes_));
		own.AddComponent(new Widget("child", notes_));
		forms_.Push(other);

		// The generic search accepts derived classes, the one by Type only the exact class: "s" is
		// found as Widget in the first form but not in the second. Children are found from their
		// holder, not from the form.
		Assert.Same(own, a_.GetComponent<Widget>());
		Assert.Same(special, a_.GetComponent<Widget>("s"));
		Assert.Same(floating, a_.GetComponent("f"));
		Assert.Same(special, a_.GetComponent(typeof(Special)));
		Assert.Null(a_.GetComponent(typeof(Widget), "s"));
		Assert.Null(a_.GetComponent("hidden"));
		Assert.Null(a_.GetComponent("child"));
		Assert.Equal([own, special, floating], a_.GetComponents<Widget>());
		Assert.Equal([own, floating], a_.GetComponents(typeof(Widget)));
		Assert.Equal("child", own.GetComponent<UIComponent>().Name);
	}

	[Fact]
	public void AModalWidgetHasTheKeysForItself()
	{
		Canvas canvas = Canvas.GetInstance();
		Widget x = a_.AddComponent(new Widget("x", notes_) { KeyInputMode = UIComponent.KeyInputModes.Modal });
		machine_.Step(2);
		string heard = "";
		// Each frame adds the form's sign, then the widget's. The pulse lasts one frame, so "x"
		// turns into "."; the form sees "-" although the key stays down.
		x.Updating = () => heard += canvas.CheckKeyPulse(Canvas.KEY_SELECT) ? "x" : ".";
		a_.Updating = () =>
		{
			heard += canvas.CheckKeyState(Canvas.KEY_SELECT) ? "A" : "-";
			a_.UpdateComponents();
			return true;
		};
		canvas.KeyDown(Canvas.KEY_SELECT, true);
		machine_.Step(2);
		Assert.Equal("-x-.", heard);
	}

	/// <summary>Only some layers, and no order among them but that in which they came.</summary>
	[Fact]
	public void AFormDrawsItsWidgetsLayerByLayer()
	{
		foreach ((string name, int layer) in (ReadOnlySpan<(string, int)>)[("a", 2), ("b", 1), ("c", 3), ("d", 1)])
			a_.AddComponent(new Widget(name, notes_), UIComponent.DisplayModes.Form, layer);
		machine_.Step();
		Read();
		a_.Drawing = g =>
		{
			a_.DrawComponents(g, 1);
			a_.DrawComponents(g, 2, 3);
			// A range that ends below its start draws nothing.
			a_.DrawComponents(g, 2, 1);
		};
		a_.Updating = () => true;
		machine_.Step();
		Assert.Equal("uA dA db dd da dc", Read());
	}

	[Fact]
	public void AFrameAllocatesNothing()
	{
		Silent below = new();
		Silent top = new();
		below.AddComponent(new SilentWidget { Alpha = 128 }).AddComponent(new SilentWidget(), UIComponent.DisplayModes.Float, 0);
		top.AddComponent(new SilentWidget()).AddComponent(new SilentWidget());
		forms_.ChangeCurrentForm(below, false);
		forms_.Push(top);
		long bytes = 0;
		surface_.Drawing = g => Count(() => forms_.Draw(g));
		// This run takes what is allocated only once, such as on first use, out of the measured
		// runs.
		Run();
		Assert.Equal(0, Allocated.Least(Run));

		long Run()
		{
			bytes = 0;
			for (int i = 0; i < 100; i++)
			{
				Count(() => forms_.Execute());
				Count(() => top.GetComponent<Special>());
				forms_.OnDraw();
			}
			return bytes;
		}

		void Count(Action action)
		{
			// The caller has created its delegate before this reading, so that memory is not
			// counted. The counter covers the current thread alone.
			long before = GC.GetAllocatedBytesForCurrentThread();
			action();
			bytes += GC.GetAllocatedBytesForCurrentThread() - before;
		}
	}

	private UIComponent[] Owners() =>
		[.. Enumerable.Range(0, surface_.GetComponentLength()).Select(i => surface_.GetComponent(i).component)];

	private class Widget : UIComponent
	{
		private readonly List<string> notes_;

		public Widget(string name, List<string> notes)
			: base(name)
		{
			notes_ = notes;
			Enable = true;
		}

		public Action Updating { get; set; } = () => { };

		protected override void OnUpdate()
		{
			// The note comes before the action, so that disposals made by the action are noted
			// after it.
			notes_.Add("u" + Name);
			Updating();
		}

		protected override void OnDraw(Graphics g, float x, float y, float width, float height)
		{
			notes_.Add("d" + Name);
			SurfaceManagerBase.CurrentSurface.AddTouchComponent(Name[0], (int)x, (int)y, 10, 10, 0, null);
		}

		protected override void OnDispose() => notes_.Add("-" + Name);

		protected override bool OnTouchEvent(TouchEvent e) => false;

		protected override TouchValue GetTouchValue(int type, int index) => index;

		protected override bool SetTouchValue(int type, int value) => true;
	}

	private sealed class Special(List<string> notes) : Widget("s", notes);

	private sealed class Silent() : FormBase(0)
	{
		public override bool Update()
		{
			UpdateComponents();
			return true;
		}

		public override void Draw(Graphics g) => DrawComponents(g);
	}

	/// <summary>
	/// It keeps no notes, since joining strings would itself allocate.
	/// </summary>
	private sealed class SilentWidget : UIComponent
	{
		public SilentWidget()
			: base(null) => Enable = true;

		protected override void OnDraw(Graphics g, float x, float y, float width, float height) =>
			SurfaceManagerBase.CurrentSurface.AddTouchComponent(1, 0, 0, 10, 10, 0, null);
	}
}
