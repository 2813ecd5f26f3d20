/*
 * Holds whole numbers beyond the range of an int, using all of the shared value_ as it is.
 */
using java.io;
using zorva.vessa.util;

namespace zorva.framework.formula;

public sealed class ContentsLong : Contents
{
	public ContentsLong(ContentsType type, long value)
		: base(type) =>
		Value = value;

	public long Value
	{
		get => value_;
		set => value_ = value;
	}

	public override long ToLong() => Value;

	public override int ToInt() => (int)Value;

	/// <summary>
	/// A float has 24 significant bits, so large numbers are rounded: 16777217 gives 16777216.
	/// </summary>
	public override float ToFloat() => Value;

	public override void Set(long value) => Value = value;

	public override void Set(int value) => Value = value;

	public override void Set(float value) => Value = (long)value;

	protected override string GetValueText() => Value.ToString();

	protected override void WriteValue(OutputStream stream) => StreamUtil.WriteLong(stream, Value);
}
