using System;
using map;
using ui;
using zorva.framework.map.objects;
using zorva.vessa.type;

namespace form;

/// <summary>A finger or the mouse on the map. What it does is decided once, when it goes down, by what is drawn there.</summary>
/// <param name="aim">What it is on.</param>
/// <param name="place">Where it went down on the screen.</param>
/// <param name="time">The update in which it did.</param>
/// <param name="touch">Its number on the surface; 0 for none.</param>
public sealed class Press(Press.Aims aim, Point place, int time, int touch)
{
	/// <summary>A finger that goes no farther still presses what it went down on.</summary>
	private const int PRESS_DISTANCE = 3;

	public enum Aims
	{
		/// <summary>The map: a click chooses what can be seen there, and a drag moves the view.</summary>
		Map,

		/// <summary>A notice or bar over the map: a click ends there, and a drag moves the view.</summary>
		Bar,

		/// <summary>What is being placed: a click puts it down, and a drag carries it.</summary>
		Placement,

		/// <summary>One of the buttons below that.</summary>
		Button,

		/// <summary>What the shop has taken: it is collected wherever the finger goes.</summary>
		Takings,

		/// <summary>Nothing more comes of it.</summary>
		Nothing,
	}

	public Aims Aim => aim;

	/// <summary>Does a drag move the view?</summary>
	public bool CanLookAround => aim is Aims.Map or Aims.Bar;

	/// <summary>The visitor whom it chooses, or null.</summary>
	public MapObject Visitor { get; init; }

	/// <summary>The cell that it chooses, which is the anchor of a facility; or null.</summary>
	public MapChip Chip { get; init; }

	/// <summary>From the finger to the cursor of the world, while it carries what is being placed.</summary>
	public Point Grip { get; init; }

	public bool IsDown => GameView.GetInstance().IsTouch(touch);

	/// <summary>Has it moved so far that it can't be a click any more?</summary>
	public bool IsDrag { get; set; }

	/// <summary>Does it move the view?</summary>
	public bool IsLookingAround => IsDown && IsDrag && CanLookAround;

	/// <summary>Does it hold what is being placed?</summary>
	public bool IsHolding => IsDown && aim == Aims.Placement;

	/// <summary>For how many updates has it been there?</summary>
	public int GetAge(int now) => now - time;

	/// <summary>How far a finger has come on the screen; nothing as long as it hardly moves.</summary>
	public Point GetWay(Point finger)
	{
		Point way = finger - place;
		return Math.Max(Math.Abs(way.X), Math.Abs(way.Y)) <= PRESS_DISTANCE ? default : way;
	}
}
