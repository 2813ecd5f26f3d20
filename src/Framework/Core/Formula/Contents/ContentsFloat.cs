using java.io;
using zorva.vessa.util;

namespace zorva.framework.formula;

public sealed class ContentsFloat(ContentsType type, float value) : Contents(type)
{
	public float Value { get; set; } = value;

	public override long ToLong() => (long)Value;

	public override int ToInt() => (int)Value;

	public override float ToFloat() => Value;

	public override void Set(long value) => Value = value;

	public override void Set(int value) => Value = value;

	public override void Set(float value) => Value = value;

	protected override string GetValueText() => Value.ToString("G7");

	protected override void WriteValue(OutputStream stream) => StreamUtil.WriteFloat(stream, Value);
}
