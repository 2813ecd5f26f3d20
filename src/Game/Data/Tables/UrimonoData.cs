using java.io;
using savedata;
using zorva.framework.data;
using zorva.vessa.util;

namespace data;

/// <summary>Goods that the shop sells and visitors own.</summary>
public class UrimonoData : FindableData<UrimonoData>
{
	/// <summary>Nobody buys it.</summary>
	public const int FLAG_KAWANAI = 2;

	// Its owner carries a lantern or a flashlight at night.
	public const int FLAG_RANTAN = 4;
	public const int FLAG_KAITYUUDENTOU = 8;

	public int rank_;

	/// <summary>The shelf that it lies on.</summary>
	public int tanaModel_;

	/// <summary>The model whose seasons make it dearer; -1 for none.</summary>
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
	public int[] chipModel_;
	public int[] visitAnim_;
	[RowOf<BoushiData>]
	public int[] boushi_;
	[RowOf<KabanData>]
	public int[] kaban_;
	public int[] vehicle_;
	public int[] syouhin_;

	/// <summary>-1 for none.</summary>
	public int icon_;

	[field: PlayState]
	public int Level { get; set; }

	/// <summary>Towards the next level.</summary>
	public int Exp { get; set; }

	/// <summary>How many were sold.</summary>
	public int HanbaiKousuu { get; set; }

	public override DataFormat GetFormat() => new("urimono.txt", DataLoad.FieldOrder, SaveData.SAVEB_URIMONO, []);

	public override void OnNewGame()
	{
		base.OnNewGame();
		Level = 1;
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
