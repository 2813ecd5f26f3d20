using System;
using java.io;
using zorva.vessa.util;

namespace zorva.vessa.system.lineup.ui;

/// <summary>Keeps count of how often the player was shown each of the maker's other games. The game derives its own from it.</summary>
public class LineupManager
{
	/// <summary>Whoever derives from this class sets it.</summary>
	protected static LineupManager instance_;

	/// <summary>By product number.</summary>
	private int[] showCount_ = [];

	/// <summary>Null before there is one.</summary>
	public static LineupManager GetInstance() => instance_;

	/// <summary>Takes over what <see cref="Write"/> returned.</summary>
	public void Load(byte[] data)
	{
		using ByteArrayInputStream stream = new(data);
		int[] counts = new int[StreamUtil.ReadShort(stream)];
		for (int i = 0; i < counts.Length; i++)
			counts[i] = StreamUtil.ReadUnsignedByte(stream);
		showCount_ = counts;
	}

	/// <summary>What the system's record keeps. A count ends at 255 there.</summary>
	public byte[] Write()
	{
		ByteArrayOutputStream os = new();
		StreamUtil.WriteShort(os, (short)showCount_.Length);
		foreach (int count in showCount_)
			StreamUtil.WriteByte(os, (byte)Math.Min(count, byte.MaxValue));
		return os.ToByteArray();
	}
}
