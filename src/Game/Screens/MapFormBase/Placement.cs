using System;
using data;
using game;
using map;
using zorva.framework.component;
using zorva.framework.map.data;
using ui;
using zorva.vessa.type;

namespace form;

/// <summary>
/// What the player is about to build or to move, and where: a facility, ground or a site. While he has still to choose something, it
/// is only the place where he looks for it. It stays on its cell until he moves it.
/// </summary>
public sealed class Placement(WorldComponent world, GameMap map)
{
	private const string NO_PLACE = "そこには建てられません";
	internal const string NO_MONEY = "お金が足りません";

	/// <summary>Some ground is laid in blocks of so many columns and rows.</summary>
	private const int BLOCK = 2;

	private static readonly Location NOWHERE = new(-1, -1, 0);

	/// <summary>The cell where it was put, and the cursor there. Whoever moves the cursor moves it from there.</summary>
	private (Location Cell, Point Cursor) place_ = (Location.Null, Point.Null);

	/// <summary>What is built or carried, or the ground that is removed from a rectangle; null while that is still to be chosen.</summary>
	public ChipModel Model { get; private set; }

	/// <summary>The kind of a site; null for anything else.</summary>
	public KukakuData Plot { get; private set; }

	/// <summary>How it is turned.</summary>
	public int Frame { get; private set; }

	/// <summary>Where it was taken from when it is carried; else empty.</summary>
	public Location From { get; private set; } = Location.Null;

	/// <summary>The first corner of the rectangle that is being chosen; empty without one.</summary>
	public Location Corner { get; set; } = Location.Null;

	/// <summary>Where it may go, or what may be removed, by row and column.</summary>
	public bool[][] Permissions { get; set; } = [];

	/// <summary>Has the player still to choose what to move or to remove?</summary>
	public bool IsEmpty => Model == null;

	public bool IsCarried => !From.IsEmpty;

	/// <summary>The facility that is carried, or null.</summary>
	public Building Facility => IsCarried && Plot == null ? map.GetBuildingFromLocation(From.Xi, From.Yi) : null;

	/// <summary>The site that is carried, or null.</summary>
	public Kukaku Site => IsCarried && Plot != null ? map.GetKukaku(From.Xi, From.Yi, false) : null;

	/// <summary>The cell where it is, or would stand with its anchor. It may lie outside the map.</summary>
	public Location Cell => world.Cursor.Equals(place_.Cursor) ? place_.Cell : map.GetSeenCell(world.Cursor.X, world.Cursor.Y);

	/// <summary>All cells that it would take.</summary>
	public Rect Cells => GetCells(Cell.Xi, Cell.Yi);

	/// <summary>Has it more than one side?</summary>
	public bool CanTurn => Plot != null
		? Plot.BuildingModel?.Core.CheckRotate() ?? Plot.refId_ != -1
		: Model?.Core.CheckRotate() == true;

	/// <summary>What it costs to put it down.</summary>
	public int Price => (Plot, IsCarried) switch
	{
		(null, false) => Model.GetBuildPrice(),
		(null, true) => Model.GetReplacePrice(),
		(_, false) => Plot.GetBuildPrice(),
		(_, true) => Site.data_.GetReplacePrice(),
	};

	/// <summary>What the first of its kind costs.</summary>
	public int UsualPrice => Plot?.buildPrice_ ?? Model.buildPrice_;

	/// <summary>Begins with something else, or with nothing.</summary>
	/// <param name="from">Where it is taken from; empty when it is new.</param>
	public void Begin(ChipModel model, KukakuData plot, int frame, Location from)
	{
		(Model, Plot, Frame, From) = (model, plot, frame, from);
		Corner = Location.Null;
	}

	/// <summary>Puts it on a cell, even if others hide that. The view stays where it is.</summary>
	public void MoveTo(Location cell)
	{
		Point center = map.GetCellCenter(cell);
		world.Cursor = new Point(center.X, center.Y - map.GetCellHeight(cell.Xi, cell.Yi), 0);
		place_ = (cell, world.Cursor);
	}

	/// <summary>Begins to look for something else: at the cursor, or nowhere until the player points at it.</summary>
	public void Seek(bool atCursor) => place_ = atCursor ? (Location.Null, Point.Null) : (NOWHERE, world.Cursor);

	/// <summary>The cells that it would take with its anchor on a cell.</summary>
	public Rect GetCells(int xi, int yi)
	{
		if (Plot == null)
			return GetFootprint(Model, xi, yi, Frame);
		(int width, int height) = (Plot.GetWidthNum(), Plot.GetHeightNum());
		return new Rect(xi - width + 1, yi - height + 1, width, height);
	}

	/// <summary>The cells of a model with its anchor on a cell.</summary>
	public static Rect GetFootprint(ChipModel model, int xi, int yi, int frame)
	{
		if (model.Check(ChipModel.FLAG_2MASU))
			return new Rect(xi / BLOCK * BLOCK, yi / BLOCK * BLOCK, BLOCK, BLOCK);
		Size size = model.GetSize(frame);
		return new Rect(xi - size.Width + 1, yi - size.Height + 1, size.Width, size.Height);
	}

	/// <summary>The rectangle from its first corner to where it is. Ways are straight, and some ground is laid in whole blocks.</summary>
	public Rect Range
	{
		get
		{
			(Location from, Location to) = (Corner, Cell);
			if (Model.id_ == ChipModel.ID_MICHI)
				(to.Xi, to.Yi) = Math.Abs(to.Xi - from.Xi) > Math.Abs(to.Yi - from.Yi) ? (to.Xi, from.Yi) : (from.Xi, to.Yi);
			(int left, int right) = (Math.Min(from.Xi, to.Xi), Math.Max(from.Xi, to.Xi) + 1);
			(int top, int bottom) = (Math.Min(from.Yi, to.Yi), Math.Max(from.Yi, to.Yi) + 1);
			if (Model.Check(ChipModel.FLAG_2MASU))
			{
				(left, top) = (left / BLOCK * BLOCK, top / BLOCK * BLOCK);
				(right, bottom) = ((right + 1) / BLOCK * BLOCK, (bottom + 1) / BLOCK * BLOCK);
			}
			return new Rect(left, top, right - left, bottom - top);
		}
	}

	/// <summary>Does it show itself at a point of the world, or do its cells?</summary>
	/// <param name="isSeen">Is it drawn? Else it has only its cells.</param>
	public bool IsAt(float x, float y, bool isSeen)
	{
		Location touched = map.GetSeenCell(x, y);
		if (Cells.Contains(touched.Xi, touched.Yi))
			return true;
		ChipModel upright = Plot == null ? Model : Plot.BuildingModel;
		if (!isSeen || upright == null || upright.Check(ChipModel.FLAG_CONTINUE))
			return false;
		Location cell = Cell;
		Point foot = map.GetCellPosition(cell);
		return upright.Core.FindDepth(foot.X, foot.Y, map.GetCellHeight(cell.Xi, cell.Yi), Frame, map, new PointF(x, y, 0)) != null;
	}

	/// <summary>Turns it to its next side. A site without a lodging is turned by taking the kind that lies crosswise.</summary>
	public void Turn()
	{
		if (Plot is { BuildingModel: null })
			(Plot, Frame) = (KukakuData.Find(Plot.refId_), 0);
		else
			Frame = GetNextFrame((Plot?.BuildingModel ?? Model).Core);
		// A shelf that is sold out looks so from each side.
		if (Plot == null && Model.Check(ChipModel.FLAG_TANA) && Facility is { urimono_: not null, zaikoNum: 0 })
			Frame++;
	}

	/// <summary>Why it can't go to a cell, or can't be paid; null when it can.</summary>
	public string GetRefusal(MapChip chip) =>
		!Permissions[chip.Yi][chip.Xi] ? NO_PLACE
		: !AppData.GetInstance().CheckMoney(Price) ? NO_MONEY
		: null;

	/// <summary>The frame that faces the next direction that a model has.</summary>
	private int GetNextFrame(ModelCore core)
	{
		int direction = core.GetRotation(Frame);
		for (int i = 1; direction != -1 && i <= Dir.END; i++)
		{
			int next = core.GetRotationFrame((direction + i) % Dir.END);
			if (next != -1)
				return next;
		}
		return Frame;
	}
}
