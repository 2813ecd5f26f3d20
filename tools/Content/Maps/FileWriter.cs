/*
 * Writes each value and returns it unchanged, so a Take method that assigns the result leaves its
 * object as it was.
 */
using java.io;
using zorva.vessa.util;

namespace Content.Maps;

/// <inheritdoc/>
internal sealed class FileWriter(OutputStream stream) : Transfer
{
	public override int Byte(int value)
	{
		// Fails outside -128 to 127 instead of cutting the value off.
		StreamUtil.WriteByte(stream, checked((sbyte)value));
		return value;
	}

	public override int Short(int value)
	{
		StreamUtil.WriteShort(stream, checked((short)value));
		return value;
	}

	public override int Int(int value)
	{
		StreamUtil.WriteInt(stream, value);
		return value;
	}

	public override string Text(string value)
	{
		StreamUtil.WriteString(stream, value);
		return value;
	}
}
