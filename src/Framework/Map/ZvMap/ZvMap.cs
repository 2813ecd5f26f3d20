using System;
using System.Collections.Generic;
using zorva.framework.map.data;
using zorva.framework.map.objects;
using zorva.framework.map.route;
using zorva.framework.world.objects;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.map;

/// <summary>
/// A map of cells, each found by its column and row, with what stands on them. The first cell lies at the top of the
/// screen. Main thread only.
/// </summary>
public abstract partial class ZvMap : WorldObject
{
	/// <summary>The most cells that a map may have to a side, since cells keep their places in 12 bits each.</summary>
	public const int MAX_SIZE = 4096;

	/// <summary>What a step of a route costs at least.</summary>
	public const int ONE_STEP_COST = 10;

	protected ZvMap()
	{
		Cursor = new Cursor(this);
		Lot = new MapLot(this);
	}

	/// <summary>How the depths of what is drawn are found.</summary>
	public enum DepthModes
	{
		/// <summary>By the height on the screen.</summary>
		Plain = 0,

		/// <summary>Each cell has a band of its own.</summary>
		Delux = 1,
	}

	public enum DepthLayer
	{
		Under = 0,
		Back = 1,
		Normal = 2,
		Top = 3,
	}

	/// <summary>The package that the map comes from.</summary>
	public string FolderName { get; private set; }

	/// <summary>The map's file in the package.</summary>
	public string FileName { get; private set; }

	/// <summary>The models of the package, by their numbers.</summary>
	public List<ModelCore> Models { get; private set; }

	/// <summary>The structures of the package's models, by the same numbers.</summary>
	public List<ChipStructure> Structures { get; private set; }

	/// <summary>The land that may be used.</summary>
	public MapLot Lot { get; set; }

	public MapSetting Setting { get; set; }

	public int StageNo { get; set; }

	public bool IsLoading { get; set; }

	/// <summary>Are changes being gathered or worked off?</summary>
	public bool IsUpdating { get; set; }

	public bool IsLoaded { get; set; }

	public bool IsSetuped { get; set; }

	public RouteMap Route { get; set; }

	public LightMap Light { get; set; }

	public Cursor Cursor { get; set; }

	/// <summary>No speech balloons are shown.</summary>
	public bool IgnoreFukidashi { get; set; }

	public int Width => GetWidthNum();

	public int Height => GetHeightNum();

	/// <summary>The width of a cell's picture.</summary>
	public int SIZE_W => ViewMode.ChipSize.Width;

	/// <summary>The height of a cell's picture.</summary>
	public int SIZE_H => ViewMode.ChipSize.Height;

	public ViewMode ViewMode => Setting.ViewMode;

	public DepthModes DepthMode => Setting.DepthMode;

	public override void OnDraw(Graphics g)
	{
		base.OnDraw(g);
		ApplyViewRange();
	}

	public override void OnUpdate()
	{
		base.OnUpdate();
		ApplyViewRange();
		SettleInfluences();
	}

	/// <summary>The number under which records name a building; -1 for none.</summary>
	public virtual int IndexOf(ZvBuilding b) => -1;

	public virtual ZvBuilding GetBuilding(int index) => null;

	public abstract int GetWidthNum();

	public abstract int GetHeightNum();

	/// <summary>Null outside the map.</summary>
	public abstract ZvMapChip GetChipFromLocation(int xi, int yi);

	/// <summary>The cells by row and column.</summary>
	public abstract ZvMapChip[][] GetMapchips();

	public abstract ZvBuilding[] GetBuildings();

	public abstract List<ZvBuilding> GetUpdateBuildings();

	/// <summary>The cell has to lie on the map.</summary>
	public abstract ZvMapChip GetMapchip(int xi, int yi);

	/// <summary>Called once for each change, when heights are known again and depths aren't yet.</summary>
	public virtual void OnMapChanged(Rect area)
	{
	}

	/// <summary>Called first in each change.</summary>
	public virtual void UpdateModelTable()
	{
	}

	public virtual void UpdateViewRange()
	{
	}

	/// <summary>Has the list of what is drawn made anew.</summary>
	public virtual void ClearRenderChips()
	{
	}

	/// <summary>The package that holds a sprite of the models.</summary>
	public abstract ResourceManager GetResource(int seb);

	/// <summary>The model for a cell that is left without any; -1 for none.</summary>
	public virtual int OnGetDefaultGround(int xi, int yi) => -1;

	/// <summary>Called with every update of a walker that stands in a door.</summary>
	/// <param name="frame">How many updates it has been there, 0 at first.</param>
	public virtual void OnDoorEnter(
		MapObject obj, long doorId, ZvBuilding build, string arg, PointF p1, PointF p2, int frame)
	{
	}

	public int GetDefaultGround(int xi, int yi) => OnGetDefaultGround(xi, yi);

	/// <summary>Forgets a building that is no longer on the map.</summary>
	protected internal abstract void RemoveBuilding(ZvBuilding b);

	/// <summary>What a saved map gets in the place of a model that the tables have lost. It covers one cell.</summary>
	protected internal virtual int GetLostModel(int id) => throw new IllegalFileException($"there is no model {id}");

	/// <summary>Does the package have a model of that number?</summary>
	internal bool HasModel(int id) => (uint)id < (uint)Models.Count && Models[id] != null;

	/// <summary>The cells under a model of a size, by row and column. Fails when the map ends there.</summary>
	internal ZvMapChip[][] GetFootprint(Size size, int xi, int yi)
	{
		if (!CheckDataRange(xi, yi) || xi + 1 < size.Width || yi + 1 < size.Height)
			throw new ArgumentException($"{size.Width} x {size.Height} cells at ({xi},{yi}) reach over the end of the map");
		ZvMapChip[][] cells = new ZvMapChip[size.Height][];
		for (int y = 0; y < size.Height; y++)
		{
			cells[y] = new ZvMapChip[size.Width];
			for (int x = 0; x < size.Width; x++)
				cells[y][x] = GetMapchip(xi + 1 - size.Width + x, yi + 1 - size.Height + y);
		}
		return cells;
	}

	/// <summary>Names the package and the file, and with them the models that the map uses.</summary>
	protected void SetPackage(string folder, string file)
	{
		(FolderName, FileName) = (folder, file);
		Models = ModelCore.Data(folder);
		Structures = ChipStructure.Data(folder);
		floorHeight_ = null;
	}
}
