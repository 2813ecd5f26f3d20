using System.Collections.Generic;
using System.Linq;
using savedata;
using zorva.framework.data;
using zorva.vessa.ui;

namespace data;

/// <summary>What comes of two things that are near each other, or of something that the camp has reached.</summary>
public class CombinationData : FindableData<CombinationData>
{
	public const int TYPE_BONUS = 0;
	public const int TYPE_SPOT = 1;
	public const int TYPE_MIRYOKU = 2;

	// Does it work for both, or only for the first?
	public const int DIRECTION_BOTH = 0;
	public const int DIRECTION_SINGLE = 1;

	/// <summary>Buildings don't look for it.</summary>
	public const int FLAG_DONT_CHECK = 2;

	/// <summary>It counts among those that were found.</summary>
	public const int FLAG_COUNT = 4;

	// These two mean nothing: bonusType_ says what it brings.
	public const int FLAG_ITEM = 8;
	public const int FLAG_TSUIDE_KOUDOU = 16;

	public const int FLAG_VISIBLE_WINDOW = 32;
	public const int FLAG_UNIQUE = 64;

	/// <summary>How many cells are near.</summary>
	public const int RANGE = 2;

	// What chips_ holds: a kind, a value, and how many.
	public const int INDEX_TYPE = 0;
	public const int INDEX_VALUE = 1;

	public const int PARAMTYPE_MODEL = 0; // a model
	public const int PARAMTYPE_GROUP = 1; // any of a group
	public const int PARAMTYPE_GROUP_COUNT = 2; // so many of a group
	public const int PARAMTYPE_NONE = 3; // nothing
	public const int PARAMTYPE_RANK = 4; // a rank of the camp
	public const int PARAMTYPE_PARAM0 = 5; // its popularity
	public const int PARAMTYPE_PARAM1 = 6; // its environment
	public const int PARAMTYPE_KIKEN = 7; // danger
	public const int PARAMTYPE_PARAM0_ZISHIN = 8; // popularity of its own
	public const int PARAMTYPE_PARAM1_ZISHIN = 9; // environment of its own

	// What it brings.
	public const int CHIP_PARAM_TYPE0 = 0;
	public const int CHIP_PARAM_TYPE1 = 1;
	public const int CHIP_PARAM_TYPE2 = 2;
	public const int CHIP_PARAM_TYPE3 = 3;
	public const int CHIP_PARAM_TYPE5 = 5;
	public const int CHIP_PARAM_TYPE6 = 6;
	public const int CHIP_PARAM_TYPE8 = 8;
	public const int CHIP_PARAM_TYPE9 = 9;
	public const int CHIP_PARAM_TYPE10 = 10;

	private static readonly Dictionary<int, string> TERMS = new()
	{
		[PARAMTYPE_MODEL] = "周囲に<co=25,85,255><0></co>が必要",
		[PARAMTYPE_NONE] = "いつでも可能です",
		[PARAMTYPE_RANK] = "キャンプ場のランク<co=25,85,255><0></co>以上で解放",
		[PARAMTYPE_PARAM0] = "キャンプ場の人気が<co=25,85,255><0></co>以上で解放",
		[PARAMTYPE_PARAM1] = "キャンプ場の環境が<co=25,85,255><0></co>以上で解放",
		[PARAMTYPE_KIKEN] = "この場所の危険度が<co=25,85,255><0></co>以上で解放",
		[PARAMTYPE_PARAM0_ZISHIN] = "人気が<co=25,85,255><0></co>以上で解放",
		[PARAMTYPE_PARAM1_ZISHIN] = "環境が<co=25,85,255><0></co>以上で解放",
	};

	public int type_;

	/// <summary>From 1; -1 for all the year.</summary>
	public int season_;
	public int direction_;

	/// <summary>The two partners, or a condition and a partner.</summary>
	public int[][] chips_;
	public int bonusType_;
	public int bonusValue_;

	// What it has to do with, or -1.
	[RowOf<ItemData>]
	public int item_;
	[RowOf<Character>]
	public int chara_;

	public ItemData Item => ItemData.Find(item_);

	public Character Chara => Character.Find(chara_);

	/// <summary>How many were found of those that count.</summary>
	public static int GetFindNum() => data.Count(static row => row is { state_: STATE_FINDED } && row.Check(FLAG_COUNT));

	public override DataFormat GetFormat() => new("combination.txt", DataLoad.FieldOrder, SaveData.SAVEB_COMBINATION, []);

	/// <summary>Does it draw guests to a place?</summary>
	public bool IsAttractionOf(ChipModel place) =>
		type_ == TYPE_MIRYOKU && chips_ is [_, [PARAMTYPE_MODEL, var model, ..], ..] && model == place.id_;

	/// <summary>The models that can be a partner: the one that is named, or those of a group that were found.</summary>
	public List<ChipModel> GetChipModels(int index) => chips_[index] switch
	{
		[PARAMTYPE_MODEL, var id, ..] => [ChipModel.data[id]],
		[PARAMTYPE_GROUP, var group, ..] =>
			[.. ChipModel.data.Where(model => model?.state_ == ChipModel.STATE_FINDED && model.CheckGroupType(group))],
		_ => [],
	};

	/// <summary>Tells the player what it takes; empty when there is nothing to tell.</summary>
	public string GetTermText()
	{
		(int type, int value) = (chips_[0][INDEX_TYPE], chips_[0][INDEX_VALUE]);
		string name = type == PARAMTYPE_MODEL ? ChipModel.data[value].name_ : value.ToString();
		return TERMS.TryGetValue(type, out string text) ? Language.LT(text, name) : "";
	}
}
