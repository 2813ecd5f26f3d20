using System;
using System.Collections.Generic;
using static Paint.Colour;

namespace Paint;

/// <summary>All that is kept in content/art.</summary>
internal static class Sheets
{
	/// <summary>Of 255: the ground shows through.</summary>
	private const byte SHADOW = 77;

	private const uint PURE_WHITE = 0xffffffff;

	/// <summary>Each sheet by its name.</summary>
	public static Dictionary<string, Sheet> Paint(int gap = 1)
	{
		Sheet shadows = new(pixel: Bitmap.Pixel(Ink, SHADOW));
		return new()
		{
			["ground"] = Filled(Ground.Fill),
			["trees"] = Filled(Trees.Fill),
			["buildings"] = Filled(Buildings.Fill),
			["tents"] = Filled(Tents.Fill),
			["props"] = Filled(Props.Fill),
			["people"] = Filled(Cast.Fill),
			["vehicles"] = Filled(Vehicles.Fill),
			["animals"] = Filled(Animals.Fill),
			["icons"] = Filled(Icons.Fill),
			["interface"] = Filled(Interface.Fill),
			["frames"] = Filled(Frames.Fill),
			["bubbles"] = Filled(Bubbles.Fill),
			["pointers"] = Filled(Pointers.Fill),
			["pad"] = Filled(Pad.Fill),
			["cross"] = Filled(Pad.FillCross),
			["controllers"] = Filled(Controllers.Fill),
			["signs"] = Filled(Signs.Fill),
			["notices"] = Filled(Notices.Fill),
			["help"] = Filled(Help.Fill),
			["spinner"] = Filled(WholePictures.FillSpinner),
			["languages"] = Filled(WholePictures.FillLanguages),
			["ripple"] = Filled(WholePictures.FillRipple),
			["safe-area"] = Filled(WholePictures.FillSafeArea),
			["splash"] = Filled(WholePictures.FillSplash),
			["phone"] = Filled(WholePictures.FillPhone),
			["boot"] = Filled(BootScreen.Fill),
			["landscape"] = Filled(Landscape.Fill),
			["title"] = Filled(TitleScreen.Fill),
			["title.ja"] = Filled(TitleScreen.FillJapanese),
			["panels"] = Filled(Panels.Fill),
			["words"] = Filled(Words.Fill),
			["gauges"] = Filled(Gauges.Fill),
			["marks"] = Filled(Marks.Fill),
			["effects"] = Filled(Effects.Fill),
			["staff"] = Filled(Staff.Fill),
			["cells"] = Filled(Cells.Fill),
			["weather"] = Filled(Weather.Fill),
			["stages"] = Filled(Stages.Fill),
			["towns"] = Filled(Towns.Fill),
			["numbers"] = Filled(Numbers.Fill),
			["numbers.ja"] = Filled(Numbers.FillJapanese),
			["letters"] = Filled(Letters.Fill, PURE_WHITE), // the game gives them their colour
			["shadows"] = shadows,
		};

		Sheet Filled(Action<Sheet> fill, uint? pixel = null)
		{
			Sheet sheet = new(shadows, pixel, gap);
			fill(sheet);
			return sheet;
		}
	}
}
