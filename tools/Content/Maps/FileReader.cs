/*
 * Answers each call with the next value of the stream and ignores the argument, so that the Take
 * methods which write can read as well.
 */
using java.io;
using zorva.vessa.util;

namespace Content.Maps;

/// <inheritdoc/>
internal sealed class FileReader(InputStream stream) : Transfer
{
	public override int Byte(int value) => StreamUtil.ReadByte(stream);

	public override int Short(int value) => StreamUtil.ReadShort(stream);

	public override int Int(int value) => StreamUtil.ReadInt(stream);

	public override string Text(string value) => StreamUtil.ReadString(stream);
}
