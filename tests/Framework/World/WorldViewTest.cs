/*
 * Checks a WorldComponent frame by frame: the order in which its objects are drawn, how its camera
 * answers fingers, wheel and keys, and how long balloons and effects last. A test puts a world on
 * the form with Show, changes it, lets machine_ step and then reads back drawn text, rectangles or
 * positions. Some tests call Update on an object directly and need no frame for that. xUnit makes
 * a new instance for every test, so calls_ starts out empty in each.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Xunit;
using zorva.framework;
using zorva.framework.component;
using zorva.framework.effect;
using zorva.framework.world.objects;
using zorva.vessa.io;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Framework.Tests.World;

/// <summary>A world on a view of 240 x 342.</summary>
public sealed class WorldViewTest : WidgetTest
{
	private readonly List<string> calls_ = [];

	/// <summary>
	/// The three passes order things differently. Only the moving pass puts b at 100.2 before c at
	/// 100.9; the still and draw passes keep c before b, as they were added, since both lie within
	/// the same whole unit. The still pass runs in the first step after Refresh and is missing from
	/// the second.
	/// </summary>
	[Fact]
	public void ObjectsAreDrawnFromTheBackToTheFront()
	{
		WorldComponent world = Show();
		foreach ((string name, float y) in new[] { ("c", 100.9f), ("a", 20), ("b", 100.2f) })
			world.Add(new Thing(null, name, WorldObject.Flags.Draw | WorldObject.Flags.Render) { Calls = calls_ }).Position.Y = y;
		// Index 1 is the second thing added, so a must not turn up in any pass.
		world.GetObjects<Thing>()[1].Visible = false;
		world.SetDynamicRender(_ => calls_.Add("game"));
		world.Refresh();
		// Drops whatever was recorded during the setup, so that the list holds exactly one step.
		calls_.Clear();
		machine_.Step();
		Assert.Equal(["still c", "still b", "moving b", "moving c", "game", "draw c", "draw b"], calls_);
		calls_.Clear();
		machine_.Step();
		Assert.Equal(["moving b", "moving c", "game", "draw c", "draw b"], calls_);
	}

	[Theory]
	[InlineData(100)]
	[InlineData(200)]
	[InlineData(50)]
	public void WhatDrawsOnTheScreenIsWhereThePictureShowsIt(int zoom)
	{
		// The sign lies 20 right of and 60 below the camera's position, and the zoom stretches
		// both offset and size: at 200 it is found at (40, 120) with a side of 88, at 50 at (10,
		// 30) with a side of 22.
		WorldComponent world = Show();
		world.Camera.Zoom = zoom;
		world.Camera.Position = new PointF(300, 200, 0);
		world.Add(new Sign { Position = new PointF(320, 260, 0) });
		machine_.Step(2);
		Assert.Equal(new Vector2(20, 60) * zoom / 100, FindRectangle(Sign.SIDE * zoom / 100, Sign.SIDE * zoom / 100));
	}

	[Fact]
	public void TheWorldIsDraggedTappedAndZoomed()
	{
		WorldComponent world = Show();
		world.Camera.SetPosition(500, 500);
		Hold(100, 100);
		Assert.True(world.Camera.IsTouch());
		// The world moves against the finger: from 100 to 70 is 30 to the left, so the camera goes
		// from 500 to 530.
		Hold(90, 100);
		Hold(70, 100);
		Assert.Equal(530, world.Camera.Position.X);
		// The finger may leave the view.
		Hold(-30, 100);
		Assert.Equal(630, world.Camera.Position.X);
		LetGo();
		// After the finger is gone the view glides on, here by another 231, and then no longer
		// counts as touched.
		machine_.Step(20);
		Assert.Equal((861, false), (world.Camera.Position.X, world.Camera.IsTouch()));

		form_.Heard = [Canvas.KEY_SELECT];
		Tap(20, 30);
		Assert.Equal([Canvas.KEY_SELECT], form_.Keys);
		Assert.Equal((int)world.Camera.Position.X + 20, world.Cursor.X);

		Vector2 middle = new(world.Camera.Center.X, world.Camera.Center.Y);
		// Zooming out has to keep the centre where it was, so the middle is noted before the wheel
		// turns.
		machine_.Input.Turn(-3);
		machine_.Step(3);
		Assert.InRange(world.Camera.Zoom, 50, 90);
		Assert.Equal(middle, new Vector2(world.Camera.Center.X, world.Camera.Center.Y));
	}

	[Fact]
	public void KeysMoveTheCursorFasterAndFaster()
	{
		WorldComponent world = Show();
		world.Camera.SetCenter(0, 0);
		int before = 0;
		List<int> steps = [];
		// This runs inside the form's update, where the key is held down anew in each frame. The
		// second MoveCursor call gets an empty rectangle and must still report whether the cursor
		// moved in this frame.
		form_.Updating = () =>
		{
			Canvas.GetInstance().KeyDown(Canvas.KEY_RIGHT, true);
			world.Camera.MoveCursor(new Rect(0, 0, 240, 342), true);
			Assert.Equal(world.Cursor.X > before, world.Camera.MoveCursor(default, true).IsMove);
			steps.Add(world.Cursor.X - before);
			before = world.Cursor.X;
		};
		machine_.Step(30);
		// Leading frames without movement are skipped. The next 23 are 4 steps of 3, 17 of 6 and 2
		// of 12, so the 30 frames above must leave at least that many.
		Assert.Equal([.. Enumerable.Repeat(3, 4), .. Enumerable.Repeat(6, 17), 12, 12], steps.SkipWhile(step => step == 0).Take(23));
		// The camera has followed the cursor.
		Assert.Equal(before, world.Camera.Center.X);
	}

	[Fact]
	public void ABalloonShowsForSoManyFrames()
	{
		WorldComponent world = Show();
		BalloonObject balloon = world.Add(new BalloonObject("やあ", 3, -2, Balloon.Colors.Blue, BalloonObject.Styles.Up));
		// One frame passes without the balloon, three show it, and then it is disposed.
		Assert.Equal("-+++--", Watch("やあ"));
		Assert.True(balloon.IsDisposed);

		// With -1 for the frames it stays until something else hides it, such as a world that
		// isn't playing.
		world.Add(new BalloonObject("やあ", -1, 0, Balloon.Colors.Blue, BalloonObject.Styles.Normal));
		Assert.Equal("++++++", Watch("やあ"));
		world.IsPlaying = false;
		Assert.Equal("------", Watch("やあ"));
		// Without playingOnly_ it shows even while the world stands still, though not below
		// another form.
		world.Add(new BalloonObject("ほら", -1, 3, Balloon.Colors.Blue, BalloonObject.Styles.Normal) { playingOnly_ = false });
		Assert.Equal("--++++", Watch("ほら"));
		form_.Push(new TestForm());
		machine_.Step(2);
		Assert.Equal("------", Watch("ほら"));

		// Six steps give six characters, a plus for each frame in which the text was drawn.
		string Watch(string text) => string.Concat(Enumerable.Range(0, 6).Select(_ =>
		{
			machine_.Step();
			return machine_.DrawnText.Contains(text) ? '+' : '-';
		}));
	}

	/// <summary>Whoever says something is drawn on whole units, too, and it would tremble over him while he walks.</summary>
	[Fact]
	public void ABalloonLiesOnWholeUnits()
	{
		BalloonObject balloon = Show().Add(new BalloonObject("やあ", -1, 0, Balloon.Colors.Blue, BalloonObject.Styles.Normal));
		// Positions round to the nearest unit: 100.4 and 79.6 land on 100 and 80, while 100.6 goes
		// on to 101.
		Assert.Equal(Place(100, 80), Place(100.4f, 79.6f));
		Assert.NotEqual(Place(100, 80), Place(100.6f, 80));

		System.Numerics.Vector2 Place(float x, float y)
		{
			balloon.Position = new PointF(x, y, 0);
			machine_.Step(2);
			return machine_.Find("やあ");
		}
	}

	[Fact]
	public void WordsGiveWayToThoseOfTheSamePriority()
	{
		Thing guest = Show().Add(new Thing());
		int[] words = [.. new[] { 2, 3 }.Select(priority => ZvFukidashi.Regist("a", Balloon.Colors.Blue, default, priority))];
		// Words of priority 3 are up, so those of priority 2 are refused, but the same priority
		// may replace them and disposes the old balloon.
		Assert.True(guest.SetFukidashi(words[1], 9, 0, null));
		BalloonObject balloon = guest.FukidashiObject;
		Assert.False(guest.SetFukidashi(words[0], 9, 0, null));
		Assert.True(guest.SetFukidashi(new Point(1, 2, 3), words[1], 9, 0, null));
		Assert.True(balloon.IsDisposed);
		guest.Position.X = 40;
		// The balloon takes up its speaker's new place in Update: 40 plus the offset of 1 is 41.
		guest.Update();
		Assert.Equal(new PointF(41, 2, 3), guest.FukidashiObject.Position);
		guest.Visible = false;
		Assert.Null(guest.FukidashiObject);
		Assert.True(guest.SetFukidashi(-1, 0, 0, null));

		// Neither unknown words nor an object without a world end the game.
		Assert.False(guest.SetFukidashi(9999, 1, 0, null));
		Assert.False(new Thing().SetFukidashi(words[0], 1, 0, null));
		Assert.Throws<InvalidOperationException>(new Thing().CheckFukidashiError);
	}

	[Theory]
	[InlineData(2, 0, 12)]
	[InlineData(0, 3, 6)]
	[InlineData(-5, 0, 4)]
	public void AnEffectPlaysOnceAndGoes(int wait, int delay, int last)
	{
		// Four pictures with a wait of 2 last 4 x 3 = 12 updates. A negative wait counts like
		// none, one update per picture, and a delay of 3 stretches those 4 updates to 6.
		Seb seb = TestPictures.Make([(1, 1), (1, 1), (1, 1), (1, 1)], R.Framework.Component.resource);
		Effect effect = Show().Add(new Effect { Seb = seb, Wait = wait, Delay = delay });
		// Stops one update short, so that both the last living update and the one that ends the
		// effect are checked.
		for (int i = 1; i < last; i++)
			effect.Update();
		Assert.False(effect.IsDisposed);
		effect.Update();
		Assert.True(effect.IsDisposed);
	}

	[Fact]
	public void AnEffectGoesWithWhatItFollows()
	{
		Thing guest = new() { Position = new PointF(5, 6, 7) };
		Effect effect = Show().Add(new Effect());
		// Tracking places the effect at once, without an Update; later moves, and the end of the
		// guest, are noticed only in Update.
		effect.SetTracking(guest, new PointF(1, 1, 1));
		Assert.Equal((new PointF(6, 7, 8), 8), (effect.Position, effect.GetDepth()));
		guest.Position.X = 50;
		effect.Update();
		Assert.Equal(51, effect.Position.X);
		guest.Dispose();
		effect.Update();
		Assert.True(effect.IsDisposed);
	}

	[Fact]
	public void TheReportNamesWhoFailed()
	{
		WorldComponent world = Show();
		world.Add(new Thing(null, "Mika") { Updating = () => throw new ArithmeticException() });
		// The answer has to be ready before the step, because the dialog comes up while the step
		// runs.
		machine_.Dialogs.Answer("了解");
		machine_.Step();
		Assert.StartsWith("[Mika] ", PlayerPrefs.GetString(ZorvaEngine.PREF_ERROR));
	}

	private WorldComponent Show() => Add(() => new WorldComponent("camp"), 2);

	private sealed class Sign() : WorldObject(Flags.Draw)
	{
		/// <summary>
		/// Divisible by 2, so that the side is still whole at a zoom of 50.
		/// </summary>
		public const int SIDE = 44;

		public override void OnDraw(Graphics g) => g.FillRect(Position.X, Position.Y, SIDE, SIDE, Graphics.RED);
	}
}
