using System.Collections.Generic;
using zorva.framework.component;
using zorva.framework.map;
using zorva.framework.map.data;
using zorva.framework.map.objects;
using zorva.framework.map.route;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace Framework.Tests.Map;

/// <summary>A small map in a world, with cells of 64 x 32 dots and without any layers.</summary>
internal sealed class Field : ZvMap<ZvStage, ZvFloor<Cell>, Cell, ZvBuilding, Model>
{
	/// <summary>One that is still to be loaded.</summary>
	public Field() => World = new WorldComponent("test");

	public Field(int width, int height, params Model[] models)
		: this(width, height, new Package(models))
	{
	}

	public Field(int width, int height, Package package)
		: this()
	{
		package.Load();
		SetPackage(package.Folder, "test");
		Setting = new MapSetting();
		using (JarInflater jar = package.Open())
		{
			Setting.Load(jar);
			MergeChipSet.LoadAll(package.Folder, jar);
		}
		floors_ = [new ZvFloor<Cell>()];
		floors_[0].Init(this, 0, width, height);
		for (int yi = 0; yi < height; yi++)
			for (int xi = 0; xi < width; xi++)
				(Mapchips[yi][xi] = new Cell()).Init(this, 0, xi, yi);
		Lot.Clear();
		IsLoaded = true;
		(Route, Light) = (new RouteMap(this), new LightMap(this));
		UpdateModelTable();
	}

	/// <summary>The areas of all changes.</summary>
	public List<Rect> Changes { get; } = [];

	/// <summary>What the map told of its buildings.</summary>
	public Audience Audience { get; } = new();

	/// <summary>What was asked to be drawn: the cell, the model, the heights of its foot and top, and the depth offset.</summary>
	public List<string> Drawn { get; } = [];

	/// <summary>Who stood in doors, and for how long.</summary>
	public List<(MapObject Walker, int Frame)> Passers { get; } = [];

	/// <summary>The model for cells without any.</summary>
	public int Ground { get; init; } = -1;

	public Cell this[int xi, int yi] => Mapchips[yi][xi];

	public override void OnDoorEnter(
		MapObject obj, long doorId, ZvBuilding build, string arg, PointF p1, PointF p2, int frame) => Passers.Add((obj, frame));

	public override void OnMapChanged(Rect area) => Changes.Add(area);

	public override int OnGetDefaultGround(int xi, int yi) => Ground;

	public override void OnSettingLoaded() => Audience.Events.Add("setting");

	public override void OnInitialLoad() => Audience.Events.Add($"initial, {(IsLoaded ? "" : "not ")}loaded");

	public override void OnLoaded() => Audience.Events.Add($"cells, {(IsLoaded ? "" : "not ")}loaded");

	public override void OnSetup(int stage) => Audience.Events.Add($"stage {stage}, {(IsLoaded ? "" : "not ")}loaded");

	public override void OnStaticRenderMapChip(
		Graphics g, Cell chip, Model model, int frame, int groundHeight, int floorHeight, ZvBuilding building) =>
		Note(g, chip, model, groundHeight, floorHeight);

	public override void OnDynamicRenderMapChip(
		Graphics g, Cell chip, Model model, int frame, int groundHeight, int floorHeight, ZvBuilding building) =>
		Note(g, chip, model, groundHeight, floorHeight);

	public ZvFloor<Cell> GetFloor() => floors_[0];

	/// <summary>Lays a model on every cell.</summary>
	public void Cover(int modelId)
	{
		foreach (Cell[] row in Mapchips)
			foreach (Cell cell in row)
				cell.PushLayer(modelId, 0);
	}

	/// <summary>Places a building without any of what follows from it.</summary>
	public ZvBuilding Place(int modelId, int xi, int yi, int frame = 0)
	{
		ZvBuilding building = new(this, xi, yi);
		building.SetModelId(modelId, frame);
		building.TakeCells();
		buildings_.Add(building);
		return building;
	}

	private void Note(Graphics g, Cell chip, Model model, int groundHeight, int floorHeight) =>
		Drawn.Add($"({chip.Xi},{chip.Yi}) {model.id_} {groundHeight}..{floorHeight} {g.GetDepthOffset():0.0}");
}
