using System;
using data;
using map;
using ui;
using zorva.vessa.type;

namespace game;

/// <summary>A site of the camp where guests can stay. Its place is its anchor, the cell of its greatest column and row.</summary>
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

	private static GameMap Camp => AppData.GetInstance().map_;

	public int GetWidthNum() => data_.GetWidthNum();

	public int GetHeightNum() => data_.GetHeightNum();

	public bool CheckLot(int xi, int yi) => CheckLot(xi, yi, 0);

	/// <summary>Does a cell lie on it, or within so many of it?</summary>
	public bool CheckLot(int xi, int yi, int margin) => AppData.CheckLot(xi, yi, Left, Top, Right, Bottom, margin);

	/// <summary>The cells whose facilities do it good, with the last column and row as its ends.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public Rect GetRect() => GetRect(data_.kukakuKoukaRange_);

	/// <summary>The site with so many cells around it, with the last column and row as its ends.</summary>
	public Rect GetRect(int range) => new(Left - range, Top - range, Width + 2 * range - 1, Height + 2 * range - 1);

	/// <summary>Nothing of it changes by itself.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public void Update()
	{
	}
}
