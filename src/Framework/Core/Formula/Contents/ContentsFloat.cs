/*
 * Keeps a single-precision number as its raw bits in the shared value_, so code that needs the
 * number must go through Value or ToFloat and not read value_ as a whole number.
 */
using System;
using java.io;
using zorva.vessa.util;

namespace zorva.framework.formula;

public sealed class ContentsFloat : Contents
{
	public ContentsFloat(ContentsType type, float value)
		: base(type) =>
		Value = value;

	public float Value
	{
		get => BitConverter.UInt32BitsToSingle((uint)value_);
		set => value_ = BitConverter.SingleToUInt32Bits(value);
	}

	/// <summary>
	/// Cuts the fraction off toward zero: 2.9 gives 2, -2.9 gives -2.
	/// </summary>
	public override long ToLong() => (long)Value;

	public override int ToInt() => (int)Value;

	public override float ToFloat() => Value;

	public override void Set(long value) => Value = value;

	public override void Set(int value) => Value = value;

	public override void Set(float value) => Value = value;

	protected override string GetValueText() => Value.ToString("G7");

	protected override void WriteValue(OutputStream stream) => StreamUtil.WriteFloat(stream, Value);
}
