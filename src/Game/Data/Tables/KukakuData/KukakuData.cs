using System;
using System.Linq;
using java.io;
using savedata;
using ui;
using zorva.framework.data;
using zorva.vessa.util;

namespace data;

/// <summary>A kind of site where guests can stay.</summary>
public partial class KukakuData : FindableData<KukakuData>
{
	/// <summary>Tents may be pitched on it.</summary>
	public const int FLAG_TENT_OK = 2;
	public const int FLAG_UNIQUE = 4;

	/// <summary>Guests may make a campfire on it.</summary>
	public const int FLAG_TAKIBI = 8;

	// The first three have a building of their own, the next three are for tents.
	public const int ID_0 = 0;
	public const int ID_1 = 1;
	public const int ID_2 = 2;
	public const int ID_3 = 3;
	public const int ID_4 = 4;
	public const int ID_5 = 5;

	// In cells.
	public int sizeWidth_;
	public int sizeHeight_;

	// What it is made of; -1 for what it hasn't.
	[RowOf<ChipModel>]
	public int groundModel_;
	[RowOf<ChipModel>]
	public int wallModel_;
	[RowOf<ChipModel>]
	public int buildingModel_;
	public int buildPrice_;

	/// <summary>What a stay costs.</summary>
	public int ryoukin_;

	/// <summary>Its upkeep.</summary>
	public int izihi_;
	public string explain_;

	/// <summary>The largest group that can stay.</summary>
	public int syukuhakusuu_;

	/// <summary>Facilities so many cells around it please its guests.</summary>
	public int kukakuKoukaRange_;
	public int initHave_;

	/// <summary>The same kind turned round, whose stock it shares; -1 for none.</summary>
	[RowOf<KukakuData>]
	public int refId_;

	[PlayState]
	public int stock_;
	public int haveMax_ = 99;

	/// <summary>Taken out by a screen that the player can still cancel.</summary>
	private int pending_;

	private ChipModel sampleTent_;

	public ChipModel GroundModel => ChipModel.Find(groundModel_);

	public ChipModel WallModel => ChipModel.Find(wallModel_);

	public ChipModel BuildingModel => ChipModel.Find(buildingModel_);

	/// <summary>The tent that a picture shows: the plainest one for as many guests. Null for a lodging.</summary>
	public ChipModel SampleTent => buildingModel_ != -1 ? null : sampleTent_ ??= ChipModel.data
		.Where(model => model?.type_ == ChipModel.TYPE_TENT && model.groupNumMax_ >= syukuhakusuu_).MinBy(static model => model.sort_);

	public override DataFormat GetFormat() => new("kukaku.txt", DataLoad.FieldOrder, SaveData.SAVEB_KUKAKU, []);

	public int GetWidthNum() => sizeWidth_;

	public int GetHeightNum() => sizeHeight_;

	public int GetRyoukin() => ryoukin_;

	public string GetFullName() => name_;

	/// <summary>How many cells from it a way may begin.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public int GetWalkRange() => 3;

	/// <summary>Each one that stands makes the next dearer.</summary>
	public int GetBuildPrice() =>
		buildPrice_ * (1 + AppData.GetInstance().map_.KukakuList.Count(site => site.data_ == this || site.data_.refId_ == id_));

	public int GetReplacePrice() => GetBuildPrice() / 10;

	public int GetRemovalPrice() => 0;

	/// <summary>What offers it for research; null for none.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public KenkyuuData GetShopData() => Array.Find(KenkyuuData.data, row => row?.Kukaku == this);

	public override void OnNewGame()
	{
		base.OnNewGame();
		stock_ = initHave_;
	}

	public override void OnSerialize(OutputStream stream)
	{
		base.OnSerialize(stream);
		StreamUtil.WriteInt(stream, stock_);
	}

	public override void OnDeserialize(InputStream stream)
	{
		base.OnDeserialize(stream);
		stock_ = StreamUtil.ReadInt(stream);
	}
}
