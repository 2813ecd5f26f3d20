using System;
using System.Collections.Generic;
using System.Linq;
using java.io;
using java.lang;
using zorva.framework.map.data;
using zorva.framework.map.route;
using zorva.vessa.io;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.map;

// A package of maps is an archive: the settings, what is known of the models, and the maps themselves.
public abstract partial class ZvMap<Stage, Floor, MapChip, Building, ChipModel>
{
	private const int DEFAULT_FRAME = -1;

	/// <summary>Called when the settings of the package are known, and nothing else.</summary>
	public virtual void OnSettingLoaded()
	{
	}

	/// <summary>Called when the map came from its package, not from a save.</summary>
	public virtual void OnInitialLoad()
	{
	}

	/// <summary>Called when all cells and buildings are there, and nothing that follows from them.</summary>
	public virtual void OnLoaded()
	{
	}

	/// <summary>Called when everything but depths is known.</summary>
	public virtual void OnSetup(int stage)
	{
	}

	/// <summary>The models and frames of a map that is written as a text, by row, cell and layer.</summary>
	public static int[][][][] LoadText(string folder, string file)
	{
		try
		{
			using JarInflater jar = OpenPackage(folder);
			byte[] data = jar.GetData(file) ?? throw new IllegalFileException($"there is no {file}");
			string text = JString.New(data).TrimStart('\uFEFF');
			return Split(text, '\n', row => Split(row, '@', cell => Split(cell, '&', layer => Split(layer, ',', int.Parse))));
		}
		catch (Exception e)
		{
			Log.Info($"{folder}/{file}", e);
			throw;
		}

		static T[] Split<T>(string text, char separator, Func<string, T> read) => [.. text.Split(separator).Select(read)];
	}

	/// <summary>Loads a map of a package.</summary>
	public void Load(string folder, string file)
	{
		SetPackage(folder, file);
		(IsLoading, IsUpdating) = (true, true);
		(IsLoaded, IsSetuped) = (false, false);
		try
		{
			using JarInflater jar = OpenPackage(folder);
			LoadModels(jar);
			LoadCells(jar);
			Lot.Clear();
			foreach (ZvMapChip chip in GetCells(Area))
			{
				chip.Merge();
				chip.UpdateNeighborCost();
			}
			OnInitialLoad();
			OnLoaded();
			IsLoaded = true;
			Setup(0);
		}
		catch (Exception e)
		{
			Log.Info($"{folder}/{file}", e);
			throw new IllegalFileException($"{folder}/{file}", e);
		}
		finally
		{
			(IsLoading, IsUpdating) = (false, false);
		}
	}

	/// <summary>Finds all that follows from the cells and buildings.</summary>
	public void Setup(int stage)
	{
		IsSetuped = false;
		IgnoreFukidashi = true;
		StageNo = stage;
		Route = new RouteMap(this);
		Light = new LightMap(this);
		UpdateModelTable();
		UpdateNeighborRouteCost();
		Route.Reset();
		ResetMapchipBorder();
		UpdateFloorHeight();
		OnSetup(stage);
		UpdateDepthMap();
		IgnoreFukidashi = false;
		IsSetuped = true;
	}

	/// <summary>Loose files in a folder of the package's name serve as well.</summary>
	private static JarInflater OpenPackage(string folder)
	{
		string file = folder + ".dat";
		return Storage.Read(Storage.MEDIA_RESOURCE, file) is { } data ? new JarInflater(data, file) : new JarInflater(folder);
	}

	/// <summary>Reads the settings, and what other maps of the package haven't read yet.</summary>
	private void LoadModels(JarInflater jar)
	{
		if (MergeChipSet.Data(FolderName).Count == 0)
			Read("merge.sys", () => MergeChipSet.LoadAll(FolderName, jar));
		if (Structures.Count == 0)
			Read("chip.sys", () => ChipStructure.LoadAll(FolderName, jar));
		Setting = new MapSetting();
		Read("setting.sys", () => Setting.Load(jar));
		OnSettingLoaded();
	}

	private void LoadCells(JarInflater jar)
	{
		using InputStream stream = MapSetting.OpenMember(jar, FileName);
		int width = StreamUtil.ReadInt(stream);
		int height = StreamUtil.ReadInt(stream);
		MakeFloors(1, width, height);
		stages_ = new Stage[StreamUtil.ReadByte(stream)];
		for (int i = 0; i < stages_.Length; i++)
			(stages_[i] = new Stage()).Load(stream);
		buildings_ = [];
		Stack<Location> bare = [];
		Queue<(Location Place, Layer Model)> models = [];
		for (int yi = 0; yi < height; yi++)
		{
			for (int xi = 0; xi < width; xi++)
			{
				MapChip chip = Mapchips[yi][xi] = new MapChip();
				chip.Init(this, 0, xi, yi);
				Read($"cell ({xi},{yi})", () => chip.Load(stream));
				if (IsBuilding(chip))
				{
					models.Enqueue((new Location(xi, yi, 0), chip[0]));
					chip.PopLayer();
					if (chip.Length == 0)
						bare.Push(new Location(xi, yi, 0));
				}
				for (int i = 0; i < chip.Length; i++)
					if (chip[i] is { Frame: DEFAULT_FRAME, Core: { } core })
						chip.Layers[i].SetModelId(core.Id, DrawFrame(core, core.frame_));
			}
		}
		foreach (Location place in bare)
			BuildDefaultGround(Mapchips[place.Yi][place.Xi]);
		foreach ((Location place, Layer model) in models)
		{
			Read($"cell ({place.Xi},{place.Yi})", () =>
			{
				if (model.Frame == DEFAULT_FRAME)
					Build(model.ModelId, place.Xi, place.Yi, true);
				else
					Build(model.ModelId, place.Xi, place.Yi, model.Frame, true);
			});
		}
	}

	private void MakeFloors(int count, int width, int height)
	{
		if (width is < 1 or > MAX_SIZE || height is < 1 or > MAX_SIZE || count is < 1 or > sbyte.MaxValue)
			throw new IllegalFileException($"no map has {count} floors of {width} x {height} cells");
		floors_ = new Floor[count];
		for (int rank = 0; rank < count; rank++)
			(floors_[rank] = new Floor()).Init(this, rank, width, height);
	}

	/// <summary>Says where something is wrong.</summary>
	private static void Read(string place, Action read)
	{
		try
		{
			read();
		}
		catch (Exception e)
		{
			throw new IllegalFileException(place, e);
		}
	}

	/// <summary>Does a building stand on a cell of a map file, or anything else that covers several cells?</summary>
	private static bool IsBuilding(MapChip chip) => chip.Length > 0 && chip[0].Core is { } core
		&& (core.Check(ModelCore.Flags.Building) || core.size_.Width * core.size_.Height >= 2);
}
