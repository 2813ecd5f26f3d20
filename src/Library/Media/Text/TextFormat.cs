using System.Collections.Concurrent;
using java.lang;
using zorva.vessa.util;

namespace zorva.vessa.ui;

/// <summary>
/// Gives a text another font size, place or anchor in languages other than Japanese, for which the screens are laid out. It is
/// written as "size,x,y,anchor", where each may be missing. A coordinate is taken as it is, or with "+", "-", "*" or "/" before
/// it changes the one that the text would have.
/// </summary>
public sealed class TextFormat
{
	private const int KEEP = -1;
	private const int HORIZONTAL = Graphics.ANCHOR_LEFT | Graphics.ANCHOR_CENTER | Graphics.ANCHOR_RIGHT;
	private const int VERTICAL = Graphics.ANCHOR_TOP | Graphics.ANCHOR_MIDDLE | Graphics.ANCHOR_BOTTOM;

	// Screens ask for the same few in every frame.
	private static readonly ConcurrentDictionary<string, TextFormat> formats_ = [];

	private readonly int font_ = KEEP;
	private readonly Rule? x_;
	private readonly Rule? y_;
	private readonly int anchor_ = KEEP;

	private TextFormat(string format)
	{
		string[] fields = StringUtil.Split(format, ",");
		if (Field(0) is { } font)
			font_ = JInteger.ParseInt(font);
		if (Field(1) is { } x)
			x_ = new Rule(x);
		if (Field(2) is { } y)
			y_ = new Rule(y);
		if (Field(3) is { } anchor)
			anchor_ = JInteger.ParseInt(anchor);

		string Field(int index) => index < fields.Length && fields[index] != "" ? fields[index] : null;
	}

	/// <param name="format">Null changes nothing.</param>
	public static TextFormat Create(string format) => formats_.GetOrAdd(format ?? "", static text => new TextFormat(text));

	/// <summary>The font size, or -1 to keep it.</summary>
	public int GetFont() => font_;

	public float GetX(float x) => x_?.Apply(x) ?? x;

	public float GetY(float y) => y_?.Apply(y) ?? y;

	/// <summary>Replaces the anchor in each direction for which the format has one.</summary>
	public int GetAnchor(int anchor)
	{
		if (anchor_ == KEEP)
			return anchor;
		if ((anchor_ & HORIZONTAL) != 0)
			anchor &= ~HORIZONTAL;
		if ((anchor_ & VERTICAL) != 0)
			anchor &= ~VERTICAL;
		return anchor | anchor_;
	}

	/// <summary>What becomes of a coordinate. One decimal place counts.</summary>
	private readonly struct Rule
	{
		private readonly char operator_;
		private readonly float value_;

		public Rule(string text)
		{
			operator_ = text[0];
			value_ = (int)(JFloat.ParseFloat(operator_ is '+' or '-' or '*' or '/' ? text[1..] : text) * 10) / 10f;
		}

		public float Apply(float basis) => operator_ switch
		{
			'+' => basis + value_,
			'-' => basis - value_,
			'*' => basis * value_,
			'/' => basis / value_,
			_ => value_,
		};
	}
}
