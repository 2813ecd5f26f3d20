using System;
using System.Collections.Generic;
using System.Linq;
using java.io;
using savedata;
using ui;
using zorva.framework.data;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace data;

/// <summary>Goods that the shop sells and visitors own.</summary>
public partial class UrimonoData : GrowingData<UrimonoData>
{
	/// <summary>Means nothing.</summary>
	public const int FLAG_KAWANAI = 2;

	// Its owner carries a lantern or a flashlight at night.
	public const int FLAG_RANTAN = 4;
	public const int FLAG_KAITYUUDENTOU = 8;

	/// <summary>The icon of goods without a picture of their own.</summary>
	private const int ICON_SIZE = 16;

	// A picture of a hat or a bag has several; this one is as large, and in that of a bag it lies so far down.
	private const int OUTFIT_SIZE = 40;
	private const int BAG_Y = 160;

	/// <summary>Means nothing.</summary>
	public int rank_;

	/// <summary>The shelf that it lies on.</summary>
	[RowOf<ChipModel>]
	public int tanaModel_;

	/// <summary>What that shelf becomes when it is filled; -1 for none.</summary>
	[RowOf<ChipModel>]
	public int targetModel_;
	public string explain_;

	// Its price at the first level and at the last.
	public int moneyMin_;
	public int moneyMax_;

	/// <summary>What the shop pays for one piece.</summary>
	public int shiire_;

	/// <summary>How many a shelf holds.</summary>
	public int zaiko_;

	// What its owner has: things to put up, things to do, hats, bags, vehicles, and things to carry.
	[RowOf<ChipModel>]
	public int[] chipModel_;
	[RowOf<VisitAnimeData>]
	public int[] visitAnim_;
	[RowOf<BoushiData>]
	public int[] boushi_;
	[RowOf<KabanData>]
	public int[] kaban_;
	[RowOf<VehicleData>]
	public int[] vehicle_;
	[RowOf<SyouhinData>]
	public int[] syouhin_;

	/// <summary>-1 for none.</summary>
	public int icon_;

	/// <summary>How many were sold.</summary>
	[field: PlayState]
	public int HanbaiKousuu { get; set; }

	protected override int Scale => SuuchiTableData.TYPE_0;

	/// <summary>All goods that were found; none before the shop is open.</summary>
	public static List<UrimonoData> GetFindUrimonoList() =>
		AppData.GetInstance().IsOpenShop ? [.. data.Where(static goods => goods?.state_ == STATE_FINDED)] : [];

	/// <summary>How many goods were found for a shelf.</summary>
	public static int GetSyuruiNum(ChipModel tana) => data.Count(goods => goods?.state_ == STATE_FINDED && goods.tanaModel_ == tana.id_);

	/// <summary>How many different ones lie on shelves of a kind.</summary>
	public static int GetSettiSyuruiNum(ChipModel tana) => AppData.GetInstance().mapShop_.modelTable_
		.SelectMany(static shelves => shelves).Select(static shelf => shelf.urimono_)
		.Where(goods => goods?.tanaModel_ == tana.id_).Distinct().Count();

	public override DataFormat GetFormat() => new("urimono.txt", DataLoad.FieldOrder, SaveData.SAVEB_URIMONO, []);

	/// <summary>How many a shelf holds.</summary>
	public int GetZaikoMax() => GetZaikoMax(Level);

	public int GetZaikoMax(int level) => Math.Max(0, zaiko_);

	public int GetShiireMoney() => shiire_;

	/// <summary>What it costs, dearer in its season.</summary>
	public int GetMoney() => GetMoney(Level);

	public int GetMoney(int level) => GetPrice(level) + GetSeasonBonus(level);

	/// <summary>What its season adds to that.</summary>
	public int GetSeasonBonus() => GetSeasonBonus(Level);

	public int GetSeasonBonus(int level)
	{
		const int PERCENT = 20;
		return ChipModel.Find(targetModel_)?.IsInSeason() == true ? GetPrice(level) * PERCENT / 100 : 0;
	}

	// What its owner has; null behind the end of a list.
	public ChipModel GetChipModel(int index) => ChipModel.Find(GetLinked(chipModel_, index));

	[Obsolete("Nothing in the game calls this.")]
	public VisitAnimeData GetVisitAnimeData(int index) => VisitAnimeData.Find(GetLinked(visitAnim_, index));

	public BoushiData GetBoushiData(int index) => BoushiData.Find(GetLinked(boushi_, index));

	public KabanData GetKabanData(int index) => KabanData.Find(GetLinked(kaban_, index));

	public VehicleData GetVehicleData(int index) => VehicleData.Find(GetLinked(vehicle_, index));

	[Obsolete("Nothing in the game calls this.")]
	public SyouhinData GetSyouhinData(int index) => SyouhinData.Find(GetLinked(syouhin_, index));

	public void DrawIcon(Graphics g, int x, int y, int anchor)
	{
		if (GetBoushiData(0) is { } hat)
			DrawOutfit(g, R.BodyBoushi.img[hat.imgId_], 0, x, y, 11, anchor);
		else if (GetKabanData(0) is { } bag)
			DrawOutfit(g, R.BodyKaban.img[bag.imgId_], BAG_Y, x, y, 13, anchor);
		else if (icon_ == -1)
			R.Body.Bag01.DrawAnchor(g, x, y, 0, anchor);
		else
			R.Com.IconUrimono.DrawAnchor(g, x, y, icon_, anchor);
	}

	/// <summary>Its price grows evenly from the first level to the last.</summary>
	private int GetPrice(int level) =>
		level < GetLevelMax() ? (int)(moneyMin_ + (moneyMax_ - moneyMin_) * (level - 1f) / (GetLevelMax() - 1)) : moneyMax_;

	/// <summary>-1 behind the end of a list.</summary>
	private static int GetLinked(int[] ids, int index) => (uint)index < (uint)ids.Length ? ids[index] : -1;

	/// <summary>Draws a hat or a bag as it is worn.</summary>
	/// <param name="top">Where it is in its picture.</param>
	/// <param name="margin">What is empty above it there.</param>
	private static void DrawOutfit(Graphics g, Image image, int top, int x, int y, int margin, int anchor)
	{
		const int LEFT = 12;
		int right = (anchor & Graphics.ANCHOR_RIGHT) != 0 ? ICON_SIZE : (anchor & Graphics.ANCHOR_CENTER) != 0 ? ICON_SIZE / 2 : 0;
		int bottom = (anchor & Graphics.ANCHOR_BOTTOM) != 0 ? ICON_SIZE : (anchor & Graphics.ANCHOR_MIDDLE) != 0 ? ICON_SIZE / 2 : 0;
		// Whoever draws it larger enlarges the margins, too.
		g.BeginLocalCoordination(x, y);
		g.DrawImage(image, -LEFT - right, -margin - bottom, 0, top, OUTFIT_SIZE, OUTFIT_SIZE);
		g.EndLocalCoordination();
	}

	/// <summary>One is sold after the other, and each teaches something.</summary>
	/// <param name="exp">How many were sold.</param>
	public override void AddExp(int exp)
	{
		HanbaiKousuu = (int)Math.Min((long)HanbaiKousuu + exp, int.MaxValue);
		base.AddExp(exp);
	}

	public override void OnSerialize(OutputStream stream)
	{
		base.OnSerialize(stream);
		StreamUtil.WriteInt(stream, Level);
		StreamUtil.WriteInt(stream, Exp);
		StreamUtil.WriteInt(stream, HanbaiKousuu);
	}

	public override void OnDeserialize(InputStream stream)
	{
		base.OnDeserialize(stream);
		Level = StreamUtil.ReadInt(stream);
		Exp = StreamUtil.ReadInt(stream);
		HanbaiKousuu = StreamUtil.ReadInt(stream);
	}
}
