using System;
using static Paint.Colour;

namespace Paint;

/// <summary>
/// What buildings are made of. A building has a gable wall on the front left, a long wall on the front right, and a
/// steep roof. Each of these planes is painted flat, and then <see cref="House"/> skews it into place.
/// </summary>
internal static class Carpentry
{
	/// <summary>How far a roof reaches beyond the walls.</summary>
	private const int EAVES = 3;

	/// <summary>From the walls to the rim of the plot, across.</summary>
	private const int MARGIN = 12;

	/// <summary>From the near corner of the walls to that of the plot, down.</summary>
	private const int FOREGROUND = 6;

	/// <summary>Puts flat planes together. The anchor is the near corner of the plot.</summary>
	/// <param name="gable">The wall with the door.</param>
	/// <param name="side">The long wall.</param>
	/// <param name="roof">Of the size that <see cref="Roof"/> gives.</param>
	/// <param name="chimney">How far along the ridge it stands, and its height.</param>
	/// <param name="finished">Without it there are no boards along the gable, and no shadow.</param>
	public static Sprite House(
		Picture gable, Picture side, Picture roof, (int Along, int Height)? chimney = null, bool finished = true)
	{
		int cornerX = MARGIN + gable.Width;
		int cornerY = gable.Height + gable.Width / 4 + roof.Width / 2 + (chimney?.Height ?? 0);
		Sprite house = new(cornerX + side.Width + MARGIN, cornerY + FOREGROUND, (cornerX, cornerY + FOREGROUND));
		int gableY = cornerY - gable.Width / 2 - gable.Height + 2;
		int tipX = cornerX - gable.Width / 2 - EAVES;
		int tipY = gableY + gable.Width / 4;
		house.Skew(gable, MARGIN, gableY, 1);
		house.Skew(side, cornerX, cornerY - side.Height + 1, -1);
		if (chimney is var (along, height))
			house.Chimney(tipX + along, tipY - along / 2 + 8, height);
		house.Skew(roof, tipX, tipY, -1, lean: 2);
		if (finished)
		{
			house.GableBoards(tipX, tipY, gable.Width / 2 + EAVES);
			house.Shadow.Level(cornerX, cornerY + 2, gable.Width + 8, side.Width + 8, Ink);
		}
		return house;
	}

	/// <summary>Rows of 4 pixels from the ground up: one dark line, and light that breaks off.</summary>
	public static Picture Logs(int width, int height, Tones tones)
	{
		Picture wall = new(width, height, tones.Base);
		for (int number = 0, y = height - 4; y > -2; number++, y -= 4)
		{
			wall.Row(0, y, width, tones.Dark);
			for (int x = 0; x < width; x++)
				if ((x + 7 * number) % 17 < 9)
					wall[x, y + 1] = tones.Light;
		}
		return wall;
	}

	/// <summary>Upright boards of 4 pixels; every third one catches some light.</summary>
	public static Picture Planks(int width, int height, Tones tones)
	{
		Picture wall = new(width, height, tones.Base);
		for (int x = 0; x < width; x += 4)
		{
			wall.Column(x + 3, 0, height, tones.Dark);
			if (x / 4 % 3 == 1)
				wall.Column(x, 0, height, tones.Light);
		}
		return wall;
	}

	/// <summary>A bare roof for these walls.</summary>
	public static Picture Roof(Picture gable, Picture side, Colour colour) =>
		new(side.Width + 2 * EAVES, 5 * (gable.Width / 2 + EAVES) / 2, colour);

	/// <summary>Rows of 5 pixels under a ridge; the light shingles thin out downwards.</summary>
	public static Picture ShingledRoof(Picture gable, Picture side, Ramp tones)
	{
		Picture roof = Roof(gable, side, tones.Base);
		for (int row = 0; row <= roof.Height / 5; row++)
		{
			int y = 5 * row;
			roof.Row(0, y + 4, roof.Width, tones.Dark);
			for (int shingle = row / 2; shingle <= (roof.Width + 4 * row) / 8; shingle++)
			{
				int x = 8 * shingle - 4 * row;
				roof[x, y + 3] = tones.Dark;
				int turn = (5 * shingle + 3 * row) % 7;
				if (turn == 0 && y < .7 * roof.Height || turn == 3 && y < .35 * roof.Height)
					roof.Rect(x + 1, y, 5, 2, tones.Light);
			}
		}
		roof.Row(0, 0, roof.Width, tones.Dark);
		roof.Row(0, 1, roof.Width, tones.Light);
		for (int x = 0; x < roof.Width; x += 6)
		{
			roof[x, 0] = tones.Darkest;
			roof[x, 1] = tones.Dark;
		}
		roof.Row(0, roof.Height - 2, roof.Width, tones.Dark);
		roof.Row(0, roof.Height - 1, roof.Width, tones.Darkest);
		return roof;
	}

	/// <summary>Cuts the gable to its shape, and lays the shadow of the roof on both walls.</summary>
	public static void FitUnderRoof(Picture gable, Picture side)
	{
		gable.CutGable();
		gable.ShadeTop();
		side.ShadeTop();
	}

	/// <summary>
	/// Cuts the corners so that, once skewed, the left edge falls 1 row a column, and the right one 2.
	/// </summary>
	public static void CutGable(this Picture wall)
	{
		int half = wall.Width / 2;
		for (int x = 0; x < wall.Width; x++)
		{
			int belowTip = x < half ? half - 1 - x : 2 * (x - half);
			wall.Column(x, 0, belowTip + half / 2 - x / 2, None);
		}
	}

	/// <summary>The shadow of the roof, which follows the upper edge.</summary>
	public static void ShadeTop(this Picture wall)
	{
		for (int x = 0; x < wall.Width; x++)
		{
			int top = 0;
			while (wall[x, top] == None)
				top++;
			wall.Darken(x, top, 1, 5);
		}
	}

	public static void StoneFoot(this Picture wall, Tones tones)
	{
		int top = wall.Height - 3;
		wall.Rect(0, top, wall.Width, 3, tones.Base);
		wall.Row(0, top, wall.Width, tones.Light);
		for (int x = 4; x < wall.Width; x += 7)
			wall.Column(x, top, 3, tones.Dark);
	}

	public static void Door(this Picture wall, int x, int y, int width, int height, Tones tones)
	{
		wall.Rect(x - 1, y - 1, width + 2, height + 1, Wood1);
		wall.Rect(x, y, width, height, tones.Base);
		for (int i = 3; i < width; i += 4)
			wall.Column(x + i, y, height, tones.Dark);
		wall.Column(x, y, height, tones.Light);
		wall.Rect(x + 2, y + 3, width - 4, 5, Wood1);
		wall.Rect(x + 3, y + 4, width - 6, 3, Straw);
		wall[x + width - 2, y + height / 2 + 2] = Yellow;
	}

	/// <param name="wall">Flat.</param>
	/// <param name="x">The left edge of the glass.</param>
	/// <param name="y">The upper edge of the glass.</param>
	/// <param name="width">Without the frame.</param>
	/// <param name="height">Without the frame.</param>
	/// <param name="lit">With a lamp inside.</param>
	/// <param name="bars">How far each upright bar stands from the left.</param>
	public static void Window(
		this Picture wall, int x, int y, int width, int height, bool lit = false, params ReadOnlySpan<int> bars)
	{
		var (dark, glass, light) = lit ? (Orange, Yellow, Straw) : (Water2, Water3, Water4);
		wall.Rect(x - 1, y - 1, width + 2, height + 2, Wood1);
		wall.Rect(x, y, width, height, Cream);
		wall.Rect(x + 1, y + 1, width - 2, height - 2, glass);
		wall.Row(x + 1, y + 1, width - 2, dark);
		for (int i = 0; i < Math.Min(width, height) - 4; i++)
			wall[x + 2 + i, y + height - 3 - i] = light;
		foreach (int bar in bars)
			wall.Column(x + bar, y + 1, height - 2, Cream);
	}

	public static void FlowerBox(this Picture wall, int x, int y, int width, Colour petals)
	{
		wall.Rect(x, y, width, 2, Wood2);
		wall.Row(x, y + 2, width, Wood1);
		for (int i = 0; i < width; i++)
			wall[x + i, y - 1] = i % 2 == 0 ? Grass3 : Grass2;
		for (int i = 1; i < width; i += 3)
			wall.Column(x + i, y - 2, 2, petals);
	}

	/// <summary>A window in a roof, under the sky.</summary>
	public static void Skylight(this Picture roof, int x, int y, bool lit = false)
	{
		var (dark, glass, light) = lit ? (Orange, Yellow, Straw) : (Water2, Water3, Water4);
		roof.Rect(x, y, 9, 13, Wood1);
		roof.Rect(x + 1, y + 1, 7, 2, light);
		roof.Rect(x + 1, y + 3, 7, 7, glass);
		roof.Rect(x + 1, y + 10, 7, 2, dark);
	}

	/// <summary>
	/// Striped cloth that leans out from the long wall, whose upper edge starts at <paramref name="x"/>,
	/// <paramref name="y"/>; its hem hangs straight down.
	/// </summary>
	public static void Awning(this Picture house, int x, int y, int width)
	{
		const int DEPTH = 7;
		const int OUT = 3;
		Picture cloth = new(width, DEPTH);
		Picture hem = new(OUT + width, 4);
		for (int i = 0; i < width; i++)
		{
			var (colour, shade) = i / 4 % 2 == 0 ? (Cream, Earth3) : (Red3, Red2);
			cloth.Column(i, 0, DEPTH, colour);
			cloth.Column(i, 0, 2, shade);
			hem.Column(OUT + i, 0, i % 4 is 0 or 3 ? 3 : 4, shade);
		}
		house.Skew(cloth, x, y, -1, lean: 2.5);
		house.Skew(hem, x, y + DEPTH, -1);
	}

	public static void Chimney(this Picture house, int x, int y, int height)
	{
		house.Box(x, y, 4, 4, height, Stone1, Skin2, Skin3);
		for (int up = 2; up < height - 3; up += 4)
		{
			house.Row(x - 3, y - up - 1, 2, Skin3);
			house.Row(x + 1, y - up - 2, 2, Wood2);
		}
		house.Box(x, y - height + 1, 5, 5, 2, Stone4, Stone4, Stone3);
		house.Level(x, y - height - 3, 3, 3, Plum);
	}

	/// <summary>Stands flat walls up, with their common corner at <paramref name="x"/>, <paramref name="y"/>.</summary>
	public static void Walls(this Picture house, int x, int y, Picture front, Picture side)
	{
		house.Skew(front, x - front.Width, y - front.Width / 2 - front.Height + 2, 1);
		house.Skew(side, x, y - side.Height + 1, -1);
	}

	/// <summary>Cuts a front to the outline of its roof, under which it lays boards and their shadow.</summary>
	/// <param name="front">Flat.</param>
	/// <param name="height">Of the roof over the ground, by the place across the front.</param>
	/// <param name="boards">How high they are; more where the roof is steep.</param>
	public static void CutTo(this Picture front, Func<int, double> height, int boards = 3)
	{
		for (int x = 0; x < front.Width; x++)
		{
			int top = front.Height - (int)Math.Round(height(x));
			front.Column(x, 0, top, None);
			front.Darken(x, top + boards, 1, 4);
			front.Column(x, top, boards, Cream);
			front[x, top + boards] = Earth3;
		}
	}

	/// <summary>Rows of 5 pixels for roofs that are painted from the eaves up.</summary>
	public static Func<int, Tones> Rows(Ramp tones) =>
		up => up % 5 == 0 ? new(tones.Darkest, tones.Dark, tones.Dark) : new(tones.Dark, tones.Base, up / 5 % 3 == 1 ? tones.Light : tones.Base);

	/// <summary>Lays rows of 5 pixels on a roof that is all of one colour so far. They run along a ridge that goes up to the right.</summary>
	public static void Shingle(this Picture roof, Ramp tones)
	{
		foreach (var (x, y, colour) in roof.Pixels())
		{
			if (colour != tones.Base)
				continue;
			int down = y + x / 2;
			bool isGlint = down / 5 % 3 == 1 && down % 5 is 2 or 3 && (x + down / 5 * 7) % 23 < 5;
			roof[x, y] = down % 5 == 0 ? tones.Dark : isGlint ? tones.Light : colour;
		}
	}

	/// <summary>From the tip at <paramref name="x"/>, <paramref name="y"/> down to both sides.</summary>
	private static void GableBoards(this Sprite house, int x, int y, int half)
	{
		for (int i = 0; i <= half; i++)
		{
			house.Column(x + i - 1, y + 2 * i - 1, 3, Cream);
			house.Column(x + i - 1, y + 2 * i + 2, i < half ? 2 : 1, Earth3);
		}
		for (int i = 0; i < half - 1; i++)
		{
			house.Column(x - i - 1, y + i, 3, Cream);
			house[x - i - 1, y + i + 3] = Earth3;
		}
	}
}
