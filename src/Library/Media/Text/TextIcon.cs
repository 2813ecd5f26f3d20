using R.Library;

namespace zorva.vessa.ui;

/// <summary>A picture that stands among the letters of a text.</summary>
internal abstract record TextIcon
{
	/// <summary>Its room beside letters of a height.</summary>
	public abstract int GetWidth(int height);

	/// <param name="height">Of the letters beside it.</param>
	/// <param name="color">Theirs.</param>
	/// <param name="step">Grows with every draw.</param>
	public abstract void Draw(Graphics g, float x, float y, int height, int color, int step);

	/// <summary>Reads a piece of a tag.</summary>
	/// <param name="number">Null when the piece is missing or empty.</param>
	/// <returns>Is it no number?</returns>
	private protected static bool IsDamaged(string[] pieces, int index, out int? number)
	{
		number = null;
		if (index >= pieces.Length || pieces[index] == "")
			return false;
		if (!int.TryParse(pieces[index], out int read))
			return true;
		number = read;
		return false;
	}
}

/// <summary>A button of the controller that is in use.</summary>
/// <param name="Frame">One of <see cref="Canvas"/>'s <c>JOYSTICK_INDEX_*</c>.</param>
/// <param name="Layer">One of the ways in which it is drawn.</param>
internal sealed record ButtonIcon(int Frame, int Layer) : TextIcon
{
	/// <summary>Null for damaged pieces.</summary>
	public static ButtonIcon Create(string[] pieces) =>
		IsDamaged(pieces, 0, out int? frame) || IsDamaged(pieces, 1, out int? layer) || frame == null
			? null
			: new ButtonIcon(frame.Value, layer ?? 0);

	public override int GetWidth(int height) => height + 2;

	public override void Draw(Graphics g, float x, float y, int height, int color, int step)
	{
		const int SIZE = 48;
		float middle = height * 0.5f;
		g.PushMatrix(Matrix.TranslateTemporary(x + middle + 1, y + middle));
		g.PushMatrix(Matrix.ScaleTemporary((float)height / SIZE, (float)height / SIZE, 0, 0));
		Zorvalib.DrawButtons(g, 0, 0, Frame, Layer, true, true);
		g.PopMatrix();
		g.PopMatrix();
	}
}
