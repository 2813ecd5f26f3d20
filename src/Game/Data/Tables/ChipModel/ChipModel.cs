using System;
using System.Collections.Generic;
using java.io;
using savedata;
using zorva.framework.data;
using zorva.framework.map.data;
using zorva.framework.script;
using zorva.vessa.util;

namespace data;

/// <summary>Something that can stand on a cell of the camp or the shop: ground, a plant, a facility, a tent, a shelf.</summary>
public partial class ChipModel() : StockData<ChipModel>(999), IChipModel
{
	// All fields of a row stand in this file: the order of the columns is theirs.

	/// <summary>-1 for what is of no special kind.</summary>
	public int type_;

	/// <summary>Its sprite: among those of the camp, from 1000 on among the tents, from 2000 on in the shop.</summary>
	public int seb_;
	public int frame_;

	/// <summary>Pairs of a frame and its weight, one of which is drawn by lot when it is built.</summary>
	public int[][] random_;
	public ChipRotation rotation_;

	// In cells.
	public int sizeWidth_;
	public int sizeHeight_;

	/// <summary>May have a slot for its seasons.</summary>
	public string explain_;

	// Who may walk on it, and what a step costs that is open and one that isn't.
	public int[] moveGroups_;
	public int moveCostOK_;
	public int moveCostNG_;

	/// <summary>The frames that let what lies under them count; -1 alone for all.</summary>
	public int[] spaces_;
	public int category_;
	public int initStock_;

	/// <summary>In frames.</summary>
	public int buildTime_;
	public int buildPrice_;

	// What the second level costs: money, or else points of one kind.
	public int levelupPrice_;
	public int levelupKenkyuuPt0_;
	public int levelupKenkyuuPt1_;
	public int levelupKenkyuuPt2_;
	public int levelupKenkyuuPt3_;

	/// <summary>What it costs to remove it, and when that is allowed.</summary>
	public int removal_;
	[Conditions]
	public ScriptData removalTermScript_;

	// Its fee at the first level and at the last, and its upkeep.
	public int ryoukinInit_;
	public int ryoukinMax_;
	public int izihi_;

	// Its popularity and its environment at those levels.
	public int param0Init_;
	public int param0Max_;
	public int param1Init_;
	public int param1Max_;

	// The most that items add to popularity, environment and fee.
	public int itemBonusParamLimit0_;
	public int itemBonusParamLimit1_;
	public int itemBonusParamLimit2_;

	// The points of each kind that a visit may yield.
	public int kenkyuuPt0_;
	public int kenkyuuPt1_;
	public int kenkyuuPt2_;
	public int kenkyuuPt3_;

	// How small and how large the groups may be that it serves.
	public int groupNumMin_;
	public int groupNumMax_;

	// What visitors say and do there.
	[Balloons]
	public int[] fukidashi_;
	[RowOf<VisitAnimeData>]
	public int[][] visitAnime_;

	/// <summary>The sprite of a clerk. Means nothing.</summary>
	public int teninSeb_;

	/// <summary>A bit for each <c>GROUP_*</c> that it belongs to.</summary>
	public int groupType_;

	/// <summary>A bit for each of its seasons, from spring on; 0 for all the year.</summary>
	public int seasonFlag_;

	/// <summary>The sprite of a tent while it is pitched.</summary>
	public int tentConstructingSeb_;

	/// <summary>The ground under it; -1 for none.</summary>
	[RowOf<ChipModel>]
	public int zimen_;

	/// <summary>How much each kind of customer likes it.</summary>
	public int[] kyakusou_;

	// Of what visitors make by hand: in which seasons, and how that looks.
	public int seisakuSeasonFlag_;
	[RowOf<VisitAnimeData>]
	public int seisakuAnime_;

	// At night: the light that it throws, and how it glows itself.
	public int lightPointRadius_;
	public int lightPointColor_;
	public int lightEmissiveColor_;

	[PlayState]
	public int refChipCount_;

	/// <summary>Frames until it reaches the next level, or <see cref="IDLE"/>.</summary>
	public long time_ = IDLE;

	private List<ItemData> _item_list;
	private List<SyoutaiKekkaTextData> _syoutai_kekka_text;

	// What items have added to its parameters.
	public int ItemBonusParam0 { get; set; }
	public int ItemBonusParam1 { get; set; }
	public int ItemBonusParam2 { get; set; }
	public int ItemBonusParam3 { get; set; }

	public int Level { get; set; }

	/// <summary>Always 0, and saved: the player raises a level by money or points.</summary>
	public int Exp { get; set; }

	public override DataFormat GetFormat() =>
		new("chips.txt", DataLoad.FieldOrder, SaveData.SAVEB_CHIP_MODELS, [new SerializeField(nameof(state_))]);

	public override void OnLoad(DataPointer p) => frame_ = Math.Max(frame_, 0);

	/// <summary>Of what is there from the start, only buildings are new.</summary>
	public override void OnNewGame()
	{
		base.OnNewGame();
		new_ &= Check(FLAG_BUILDING);
		Level = 1;
		stock_ = initStock_;
	}

	public override void OnSerialize(OutputStream stream)
	{
		base.OnSerialize(stream);
		StreamUtil.WriteInt(stream, refChipCount_);
		StreamUtil.WriteInt(stream, ItemBonusParam0);
		StreamUtil.WriteInt(stream, ItemBonusParam1);
		StreamUtil.WriteInt(stream, ItemBonusParam2);
		StreamUtil.WriteInt(stream, ItemBonusParam3);
		StreamUtil.WriteInt(stream, Level);
		StreamUtil.WriteInt(stream, Exp);
		StreamUtil.WriteLong(stream, time_);
	}

	public override void OnDeserialize(InputStream stream)
	{
		base.OnDeserialize(stream);
		refChipCount_ = StreamUtil.ReadInt(stream);
		ItemBonusParam0 = StreamUtil.ReadInt(stream);
		ItemBonusParam1 = StreamUtil.ReadInt(stream);
		ItemBonusParam2 = StreamUtil.ReadInt(stream);
		ItemBonusParam3 = StreamUtil.ReadInt(stream);
		Level = StreamUtil.ReadInt(stream);
		Exp = StreamUtil.ReadInt(stream);
		time_ = StreamUtil.ReadLong(stream);
	}
}
