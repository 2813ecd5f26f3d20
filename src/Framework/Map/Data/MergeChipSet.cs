using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using java.io;
using zorva.common.ver;
using zorva.vessa.util;

namespace zorva.framework.map.data;

/// <summary>Models that join each other, and the frame that they take for each pattern of joined neighbours.</summary>
public class MergeChipSet
{
	/// <summary>
	/// The cells that have to join, row by row, with the model itself in the middle. A key has five bits for each row, the
	/// lowest one for the left cell.
	/// </summary>
	private static readonly int[] patterns_ =
	[
		Key("000 010 000"), Key("010 010 000"), Key("000 011 000"), Key("000 010 010"), Key("000 110 000"),
		Key("001 010 000"), Key("000 010 001"), Key("000 010 100"), Key("100 010 000"), Key("010 011 000"),
		Key("000 011 010"), Key("000 110 010"), Key("010 110 000"), Key("010 010 010"), Key("000 111 000"),
		Key("010 111 000"), Key("010 011 010"), Key("000 111 010"), Key("010 110 010"), Key("011 011 000"),
		Key("000 011 011"), Key("000 110 110"), Key("110 110 000"), Key("010 111 010"), Key("011 111 000"),
		Key("011 011 010"), Key("010 011 011"), Key("000 111 011"), Key("010 110 110"), Key("000 111 110"),
		Key("110 111 000"), Key("110 110 010"), Key("111 111 000"), Key("011 011 011"), Key("000 111 111"),
		Key("110 110 110"), Key("011 111 010"), Key("010 111 011"), Key("010 111 110"), Key("110 111 010"),
		Key("111 111 010"), Key("011 111 011"), Key("010 111 111"), Key("110 111 110"), Key("111 111 011"),
		Key("011 111 111"), Key("110 111 111"), Key("111 111 110"), Key("111 111 111"),
	];

	/// <summary>Those with the most cells come first.</summary>
	private static readonly int[] PatternOrder =
		[.. Enumerable.Range(0, patterns_.Length).OrderByDescending(id => BitOperations.PopCount((uint)patterns_[id]))];

	private static readonly int center_ = patterns_[0];
	private static readonly int all_ = patterns_[^1];
	private static readonly Dictionary<string, List<MergeChipSet>> data_ = [];

	public readonly string folder_;
	public int id_;
	public string name_ = "";
	public readonly List<int> modelIds_ = [];

	/// <summary>By pattern; -1 for none. Without one for the lone cell the set is switched off.</summary>
	public readonly int[] frames_ = new int[patterns_.Length];

	public MergeChipSet(string folder)
	{
		folder_ = folder;
		Array.Fill(frames_, -1);
	}

	/// <summary>The sets of a package.</summary>
	public static List<MergeChipSet> Data(string folder)
	{
		if (!data_.TryGetValue(folder, out List<MergeChipSet> sets))
			data_[folder] = sets = [];
		return sets;
	}

	/// <summary>Reads the sets of a package, if it has any.</summary>
	public static void LoadAll(string folder, JarInflater jar)
	{
		using InputStream stream = ToolVersions.MapEditor.OpenRead(jar, "merge.sys");
		if (stream == null)
			return;
		List<MergeChipSet> sets = [];
		for (int count = StreamUtil.ReadInt(stream); count > 0; count--)
		{
			MergeChipSet set = new(folder);
			set.Deserialize(stream);
			sets.Add(set);
		}
		Data(folder).AddRange(sets);
		ModelCore.UpdateMergeables();
	}

	public static int GetKeyFromId(int id) => patterns_[id];

	/// <summary>-1 when a key is no pattern.</summary>
	public static int GetIdFromKey(int key) => Array.IndexOf(patterns_, key & all_);

	public void Deserialize(InputStream stream)
	{
		id_ = StreamUtil.ReadInt(stream);
		name_ = StreamUtil.ReadString(stream);
		for (int count = StreamUtil.ReadInt(stream); count > 0; count--)
			modelIds_.Add(StreamUtil.ReadInt(stream));
		for (int count = StreamUtil.ReadInt(stream); count > 0; count--)
		{
			int id = GetIdFromKey(StreamUtil.ReadInt(stream));
			int frame = StreamUtil.ReadInt(stream);
			if (id != -1)
				frames_[id] = frame;
		}
	}

	/// <summary>Takes out what the models of the package don't have.</summary>
	public void ErrorCheck()
	{
		List<ModelCore> models = ModelCore.Data(folder_);
		modelIds_.RemoveAll(id => (uint)id >= (uint)models.Count || models[id] == null);
		int length = modelIds_.Count == 0 ? 0 : modelIds_.Min(id => models[id].GetSeb()?.GetMaxFrame() ?? 0);
		for (int i = 0; i < frames_.Length; i++)
			if (frames_[i] >= length)
				frames_[i] = -1;
	}

	/// <summary>Finds the frame of a model that fits its neighbours.</summary>
	/// <param name="layer">-1 for the cell's building.</param>
	/// <param name="around">The cell and its neighbours by column and row; null outside the map.</param>
	public bool Merge(
		ZvMap map, ZvMapChip target, int layer, ZvMapChip[,] around, out int toModelId, out int toFrame)
	{
		(toModelId, toFrame) = (-1, 0);
		if (frames_[0] == -1)
			return false;
		foreach (int id in modelIds_)
		{
			if (!map.OnMapChipMergeVerification(this, id, MergeVerifyType.Target, target, layer))
				continue;
			int length = map.Models[id].GetSeb()?.GetMaxFrame() ?? 0;
			int joined = GetJoined(map, id, around);
			foreach (int pattern in PatternOrder)
			{
				int frame = frames_[pattern];
				if (frame == -1 || frame >= length || (patterns_[pattern] & ~joined) != 0)
					continue;
				(toModelId, toFrame) = (id, frame);
				return true;
			}
		}
		return false;
	}

	/// <param name="spaces">Is only a frame found that is a space, or only another?</param>
	/// <inheritdoc cref="Merge(ZvMap, ZvMapChip, int, ZvMapChip[,], out int, out int)"/>
	public bool Merge(
		ZvMap map, ZvMapChip target, int layer, ZvMapChip[,] around, bool spaces, out int toModelId, out int toFrame) =>
		Merge(map, target, layer, around, out toModelId, out toFrame) && map.Models[toModelId].CheckSpace(toFrame) == spaces;

	private static int Key(string pattern)
	{
		int key = 0;
		for (int i = 0; i < pattern.Length; i++)
			if (pattern[i] == '1')
				key |= Bit(i % 4, i / 4);
		return key;
	}

	private static int Bit(int x, int y) => 1 << y * 5 + x;

	/// <summary>The key of all neighbours that join a model.</summary>
	private int GetJoined(ZvMap map, int modelId, ZvMapChip[,] around)
	{
		int joined = center_;
		for (int x = 0; x < 3; x++)
			for (int y = 0; y < 3; y++)
				if (around[x, y] is { } chip && Joins(map, modelId, chip))
					joined |= Bit(x, y);
		return joined;
	}

	private bool Joins(ZvMap map, int modelId, ZvMapChip chip)
	{
		for (int layer = chip.Building == null ? 0 : -1; layer < chip.Length; layer++)
			if (map.OnMapChipMergeVerification(this, modelId, MergeVerifyType.Around, chip, layer))
				return true;
		return false;
	}
}
