using System.Collections.Generic;
using static Paint.Colour;

namespace Paint;

/// <summary>The ground is painted as it is in summer, and takes other colours in other seasons.</summary>
internal static class Seasons
{
	private static readonly Dictionary<Season, Dictionary<Colour, Colour>> COLOURS = new()
	{
		[Season.Spring] = [],
		[Season.Summer] = [],
		[Season.Autumn] = new()
		{
			[White] = Yellow, [Yellow] = Orange, [Grass2] = Moss1, [Grass3] = Moss2, [Lawn] = Moss3, [Grass4] = Moss4, [Grass5] = Straw,
		},
		[Season.Winter] = new()
		{
			[Grass3] = Frost2, [Lawn] = White, [Grass4] = Frost2, [Grass5] = White, [Yellow] = White, [Grass2] = Frost1, [Grass1] = Stone2,
		},
	};

	/// <summary>Repaints what grows.</summary>
	public static T In<T>(this T picture, Season season, Colour except = None)
		where T : Picture
	{
		foreach (var (x, y, colour) in picture.Pixels())
			if (colour != except && COLOURS[season].TryGetValue(colour, out Colour other))
				picture[x, y] = other;
		return picture;
	}
}
