using System.Collections.Generic;
using static Paint.Colour;

namespace Paint;

/// <summary>All that is kept in content/art.</summary>
internal static class Sheets
{
	/// <summary>Of 255: the ground still shows through a shadow.</summary>
	private const byte SHADOW = 77;

	private const uint PURE_WHITE = 0xffffffff;

	/// <summary>Each sheet by its name.</summary>
	public static Dictionary<string, Sheet> Paint()
	{
		Sheet shadows = new(pixel: Bitmap.Pixel(Ink, SHADOW));
		Dictionary<string, Sheet> sheets = new()
		{
			["ground"] = new(shadows),
			["trees"] = new(shadows),
			["buildings"] = new(shadows),
			["tents"] = new(shadows),
			["props"] = new(shadows),
			["people"] = new(shadows),
			["vehicles"] = new(shadows),
			["animals"] = new(shadows),
			["icons"] = new(),
			["interface"] = new(),
			["letters"] = new(pixel: PURE_WHITE), // the game gives them their colour
			["shadows"] = shadows,
		};
		Ground.Fill(sheets["ground"]);
		Trees.Fill(sheets["trees"]);
		Buildings.Fill(sheets["buildings"]);
		Tents.Fill(sheets["tents"]);
		Props.Fill(sheets["props"]);
		Cast.Fill(sheets["people"]);
		Vehicles.Fill(sheets["vehicles"]);
		Animals.Fill(sheets["animals"]);
		Icons.Fill(sheets["icons"]);
		Interface.Fill(sheets["interface"]);
		Letters.Fill(sheets["letters"]);
		return sheets;
	}
}
