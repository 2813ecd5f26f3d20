namespace zorva.vessa.ui;

// Shapes are drawn in the current colour; the forms that take one leave the current colour as it is.
public partial class Graphics
{
	public void FillRect(float x, float y, float width, float height)
	{
	}

	public void FillRect(float x, float y, float width, float height, int color)
	{
	}

	/// <summary>The right column and the bottom row are outside.</summary>
	public void FillRectPoint(float left, float top, float right, float bottom)
	{
	}

	/// <inheritdoc cref="FillRectPoint(float, float, float, float)"/>
	public void FillRectPoint(float left, float top, float right, float bottom, int color)
	{
	}

	/// <summary>Fills a rectangle in the canvas's background colour.</summary>
	public virtual void ClearRect(float x, float y, float width, float height)
	{
	}

	/// <summary>An outline of a pixel's width that covers a column and a row more than the size.</summary>
	public void DrawRect(float x, float y, float width, float height)
	{
	}

	/// <inheritdoc cref="DrawRect(float, float, float, float)"/>
	public void DrawRect(float x, float y, float width, float height, int color)
	{
	}

	/// <summary>An outline of a pixel's width within the size.</summary>
	public void DrawRect2(float x, float y, float width, float height)
	{
	}

	/// <inheritdoc cref="DrawRect2(float, float, float, float)"/>
	public void DrawRect2(float x, float y, float width, float height, int color)
	{
	}

	/// <summary>An outline of a pixel's width; the right column and the bottom row are outside.</summary>
	public void DrawRectPoint(float left, float top, float right, float bottom)
	{
	}

	/// <inheritdoc cref="DrawRectPoint(float, float, float, float)"/>
	public void DrawRectPoint(float left, float top, float right, float bottom, int color)
	{
	}

	public void DrawLine(float x1, float y1, float x2, float y2, float lineWidth)
	{
	}

	public void DrawLine(float x1, float y1, float x2, float y2, float lineWidth, int color)
	{
	}

	public void FillTriangle(float x1, float y1, float x2, float y2, float x3, float y3)
	{
	}

	public void FillTriangle(float x1, float y1, float x2, float y2, float x3, float y3, int color)
	{
	}
}
