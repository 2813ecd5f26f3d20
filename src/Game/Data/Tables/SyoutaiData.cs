using System;
using System.Collections.Generic;
using java.io;
using savedata;
using zorva.framework.data;
using zorva.framework.script;
using zorva.vessa.util;

namespace data;

/// <summary>A tour for a special guest.</summary>
public class SyoutaiData : FindableData<SyoutaiData>
{
	public const int STATE_CLEAR = 2;

	private const int CLEAR_POINT_MIN = 10;

	/// <summary>The tours with conditions, which are looked at again and again until they hold.</summary>
	public static SyoutaiData[] autoEvents_ = [];

	/// <summary>Means nothing.</summary>
	public int type_;

	// What it costs of each kind of points.
	public int kenkyuuPt0_;
	public int kenkyuuPt1_;
	public int kenkyuuPt2_;
	public int kenkyuuPt3_;

	/// <summary>The guest.</summary>
	[RowOf<Character>]
	public int chara_;

	/// <summary>How pleased he has to be, and how much less with each further tour.</summary>
	public int clearPoint_;
	public int subBougyo_;
	[Conditions]
	public ScriptData termsScript_;

	/// <summary>Runs when he was pleased; one of the two others when he wasn't.</summary>
	public ScriptData execsScript_;
	public ScriptData shippaiScript1_;
	public ScriptData shippaiScript2_;
	public string explain_;
	public string shippaiText_;
	public string seikouText_;

	/// <summary>How often he was invited.</summary>
	[PlayState]
	public int num_;

	public Character Chara => Character.Find(chara_);

	public override DataFormat GetFormat() => new("syoutai.txt", DataLoad.FieldOrder, SaveData.SAVEB_SYOUTAI, [])
	{
		OnLoadAll = static () => autoEvents_ = Array.FindAll(data, static row => !ScriptData.CheckEmpty(row?.termsScript_)),
	};

	/// <summary>As pairs of a kind of points and a number.</summary>
	public List<int[]> GetCostKenkyuuPoint() => Points.Pair(kenkyuuPt0_, kenkyuuPt1_, kenkyuuPt2_, kenkyuuPt3_);

	/// <summary>How pleased he has to be this time.</summary>
	public int GetClearPoint() => Math.Max(CLEAR_POINT_MIN, clearPoint_ - subBougyo_ * (num_ - 1));

	public override void OnSerialize(OutputStream stream)
	{
		base.OnSerialize(stream);
		StreamUtil.WriteInt(stream, num_);
	}

	public override void OnDeserialize(InputStream stream)
	{
		base.OnDeserialize(stream);
		num_ = StreamUtil.ReadInt(stream);
	}
}
