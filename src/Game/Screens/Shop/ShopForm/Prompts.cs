using data;
using game;
using map;
using R;
using ui;
using zorva.framework.util;
using zorva.vessa.ui;

namespace form;

// The bar below the shop. For those who play with keys it tells about the customer whom the view follows, or what the cursor is on.
public partial class ShopForm
{
	protected override void DrawPrompt(in InfoBar bar, MapChip chip)
	{
		if (IsEditing)
			base.DrawPrompt(bar, chip);
		else if (IsWatching || press_.IsLookingAround)
			return;
		else if (world_.Camera.FollowTarget is Human2 customer)
			bar.Write(customer.GetCharacter(), true);
		else if (chip is not { Building: Building facility } || !chip.Check(ChipModel.FLAG_SELECT))
			return;
		else if (facility.urimono_ is { } goods)
			DrawGoods(bar, facility, goods);
		else
			DrawUpkeep(bar, facility);
	}

	protected override string GetName(MapChip chip) => (chip.Building as Building)?.urimono_?.name_ ?? base.GetName(chip);

	/// <summary>What lies on a shelf, at which level and price, and how much is left of it.</summary>
	private static void DrawGoods(in InfoBar bar, Building shelf, UrimonoData goods)
	{
		const int STOCK = 5;
		const int NAME = 20;

		// Two small letters and two digits.
		const int LEVEL = 24;
		Graphics g = bar.Graphics;
		goods.DrawIcon(g, bar.TextX, bar.TextY - 2, Graphics.ANCHOR_LEFT);
		float left = GUtil.DrawSlushNum(
			g, Num.NumYellow, bar.NumberX, bar.NumberY, shelf.zaikoNum, shelf.GetZaikoMax(), Graphics.ANCHOR_RIGHT) - 2;
		Com.IconUnder.DrawAnchor(g, left, bar.TextY - 2, STOCK, Graphics.ANCHOR_RIGHT);
		left -= Com.IconUnder.GetBRect(STOCK).Width + 5;
		left = GUtil.DrawMoneyImage(g, shelf.GetParam(ChipModel.PARAM2, false, true), left, bar.NumberY, Graphics.ANCHOR_RIGHT) - LEVEL;
		int bottom = bar.NumberY + 9;
		AppDraw.DrawLvMini(g, left, bottom);
		GraphicsUtil.DrawNumImage(
			g, Num.NumMiniTime, goods.Level, left + Com.StrLvMini.GetBRect(0).Width + 1, bottom, 0, Graphics.ANCHOR_BOTTOM);
		bar.Write(goods.name_, bar.Left + NAME, (int)left - bar.Left - NAME - 2, GUtil.COLOR_BLACK);
	}

	private static void DrawUpkeep(in InfoBar bar, Building facility)
	{
		bar.Write(facility.GetModelName(), bar.TextX, bar.ShortWidth, GUtil.COLOR_BLACK);
		float left = GUtil.DrawMoneyImage(bar.Graphics, facility.GetIzihi(), bar.NumberX, bar.NumberY, Graphics.ANCHOR_RIGHT);
		bar.Graphics.SetColor(Paper.WARNING);
		bar.Graphics.DrawStringShadow(LT("維持費"), left - 4, bar.TextY - 1, GUtil.COLOR_WHITE, Graphics.ANCHOR_RIGHT);
	}
}
