using System;
using System.Collections.Generic;
using System.Linq;
using zorva.framework.data;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.map.data;

/// <summary>What a map knows of a model: a row of the game's table of what can stand on it.</summary>
public partial class ModelCore : IBaseData
{
	/// <summary>The model number for erasing.</summary>
	public const int CHIP_ERASE = 1000;

	/// <summary>Sprites are numbered through all packages, with so many numbers for each.</summary>
	private const int PACK_SIZE = 1000;

	private static readonly Dictionary<string, List<ModelCore>> data_ = [];
	private static readonly Dictionary<IChipModel, ModelCore> ModelToCoreTable = [];

	public readonly string folder_;

	/// <summary>Buildings are found by it; -1 for none.</summary>
	public readonly int type_;

	/// <summary>-1 for no picture.</summary>
	public readonly int seb_;

	/// <summary>The frame where none is given.</summary>
	public readonly int frame_;

	/// <summary>In cells, as it stands in its base rotation.</summary>
	public readonly Size size_;

	/// <summary>Null when it doesn't turn.</summary>
	public readonly ChipRotation rotation_;

	/// <summary>Pairs of a frame and its weight, one of which is drawn by lot when it is built.</summary>
	public int[][] random_ = [];
	public int editorFrame_;
	public int fillInterval_;
	public int[] moveGroups_ = [];

	/// <summary>The cost of a step that is open.</summary>
	public int moveCostOK_;

	/// <summary>The cost of a step that isn't.</summary>
	public int moveCostNG_;
	public long buildTime_;

	/// <summary>Is the time to build it real time? Otherwise it counts updates.</summary>
	public bool isBuildRealtime_;

	/// <summary>Does it join its neighbours?</summary>
	public bool isMergeable_;

	/// <summary>The class of what the game adds to its buildings, or null.</summary>
	public Type typeExtension_;

	private readonly List<ChipStructure> structures_;
	private readonly int[] spaceFrames_;
	private bool[] spaceTable_;
	private Flags coreFlag_;

	/// <param name="frames">The first is the default frame.</param>
	/// <param name="spaces">The frames that let what lies under them count; -1 alone for all.</param>
	public ModelCore(
		string folder, IChipModel chipModel, int type, int seb, int[] frames, int widthNum, int heightNum, int[] spaces,
		ChipRotation rotation)
	{
		(folder_, ChipModel, type_, seb_) = (folder, chipModel, type, seb);
		frame_ = frames.Length > 0 ? frames[0] : 0;
		size_ = new Size(widthNum, heightNum);
		spaceFrames_ = spaces ?? [];
		structures_ = ChipStructure.Data(folder);
		rotation_ = rotation;
		SetFlag(Flags.Building, widthNum >= 2 || heightNum >= 2);
		ModelToCoreTable[chipModel] = this;
	}

	[Flags]
	public enum Flags
	{
		/// <summary>Drawn behind what stands on its cells.</summary>
		Lowest = 1,
		Destructible = 2,

		/// <summary>It stands as a building.</summary>
		Building = 4,

		/// <summary>Not drawn with what stands still.</summary>
		NonStatics = 8,

		/// <summary>Not drawn with what moves.</summary>
		NonDynamics = 16,

		/// <summary>Drawn in front of what stands on its cells.</summary>
		Closed = 32,

		/// <summary>Drawn under all else.</summary>
		Underlayer = 64,

		/// <summary>The ground shows while it is built.</summary>
		ShowConstructGround = 128,
	}


	public IChipModel ChipModel { get; }

	public int Id => ChipModel.id_;

	public string Name => ChipModel.name_;

	public int id_
	{
		get => ChipModel.id_;
		set => ChipModel.id_ = value;
	}

	public int sort_
	{
		get => ChipModel.sort_;
		set => ChipModel.sort_ = value;
	}

	public string name_
	{
		get => ChipModel.name_;
		set => ChipModel.name_ = value;
	}

	public long flag_
	{
		get => ChipModel.flag_;
		set => ChipModel.flag_ = value;
	}

	public bool new_
	{
		get => ChipModel.new_;
		set => ChipModel.new_ = value;
	}

	public bool read_
	{
		get => ChipModel.read_;
		set => ChipModel.read_ = value;
	}

	/// <summary>Null when the package has none for it.</summary>
	public ChipStructure Structure => Id < structures_.Count ? structures_[Id] : null;

	/// <summary>May walkers pass through its cells?</summary>
	public bool Passing => Structure?.Passing ?? false;

	/// <summary>The models of a package by their numbers; there may be gaps.</summary>
	public static List<ModelCore> Data(string folder)
	{
		if (!data_.TryGetValue(folder, out List<ModelCore> models))
			data_[folder] = models = [];
		return models;
	}

	/// <summary>Is there a package of that name with models in it?</summary>
	public static bool HasData(string folder) => folder != null && data_.GetValueOrDefault(folder) is { Count: > 0 };

	/// <summary>Null when none was made.</summary>
	public static ModelCore GetCore(IChipModel model) => ModelToCoreTable.GetValueOrDefault(model);

	/// <summary>Finds out which models join their neighbours.</summary>
	public static void UpdateMergeables()
	{
		foreach ((string folder, List<ModelCore> models) in data_)
		{
			HashSet<int> mergeables = [.. MergeChipSet.Data(folder).SelectMany(set => set.modelIds_)];
			foreach (ModelCore model in models)
				if (model != null)
					model.isMergeable_ = mergeables.Contains(model.Id);
		}
	}

	public void SetRoute(int[] groups, int costOK, int costNG) =>
		(moveGroups_, moveCostOK_, moveCostNG_) = (groups, costOK, costNG);

	public void SetEditor(int displayFrame, int[][] randomFrames, int fillInterval) =>
		(editorFrame_, random_, fillInterval_) = (displayFrame, randomFrames ?? random_, fillInterval);

	public void SetBuildInfo(long buildTime, bool realtime) => (buildTime_, isBuildRealtime_) = (buildTime, realtime);

	public void SetFlag(Flags flag, bool on) => coreFlag_ = on ? coreFlag_ | flag : coreFlag_ & ~flag;

	/// <summary>Does it have any of the flags?</summary>
	public bool Check(Flags flag) => (coreFlag_ & flag) != 0;

	/// <summary>Does its row have any of the bits?</summary>
	public bool Check(long bit) => ChipModel.Check(bit);

	public int GetFrame() => frame_;

	public ResourceManager GetResource() => ChipModel.GetResource(seb_);

	/// <summary>Null for no picture.</summary>
	public Seb GetSeb() => GetSeb(-1);

	/// <summary>A sprite by its number; -1 for the model's own.</summary>
	public Seb GetSeb(int number)
	{
		if (number == -1)
			number = seb_;
		if (number == -1)
			return null;
		ResourceManager pack = null;
		int index = number % PACK_SIZE;
		try
		{
			pack = ChipModel.GetResource(number);
			return pack.seb[index];
		}
		catch
		{
			string sprites = pack == null ? "" : $"seb [{index}/{pack.seb.Length}]";
			Log.Info($"GetSeb() に失敗:{Name}:{number} / res [{pack?.ToString() ?? "null"}] {sprites}");
			throw;
		}
	}

	/// <summary>Null without a package.</summary>
	public Image[] GetImageList() => GetResource()?.img;

	/// <summary>Does a frame let what lies under it count?</summary>
	public bool CheckSpace(int frame)
	{
		if (seb_ == -1)
			return true;
		spaceTable_ ??= MakeSpaceTable();
		int plain = Seb.GetRemoveFlipFrame(frame);
		return (uint)plain < (uint)spaceTable_.Length && spaceTable_[plain];
	}

	private bool[] MakeSpaceTable()
	{
		bool[] table = new bool[GetSeb().GetMaxFrame()];
		if (spaceFrames_ is [-1])
			Array.Fill(table, true);
		else
			foreach (int frame in spaceFrames_)
				if ((uint)frame < (uint)table.Length)
					table[frame] = true;
		return table;
	}
}
