using System;
using ui;

namespace data;

// What kind of thing it is. It has one type, one category, any flags, and belongs to any groups.
public partial class ChipModel
{
	public const int TYPE_MICHI = 0; // a way
	public const int TYPE_ISU = 1; // a seat
	public const int TYPE_CAMP_YOUHIN = 2; // gear for camping
	public const int TYPE_EDITOR_KUKAKU = 3; // marks a plot on a new map
	public const int TYPE_MIZU = 4; // water
	public const int TYPE_SAKA = 5; // a slope
	public const int TYPE_RENTAL_SHISETSU = 6; // something to hire
	public const int TYPE_EDITOR_KUKAKU2 = 7; // marks a plot of another kind
	public const int TYPE_TAKI = 9; // a waterfall
	public const int TYPE_DOUBUTSU_SUMIKA = 10; // a home of animals
	public const int TYPE_SYUKUHAKU = 11; // a lodging
	public const int TYPE_TENT = 12;
	public const int TYPE_SYOUHIN_TANA = 13; // a shelf
	public const int TYPE_KANRIGOYA = 14; // the reception
	public const int TYPE_TOIRE = 15; // a toilet
	public const int TYPE_SEISAKUBUTSU = 16; // made by hand
	public const int TYPE_REZI = 17; // a register
	public const int TYPE_KUKAKU_ZIMEN = 18; // the ground of a plot
	public const int TYPE_RYOURI = 19; // a place to cook
	public const int TYPE_TABLE = 20;
	public const int TYPE_GRIRU = 21; // a grill
	public const int TYPE_ZIDOU_DOOR = 22; // an automatic door
	public const int TYPE_ZAIKOUP = 23; // makes room for more stock
	public const int TYPE_SERVICE_COUNTER = 24;
	public const int TYPE_JAMAMONO = 25; // an obstacle

	// In the order of their names. From the fourth on they belong to the shop.
	public const int CATEGORY_00 = 0;
	public const int CATEGORY_01 = 1;
	public const int CATEGORY_02 = 2;
	public const int CATEGORY_03 = 3;
	public const int CATEGORY_04 = 4;
	public const int CATEGORY_END = 5;

	public const int FLAG_LOWEST = 1 << 1; // drawn under all else
	public const int FLAG_WALK = 1 << 2;
	public const int FLAG_EXPOSURE = 1 << 3; // its visitors can be seen
	public const int FLAG_DESTRUCT = 1 << 4; // may be removed
	public const int FLAG_SELECT = 1 << 5;
	public const int FLAG_UNIQUE = 1 << 6; // only as many can be built as are in stock
	public const int FLAG_MERGE = 1 << 7; // means nothing
	public const int FLAG_CONTINUE = 1 << 8; // built by a range of cells
	public const int FLAG_LIGHT = 1 << 9; // glows at night
	public const int FLAG_BUILDING = 1 << 10;
	public const int FLAG_GROUND = 1 << 11;
	public const int FLAG_DESTRUCT_DUST = 1 << 12; // means nothing
	public const int FLAG_LAMP = 1 << 13; // means nothing: see lightPointColor_
	public const int FLAG_INDOOR = 1 << 14; // means nothing
	public const int FLAG_VISIT = 1 << 15;
	public const int FLAG_ROAD_CHECK = 1 << 16; // means nothing
	public const int FLAG_BUILD_ENABLE = 1 << 17; // the player may build it
	public const int FLAG_ROAD = 1 << 18;
	public const int FLAG_STATICS = 1 << 19; // drawn with what stands still
	public const int FLAG_DYNAMICS = 1 << 20; // drawn with what moves
	public const int FLAG_LARGE_BUILD = 1 << 21;
	public const int FLAG_ACTION = 1 << 22; // visitors may pass their time on it
	public const int FLAG_TENT_OK = 1 << 23; // a tent may stand on it
	public const int FLAG_TENT_NI_BOUNUS = 1 << 25; // pleases those who camp near it
	public const int FLAG_TARP = 1 << 26;
	public const int FLAG_KURUMA_IDOU = 1 << 27; // cars drive on it
	public const int FLAG_COUNT = 1 << 28; // counts for the camp's parameters
	public const int FLAG_TANA = 1 << 29; // has a frame for being sold out
	public const int FLAG_2MASU = 1 << 30; // built on blocks of 2 x 2 cells

	public const int GROUP_ISU = 3; // seats
	public const int GROUP_TABEMONOYA = 4; // places to eat
	public const int GROUP_KI = 5; // trees
	public const int GROUOP_TORI_SUMIKA = 14; // homes of birds
	public const int GROUP_GOHAN_TSUKURU = 16; // places to cook
	public const int GROUP_HANA = 17; // flowers
	public const int GROUP_SEISAKUBUTSU = 18; // what is made by hand
	public const int GROUP_TENT_SYOU = 20; // small tents
	public const int GROUP_TENT_TYUU = 21; // medium ones
	public const int GROUP_TENT_DAI = 22; // large ones

	public static readonly string[] CATEGORY_NAME = ["環境", "施設", "ｱｸﾃｨﾋﾞﾃｨ", "ｱｳﾄﾄﾞｱ用品", "ｼｮｯﾌﾟ環境"];

	public bool oneVisit_ => ONEVISIT_MODLES.Contains(id_);

	public bool shade_ => SHADE_MODELS.Contains(id_);

	/// <summary>Do visitors put it up themselves?</summary>
	public bool IsCampChipModel() => type_ is TYPE_CAMP_YOUHIN or TYPE_RENTAL_SHISETSU or TYPE_TENT or TYPE_TABLE or TYPE_GRIRU;

	/// <summary>Is it gear that the shop shows on a floor of its own?</summary>
	public bool IsTentShopZimen() => category_ >= CATEGORY_03 && (type_ == TYPE_ISU || IsCampChipModel());

	public bool IsBuildEnable() => Check(FLAG_BUILD_ENABLE);

	public bool IsTarp() => Check(FLAG_TARP);

	public bool IsStock() => Check(FLAG_UNIQUE);

	/// <summary>Is it at its best now? What is the same all year never is.</summary>
	public bool IsInSeason() => (seasonFlag_ & 1 << (AppData.GetSeason() - 1)) != 0;

	public bool IsVisit() => Check(FLAG_VISIT);

	public bool IsCount() => Check(FLAG_COUNT);

	/// <summary>May the player remove it now?</summary>
	public bool IsDestruct() =>
		Check(FLAG_DESTRUCT) && (type_ is not (TYPE_MIZU or TYPE_SAKA) || AppData.GetInstance().IsEnableOkaKawa);

	public bool IsDoubutsuSumika() => type_ == TYPE_DOUBUTSU_SUMIKA;

	public bool IsSeisakubutsu() => type_ == TYPE_SEISAKUBUTSU;

	[Obsolete("Nothing in the game calls this.")]
	public bool IsSpaceAll() => spaces_ is [-1];

	/// <summary>Is it the model, or in the group, that another row names?</summary>
	/// <param name="type">0 for a model, 1 for a group; nothing matches others.</param>
	public bool Matches(int type, int id) => type switch
	{
		0 => id == id_,
		1 => CheckGroupType(id),
		_ => false,
	};

	public bool CheckGroupType(int g) => (groupType_ & 1 << g) != 0;

	[Obsolete("Nothing in the game calls this. IsInSeason tells.")]
	public int GetSeasonFlag() => seasonFlag_;
}
