using System;
using System.Collections.Generic;
using java.io;
using zorva.vessa.util;

namespace zorva.framework.map.data;

/// <summary>What a model is on a map besides its picture: ways, heights, borders, places to use it and animated parts.</summary>
public partial class ChipStructure
{
	private static readonly Dictionary<string, List<ChipStructure>> data_ = [];

	/// <param name="core">Null for a model that the game no longer has.</param>
	public ChipStructure(ModelCore core, MapSetting setting) => (Model, Setting) = (core, setting);

	/// <summary>How the costs of steps are made where the package gives none.</summary>
	public enum RouteType
	{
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

		/// <summary>Others decide.</summary>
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

	public MapSetting Setting { get; set; }

	public ModelCore Model { get; set; }

	/// <summary>In the order of the package; the first is for all frames that no other is for.</summary>
	public List<FrameSet> Frames { get; set; } = [];

	/// <summary>May walkers pass through its cells?</summary>
	public bool Passing { get; set; }

	/// <summary>Do walkers prefer its cells on their way into the building?</summary>
	public bool InPriority { get; set; }

	/// <summary>How many can use a group of places at a time; -1 for all places.</summary>
	public int UsageCapacity { get; set; }

	public BlindStyles BlindStyle { get; set; }

	// The custom hidden part, in percent of the building's outline.
	public int BlindX { get; set; }
	public int BlindY { get; set; }
	public int BlindW { get; set; }
	public int BlindH { get; set; }

	/// <summary>The structures of a package by the numbers of their models.</summary>
	public static List<ChipStructure> Data(string folder)
	{
		if (!data_.TryGetValue(folder, out List<ChipStructure> structures))
			data_[folder] = structures = [];
		return structures;
	}

	public static void LoadAll(string folder, JarInflater jar) => throw new NotImplementedException();

	public void Deserialize(InputStream stream) => throw new NotImplementedException();

	/// <summary>What holds for a frame of the model; null when nothing is known.</summary>
	public FrameSet GetFrameSet(int frame) => throw new NotImplementedException();

	/// <summary>Does a frame show the model turned round from left to right?</summary>
	public bool IsFlip(int frame) => throw new NotImplementedException();
}
