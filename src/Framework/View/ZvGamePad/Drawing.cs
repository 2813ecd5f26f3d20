using System;
using zorva.common.cfg;
using zorva.framework.form;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;
using Art = R.Framework.System;

namespace zorva.framework.view;

// The pad covers the whole window, and draws on what the game leaves free of it, or over the game's corners.
public partial class ZvGamePad
{
	private const int OVERLAP_HEIGHT = 44;
	private const int TINY_HEIGHT = 37;

	/// <summary>Draws the background of the bar.</summary>
	public virtual void DrawBackground(Graphics g, Rect rect) => Art.Keypad.DrawRect(
		g, rect.X, rect.Y, rect.Width, rect.Height, 1, Seb.WrapModes.Scale, Seb.WrapModes.Magnify);

	/// <summary>An error ends the pad's drawing, not that of the game.</summary>
	protected override void Draw(Graphics g)
	{
		LeftSoftRect = RightSoftRect = Rect.Null;
		TapCursorKey &= IsTouch();
		if (Config.DEBUG)
			UpdatePanel();
		if (Style == Styles.Hide)
			return;
		if (useGLRender_)
			g.BeginGLRender(true);
		g.PushFont(font_);
		Font.PushLocalizeSetting(false);
		g.SetRenderRect(GetX(), GetY(), GetWidth(), GetHeight());
		try
		{
			DrawTopBand(g, ZvGameView.GetInstance().GetY() - GetY());
			g.Scale(GetScaleRatio());
			DrawStyle(g);
		}
		catch (Exception e)
		{
			Log.Info(nameof(ZvGamePad), e);
		}
		finally
		{
			g.Scale(100);
			g.ClearRenderRect();
			Font.PopLocalizeSetting();
			g.PopFont();
			if (useGLRender_)
				g.EndGLRender(false);
		}
	}

	/// <summary>Fills what lies above the game with the lower part of a picture.</summary>
	/// <param name="height">In pixels of the screen.</param>
	private void DrawTopBand(Graphics g, int height)
	{
		if (height <= 0)
			return;
		int[] sprite = Art.Keypad.GetSprite(0, 0);
		int rows = Math.Min(height, sprite[Seb.SP_H]);
		g.DrawScaledImage(
			Art.Keypad.GetImage(sprite[Seb.SP_TEX_ID]), 0, 0, GetWidth(), height, sprite[Seb.SP_U],
			sprite[Seb.SP_V] + sprite[Seb.SP_H] - rows, sprite[Seb.SP_W], rows);
	}

	private void DrawStyle(Graphics g)
	{
		// A part of a pixel at the edge counts as one, so no line stays free.
		(int width, int height) = (RoundUp(GetWidth()), RoundUp(GetHeight()));
		switch (Style)
		{
			case Styles.Plain:
				DrawBar(g, GetFreeArea(width, height));
				break;
			case Styles.Overlap:
				DrawCorners(g, new Rect(Offset.X, height - OVERLAP_HEIGHT, width, OVERLAP_HEIGHT));
				break;
			case Styles.Tiny:
				DrawCorners(g, new Rect(Offset.X, height - TINY_HEIGHT, width, TINY_HEIGHT));
				break;
			case Styles.Full:
				DrawFullPad(g, GetFreeArea(width, height) with { Height = SIZE_FULL });
				break;
		}
	}

	/// <summary>From pixels of the screen to the pad's own.</summary>
	private int RoundUp(int pixels) => (int)MathF.Ceiling(pixels * 100 / GetScaleRatio() - 0.01f);

	/// <summary>What lies below the game.</summary>
	private Rect GetFreeArea(int width, int height)
	{
		ZvGameView view = ZvGameView.GetInstance();
		int free = RoundUp(GetY() + GetHeight() - view.GetY() - view.GetHeight());
		return new Rect(Offset.X, height - free + Offset.Y, width, free);
	}

	private void DrawBar(Graphics g, Rect area)
	{
		const int ROW_MARGIN = 3;
		const int ROW_HEIGHT = 19;
		if (area is { Width: > 0, Height: > 0 })
			DrawBackground(g, area);
		if (!ShowDebug)
			AddTouchComponent(ID_HIDE, area.X, area.Y, area.Width, area.Height, 0, TouchOption.Create(TouchOption.FLAG_MIN_PRIORITY));
		Rect keys = area with { Height = padHeight_ };
		Draw(g, keys);
		DrawRow(g, area.Left + ROW_MARGIN, area.Right - ROW_MARGIN, area.Bottom - ROW_HEIGHT);
		float below = ShowDebug ? 19.5f : FullPad && fullPadCapacity_ ? 22 : 0;
		DrawBuildTime(g, keys.Center.X, keys.Bottom - 2.5f - below);
	}

	private void DrawCorners(Graphics g, Rect keys)
	{
		const int BUTTON_HEIGHT = 11;
		const int BUTTON_MARGIN = 5;
		Draw(g, keys);
		if (!Config.PTW || Style == Styles.Tiny)
			DrawPanel(g);
		else if (Config.DEBUG && FormManager.GetInstance().Count == 1)
		{
			AddButton(g, BUTTON_MARGIN, keys.Top - BUTTON_HEIGHT, ID_DEBUG, Graphics.ANCHOR_LEFT);
			AddButton(g, GetGameWidth() - BUTTON_MARGIN, keys.Top - BUTTON_HEIGHT, ID_SKIP, Graphics.ANCHOR_RIGHT);
		}
		DrawBuildTime(g, keys.Center.X, keys.Bottom - 2.5f);
	}

	private void DrawFullPad(Graphics g, Rect area)
	{
		Art.FullPad.DrawRect(g, area.X, area.Y, area.Width, area.Height, 0, Seb.WrapModes.Scale, Seb.WrapModes.Scale);
		Draw(g, area);
		if (Config.DEBUG && !FormManager.GetInstance().IsCapturing())
			DrawFullPadButtons(g, area.Top);
		DrawBuildTime(g, "BUILD TIME", area.Right - 32, area.Top + 78, Graphics.ANCHOR_CENTER);
		DrawBuildTime(g, Config.BUILD_TIMESTAMP ?? "", area.Right - 32, area.Top + 88, Graphics.ANCHOR_CENTER);
	}
}
