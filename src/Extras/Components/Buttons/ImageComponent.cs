using System;
using java.lang;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.component;

/// <summary>A widget that shows a picture and is as large as that.</summary>
public abstract class ImageComponent(string name) : ComponentBase(name)
{
	/// <summary>Milliseconds that count at most between two draws, so that nothing jumps after a long frame.</summary>
	private const long LONGEST_FRAME = 100;

	private float scale_;
	private RenderContents image_;

	/// <summary>When it was last drawn, in milliseconds.</summary>
	private long lastTime_;

	public float Scale
	{
		get => scale_;
		set
		{
			scale_ = value;
			UpdateSize();
		}
	}

	public RenderContents Image
	{
		get => image_;
		set
		{
			image_ = value;
			UpdateSize();
		}
	}

	/// <summary>Milliseconds since the last draw.</summary>
	protected int GetElapsed()
	{
		long now = JSystem.CurrentTimeMillis();
		long elapsed = Math.Clamp(now - lastTime_, 0, LONGEST_FRAME);
		lastTime_ = now;
		return (int)elapsed;
	}

	/// <summary>Draws a picture with its middle at a point.</summary>
	protected static void DrawCentered(Graphics g, RenderContents image, float x, float y, float scale)
	{
		Rect area = image.Rectangle;
		g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
		g.PushMatrix(Matrix.TranslateTemporary(-area.Width / 2f - area.X, -area.Height / 2f - area.Y));
		image.Draw(g, x, y);
		g.PopMatrix();
		g.PopMatrix();
	}

	private void UpdateSize()
	{
		if (image_ != null)
			Size = new SizeF((int)(scale_ * image_.Rectangle.Width), (int)(scale_ * image_.Rectangle.Height));
	}
}
