/*
 * Saves a map and reads it back. SerializeLocal and ReadMap must keep the same order of fields,
 * since nothing in the stream names them. Reading opens the package that the save names, for its
 * models and settings, then fills in the saved state, and lets each building take its cells once
 * those exist. Setup and RemoveLost run later, as final steps of deserializing.
 */
using System.Collections.Generic;
using java.io;
using zorva.framework.map.data;
using zorva.vessa.util;

namespace zorva.framework.map;

// A saved map holds its cells and buildings. Its package gives only what all maps have in common.
public abstract partial class ZvMap<Stage, Floor, MapChip, Building, ChipModel>
{
	private const int RECORD_VERSION = 1;

	public override void SerializeLocal(OutputStream stream)
	{
		base.SerializeLocal(stream);
		StreamUtil.WriteVersion(stream, RECORD_VERSION);
		StreamUtil.WriteString(stream, FolderName);
		StreamUtil.WriteString(stream, FileName);
		Setting.Serialize(stream);
		StreamUtil.WriteInt(stream, Width);
		StreamUtil.WriteInt(stream, Height);
		Lot.Serialize(stream);
		StreamUtil.WriteInt(stream, StageNo);
		StreamUtil.WriteLong(stream, doorId_);
		StreamUtil.WriteInt(stream, doors_.Count);
		foreach (Door door in doors_)
			door.Serialize(stream);
		// Buildings come before the two lists below, which refer to them by their place in
		// buildings_.
		StreamUtil.WriteInt(stream, buildings_.Count);
		foreach (Building building in buildings_)
			building.Serialize(stream);
		WriteList(stream, updateBuildings_);
		WriteList(stream, influenceBuildings_);
		StreamUtil.WriteInt(stream, floors_.Length);
		foreach (Floor floor in floors_)
			floor.Serialize(stream);
	}

	/// <summary>Reads it, when it has its world. <see cref="Setup"/> follows once the whole game is read.</summary>
	public override void DeserializeLocal(InputStream stream)
	{
		base.DeserializeLocal(stream);
		IsLoading = true;
		(IsLoaded, IsSetuped) = (false, false);
		try
		{
			using StreamUtil.VersionObject version = StreamUtil.ReadVersion(stream);
			string folder = StreamUtil.ReadString(stream);
			string file = StreamUtil.ReadString(stream);
			// Checked before SetPackage, so that an unknown folder fails with its name and not
			// while its archive is opened.
			if (!ModelCore.HasData(folder))
				throw new IllegalFileException($"no maps come from \"{folder}\"");
			SetPackage(folder, file);
			Read($"{folder}/{file}", () => ReadMap(stream));
		}
		finally
		{
			IsLoading = false;
		}
	}

	private void ReadMap(InputStream stream)
	{
		// LoadModels replaces Setting with the package's values, so it has to run before the saved
		// ones are read over them.
		using (JarInflater jar = OpenPackage(FolderName))
			LoadModels(jar);
		Setting.Deserialize(stream);
		int width = StreamUtil.ReadInt(stream);
		int height = StreamUtil.ReadInt(stream);
		Read("land", () => Lot.Deserialize(stream));
		StageNo = StreamUtil.ReadInt(stream);
		doors_.Clear();
		// Records of version 0 hold neither the door id nor the doors; for them the next number is
		// already the count of buildings.
		if (stream.Version >= 1)
			Read("doors", () => ReadDoors(stream));
		buildings_ = [];
		for (int count = StreamUtil.ReadInt(stream); count > 0; count--)
		{
			Building building = new() { Map = this };
			Read($"building {buildings_.Count}", () => building.Deserialize(stream));
			buildings_.Add(building);
		}
		Read("lists of buildings", () =>
		{
			ReadList(stream, updateBuildings_);
			ReadList(stream, influenceBuildings_);
		});
		// The sizes read further up are checked here: MakeFloors throws for one below 1 or above
		// MAX_SIZE.
		MakeFloors(StreamUtil.ReadInt(stream), width, height);
		foreach (Floor floor in floors_)
			Read("cells", () => floor.Deserialize(stream));
		foreach (Building building in buildings_)
			Read($"{building}", building.TakeCells);
		// Its model may have become smaller.
		foreach (ZvMapChip chip in GetCells(Area))
			if (chip.Building is { } building && !building.Footprint.Contains(chip.Xi, chip.Yi))
				chip.Building = null;
		OnLoaded();
		IsLoaded = true;
		StreamUtil.AddFinalDeserialize(() =>
		{
			Setup(StageNo);
			// Others still find theirs by its place in the list.
			StreamUtil.AddFinalDeserialize(RemoveLost);
		});
	}

	/// <summary>
	/// Destruct can shrink buildings_, so the loop runs over the separate list that FindAll
	/// returns.
	/// </summary>
	private void RemoveLost()
	{
		foreach (Building lost in buildings_.FindAll(static building => building.IsLost))
			Destruct((MapChip)lost.Mapchip);
	}

	private void ReadDoors(InputStream stream)
	{
		doorId_ = StreamUtil.ReadLong(stream);
		for (int count = StreamUtil.ReadInt(stream); count > 0; count--)
		{
			Door door = new(this);
			door.Deserialize(stream);
			doors_.Add(door);
		}
	}

	/// <summary>
	/// A building that is no longer in buildings_ is written as -1 but still counted. Three entries
	/// with the middle one gone may give 3, 0, -1, 2; ReadList reads all three numbers and keeps
	/// two buildings.
	/// </summary>
	private void WriteList(OutputStream stream, List<ZvBuilding> list)
	{
		StreamUtil.WriteInt(stream, list.Count);
		foreach (ZvBuilding building in list)
			StreamUtil.WriteInt(stream, IndexOf(building));
	}

	/// <summary>Those that had left the map are left out.</summary>
	private void ReadList(InputStream stream, List<ZvBuilding> list)
	{
		list.Clear();
		for (int count = StreamUtil.ReadInt(stream); count > 0; count--)
			if (GetBuilding(StreamUtil.ReadInt(stream)) is { } building)
				list.Add(building);
	}
}
