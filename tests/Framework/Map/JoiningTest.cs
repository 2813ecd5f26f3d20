/*
 * Checks how roads and bridges take the frame that fits their neighbours, by way of MergeChipSet
 * and the cells of a Field. Lay and LayTerraces write a merge.sys into a Package in memory and
 * build a field from it; the tests then change cells, merge them and compare the outcome. Patterns
 * are numbered from 0 to 48, and the sets give pattern n the frame n, so an expected frame is also
 * the number of its pattern. Keys, clean-up and loading of the sets are checked without a field.
 */
using System;
using System.IO;
using System.Linq;
using Xunit;
using zorva.framework.map;
using zorva.framework.map.data;
using zorva.vessa.util;

namespace Framework.Tests.Map;

public class JoiningTest
{
	private const int ROAD = 0;
	private const int BRIDGE = 1;
	private const int GRASS = 2;

	/// <summary>
	/// A bridge counts as a road because both are in one set: ".2. .12 ..." gives 9, as ".1. .11
	/// ..." does. A neighbour that only touches a corner still makes a pattern of its own, 8
	/// instead of 0.
	/// </summary>
	[Theory]
	[InlineData("... .1. ...", 0)]
	[InlineData(".1. .11 ...", 9)]
	[InlineData(".11 .11 ...", 19)]
	[InlineData(".2. .12 ...", 9)]
	[InlineData("1.. .1. ...", 8)]
	[InlineData("111 111 111", 44)]
	[InlineData("111 111 11.", 47)]
	[InlineData(".11 111 111", 45)]
	public void ARoadTakesTheFrameThatFitsItsNeighbours(string cells, int pattern)
	{
		Field field = Lay(cells);
		field.MergeAround(1, 1);
		Assert.Equal(pattern, field[1, 1].Frame);
		// GetMerge has to find the same pattern from nothing but a 3 x 3 table of model numbers,
		// row by row.
		Assert.Equal(pattern, field.GetMerge(ROAD, [.. field.Mapchips.Select(row => row.Select(cell => cell.ModelId).ToArray())]));
	}

	[Fact]
	public void NothingJoinsOverTheEndOfTheMap()
	{
		Field field = Lay("111 111 111");
		field.MergeAround(1, 1);
		// The corner and the edge get 20 and 34, where the middle of the same map gets 44.
		Assert.Equal(20, field[0, 0].Frame);
		Assert.Equal(34, field[1, 0].Frame);
	}

	[Fact]
	public void SolidFramesAreGivenBeforeSpaces()
	{
		Field field = Lay(".1. .1. ...", spaces: [1]);
		// PushLayer puts the grass at index 0, which moves the road to index 1. The road placed as
		// a building and the one lying as a layer must both take frame 1, a space of that model,
		// while the grass is in no set and keeps 0.
		field[1, 1].PushLayer(GRASS, 0);
		ZvBuilding building = field.Place(ROAD, 1, 1);
		field[1, 1].Merge();
		Assert.Equal((1, 1), (building.Frame, field[1, 1].Layers[1].Frame));
		Assert.Equal((GRASS, 0), (field[1, 1].Layers[0].ModelId, field[1, 1].Layers[0].Frame));
	}

	[Fact]
	public void ASetWithoutAFrameForTheLoneCellIsOff()
	{
		// 64 is the key of pattern 0, the cell without neighbours. With all 48 frames this map
		// gives 44, but without that single one the cell keeps frame 0.
		Field field = Lay("111 111 111", 64);
		field.MergeAround(1, 1);
		Assert.Equal(0, field[1, 1].Frame);
	}

	/// <summary>All that follows from the cells is the same as if the whole map were set up anew.</summary>
	[Fact]
	public void WhatJoinsAnewHasItsNewHeightWallsAndWays()
	{
		Field field = LayTerraces();
		// The fixed seed repeats the same steps in each run, so a failure can be reproduced.
		Random random = new(5);
		for (int i = 0; i < 300; i++)
		{
			(int xi, int yi) = (random.Next(6), random.Next(6));
			// Seven steps share one update. Cells are compared only after EndUpdate, at steps 6,
			// 13, 20 and so on, which makes 42 comparisons.
			if (i % 7 == 0)
				field.BeginUpdate();
			switch (random.Next(4))
			{
				case 0:
					field.Destruct(field[xi, yi]);
					break;
				case 1:
					field.Replace(xi, yi, random.Next(6), random.Next(6), -1);
					break;
				case 2:
					field.ReplaceAll(xi, yi, random.Next(6), random.Next(6));
					break;
				default:
					field.Build(random.Next(2), xi, yi, true);
					break;
			}
			if (i % 7 == 6)
				field.EndUpdate();
			if (i % 7 != 6)
				continue;
			// Written down before MapChanged and UpdateNeighborRouteCost work it all out again;
			// taken later, the new state would only be compared with itself.
			string[] kept = Describe(field);
			field.MapChanged();
			field.UpdateNeighborRouteCost();
			Assert.Equal(Describe(field), kept);
		}
	}

	[Fact]
	public void PatternsHaveKeys()
	{
		Assert.All(Enumerable.Range(0, 49), id => Assert.Equal(id, MergeChipSet.GetIdFromKey(MergeChipSet.GetKeyFromId(id))));
		Assert.Equal([64, 2274, 7399], new[] { 0, 23, 48 }.Select(MergeChipSet.GetKeyFromId));
		// Numbers that belong to no pattern, here 0 and 2, give -1 and no exception.
		Assert.Equal((-1, -1), (MergeChipSet.GetIdFromKey(0), MergeChipSet.GetIdFromKey(66 - 64)));
	}

	[Fact]
	public void ModelsThatAreGoneAreTakenOut()
	{
		Package package = new([new Model(frames: 3), new Model(frames: 0)]);
		MergeChipSet set = new(package.Folder);
		set.modelIds_.AddRange([0, 7, -1]);
		(set.frames_[0], set.frames_[1], set.frames_[2]) = (0, 2, 3);
		// Models 7 and -1 do not exist and go. Frame 3 becomes -1, as model 0 has only frames 0 to
		// 2. Once model 1, which has no frames, is in the set as well, no frame is left that both
		// have.
		set.ErrorCheck();
		Assert.Equal([0], set.modelIds_);
		Assert.Equal([0, 2, -1], set.frames_[..3]);
		set.modelIds_.Add(1);
		set.ErrorCheck();
		Assert.All(set.frames_, frame => Assert.Equal(-1, frame));
	}

	[Fact]
	public void ADamagedFileLeavesNoSets()
	{
		Package package = new([new Model()]);
		package.Add("merge.sys", 2, 1, -1, 1, 0, 0);
		using JarInflater jar = package.Open();
		// The file announces two sets and ends after the first. That complete first set must not
		// stay behind in Data either.
		Assert.ThrowsAny<IOException>(() => MergeChipSet.LoadAll(package.Folder, jar));
		Assert.Empty(MergeChipSet.Data(package.Folder));
	}

	/// <summary>Grass with steps, each of which is as high as its frame and has a wall where that is odd. Only even ones can be entered.</summary>
	private static Field LayTerraces()
	{
		// As each frame differs in height, a cell that was not worked out again after a join
		// betrays itself by its height, wall or cost.
		Shape[] shapes = [.. Enumerable.Range(0, 48).Select(frame =>
		{
			Shape shape = new(cost: frame % 2 == 0 ? ChipStructure.Cost.Move : ChipStructure.Cost.Stop, top: frame) { Frames = [(frame, frame)] };
			shape.Borders[0][1][0] = shape.Borders[0][0][1] = frame % 2 == 1;
			return shape;
		})];
		Package package = new([new Model { Shapes = [new Shape()] }, new Model(frames: 60) { Shapes = shapes }]);
		int[] frames = [.. Enumerable.Range(0, 48).SelectMany(id => new[] { MergeChipSet.GetKeyFromId(id), id })];
		package.Add("merge.sys", [1, 5, -1, 1, 1, 48, .. frames]);
		Field field = new(6, 6, package) { Ground = 0 };
		field.Cover(0);
		field.MapChanged();
		field.UpdateNeighborRouteCost();
		return field;
	}

	private static string[] Describe(Field field) =>
	[
		.. field.Mapchips.SelectMany(row => row).Select(cell =>
			$"{cell} {cell.Frame} {cell.GetFloorHeight()} "
				+ string.Join(' ', Enumerable.Range(0, 4).Select(dir => $"{cell.GetBorder(dir)} {cell.CheckRoute(dir)} {cell.Neighbor[dir].Cost}"))),
	];

	/// <summary>A map of three rows with roads (1) and bridges (2), and a frame for every pattern but the full one.</summary>
	/// <param name="without">The key of a pattern that has no frame either.</param>
	private static Field Lay(string cells, int without = 0, int[]? spaces = null)
	{
		Package package = new([new Model(frames: 60, spaces: spaces), new Model(frames: 60), new Model()]);
		// Pairs of key and frame. No pattern has the key 0, so the default of "without" leaves
		// none out. The count in the file is one higher than these pairs, for the closing pair 0,
		// 7, whose key fits no pattern.
		int[] frames =
		[
			.. Enumerable.Range(0, 48).Where(id => MergeChipSet.GetKeyFromId(id) != without)
				.SelectMany(id => new[] { MergeChipSet.GetKeyFromId(id), id }),
		];
		package.Add("merge.sys", [1, 5, -1, 2, ROAD, BRIDGE, frames.Length / 2 + 1, .. frames, 0, 7]);
		Field field = new(3, 3, package);
		Assert.Equal([true, true, false], field.Models.Select(model => model.isMergeable_));
		// Rows start four characters apart because of the space between them: index 5 is column 1
		// of row 1.
		for (int i = 0; i < cells.Length; i++)
			if (cells[i] is '1' or '2')
				field[i % 4, i / 4].PushLayer(cells[i] == '1' ? ROAD : BRIDGE, 0);
		return field;
	}
}
