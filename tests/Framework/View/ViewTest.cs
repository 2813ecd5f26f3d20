using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Host.Headless;
using zorva.common.cfg;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.ui;

namespace Framework.Tests;

/// <summary>A game with one form, in a window of a certain size. A pixel of the game is two of the screen, unless a test says otherwise.</summary>
public abstract class ViewTest : GameTest
{
	private protected ValueForm form_ = null!;

	private protected static ZvGameView View => ZvGameView.GetInstance();

	private protected static ZvGamePad Pad => ZvGamePad.GetInstance();

	/// <summary>Shows the form, and runs it until it can be touched.</summary>
	private protected void Show(
		Action<Graphics>? draw = null, int width = 480, int height = 800, bool debug = false, FormStyles style = FormStyles.Game)
	{
		machine_.Window.Resize(width, height);
		form_ = new ValueForm(style) { Drawing = draw };
		Start(new TestForm(FormStyles.Boot) { Updating = () => forms_.ChangeCurrentForm(form_, false) }, new PlayerSettings(debug));
		machine_.Step(4);
	}

	/// <summary>Clicks on a point of the game.</summary>
	private protected void Tap(float x, float y)
	{
		machine_.Input.Click(2 * x, 2 * y);
		machine_.Step(3);
	}

	/// <summary>Clicks on a text.</summary>
	private protected void Tap(string text)
	{
		Vector2 place = machine_.Find(text);
		Tap(place.X / 2, place.Y / 2);
	}

	/// <summary>Taps on a point of the game with a finger. In its first moments the game ignores them.</summary>
	private protected void TapByFinger(float x, float y)
	{
		const int BEGINNING = 11;
		machine_.Step(Math.Max(BEGINNING - IApplication.TotalFrames, 1));
		machine_.Input.Touch(0, 2 * x, 2 * y);
		machine_.Step();
		machine_.Input.Lift(0);
		machine_.Step(3);
	}

	/// <summary>Holds a point of the game with the mouse for some frames. It isn't let go.</summary>
	private protected void Hold(float x, float y, int frames = 1)
	{
		machine_.Input.Move(2 * x, 2 * y);
		if (!machine_.Input.IsHeld(Host.PointerButton.Left))
			machine_.Input.Press(Host.PointerButton.Left);
		machine_.Step(frames);
	}

	private protected void LetGo()
	{
		machine_.Input.Release(Host.PointerButton.Left);
		machine_.Step(2);
	}

	/// <summary>What can be touched, as "id:left,top,right,bottom".</summary>
	private protected static string[] GetAreas(SurfaceBase surface, Predicate<int> ids)
	{
		List<string> areas = [];
		for (int i = 0; i < surface.GetComponentLength(); i++)
		{
			if (surface.GetComponent(i) is var area && ids(area.id))
				areas.Add($"{area.id}:{area.x},{area.y},{area.x + area.width},{area.y + area.height}");
		}
		return [.. areas];
	}

	/// <summary>The upper left corner of what was drawn in a size, in pixels of the game; null for nothing.</summary>
	private protected Vector2? FindRectangle(int width, int height)
	{
		foreach (RecordedDraw draw in machine_.Drawing.Draws)
		{
			// Two triangles make a rectangle.
			for (int i = 0; i < draw.Corners.Count; i += 6)
			{
				Vector2[] corners = [.. Enumerable.Range(i, 6).Select(corner => draw.Place(corner).AsVector2() / 2)];
				Vector2 start = corners.Aggregate(Vector2.Min);
				if (Vector2.Round(corners.Aggregate(Vector2.Max) - start) == new Vector2(width, height))
					return Vector2.Round(start);
			}
		}
		return null;
	}

	/// <summary>A form that keeps touch values, and notes the keys that are pressed.</summary>
	private protected sealed class ValueForm(FormStyles style) : TestForm(style)
	{
		public Dictionary<int, int> Values { get; } = [];
		public List<int> Keys { get; } = [];

		/// <summary>Keys whose presses are noted.</summary>
		public int[] Heard { get; set; } =
		[
			Canvas.KEY_SELECT, Canvas.KEY_LEFT, Canvas.KEY_RIGHT, Canvas.KEY_UP, Canvas.KEY_DOWN, Canvas.KEY_SOFT1, Canvas.KEY_SOFT2,
			Canvas.KEY_SOFT3, Canvas.KEY_0, Canvas.KEY_4, Canvas.KEY_5,
		];

		public int SoftM { get; set; } = ZvSoftLabel.EMPTY.Id;
		public int SoftR { get; set; } = ZvSoftLabel.MODORU.Id;

		public override int GetTouchValue(int type, int index) => Values.GetValueOrDefault(type);

		public override void SetTouchValue(int type, int value) => Values[type] = value;

		public override bool Update()
		{
			foreach (int key in Heard)
			{
				if (canvas_.CheckKeyPulse(key))
					Keys.Add(key);
			}
			return base.Update();
		}

		protected override void OnUpdateSoftLabel(ref int softL, ref int softR, ref int softM) =>
			(softL, softR, softM) = (ZvSoftLabel.MENU.Id, SoftR, SoftM);
	}

	private sealed class PlayerSettings(bool debug) : Config
	{
		protected override void Override()
		{
			Set(ref DEBUG, debug);
			Set(ref PRINT, debug);
			Set(ref SHOW_FPS, debug);
		}
	}
}
