using java.io;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.formula;

/// <summary>
/// A text. Packed tables keep theirs in the text table; an expression that is compiled while the game runs brings its own,
/// since loading a game replaces the texts that were registered.
/// </summary>
public sealed class ContentsString : Contents
{
	private const int OWN_TEXT = -1;

	private readonly string text_;

	public ContentsString(int id)
		: base(ContentsType.String) =>
		Id = id;

	public ContentsString(string text)
		: this(OWN_TEXT) =>
		text_ = text;

	/// <summary>The number in the text table, or -1 for a text of its own.</summary>
	public int Id { get; private set; }

	/// <summary>Null when the table has no such text.</summary>
	public string Text => Id == OWN_TEXT ? text_ : TextTable.Get(Id);

	public override long ToLong() => ToInt();

	/// <summary>The number by which the text table knows the text now.</summary>
	public override int ToInt() => Id == OWN_TEXT ? TextTable.Regist(text_) : Id;

	public override float ToFloat() => ToInt();

	public override void Set(long value) => Id = (int)value;

	public override void Set(int value) => Id = value;

	public override void Set(float value) => Id = (int)value;

	internal static ContentsString ReadValue(InputStream stream)
	{
		int id = StreamUtil.ReadShort(stream);
		return id == OWN_TEXT ? new ContentsString(StreamUtil.ReadString(stream)) : new ContentsString(id);
	}

	protected override string GetValueText() => $"\"{Text}\"";

	/// <summary>A text whose number is too large is written as the text.</summary>
	protected override void WriteValue(OutputStream stream)
	{
		bool inTable = Id is > OWN_TEXT and <= short.MaxValue;
		StreamUtil.WriteShort(stream, (short)(inTable ? Id : OWN_TEXT));
		if (!inTable)
			StreamUtil.WriteString(stream, Text);
	}
}
