using System;
using System.Collections.Generic;
using java.io;
using savedata;
using zorva.framework.data;
using zorva.framework.script;
using zorva.vessa.util;

namespace data;

/// <summary>An offer for research.</summary>
public partial class KenkyuuData : FindableData<KenkyuuData>
{
	/// <summary>The building menu never shows it as sold out.</summary>
	public const int FLAG_KENCHIKU_GAMEN = 2;

	public const int STATE_PURCHASED = 2;
	public const int STATE_FINISHED = 3;

	public const int PARAM_MAX = 10;

	// How there comes to be more of it: never, every month, or once in some years.
	public const int NYUUKATYPE_NASHI = 0;
	public const int NYUUKATYPE_KISETSU = 1;
	public const int NYUUKATYPE_NENN = 2;

	/// <summary>It opens the shop.</summary>
	public const int ID_SHOP = 20;

	/// <summary>The offers with conditions, which are looked at again and again until they hold.</summary>
	public static KenkyuuData[] autoEvents_ = [];

	/// <summary>The page of the menu that it stands on.</summary>
	public int type_;

	/// <summary>Runs when it is done. Its first action says what is offered.</summary>
	public ScriptData execScript_;
	public int costMoney_;

	/// <summary>For each kind of points the first price and the last.</summary>
	public int[][] costPoint_;

	/// <summary>After so many purchases it costs the last price.</summary>
	public int numMax_;
	[Conditions]
	public ScriptData termsScript_;
	public int nyuukaType_;

	/// <summary>In years.</summary>
	public int nyuukaKankaku_;

	/// <summary>How many there are then.</summary>
	public int nyuukaKosuu_;
	public string explain_;

	/// <summary>How many frames it takes; 0 when it is there at once.</summary>
	public int frameTimeLimit_;

	/// <summary>Frames that are left, or <see cref="IDLE"/>.</summary>
	[PlayState]
	public long time_ = IDLE;

	/// <summary>The word of its first action and the arguments, once that was looked at.</summary>
	private int[] offer_;

	public int BuyNum { get; set; }

	/// <summary>How many can still be bought.</summary>
	public int Zaiko { get; set; }

	public override DataFormat GetFormat() => new("kenkyuu.txt", DataLoad.FieldOrder, SaveData.SAVEB_KENKYUU, [])
	{
		OnLoadAll = static () => autoEvents_ = Array.FindAll(data, static row => !ScriptData.CheckEmpty(row?.termsScript_)),
	};

	/// <summary>The price after so many purchases: it grows evenly from the first to the last.</summary>
	public int GetCost(int num, int max, float valueInit, float valueMax) =>
		num >= max || max == 1 ? (int)valueMax : (int)((valueMax - valueInit) / (max - 1) * num + valueInit);

	/// <summary>What it costs now, as pairs of a kind of points and a number.</summary>
	public List<int[]> GetCostKenkyuuPoint() => Points.Pair(Array.ConvertAll(
		costPoint_, price => price is [> 0 and var first, > 0 and var last] ? GetCost(BuyNum, numMax_, first, last) : 0));

	/// <param name="from_build_gamen">Does the building menu ask?</param>
	public bool IsUrikire(bool from_build_gamen)
	{
		if (Item != null || from_build_gamen && Check(FLAG_KENCHIKU_GAMEN))
			return false;
		bool isBought = state_ is STATE_PURCHASED or STATE_FINISHED;
		return isBought && (Vehicle != null || Model?.IsStock() == false) || Zaiko < 1;
	}

	/// <summary>Does a list show how many are left?</summary>
	[Obsolete("Nothing in the game calls this. Windows/Research says what its rows show.")]
	public bool IsCount() => !IsUrikire(false) && Item == null && nyuukaType_ == NYUUKATYPE_NASHI && time_ == IDLE;

	public void Buy()
	{
		BuyNum++;
		Zaiko = Math.Max(0, Zaiko - 1);
	}

	/// <summary>There is more of it.</summary>
	public void UpdateZaiko() => Zaiko = nyuukaKosuu_;

	public override void OnNewGame()
	{
		base.OnNewGame();
		UpdateZaiko();
	}

	public override void OnSerialize(OutputStream stream)
	{
		base.OnSerialize(stream);
		StreamUtil.WriteInt(stream, BuyNum);
		StreamUtil.WriteInt(stream, Zaiko);
		StreamUtil.WriteLong(stream, time_);
	}

	public override void OnDeserialize(InputStream stream)
	{
		base.OnDeserialize(stream);
		BuyNum = StreamUtil.ReadInt(stream);
		Zaiko = StreamUtil.ReadInt(stream);
		time_ = StreamUtil.ReadLong(stream);
	}
}
