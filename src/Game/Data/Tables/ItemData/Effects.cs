using System;
using main;
using ui;
using zorva.vessa.ui;

namespace data;

// What it does when it is used.
public partial class ItemData
{
	// More visitors, more customers in the shop, full shelves, more purchases, and one that has no text.
	public const int KOUKATYPE_0 = 0;
	public const int KOUKATYPE_1 = 1;
	public const int KOUKATYPE_2 = 2;
	public const int KOUKATYPE_3 = 3;
	public const int KOUKATYPE_4 = 4;

	// How the last use went: by how much it fell short, and whether it was a great success.
	private static int _hosei;
	private static bool _daiseikou;

	/// <summary>The strength of all that works now, of one kind.</summary>
	public static int GetItemKouka(int koukatype)
	{
		int sum = 0;
		foreach (ItemData item in data)
		{
			if (item is { type_: TYPE_ITTEI_KIKAN, activeTime_: > 0 } && item.koukaType_ == koukatype)
				sum += item.koukaValue_;
		}
		return sum;
	}

	[Obsolete("Nothing in the game calls this.")]
	public static bool IsUseItem() => IsUseItemCamp() || IsUseItemShop();

	public static bool IsUseItemCamp() => Array.Exists(data, static item => item is { activeTime_: > 0, koukaType_: KOUKATYPE_0 });

	public static bool IsUseItemShop() => Array.Exists(data, static item => item is { activeTime_: > 0, koukaType_: not KOUKATYPE_0 });

	public static string GetKoukaExplainShort(int koukatype) => koukatype switch
	{
		KOUKATYPE_0 => Language.LT("ｷｬﾝﾌﾟ場来客数UP"),
		KOUKATYPE_1 => Language.LT("ｼｮｯﾌﾟ来客数UP"),
		KOUKATYPE_2 => Language.LT("商品補充"),
		KOUKATYPE_3 => Language.LT("商品購入数UP"),
		_ => "",
	};

	/// <summary>Takes one out of stock. Who uses it knows it, so it isn't new any more.</summary>
	public void TakeOne()
	{
		SubStockNum(1, false);
		new_ = false;
	}

	/// <summary>It works for its hours, beside those that are left.</summary>
	public void StartKouka() => activeTime_ += koukaHour_ * GameCalender.TIME_HOUR;

	/// <summary>Lets its effect go on, and end.</summary>
	/// <param name="time">Milliseconds of the game.</param>
	public void AddTime(long time)
	{
		if (activeTime_ <= 0)
			return;
		activeTime_ = Math.Max(0, activeTime_ - time);
		if (activeTime_ == 0)
			AppData.GetInstance().AddHistory(Language.LT("ｱｲﾃﾑ:<co=255,255,84><0></co>終了", name_));
	}

	/// <summary>How many whole minutes it still works.</summary>
	[Obsolete("Nothing in the game calls this. Windows/SubForm/Progress.cs shows how long items still work.")]
	public long GetActiviMinute() => activeTime_ / GameCalender.TIME_MINUTE;

	/// <summary>Draws how a use on a facility goes. The first of a game is always a great success.</summary>
	public void Randomize()
	{
		bool first = S.ItemUseNum == 0;
		_hosei = first ? 0 : AppData.Random(2);
		_daiseikou = first || AppData.Random(3) == 0;
		S.ItemUseNum = (S.ItemUseNum + 1) % int.MaxValue;
	}

	/// <summary>Was the last use a great success?</summary>
	public bool IsDaiseikou() => _daiseikou;

	/// <summary>What the last use adds to a parameter of the facility.</summary>
	public int GetPowerUpValue(int p)
	{
		(int value, int unit) = p switch
		{
			0 => (powerupParam0_, 1),
			1 => (powerupParam1_, 1),
			2 => (powerupParam2_, 100),
			_ => (0, 0),
		};
		return (_daiseikou ? value * 2 : value) - (value > 0 ? _hosei * unit : 0);
	}
}
