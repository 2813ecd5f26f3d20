using System;
using System.Linq;
using java.io;
using savedata;
using zorva.framework.data;
using zorva.framework.script;
using zorva.vessa.util;

namespace data;

/// <summary>An achievement.</summary>
public partial class ZissekiData : FindableData<ZissekiData>
{
	public const int STATE_CLEAR = 2;

	/// <summary>All of them.</summary>
	public static ZissekiData[] autoEvents_ = [];

	/// <summary>When lists show it.</summary>
	[Conditions]
	public ScriptData findTermsScript_;

	/// <summary>What has to be achieved. The last condition gives it its name.</summary>
	[Conditions]
	public ScriptData clearTermsScript_;

	// The reward: what the script does, or else the money, or else points of one kind.
	public ScriptData execsScript_;
	public int money_;
	public int kenkyuuPt0_;
	public int kenkyuuPt1_;
	public int kenkyuuPt2_;
	public int kenkyuuPt3_;

	/// <summary>How much more popular it makes the camp.</summary>
	public int ninnki_;
	public int fever_;

	[PlayState]
	public long clearTimes_;

	/// <summary>Has the player got his reward?</summary>
	public bool uketori_;

	/// <summary>How many were achieved.</summary>
	public static int GetClearNum() => data.Count(static row => row?.state_ == STATE_CLEAR);

	public override DataFormat GetFormat() =>
		new("zisseki.txt", DataLoad.FieldOrder, SaveData.SAVEB_ZISSEKI, [new SerializeField(nameof(state_))])
		{
			OnLoadAll = static () => autoEvents_ = Array.FindAll(data, static row => row != null),
		};

	/// <summary>For lists.</summary>
	public string GetName() => throw new NotImplementedException();

	/// <summary>The same for dark ground.</summary>
	public string GetName4Popup() => throw new NotImplementedException();

	/// <summary>Whom it is about; null for nobody.</summary>
	public Character GetCharacter() => throw new NotImplementedException();

	/// <summary>The points of its reward: the highest kind of which there are any, or -1.</summary>
	public void GetKenkyuuPt(out int type, out int value) =>
		(type, value) = Points.Pair(kenkyuuPt0_, kenkyuuPt1_, kenkyuuPt2_, kenkyuuPt3_) is [.., [var kind, var points]] ? (kind, points) : (-1, 0);

	public override void OnSerialize(OutputStream stream)
	{
		base.OnSerialize(stream);
		StreamUtil.WriteLong(stream, clearTimes_);
		StreamUtil.WriteBoolean(stream, uketori_);
	}

	public override void OnDeserialize(InputStream stream)
	{
		base.OnDeserialize(stream);
		clearTimes_ = StreamUtil.ReadLong(stream);
		uketori_ = StreamUtil.ReadBoolean(stream);
	}
}
