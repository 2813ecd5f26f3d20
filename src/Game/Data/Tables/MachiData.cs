using System;
using System.Collections.Generic;
using System.Linq;
using form;
using java.io;
using savedata;
using ui;
using zorva.framework.data;
using zorva.vessa.util;

namespace data;

/// <summary>A town that the shop can move to, and that customers come from.</summary>
public class MachiData : GrowingData<MachiData>
{
	private const int FAN_MAX = 999_999;

	/// <summary>What it costs to move there.</summary>
	public int cost_;
	public string explain_;

	[PlayState]
	public int fan_;

	/// <summary>How often the shop has come to the town.</summary>
	public int openCount_;

	public int level_ => Level;

	public int exp_ => Exp;

	protected override int Scale => SuuchiTableData.TYPE_2;

	private IEnumerable<Character> Customers => Character.data.Where(row => row?.machi_ == id_ && row.IsCustomer());

	/// <summary>All fans: those of the towns that were found, and those that belong to no town yet.</summary>
	public static int GetFunTotal()
	{
		int total = S.FanExp;
		foreach (MachiData town in data)
			if (town?.state_ == STATE_FINDED)
				total += town.fan_;
		return total;
	}

	public override DataFormat GetFormat() => new("machi.txt", DataLoad.FieldOrder, SaveData.SAVEB_MACHI, []);

	/// <summary>The customers of the town. Those that were found come first, the latest before the others.</summary>
	public List<Character> GetCharacterList()
	{
		List<Character> found = GetFindCustomerList2();
		found.Reverse();
		return [.. found, .. Customers.Where(static row => row.state_ != Character.STATE_FINDED)];
	}

	/// <summary>The customers of the town that were found.</summary>
	public List<Character> GetFindCustomerList2() => [.. Customers.Where(static row => row.state_ == Character.STATE_FINDED)];

	/// <summary>New fans are experience for the town, too.</summary>
	/// <returns>How many there are now.</returns>
	public int AddFun(int add)
	{
		AddExp(add);
		return fan_ = Math.Min(fan_ + add, FAN_MAX);
	}

	/// <summary>Tells the player, too.</summary>
	public override int AddLv(int add)
	{
		base.AddLv(add);
		AppData.GetInstance().Push(SubForm.MakeTownRankUp(this));
		return Level;
	}

	public override void OnNewGame()
	{
		base.OnNewGame();
		openCount_ = Check(FLAG_INIT_FIND) ? 1 : 0;
	}

	public override void OnSerialize(OutputStream stream)
	{
		base.OnSerialize(stream);
		StreamUtil.WriteInt(stream, fan_);
		StreamUtil.WriteInt(stream, Level);
		StreamUtil.WriteInt(stream, Exp);
		StreamUtil.WriteInt(stream, openCount_);
	}

	public override void OnDeserialize(InputStream stream)
	{
		base.OnDeserialize(stream);
		fan_ = StreamUtil.ReadInt(stream);
		Level = StreamUtil.ReadInt(stream);
		Exp = StreamUtil.ReadInt(stream);
		if (S.SavedataVersion > 5)
			openCount_ = StreamUtil.ReadInt(stream);
	}
}
