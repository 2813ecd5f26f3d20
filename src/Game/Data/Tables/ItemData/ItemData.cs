using System;
using java.io;
using savedata;
using zorva.framework.data;
using zorva.vessa.util;

namespace data;

/// <summary>Something that the player owns: a tool, a harvest, or something to use up.</summary>
public partial class ItemData() : StockData<ItemData>(99)
{
	// A tool for camping, a harvest, something that strengthens a facility, something that works for a while.
	public const int TYPE_CAMP_DOUGU = 0;
	public const int TYPE_SYUUKAKU = 1;
	public const int TYPE_SYOUHI = 3;
	public const int TYPE_ITTEI_KIKAN = 4;

	// A harvest lies on the cell of what yields it, or around it. Means nothing: a fish lies in the water beside, all else on it.
	public const int PLACE_ONAZI = 0;
	public const int PLACE_SYUUI = 1;

	/// <summary>It doesn't bob on the map.</summary>
	public const int FLAG_ICON_JYOUGE_SHINAI = 2;

	// An insect, a fish, a fruit, a wild plant; a photo, an ingredient and honey, which mean nothing.
	public const int FLAG_MUSHI = 4;
	public const int FLAG_SAKANA = 8;
	public const int FLAG_KUDAMONO = 16;
	public const int FLAG_SANSAI = 32;
	public const int FLAG_SYASHIN = 64;
	public const int FLAG_SYOKUZAI = 128;
	public const int FLAG_HACHIMITSU = 256;

	/// <summary>It is of no use before the shop has opened.</summary>
	public const int FLAG_SHOPOPEN = 512;

	public const int PARAM_MAX = 10;

	// What one catches on the grass and at the shore.
	public const int ID_MUSHI = 25;
	public const int ID_SAKANA = 29;

	public int type_;
	public int icon_;

	// Where it is drawn on the map.
	public int offX_;
	public int offY_;

	/// <summary>What the map shows until a harvest is ready; -1 for nothing.</summary>
	public int beforeSyuukakuSeb_;

	/// <summary>What a visitor does with it.</summary>
	[RowOf<VisitAnimeData>]
	public int visitAmine_;

	/// <summary>One of <c>PLACE_*</c>.</summary>
	public int placeType_;

	/// <summary>A bit for each season in which there is any, from spring on.</summary>
	public int seasonFlag_;

	/// <summary>What yields it.</summary>
	[RowOf<ChipModel>]
	public int seisanChipModel_;
	public int initHave_;

	// What it does for a while, how strongly, and for how many hours.
	public int koukaType_;
	public int koukaValue_;
	public int koukaHour_;

	// What it adds to a facility's popularity, environment and fee.
	public int powerupParam0_;
	public int powerupParam1_;
	public int powerupParam2_;
	public string explain_;

	/// <summary>What it is in the hands of a visitor. Means nothing.</summary>
	[RowOf<SyouhinData>]
	public int syouhin_;

	[PlayState]
	public int count_;

	/// <summary>How many milliseconds of the game it still works.</summary>
	public long activeTime_;

	public VisitAnimeData VisitAmine => VisitAnimeData.Find(visitAmine_);

	public override DataFormat GetFormat() => new("item.txt", DataLoad.FieldOrder, SaveData.SAVEB_ITEM, []);

	[Obsolete("Nothing in the game calls this. CheckSeason tells.")]
	public int GetSeasonFlag() => seasonFlag_;

	/// <param name="season">From 1.</param>
	public bool CheckSeason(int season) => (seasonFlag_ & 1 << (season - 1)) != 0;

	/// <summary>What offers it for research; null for none.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public KenkyuuData GetShopData() => Array.Find(KenkyuuData.data, row => row?.Item == this);

	/// <summary>Can it be eaten?</summary>
	[Obsolete("Nothing in the game calls this.")]
	public bool IsTabemono() => Check(FLAG_SAKANA | FLAG_KUDAMONO | FLAG_SANSAI);

	public void CountUp(int add) => count_ = (int)Math.Min((long)count_ + add, int.MaxValue);

	// In cells.
	[Obsolete("Nothing in the game calls this.")]
	public int GetWidthNum() => 1;

	[Obsolete("Nothing in the game calls this.")]
	public int GetHeightNum() => 1;

	/// <summary>What the player has from the start isn't new.</summary>
	public override void OnNewGame()
	{
		base.OnNewGame();
		if (initHave_ <= 0)
			return;
		AddStockNum(initHave_);
		new_ = false;
	}

	public override void OnSerialize(OutputStream stream)
	{
		base.OnSerialize(stream);
		StreamUtil.WriteInt(stream, count_);
		StreamUtil.WriteLong(stream, activeTime_);
	}

	public override void OnDeserialize(InputStream stream)
	{
		base.OnDeserialize(stream);
		count_ = StreamUtil.ReadInt(stream);
		activeTime_ = StreamUtil.ReadLong(stream);
	}
}
