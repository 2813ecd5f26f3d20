using System;
using System.Collections.Generic;
using System.Linq;
using System.Runtime.InteropServices;
using Host;

namespace zorva.vessa.ui;

/// <summary>
/// Finds places for rectangles in a large one, with a free pixel between any two. Its skyline says for each column where the
/// free part below begins, and a rectangle goes where that is highest. Places that were given back are taken again.
/// </summary>
internal sealed class AtlasMap
{
	/// <summary>Free pixels between two rectangles.</summary>
	private const int MARGIN = 1;

	/// <summary>Side of the cells by which taken places are found.</summary>
	private const int CELL = 32;

	/// <summary>A gap that leaves no more than this over is taken before free ground.</summary>
	private const int LITTLE_WASTE = 4;

	private readonly int width_;
	private readonly int height_;
	private readonly List<PixelRect>[,] bspMap_;
	private readonly List<PixelRect> spaces_ = [];
	private List<HeightPoint> heightMap_ = [];

	/// <summary>Takes the next order of the columns.</summary>
	private List<HeightPoint> nextMap_ = [];

	public AtlasMap(int width, int height)
	{
		width_ = width;
		height_ = height;
		bspMap_ = new List<PixelRect>[GetCell(height - 1) + 1, GetCell(width - 1) + 1];
		for (int row = 0; row < bspMap_.GetLength(0); row++)
			for (int column = 0; column < bspMap_.GetLength(1); column++)
				bspMap_[row, column] = [];
		Reset();
	}

	/// <summary>A column and where its free part begins.</summary>
	public readonly record struct HeightPoint(int X, int Y)
	{
		/// <summary>Higher places first. A step to the right costs a little, too.</summary>
		public bool IsBefore(HeightPoint other)
		{
			int difference = Y * 100 + X - (other.Y * 100 + other.X);
			return difference < 0 || difference == 0 && X < other.X;
		}
	}

	/// <summary>In the order in which places are looked for.</summary>
	public Span<HeightPoint> HeightMap => CollectionsMarshal.AsSpan(heightMap_);

	/// <summary>Pixels of the places that were given back and are still free.</summary>
	public int SpacePixels => spaces_.Sum(space => space.Width * space.Height);

	public void Reset()
	{
		foreach (List<PixelRect> cell in bspMap_)
			cell.Clear();
		spaces_.Clear();
		SetLevel(0);
	}

	/// <summary>Takes a place, or returns null when there is none.</summary>
	public PixelRect? Pack(int width, int height)
	{
		PixelRect? space = FindSpace(width, height, out int waste);
		if (space == null || waste > LITTLE_WASTE)
		{
			foreach (HeightPoint point in heightMap_)
				if (IsFree(point.X, point.Y, width, height))
					return Build(new PixelRect(point.X, point.Y, width, height));
		}
		if (space is not { } found)
			return null;
		spaces_.Remove(found);
		foreach (List<PixelRect> cell in GetCells(found))
			cell.Remove(found);
		PixelRect place = found with { Width = width, Height = height };
		Regist(place);
		return place;
	}

	/// <summary>Marks a place as taken, whatever is there.</summary>
	public void Regist(PixelRect place)
	{
		if (place.X < 0 || place.Y < 0 || place.X > width_ - place.Width || place.Y > height_ - place.Height)
			throw new ArgumentOutOfRangeException(nameof(place), place, $"Isn't inside {width_} x {height_}");
		foreach (List<PixelRect> cell in GetCells(place))
			cell.Add(place);
	}

	/// <summary>Gives a place back.</summary>
	public void Free(PixelRect place) => spaces_.Add(place);

	/// <summary>
	/// Lets all columns begin below everything that is there: the last chance for a rectangle that is too wide for any gap in
	/// the skyline.
	/// </summary>
	public void RaiseHeightMap()
	{
		SetLevel(heightMap_.Max(point => point.Y));
	}

	private void SetLevel(int y)
	{
		heightMap_.Clear();
		for (int x = 0; x < width_; x++)
			heightMap_.Add(new HeightPoint(x, y));
	}

	private PixelRect Build(PixelRect place)
	{
		int right = place.X + place.Width;
		HeightPoint covered = new(place.X, place.Y + place.Height + MARGIN);
		nextMap_.Clear();
		// The other columns stay in their order; those that the place covers go in between.
		foreach (HeightPoint point in heightMap_)
		{
			if (point.X >= place.X && point.X < right)
				continue;
			for (; covered.X < right && covered.IsBefore(point); covered = covered with { X = covered.X + 1 })
				nextMap_.Add(covered);
			nextMap_.Add(point);
		}
		for (; covered.X < right; covered = covered with { X = covered.X + 1 })
			nextMap_.Add(covered);
		(heightMap_, nextMap_) = (nextMap_, heightMap_);
		Regist(place);
		return place;
	}

	/// <summary>The place that was given back and fits best.</summary>
	private PixelRect? FindSpace(int width, int height, out int waste)
	{
		PixelRect? best = null;
		waste = int.MaxValue;
		foreach (PixelRect space in spaces_)
		{
			if (space.Width < width || space.Height < height)
				continue;
			int left = (space.Width - width) * (space.Height - height);
			if (left < waste)
				(best, waste) = (space, left);
		}
		return best;
	}

	private bool IsFree(int x, int y, int width, int height)
	{
		if (x + width > width_ || y + height > height_)
			return false;
		int right = GetCell(Math.Min(x + width, width_ - 1));
		int bottom = GetCell(Math.Min(y + height, height_ - 1));
		for (int row = GetCell(y - MARGIN); row <= bottom; row++)
			for (int column = GetCell(x - MARGIN); column <= right; column++)
				foreach (PixelRect taken in bspMap_[row, column])
					if (x - MARGIN < taken.X + taken.Width && taken.X < x + width + MARGIN
						&& y - MARGIN < taken.Y + taken.Height && taken.Y < y + height + MARGIN)
						return false;
		return true;
	}

	private IEnumerable<List<PixelRect>> GetCells(PixelRect place)
	{
		for (int row = GetCell(place.Y); row <= GetCell(place.Y + place.Height - 1); row++)
			for (int column = GetCell(place.X); column <= GetCell(place.X + place.Width - 1); column++)
				yield return bspMap_[row, column];
	}

	private static int GetCell(int position) => Math.Max(0, position) / CELL;
}
