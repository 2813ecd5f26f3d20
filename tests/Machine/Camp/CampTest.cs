/*
 * Loads a small camp from its text sources and checks its pictures, its use of memory and its
 * saved form. Each test runs inside Play, which sets up a machine with the packed camp, hands over
 * the loaded map and cleans up afterwards. Most tests paint through CampView and judge single
 * pixels by its reserved colours, SKY and CAMPER. After a change to what stands still, the view
 * needs Refresh before it is shown again.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Host;
using java.io;
using Xunit;
using zorva.framework.component;
using zorva.framework.map;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace Tests.Camp;

/// <summary>A camp that is made of its sources, loaded, drawn, changed and saved.</summary>
public class CampTest(Desktop desktop)
{
	/// <summary>What the reduction of a picture may change of a colour's part.</summary>
	private const int NOISE = 8;

	private const int HUT = 6;
	private const int LODGE = 8;

	/// <summary>What is changed in the text of the camp for each way to look at it and to find depths.</summary>
	private static readonly Dictionary<string, (string From, string To)> PACKAGES = new()
	{
		["cells"] = ("depth cells", "depth cells"),
		["rows"] = ("depth cells", "depth rows"),
		["rectangles"] = ("isometric 48x24\ndepth cells", "top 48x24\ndepth rows"),
	};

	/// <summary>Whoever stands behind the far corner of a building is hidden by it, and on the near sides by nothing.</summary>
	[Theory]
	[InlineData("cells")]
	[InlineData("rows")]
	[InlineData("rectangles")]
	public void PeopleStandBehindBuildingsAndInFrontOfThem(string package) => Play(package, map =>
	{
		// The tent would hide some of those in front of the hut.
		map.Destruct(map.Mapchips[8][8]);
		bool diamonds = map.ViewMode.Mode == ViewMode.Modes.Isometric;
		using CampView view = new(map) { Corner = (diamonds ? -320 : 40, -60) };
		// Counted at a place where nothing covers the mark, this is the measure for all other
		// places.
		int whole = CountCamper(map.GetCellCenter(2, 10));
		foreach (ZvBuilding building in map.buildings_.Where(b => b.ModelId is HUT or LODGE))
		{
			// Right and Bottom lie just outside the footprint, so they name the cells in front of
			// it, while Right - 1 is its last column.
			Rect area = building.Footprint;
			for (int i = 0; i < area.Width; i++)
			{
				Assert.Equal(whole, CountCamper(map.GetCellCenter(area.Left + i, area.Bottom)));
				// Only the isometric view has a second near side, the right one.
				if (diamonds)
					Assert.Equal(whole, CountCamper(map.GetCellCenter(area.Right, area.Top + i)));
			}
			// At the far corner at least half of the mark must be hidden; on the other far side of
			// a diamond, one hidden pixel is enough.
			Assert.InRange(CountCamper(map.GetCellCenter(diamonds ? area.Left : area.Right - 1, area.Top - 1)), 0, whole / 2);
			if (diamonds)
				Assert.InRange(CountCamper(map.GetCellCenter(area.Left - 1, area.Top)), 0, whole - 1);
		}

		int CountCamper(PointF place)
		{
			// Only one mark may stand there at a time, or the count would add up several.
			view.Campers.Clear();
			view.Campers.Add(place);
			return view.Show().Pixels.Count(pixel => pixel == CampView.CAMPER);
		}
	});

	[Fact]
	public void CellsJoinWithoutSeamsByDayAndByNight() => Play("cells", map =>
	{
		using CampView view = new(map) { Corner = (-320, -60) };
		CheckSeams();
		map.Light.BeginUpdate(Graphics.GetColorOfRGB(64, 78, 133));
		map.Light.AddPointLight(map.buildings_[0].GetCenter(), Graphics.YELLOW, 120);
		map.Light.EndUpdate();
		// What stands still was painted in daylight and is kept, so without this the second check
		// would see the old picture.
		view.Refresh();
		CheckSeams();

		void CheckSeams()
		{
			// The sky's colour inside the camp means a gap between cells. Pixels within two
			// columns of the camp's edge are left out, as sky may rightly show there.
			Picture picture = view.Show();
			for (int y = 0; y < picture.Height; y++)
				for (int x = 0; x < picture.Width; x++)
					if (IsInside(x - 2, y) && IsInside(x + 2, y))
						Assert.NotEqual(CampView.SKY, picture.Pixels[y * picture.Width + x]);
		}

		// Adding the corner turns a pixel into a point of the map, which holds as the zoom is 100
		// here.
		bool IsInside(int x, int y) => map.GetMapChip(x + view.Corner.X, y + view.Corner.Y) != null;
	});

	[Theory]
	[InlineData(50)]
	[InlineData(100)]
	[InlineData(200)]
	public void NothingFlickersWhileTheViewMoves(int zoom) => Play("cells", map =>
	{
		using CampView view = new(map, zoom) { Corner = (-320, -60) };
		// A mark is painted anew in each frame, so it is checked to move in step with the ground,
		// which is not.
		view.Campers.Add(map.GetCellCenter(4, 6));
		Picture before = view.Show();
		for (int step = 1; step <= 24; step++)
		{
			view.Corner = (-320 + 2 * step, -60 + 2 * step);
			Picture after = view.Show();
			// The same way in pixels of the window: at step 3 the corner has moved by 6, which is
			// 3 pixels at zoom 50 and 12 at 200. Steps of 2 keep this whole at zoom 50.
			int moved = 2 * step * zoom / 100;
			// Only the part that both pictures show is compared; what was at x + moved, y + moved
			// is now at x, y.
			for (int y = 0; y < before.Height - moved; y++)
			{
				for (int x = 0; x < before.Width - moved; x++)
					Assert.InRange(Compare(after.Pixels[y * after.Width + x], before.Pixels[(y + moved) * before.Width + x + moved]), 0, NOISE);
			}
		}
	});

	[Fact]
	public void AFrameTakesNoMemoryOnceWarm() => Play("cells", map =>
	{
		Graphics g = new();
		int taken = 0;
		for (int frame = 0; frame < 60; frame++)
		{
			long before = GC.GetAllocatedBytesForCurrentThread();
			map.OnUpdate();
			g.ResetRender();
			map.OnDynamicRender(g);
			g.EndGLRender(true);
			// The first 20 frames may fill pools and caches, so only the 40 after them count.
			if (frame >= 20 && GC.GetAllocatedBytesForCurrentThread() > before)
				taken++;
		}
		// One frame may have had to enlarge a pool.
		Assert.InRange(taken, 0, 1);
	});

	[Fact]
	public void ASavedCampComesBackAsItWas() => Play("cells", map =>
	{
		using CampView view = new(map) { Corner = (-320, -60) };
		Picture first = view.Show();

		// The western part is bought, and much is changed there.
		for (int yi = 0; yi < map.Height; yi++)
			for (int xi = 0; xi < 11; xi++)
				map.Lot[xi, yi] = true;
		ZvBuilding hut = map.GetBuildingFromLocation(5, 4);
		map.AddDoor(hut, map.GetCellCenter(3, 4), map.GetCellCenter(3, 5), 8, "hut");
		// Several changes are made between BeginUpdate and EndUpdate, and the last building is put
		// up outside them, so that both ways are covered.
		map.BeginUpdate();
		map.Build(LODGE, 2, 8, true);
		map.Replace(8, 8, 9, 3, -1);
		// A mirrored frame, which has to survive saving as well.
		map.Replace(1, 5, 1, 6, Seb.GetFlipFrame(0, true));
		map.Destruct(map.Mapchips[9][1]);
		map.Build(1, 8, 8, true);
		map.Build(1, 8, 7, true);
		map.EndUpdate();
		map.Build(HUT, 6, 11, 0, false);
		view.Refresh();
		Picture changed = view.Show();
		// If the changes didn't show, the comparison of pictures at the end would prove little.
		Assert.NotEqual(first.Pixels, changed.Pixels);

		byte[] record = Save(map);
		CampMap loaded = new() { World = new WorldComponent("loaded") };
		loaded.DeserializeLocal(new ByteArrayInputStream(record));
		// Runs what loading may have put off, before the map is saved or drawn.
		StreamUtil.ExecuteFinalDeserialize();
		// Saving the loaded map must give the same bytes, so a value lost on the way in shows up
		// here.
		Assert.Equal(record, Save(loaded));
		// The door must lead to the very building on the map and not to a copy. The cell differs
		// from the one used above, but belongs to the same hut.
		Assert.Same(loaded.GetBuildingFromLocation(4, 3), loaded.GetDoor(0).build_);
		using CampView again = new(loaded) { Corner = view.Corner };
		Assert.Equal(changed.Pixels, again.Show().Pixels);
	});

	/// <summary>The greatest difference of a colour's part.</summary>
	private static int Compare(int a, int b) =>
		a == b ? 0 : Enumerable.Range(0, 3).Max(part => Math.Abs((byte)(a >> 8 * part) - (byte)(b >> 8 * part)));

	private static byte[] Save(CampMap map)
	{
		ByteArrayOutputStream stream = new();
		map.SerializeLocal(stream);
		return stream.ToByteArray();
	}

	/// <summary>
	/// The package picks the replacement in the camp's text and also names the packed file, so each
	/// variant loads its own data.
	/// </summary>
	private void Play(string package, Action<CampMap> play) => desktop.Do(machine =>
	{
		PackedMachine packed = new(machine);
		// The current machine has to be replaced before the application and the map are made, as
		// they are to use the packed files.
		Host.Machine.Current = packed;
		// The constructor registers the application itself, so no reference is kept here.
		_ = new CampApplication();
		try
		{
			(string from, string to) = PACKAGES[package];
			packed.Files.Content[package + ".dat"] = Sources.MakeMaps(package, text => text.Replace(from, to, StringComparison.Ordinal));
			Sources.LoadThings(package);
			CampMap map = new() { World = new WorldComponent("camp") };
			map.Load(package, "camp.mab");
			play(map);
		}
		finally
		{
			// Application and machine are static, so they are put back even if a check fails, or
			// later tests would run with this camp's.
			IApplication.Init(null);
			Host.Machine.Current = machine;
		}
	});
}
