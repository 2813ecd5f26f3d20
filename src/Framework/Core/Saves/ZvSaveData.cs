using System.Collections.Generic;
using java.io;
using java.util;
using zorva.framework.script;
using zorva.vessa.util;

namespace zorva.framework.savedata;

/// <summary>A saved game.</summary>
public class ZvSaveData : SaveDataBase
{
	// The framework's blocks.
	public const int SYSBIN_DATAPACK = 0;
	public const int SYSBIN_TEXTTABLE = 1;
	public const int SYSBIN_ZORVA_SERVICE = 2;
	public const int SYSBIN_END = 3;

	private const int SERIALIZE_CODE = 0;

	private static readonly List<int> defaultInts_ = [];
	private static readonly List<long> defaultLngs_ = [];
	private static readonly List<string> defaultStrs_ = [];
	private static readonly List<byte[]> defaultBins_ = [];

	private string timezone_ = JTimeZone.GetDefault().GetID();

	public ZvSaveData()
		: base([.. defaultInts_], [.. defaultLngs_], [.. defaultStrs_], [.. defaultBins_], SYSBIN_END)
	{
	}

	/// <summary>The game that is being played; null without one.</summary>
	public static ZvSaveData Current { get; set; }

	/// <summary>The id of the zone in which the game shows dates.</summary>
	public string TimeZone
	{
		get => timezone_;
		set
		{
			timezone_ = value;
			TimeUtil.TimeZone = JTimeZone.GetTimeZone(value);
		}
	}

	// Each registers a value, with which new games begin, and returns its number.

	public static int Int(int value) => Regist(defaultInts_, value);

	public static int Long(long value) => Regist(defaultLngs_, value);

	public static int String(string value) => Regist(defaultStrs_, value);

	public static int Binary() => Regist(defaultBins_, []);

	protected sealed override void OnInnerSerialize(OutputStream stream)
	{
		StreamUtil.WriteInt(stream, SERIALIZE_CODE);
		StreamUtil.WriteInt(stream, 0);
		StreamUtil.WriteString(stream, timezone_);
		StreamUtil.WriteLong(stream, TimeUtil.TimeOffset);
		// They stand in the record twice, and these are the ones that count.
		WriteSysBins(stream);
		ScriptEngine.Serialize(stream);
	}

	protected sealed override void OnInnerDeserialize(InputStream stream)
	{
		StreamUtil.ReadInt(stream);
		StreamUtil.ReadInt(stream);
		TimeZone = StreamUtil.ReadString(stream);
		TimeUtil.TimeOffset = StreamUtil.ReadLong(stream);
		ReadSysBins(stream);
		ScriptEngine.Deserialize(stream);
	}
}
