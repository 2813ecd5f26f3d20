/*
 * Checks that maps are loaded from a package, that broken ones are refused by name, and that a
 * saved field can be restored. MakePackage stores a package among the content of the machine,
 * where Field.Load finds it by its folder. Save, Write and Restore carry a field through its
 * record in bytes. Describe turns the cells back into the text that MakePackage takes, so what
 * went in can be compared with what came out.
 */
using System;
using System.IO;
using System.Linq;
using System.Text;
using java.io;
using Xunit;
using zorva.framework.map.data;
using zorva.vessa.type;
using zorva.vessa.util;

namespace Framework.Tests.Map;

public class LoadingTest
{
	private const int HUT = 1;
	private const int CARPET = 2;

	[Fact]
	public void AMapIsBuiltAsItsPackageSays()
	{
		Package package = MakePackage("0 0 - 0:3/0 1:-1 0 1:4,2,0", "0");
		Field field = new() { Ground = CARPET };
		field.Load(package.Folder, "map");
		Assert.Equal(
			["setting", "start 1", "finish 1", "start 1", "finish 1", "initial, not loaded", "cells, not loaded", "stage 0, loaded"],
			field.Audience.Events);
		// The hut without a frame gets frame 0, and the carpet set as Ground is put under it, as
		// the map names nothing else there. The last cell names its own layers and gets no more;
		// the empty cell stays empty.
		Assert.Equal("0 0 - 0:3/0 1,2 0 1:4,2,0", Describe(field));
		// A hut is two cells wide and reaches to the left of the cell it is named on.
		Assert.Same(field[0, 1].Building, field[1, 1].Building);
		Assert.Equal((4, 2, true, 0), (field.Width, field.Height, field[0, 0].CheckRoute(Dir.RIGHT), field.Changes.Count));

		// The other map knows the same models.
		ChipStructure structure = field.Models[HUT].Structure;
		Field other = new();
		other.Load(package.Folder, "other");
		// A structure belongs to the folder, so a second field must get the same object and not
		// one of its own.
		Assert.Same(structure, other.Models[HUT].Structure);
	}

	[Fact]
	public void AModelWithoutAFrameTakesItsOwnOrOneByLot()
	{
		Package package = MakePackage("2:-1,0:-1 0:-1 1:-1,2:-1", "0");
		// Set after the package has made its models and before the map is loaded. Frame 5 is the
		// only lot, so the draw has a certain outcome; models 1 and 2 have no lots here and take
		// frame 0.
		ModelCore.Data(package.Folder)[0].random_ = [[5, 1]];
		Field field = new();
		field.Load(package.Folder, "map");
		Assert.Equal("2,0:5 0:5 1,2", Describe(field));
	}

	/// <param name="map">The file in the package.</param>
	[Theory]
	[InlineData("map", "0 7", "cell (1,0): there is no model 7")]
	[InlineData("map", "0 0/1 0", "cell (0,1): ")]
	[InlineData("nowhere", "0", "there is no nowhere")]
	[InlineData("empty", "0", "no map has 1 floors of 0 x 5 cells")]
	[InlineData("huge", "0", "no map has 1 floors of 5000 x 5000 cells")]
	[InlineData("short", "0", "cell (1,1): ")]
	public void WhatIsWrongInAPackageIsNamed(string map, string rows, string expected)
	{
		Package package = MakePackage(rows, "0");
		Field field = new();
		string message = Assert.Throws<IllegalFileException>(() => field.Load(package.Folder, map)).Message;
		Assert.StartsWith($"{package.Folder}/{map}: {expected}", message);
		// A failed load must clear its flags, or the field would seem to be loading or updating
		// from then on.
		Assert.Equal((false, false, false), (field.IsLoading, field.IsUpdating, field.IsLoaded));
	}

	[Fact]
	public void APackageMayHoldMapsAsTexts()
	{
		Package package = MakePackage("0", "0");
		int[][][][] map = Field.LoadText(package.Folder, "text");
		Assert.Equal([[[[1, 0], [2, 3]], [[4, 5]]]], map);
		Assert.ThrowsAny<Exception>(() => Field.LoadText(package.Folder, "setting.sys"));
	}

	[Fact]
	public void ASavedMapComesBack()
	{
		(Field field, byte[] record) = Save();
		Field restored = Restore(record);
		// Restoring reports neither the start and finish of loading nor the initial setup, unlike
		// Load.
		Assert.Equal(["setting", "cells, not loaded", $"stage {field.StageNo}, loaded"], restored.Audience.Events);
		Assert.Equal(Describe(field), Describe(restored));
		Assert.Equal(
			(field.FolderName, field.FileName, -999, 2, false),
			(restored.FolderName, restored.FileName, restored.Setting.IgnoreDepth, restored.buildings_.Count, restored.Lot[0, 0]));
		// Doors and the update list must point to the very buildings of the restored field, not to
		// copies.
		Assert.Same(restored.buildings_[1], restored.GetDoor(1).build_);
		Assert.Equal([restored.buildings_[0]], restored.GetUpdateBuildings());
		Assert.Equal(record, Write(restored));
	}

	[Fact]
	public void OldSavesHaveNoDoors()
	{
		(Field field, byte[] record) = Save();
		// Cleared first, so that the part about doors has a known length of 12 bytes, which can be
		// cut out below.
		field.ClearDoors();
		byte[] number = BitConverter.GetBytes(field.StageNo);
		// The record holds numbers with the highest byte first, while BitConverter gives the
		// lowest first on common machines.
		Array.Reverse(number);
		record = Write(field);
		int mark = record.AsSpan().IndexOf("VER"u8);
		int doors = record.AsSpan().IndexOf(number) + number.Length;
		// Makes an old record by cutting two pieces from a new one: "VER" with the four bytes
		// after it, and the 12 bytes behind the stage number.
		record = [.. record[..mark], .. record[(mark + 7)..doors], .. record[(doors + 12)..]];
		Field restored = Restore(record);
		Assert.Equal(Describe(field), Describe(restored));
		Assert.Empty(restored.doors_);
	}

	[Fact]
	public void ASaveNamesOnlyPackagesOfMaps()
	{
		(Field field, byte[] record) = Save();
		string folder = field.FolderName;
		int place = record.AsSpan().IndexOf(Encoding.UTF8.GetBytes(folder));
		// Turns the first letter of the folder from "p" into "q", which no package has; the length
		// stays right, so only the name is wrong.
		record[place]++;
		Assert.Contains("no maps come from", Assert.Throws<IllegalFileException>(() => Restore(record)).Message);
		record[place]--;
		Assert.Contains($"{folder}/map: ", Assert.ThrowsAny<IOException>(() => Restore(record[..^9])).Message);
	}

	private static Package MakePackage(string map, string other)
	{
		Package package = new(
		[
			new Model { Shapes = [new Shape()] }, new Model(2) { Shapes = [new Shape(2)] },
			new Model(spaces: [0]) { Shapes = [new Shape()] },
		]);
		package.AddMap("map", map);
		package.AddMap("other", other);
		package.AddText("text", "\uFEFF1,0&2,3@4,5");
		package.Add("empty", 0, 5, 0);
		package.Add("huge", 5000, 5000, 0);
		package.Add("short", 2, 2, 0);
		package.Store();
		// Store comes last, as it takes the bytes of the jar as they are at that moment.
		return package;
	}

	private static (Field Field, byte[] Record) Save()
	{
		Field field = new();
		field.Load(MakePackage("0 0 0 0:3/0 1,0 0 1:4,2,0", "0").Folder, "map");
		// A value whose four bytes are easy to find in the record.
		field.StageNo = 0x12345678;
		field.Lot[1, 1] = true;
		field.AddDoor(field.buildings_[0], default, new PointF(9, 9, 0), 4, "");
		field.AddDoor(field.buildings_[1], default, new PointF(9, 9, 0), 4, "");
		field.GetUpdateBuildings().Add(field.buildings_[0]);
		return (field, Write(field));
	}

	private static byte[] Write(Field field)
	{
		ByteArrayOutputStream stream = new();
		field.SerializeLocal(stream);
		return stream.ToByteArray();
	}

	private static Field Restore(byte[] record)
	{
		Field field = new();
		StreamUtil.PushFinalDeserialize();
		try
		{
			field.DeserializeLocal(new ByteArrayInputStream(record));
		}
		finally
		{
			// Some tests expect DeserializeLocal to throw; without "finally" the push would then
			// stay in place for whatever is read next.
			StreamUtil.PopFinalDeserialize();
		}
		return field;
	}

	/// <summary>What stands and lies on all cells, as packages are made from it.</summary>
	private static string Describe(Field field)
	{
		return string.Join('/', field.Mapchips.Select(row => string.Join(' ', row.Select(DescribeCell))));

		static string DescribeCell(Cell cell)
		{
			string[] models = [.. cell.Layers.Select(layer => Name(layer.ModelId, layer.Frame))];
			// True only on the cell a building is named on, so a hut of two cells appears once.
			if (cell.IsSubstantialBuilding)
				models = [Name(cell.ModelId, cell.Frame), .. models];
			return models.Length == 0 ? "-" : string.Join(',', models);
		}

		static string Name(int model, int frame) => frame == 0 ? $"{model}" : $"{model}:{frame}";
	}
}
