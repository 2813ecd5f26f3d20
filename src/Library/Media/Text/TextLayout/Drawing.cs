namespace zorva.vessa.ui;

public partial class TextLayout
{
	/// <summary>How often it was drawn, by which pictographs go on.</summary>
	private int draw_;

	public void Draw(Graphics g, float dx, float dy) => Draw(g, dx, dy, 0);

	/// <summary>Draws what is shown of the text.</summary>
	/// <param name="scrollV">Pixels by which the text is moved up in its box.</param>
	public void Draw(Graphics g, float dx, float dy, int scrollV)
	{
		if (scaleRatio_ != Font.GetScreenScale())
			Compose();
		// Where a matrix makes things wider, letters keep their shape: then they mustn't stand apart either.
		float narrowing = g.CheckLocalMatrix() ? g.GetLetterRatio() : 1;
		if (narrowing < 1)
			g.PushMatrix(Matrix.ScaleTemporary(narrowing, 1, 0, 0));
		bool local = g.CheckLocalMatrix();
		g.BeginLocalCoordination(ref dx, ref dy);
		DrawFrames(g, dx, dy);
		if (overArea_)
			Clip(g, dx, dy);
		try
		{
			int left = pos_ / LETTER;
			foreach (TextBlock block in textBlocks_)
			{
				if (left <= 0)
					break;
				if (height_ < 0 || block.Bottom >= scrollV && block.Y <= scrollV + height_)
					block.Draw(g, dx + block.X, dy + block.Y - scrollV, left, draw_);
				left -= block.Length;
			}
		}
		finally
		{
			if (overArea_)
				g.PopClip();
			if (local)
				g.EndLocalCoordination();
			if (narrowing < 1)
				g.PopMatrix();
		}
		draw_ = draw_ + 1 & int.MaxValue;
	}

	/// <summary>Without a height, the box is as high as the text.</summary>
	private void Clip(Graphics g, float dx, float dy)
	{
		// Latin letters reach a little below their line.
		const int TAIL = 2;
		float height = height_ < 0 ? GetHeight() : height_;
		g.ClipRect(dx, dy, width_, height + (Language.Japanese() ? 0 : TAIL), true);
	}

	/// <summary>What only developers see.</summary>
	private void DrawFrames(Graphics g, float dx, float dy)
	{
		if (width_ < 0 || height_ < 0)
			return;
		if (renderRectVisible_)
			g.DrawRect2(dx - 2, dy - 2, width_ + 4, height_ + 4, Graphics.LIME);
		int size = GetRenderingFontSize();
		if (textCheckSize_ == 0 || !autoScale_ || size == NONE || size == requestFontSize_)
			return;
		if (size >= (textCheckSize_ == NONE ? requestFontSize_ : textCheckSize_))
			return;
		g.DrawRect2(dx - 2, dy - 2, width_ + 4, height_ + 4, Graphics.RED);
		g.DrawRect2(dx - 3, dy - 3, width_ + 6, height_ + 6, Graphics.RED);
	}
}
