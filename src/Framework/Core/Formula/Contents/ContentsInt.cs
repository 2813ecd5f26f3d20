/*
 * Holds every element that is a small whole number: operators by index, booleans as 1 or 0,
 * properties by id, argument numbers and integers.
 */
using java.io;
using zorva.vessa.util;

namespace zorva.framework.formula;

public sealed class ContentsInt : Contents
{
	public ContentsInt(ContentsType type, int value)
		: base(type) =>
		Value = value;

	public int Value
	{
		get => (int)value_;
		// Widening keeps the sign, so the calculation can read value_ directly without asking for
		// the class.
		set => value_ = value;
	}

	public override long ToLong() => Value;

	public override int ToInt() => Value;

	public override float ToFloat() => Value;

	public override void Set(long value) => Value = (int)value;

	public override void Set(int value) => Value = value;

	public override void Set(float value) => Value = (int)value;

	protected override string GetValueText() => Value.ToString();

	protected override void WriteValue(OutputStream stream) => StreamUtil.WriteInt(stream, Value);
}
