using System;
using System.Collections.Generic;
using zorva.vessa.native;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.vessa.surface;

// Where the surface is, and how large its own pixels are.
public abstract partial class SurfaceBase
{
	private readonly Stack<(Graphics Graphics, float Scale)> windowScales_ = new();
	private int x_;
	private int y_;
	private int width_;
	private int height_;
	private float scaleRatio_ = 100;

	/// <summary>What the surface is being drawn with, or null.</summary>
	private Graphics graphics_;

	private double Ratio => scaleRatio_ / 100;

	public void SetX(int x) => x_ = x;

	/// <summary>In pixels of the screen, as all of these.</summary>
	public int GetX() => x_;

	public void SetY(int y) => y_ = y;

	public int GetY() => y_;

	public void SetWidth(int width) => width_ = width;

	public int GetWidth() => width_;

	public void SetHeight(int height) => height_ = height;

	public int GetHeight() => height_;

	public void SetLocation(int x, int y) => (x_, y_) = (x, y);

	public void SetSize(int width, int height) => (width_, height_) = (width, height);

	public void SetScaleRatio(float scale) => scaleRatio_ = scale;

	/// <summary>By how many percent the surface's own pixels are enlarged.</summary>
	public float GetScaleRatio() => scaleRatio_;

	/// <summary>The width in the surface's own pixels, or in those of the window that is being drawn.</summary>
	public virtual int GetGameWidth() => GetGameSize(width_);

	public virtual int GetGameHeight() => GetGameSize(height_);

	/// <summary>Where a touch of the screen falls in the surface's own pixels.</summary>
	public Point ScreenTouchToLocal(int x, int y) => ToLocal(x, y + GetTouchOffset());

	public Point LocalTouchToScreen(int x, int y) => new((int)(x * Ratio + x_), (int)(y * Ratio + y_ - GetTouchOffset()), 0);

	/// <summary>Does the surface reach the lower edge of a screen that goes around a camera?</summary>
	public bool IsBezelless() => ZorvaPlugin.IsBezelless() && y_ + height_ >= Canvas.GetInstance().GetHeight2();

	/// <summary>The side of that camera.</summary>
	public Alignment GetSensorHousing() => IsBezelless() ? ZorvaPlugin.GetSensorHousing() : Alignment.None;

	/// <summary>What the camera and the bar below hide of a surface that lies on its side, in its own pixels.</summary>
	public Padding GetBezellessSafeArea()
	{
		// The camera is narrower than the edge that the phone keeps free for it.
		const int SPARE = 14;
		Alignment housing = GetSensorHousing();
		if (housing is not (Alignment.Left or Alignment.Right))
			return new Padding(0);
		int[] safe = ZorvaPlugin.GetSafeArea(false);
		return new Padding(
			housing == Alignment.Left ? ToOwn(safe[ZorvaPlugin.SAFEAREA_LEFT] - SPARE) : 0,
			0,
			housing == Alignment.Right ? ToOwn(safe[ZorvaPlugin.SAFEAREA_RIGHT] - SPARE) : 0,
			ToOwn(safe[ZorvaPlugin.SAFEAREA_BOTTOM]));

		int ToOwn(int points) => (int)(points * ZorvaPlugin.SAFEAREA_SCALE * 100 / scaleRatio_);
	}

	public void OnDraw(Graphics g)
	{
		graphics_ = g;
		windowScales_.Clear();
		try
		{
			Draw(g);
		}
		finally
		{
			graphics_ = null;
			windowScales_.Clear();
		}
	}

	/// <summary>Begins a window of the size that the game is laid out for.</summary>
	public void BeginWindow(Graphics g)
	{
		int[] viewport = IApplication.GetCurrentApp().GetViewport();
		BeginWindow(g, viewport[0], viewport[1]);
	}

	/// <summary>Shrinks what is drawn next if a window of this size doesn't fit the surface.</summary>
	public void BeginWindow(Graphics g, int viewWidth, int viewHeight)
	{
		int scale = Math.Min(GetGameWidth() * 100 / viewWidth, GetGameHeight() * 100 / viewHeight);
		if (scale >= 100)
			return;
		windowScales_.Push((g, g.GetScale()));
		g.Scale(scaleRatio_ * scale / 100);
	}

	/// <summary>Undoes the last shrinking, whichever window it was for.</summary>
	public void EndWindow()
	{
		if (windowScales_.TryPop(out (Graphics Graphics, float Scale) last))
			last.Graphics.Scale(last.Scale);
	}

	/// <summary>Is a window shrunk?</summary>
	public bool IsWindowMode() => windowScales_.Count > 0;

	/// <summary>So many of the window's pixels in those that are drawn now.</summary>
	protected int GetGameSize(int pixels)
	{
		// The small addend keeps a size that should be whole from falling to the number below.
		int size = (int)(pixels * 100 / scaleRatio_ + 0.01f);
		return graphics_ == null || graphics_.GetScale() == scaleRatio_
			? size
			: (int)(size * 100 / (graphics_.GetScale() * 100 / scaleRatio_));
	}

	/// <summary>From pixels of the screen to the surface's own.</summary>
	public Point ToLocal(float x, float y) => new((int)((x - x_) / Ratio), (int)((y - y_) / Ratio), 0);
}
