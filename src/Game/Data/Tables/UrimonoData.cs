using System.Collections.Generic;
using java.io;
using savedata;
using zorva.framework.data;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace data;

/// <summary>Goods that the shop sells and visitors own.</summary>
public partial class UrimonoData : GrowingData<UrimonoData>
{
	/// <summary>Nobody buys it.</summary>
	public const int FLAG_KAWANAI = 2;

	// Its owner carries a lantern or a flashlight at night.
	public const int FLAG_RANTAN = 4;
	public const int FLAG_KAITYUUDENTOU = 8;

	public int rank_;

	/// <summary>The shelf that it lies on.</summary>
	[RowOf<ChipModel>]
	public int tanaModel_;

	/// <summary>The model whose seasons make it dearer; -1 for none.</summary>
	[RowOf<ChipModel>]
	public int targetModel_;
	public string explain_;

	// Its price at the first level and at the last.
	public int moneyMin_;
	public int moneyMax_;

	/// <summary>What it costs to fill a shelf.</summary>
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
	public static List<UrimonoData> GetFindUrimonoList() => throw new System.NotImplementedException();

	/// <summary>How many goods were found for a shelf.</summary>
	public static int GetSyuruiNum(ChipModel tana) => throw new System.NotImplementedException();

	/// <summary>How many different ones lie on shelves of a kind.</summary>
	public static int GetSettiSyuruiNum(ChipModel tana) => throw new System.NotImplementedException();

	public override DataFormat GetFormat() => new("urimono.txt", DataLoad.FieldOrder, SaveData.SAVEB_URIMONO, []);

	/// <summary>How many a shelf holds.</summary>
	public int GetZaikoMax() => GetZaikoMax(Level);

	public int GetZaikoMax(int level) => System.Math.Max(0, zaiko_);

	public int GetShiireMoney() => shiire_;

	/// <summary>What it costs, dearer in its season.</summary>
	public int GetMoney() => GetMoney(Level);

	public int GetMoney(int level) => throw new System.NotImplementedException();

	/// <summary>What its season adds to that.</summary>
	public int GetSeasonBonus() => GetSeasonBonus(Level);

	public int GetSeasonBonus(int level) => throw new System.NotImplementedException();

	// What its owner has; null behind the end of a list.
	public ChipModel GetChipModel(int index) => throw new System.NotImplementedException();

	public VisitAnimeData GetVisitAnimeData(int index) => throw new System.NotImplementedException();

	public BoushiData GetBoushiData(int index) => throw new System.NotImplementedException();

	public KabanData GetKabanData(int index) => throw new System.NotImplementedException();

	public VehicleData GetVehicleData(int index) => throw new System.NotImplementedException();

	public SyouhinData GetSyouhinData(int index) => throw new System.NotImplementedException();

	public void DrawIcon(Graphics g, int x, int y, int anchor) => throw new System.NotImplementedException();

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
