/*
 * Paints the game's sprite sheets and returns them by name. Paint first makes the one sheet that
 * collects shadows; then Filled makes each of the others, links it to that one and hands it to a
 * painter's fill method, which adds the sprites. Sprites added with Sheet.Add leave their shadows
 * in the shared sheet, so it grows until the last sheet is filled. The order of the entries
 * therefore decides where a shadow lies and which sprite gives it its name.
 */
using System;
using System.Collections.Generic;

namespace Paint;

/// <summary>All that is kept in content/art.</summary>
internal static class Sheets
{
	/// <summary>
	/// Red, green, blue and alpha are all 255. ToBitmap writes this for a painted pixel whatever
	/// its colour was, so only the shapes remain.
	/// </summary>
	private const uint PURE_WHITE = 0xffffffff;

	/// <summary>Each sheet by its name.</summary>
	public static Dictionary<string, Sheet> Paint(int gap = 1)
	{
		// ToBitmap writes each painted pixel of this sheet as SHADOW, whatever colour the shadow
		// was drawn in. Its alpha of 77 is neither 0 nor 255, so Png.Write chooses 32 bits a pixel
		// and no palette.
		Sheet shadows = new(pixel: Sheet.SHADOW);
		// Setting by index doesn't fail on a repeated key: the later sheet would silently take the
		// place of the earlier. Names of sprites matter across sheets, too. If a second sheet
		// brings a name that already has a shadow, an equal shadow (same anchor and pixels once
		// trimmed) is shared; one that matches none there makes Add throw an ArgumentException.
		return new()
		{
			["ground"] = Filled(Ground.Fill),
			["ways"] = Filled(sheet => Terrain.FillWays(sheet, Season.Summer)),
			["ways-autumn"] = Filled(sheet => Terrain.FillWays(sheet, Season.Autumn)),
			["works-autumn"] = Filled(sheet => Works.Fill(sheet, Season.Autumn)),
			["ways-winter"] = Filled(sheet => Terrain.FillWays(sheet, Season.Winter)),
			["land-spring"] = Filled(sheet => Terrain.FillMeadow(sheet, Season.Spring)),
			["land-summer"] = Filled(sheet => Terrain.FillMeadow(sheet, Season.Summer)),
			["land-autumn"] = Filled(sheet => Terrain.FillMeadow(sheet, Season.Autumn)),
			["land-winter"] = Filled(sheet => Terrain.FillMeadow(sheet, Season.Winter)),
			["works"] = Filled(sheet => Works.Fill(sheet, Season.Summer)),
			["works-winter"] = Filled(sheet => Works.Fill(sheet, Season.Winter)),
			["fences"] = Filled(Works.FillFences),
			["fences-winter"] = Filled(Works.FillFences, snow: true),
			["horizon"] = Filled(sheet => Horizon.Fill(sheet, Season.Summer)),
			["horizon-autumn"] = Filled(sheet => Horizon.Fill(sheet, Season.Autumn)),
			["horizon-winter"] = Filled(sheet => Horizon.Fill(sheet, Season.Winter)),
			["flowers"] = Filled(sheet => Flowers.Fill(sheet, Season.Summer)),
			["flowers-winter"] = Filled(sheet => Flowers.Fill(sheet, Season.Winter)),
			["woods-spring"] = Filled(sheet => Woods.Fill(sheet, Season.Spring)),
			["woods-summer"] = Filled(sheet => Woods.Fill(sheet, Season.Summer)),
			["woods-autumn"] = Filled(sheet => Woods.Fill(sheet, Season.Autumn)),
			["woods-winter"] = Filled(sheet => Woods.Fill(sheet, Season.Winter)),
			["trees"] = Filled(Trees.Fill),
			["buildings"] = Filled(Buildings.Fill),
			["tents"] = Filled(Tents.Fill),
			["campsite"] = Filled(Campsite.Fill),
			["campsite-winter"] = Filled(Campsite.Fill, snow: true),
			["furniture"] = Filled(Furniture.Fill),
			["furniture-winter"] = Filled(Furniture.Fill, snow: true),
			["halls"] = Filled(Halls.Fill),
			["halls-winter"] = Filled(Halls.Fill, snow: true),
			["mansions"] = Filled(Mansions.Fill),
			["mansions-winter"] = Filled(Mansions.Fill, snow: true),
			["fires"] = Filled(Fires.Fill),
			["dens"] = Filled(Dens.Fill),
			["dens-winter"] = Filled(Dens.Fill, snow: true),
			["attractions"] = Filled(Attractions.Fill),
			["attractions-winter"] = Filled(Attractions.Fill, snow: true),
			["props"] = Filled(Props.Fill),
			["props-winter"] = Filled(Props.Fill, snow: true),
			["people"] = Filled(Cast.Fill),
			["visitors"] = Filled(Visitors.Fill),
			["gear"] = Filled(Gear.Fill),
			["wildlife"] = Filled(Zoo.Fill),
			["hats"] = Filled(Outfits.FillHats),
			["bags"] = Filled(Outfits.FillBags),
			["shop-floor"] = Filled(ShopFloor.Fill),
			["finds"] = Filled(Finds.Fill),
			["traffic"] = Filled(Traffic.Fill),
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

		// Some painters take a Season and choose the look themselves. For the others, snow runs
		// the same fill method again on a sheet that puts snow on its sprites.
		Sheet Filled(Action<Sheet> fill, uint? pixel = null, bool snow = false)
		{
			// HasSnow must be set before the painter runs, because Sheet.Add reads it for each
			// sprite as it comes.
			Sheet sheet = new(shadows, pixel, gap) { HasSnow = snow };
			fill(sheet);
			return sheet;
		}
	}
}
