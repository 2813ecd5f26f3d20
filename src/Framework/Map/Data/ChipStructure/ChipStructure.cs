using System.Collections.Generic;
using java.io;
using zorva.common.ver;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.map.data;

/// <summary>What a model is on a map besides its picture: ways, heights, borders, places to use it and animated parts.</summary>
public partial class ChipStructure
{
	private static readonly Dictionary<string, List<ChipStructure>> data_ = [];

	private RouteType type_ = RouteType.Stop;

	/// <summary>One that lets nobody pass.</summary>
	/// <param name="core">Null for a model that the game no longer has.</param>
	public ChipStructure(ModelCore core, MapSetting setting)
	{
		(Model, Setting) = (core, setting);
		if (core != null)
			Frames.Add(new FrameSet(this));
	}

	/// <summary>How steps over a model are made where nobody says more.</summary>
	public enum RouteType
	{
		/// <summary>As they are given.</summary>
		Custom = 0,
		Move = 1,
		Stop = 2,
		None = 3,
	}

	/// <summary>What a step is by one model.</summary>
	public enum Cost
	{
		Stop = 0,
		Move = 1,
		Harf = 2,

		/// <summary>The models under it decide.</summary>
		None = 3,
		Weak = 4,
	}

	public enum NodeType
	{
		Usage = 0,
		Queue = 1,
	}

	/// <summary>Which part of its cells a building hides.</summary>
	public enum BlindStyles
	{
		None = 0,
		Half = 1,
		All = 2,
		Custom = 3,
	}

	public MapSetting Setting { get; }

	public ModelCore Model { get; }

	/// <summary>The first is for all frames that no other is for.</summary>
	public List<FrameSet> Frames { get; } = [];

	/// <summary>May walkers pass through its cells?</summary>
	public bool Passing { get; set; }

	/// <summary>Do walkers prefer its cells on their way into the building?</summary>
	public bool InPriority { get; set; }

	/// <summary>How many can use a group of places at a time; -1 for all places.</summary>
	public int UsageCapacity { get; set; }

	public BlindStyles BlindStyle { get; set; }

	// The custom hidden part, from and to so many percent of the building's outline.
	public int BlindX { get; set; }
	public int BlindY { get; set; }
	public int BlindW { get; set; }
	public int BlindH { get; set; }

	/// <summary>Setting it makes all steps anew.</summary>
	public RouteType Type
	{
		get => type_;
		set
		{
			type_ = value;
			if (value != RouteType.Custom && Model != null)
				foreach (FrameSet set in Frames)
					set.SetRoute(value);
		}
	}

	/// <summary>The structures of a package by the numbers of their models.</summary>
	public static List<ChipStructure> Data(string folder)
	{
		if (!data_.TryGetValue(folder, out List<ChipStructure> structures))
			data_[folder] = structures = [];
		return structures;
	}

	/// <summary>Reads the structures of a package. Models without one get one that lets nobody pass.</summary>
	public static void LoadAll(string folder, JarInflater jar)
	{
		List<ModelCore> models = ModelCore.Data(folder);
		ChipStructure[] structures = new ChipStructure[models.Count];
		MapSetting setting = new();
		setting.Load(jar);
		using (InputStream stream = ToolVersions.MapEditor.OpenRead(jar, "chip.sys"))
		{
			for (int count = stream == null ? 0 : StreamUtil.ReadInt(stream); count > 0; count--)
			{
				int id = StreamUtil.ReadInt(stream);
				ChipStructure structure = new((uint)id < (uint)models.Count ? models[id] : null, setting);
				structure.Deserialize(stream);
				if (structure.Model != null)
					structures[id] = structure;
			}
		}
		for (int id = 0; id < structures.Length; id++)
			if (models[id] != null)
				structures[id] ??= new ChipStructure(models[id], setting);
		Data(folder).Clear();
		Data(folder).AddRange(structures);
	}

	public void Deserialize(InputStream stream)
	{
		RouteType type = (RouteType)StreamUtil.ReadInt(stream);
		Passing = StreamUtil.ReadBoolean(stream);
		InPriority = StreamUtil.ReadBoolean(stream);
		UsageCapacity = StreamUtil.ReadInt(stream);
		BlindStyle = (BlindStyles)StreamUtil.ReadInt(stream);
		BlindX = StreamUtil.ReadInt(stream);
		BlindY = StreamUtil.ReadInt(stream);
		BlindW = StreamUtil.ReadInt(stream);
		BlindH = StreamUtil.ReadInt(stream);
		Size size = StreamUtil.ReadSize(stream);
		Size route = StreamUtil.ReadSize(stream);
		Frames.Clear();
		for (int count = StreamUtil.ReadInt(stream); count > 0; count--)
			Frames.Add(new FrameSet(this));
		Type = type;
		foreach (FrameSet set in Frames)
			set.Deserialize(stream, size, route);
	}

	/// <summary>What holds for a frame of the model, turned as the frame shows it; null when nothing is known.</summary>
	public FrameSet GetFrameSet(int frame)
	{
		if (Frames.Count == 0)
			return null;
		FrameSet set = Find(frame, out bool isExact);
		if (isExact)
			return set;
		return IsFlip(frame) ? set.GetFlipped() : set.GetRotated(Model.GetRotation(frame) - Model.GetRotationBase());
	}

	/// <summary>Does a frame show the model turned round from left to right?</summary>
	public bool IsFlip(int frame)
	{
		if (Seb.IsFlipFrame(frame))
			return true;
		// A model with two directions shows the second as the mirror of the first, unless that frame has a set of its own.
		if (Frames.Count == 0 || Model.GetRotationNum() > 2
			|| Model.GetRotationBase() is var rotation && (rotation == -1 || rotation % 2 == Model.GetRotation(frame) % 2))
			return false;
		Find(frame, out bool isExact);
		return !isExact;
	}

	/// <param name="isExact">Is it for this frame alone, and as the frame shows it?</param>
	private FrameSet Find(int frame, out bool isExact)
	{
		isExact = false;
		int index = 0;
		for (int i = Frames.Count - 1; i > 0 && index == 0; i--)
		{
			if (Frames[i].Find(frame) is not { } range)
				continue;
			if (range.First == range.Last)
			{
				isExact = true;
				return Frames[i];
			}
			index = i;
		}
		int plain = Seb.GetRemoveFlipFrame(frame);
		for (int i = 1; i < Frames.Count; i++)
			if (Frames[i].Find(plain) != null)
				return Frames[i];
		return Frames[index];
	}
}
