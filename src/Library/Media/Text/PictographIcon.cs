using System;

namespace zorva.vessa.ui;

/// <summary>A <see cref="Pictograph"/> in a text, with what the text wants otherwise.</summary>
internal sealed record PictographIcon(string Key, int? Frame, int? Wait, int? X, int? Y) : TextIcon
{
	/// <summary>Size of the letters that pictographs are laid out for.</summary>
	private const float UNIT = 12;

	/// <summary>Null for damaged pieces.</summary>
	public static PictographIcon Create(string[] pieces)
	{
		int? frame = Pictograph.LOOP;
		bool loops = pieces.Length > 1 && pieces[1] == "∞";
		return !loops && IsDamaged(pieces, 1, out frame) || IsDamaged(pieces, 2, out int? wait) || IsDamaged(pieces, 3, out int? x)
			|| IsDamaged(pieces, 4, out int? y)
			? null
			: new PictographIcon(pieces.Length > 0 ? pieces[0] : "", frame, wait, x, y);
	}

	public override int GetWidth(int height)
	{
		if (TextLayout.GetPictograph(Key) is not { } entry)
			return 0;
		int units = (X ?? entry.X) + entry.Margin + entry.GetRight(Frame ?? entry.Frame);
		return (int)(height / UNIT * (units * entry.Scale / 100) + 0.01f);
	}

	public override void Draw(Graphics g, float x, float y, int height, int color, int step)
	{
		if (!TextLayout.IsPictographVisible() || TextLayout.GetPictograph(Key) is not { } entry || entry.Seb.Length == 0)
			return;
		int frame = Frame ?? entry.Frame;
		frame = frame == Pictograph.LOOP
			? step / Math.Max(1, Wait ?? entry.Wait) % entry.Seb.Length
			: Math.Min(frame, entry.Seb.Length - 1);
		float unit = height / UNIT;
		float size = unit * entry.Scale / 100;
		// Latin letters stand a little lower than those that fill their square.
		int down = (Y ?? entry.Y) + (Language.Japanese() || Font.IsAsian() ? 0 : 1);
		g.PushMatrix(entry.Transform);
		g.PushMatrix(Matrix.ScaleTemporary(size, size, 0, 0));
		if (entry.EnableColor)
			g.PushBlendMode(Graphics.BLEND_LIGHT, color);
		entry.Seb.Draw(g, x + unit * (X ?? entry.X), y + unit * down, frame, -1);
		if (entry.EnableColor)
			g.PopBlendMode();
		g.PopMatrix();
		g.PopMatrix();
	}
}
