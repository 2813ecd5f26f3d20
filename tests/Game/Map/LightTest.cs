/*
 * Checks the colour of the light that UpdateBrightness stores on the cells of the camp and the
 * shop, by hour, quality, nearby fires and whether the shop is closed. The tests set the time and
 * quality through Light, which then updates both maps, because the cells keep their old colour
 * until that is done.
 */
using data;
using main;
using map;
using Xunit;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Game.Tests.Map;

public sealed class LightTest
{
	private static readonly int NIGHT = Graphics.GetColorOfRGB(64, 78, 133);
	private static readonly int EVENING = Graphics.GetColorOfRGB(255, 190, 167);

	[Theory]
	[InlineData(12, 1, false)]
	[InlineData(17, 0, false)]
	[InlineData(17, 1, true)]
	public void OnlyTheBetterQualityHasColouredEvenings(int hour, int quality, bool coloured)
	{
		Camp camp = new();
		Light(camp, hour, quality);
		Assert.Equal(coloured ? EVENING : Graphics.WHITE, (int)camp[30, 30].SurfaceColor);
	}

	[Fact]
	public void MeadowsStayGreenInTheEvening()
	{
		// Unchanged evening light would give 131 * 255 = 33405 red and 189 * 190 = 35910 green,
		// only about 1.07 times as much, so GetShownLight has to shift it.
		Color light = GameMap.GetShownLight(EVENING);
		(int red, int green) = (131 * light.R, 189 * light.G);
		Assert.True(green > 1.2 * red);
		Assert.Equal(NIGHT, GameMap.GetShownLight(NIGHT));
	}

	[Fact]
	public void AtNightLampsLightWhatIsNearThem()
	{
		Camp camp = new();
		camp.Place(ChipModel.ID_CAMPFIRE, 30, 30);
		Light(camp, 22, 0);
		Assert.Equal(NIGHT, (int)camp[24, 22].SurfaceColor);
		Assert.True(camp[31, 31].SurfaceColor.R > 64);

		// It is dark again as soon as the fire is gone.
		camp.Map.Destruct(camp[30, 30]);
		// The area names only the fire's own cell, yet the update must also darken 31,31, which
		// the fire had lit.
		camp.Map.UpdateBrightness(new(30, 30, 1, 1));
		Assert.Equal(NIGHT, (int)camp[31, 31].SurfaceColor);
	}

	[Fact]
	public void TheShopIsBrightAsLongAsItIsOpen()
	{
		Camp camp = new();
		MapChip floor = camp.Shop.Mapchips[18][18];
		MapChip street = camp.Shop.Mapchips[27][18];
		foreach (bool closed in (bool[])[false, true])
		{
			camp.Game.closeShop_ = closed;
			Light(camp, 22, 0);
			Assert.Equal((closed ? NIGHT : Graphics.WHITE, NIGHT), ((int)floor.SurfaceColor, (int)street.SurfaceColor));
		}
	}

	private static void Light(Camp camp, int hour, int quality)
	{
		S.Gametime = new GameCalender(1, 4, hour, 0, 0, 0).time_;
		S.Quality = quality;
		camp.Map.UpdateBrightness();
		camp.Shop.UpdateBrightness();
	}
}
