using System;
using data;
using zorva.vessa.type;

namespace game;

/// <summary>A site where guests can stay. Its place is its anchor, the cell of its greatest column and row.</summary>
public partial class Kukaku
{
	public KukakuData data_;

	public Kukaku()
	{
	}

	public Kukaku(int xi, int yi, KukakuData data) => (Location, data_) = (new Location(xi, yi, 0), data);

	public Location Location { get; set; }

	/// <summary>How often somebody stayed there.</summary>
	public int RecordTotalSyukuhakuNum { get; set; }

	/// <summary>Who has reserved it, or null.</summary>
	public HumanGroup ReserveGroup { get; set; }

	public int Xi => Location.Xi;
	public int Yi => Location.Yi;

	// Its cells, with the last column and row as its ends.
	public int Left => Xi - Width + 1;
	public int Top => Yi - Height + 1;
	public int Right => Xi;
	public int Bottom => Yi;

	public int Width => GetWidthNum();
	public int Height => GetHeightNum();

	public int GetWidthNum() => throw new NotImplementedException();

	public int GetHeightNum() => throw new NotImplementedException();

	public bool CheckLot(int xi, int yi) => CheckLot(xi, yi, 0);

	/// <summary>Does a cell lie on it, or within so many of it?</summary>
	public bool CheckLot(int xi, int yi, int margin) =>
		Left - margin <= xi && xi <= Right + margin && Top - margin <= yi && yi <= Bottom + margin;

	/// <summary>The cells whose facilities do it good, with the last column and row as its ends.</summary>
	public Rect GetRect() => throw new NotImplementedException();

	/// <summary>It with so many cells around it, with the last column and row as its ends.</summary>
	public Rect GetRect(int range) => throw new NotImplementedException();

	/// <summary>Nothing of it changes by itself.</summary>
	public void Update()
	{
	}
}
