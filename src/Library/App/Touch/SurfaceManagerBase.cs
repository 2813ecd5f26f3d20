using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;
using Host;
using R.Library;
using zorva.common.cfg;
using zorva.vessa.native;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.vessa.surface;

/// <summary>Draws the surfaces, the first at the bottom, and offers touches to the rectangles on all of them.</summary>
public abstract class SurfaceManagerBase
{
	private static bool autoGLRender_;
	private static bool autoGLRenderClipEnable_;

	/// <summary>As the device told it last; null for none.</summary>
	private static int[] safeArea_;

	private readonly List<SurfaceBase> surfaceList_ = [];

	/// <summary>The rectangles of all surfaces during an event pass.</summary>
	private readonly List<TouchComponent> components_ = [];
	private readonly QuickClicks clicks_ = new();
	private readonly PaintTool paintTool_ = new();

	/// <summary>The one that is being drawn, or null.</summary>
	public static SurfaceBase CurrentSurface { get; private set; }

	/// <summary>Is every surface drawn in a pass of its own, ordered by depth?</summary>
	public static bool IsAutoGLRender() => autoGLRender_;

	public static void SetAutoGLRender(bool use, bool clipEnable)
	{
		autoGLRender_ = use;
		autoGLRenderClipEnable_ = clipEnable;
	}

	/// <summary>Do the settings want the lower edge of a phone covered, as the screen stands now?</summary>
	public static bool IsDrawAutoSafeArea() => Config.SAFEAREA_TYPE_BOTTOM switch
	{
		Config.SAFEAREA_B_NONE => false,
		Config.SAFEAREA_B_PORTRAIT => ZorvaPlugin.GetHeight() >= ZorvaPlugin.GetWidth(),
		Config.SAFEAREA_B_LANDSCAPE => ZorvaPlugin.GetHeight() < ZorvaPlugin.GetWidth(),
		_ => true,
	};

	/// <summary>Asks the device what it hides, if that is to be covered.</summary>
	public static void UpdateAutoSafeArea() => safeArea_ = IsDrawAutoSafeArea() ? ZorvaPlugin.GetSafeArea(false) : null;

	/// <summary>How much that was of one edge, in pixels.</summary>
	/// <param name="safeIndex">One of <see cref="ZorvaPlugin"/>'s edges.</param>
	public static int GetAutoSafeArea(int safeIndex) =>
		(safeArea_?[safeIndex % ZorvaPlugin.SAFEAREA_MAX] ?? 0) * ZorvaPlugin.SAFEAREA_SCALE;

	/// <summary>From the lowest to the highest. Surfaces are added here.</summary>
	public List<SurfaceBase> GetSurfaceList() => surfaceList_;

	/// <summary>Fits the surfaces to the window.</summary>
	public void DoAdjustSurfaceLayout()
	{
		AdjustSurfaceLayout();
		CentreSurfaces();
	}

	/// <summary>Only some builds use less than the window.</summary>
	private void CentreSurfaces()
	{
		if (Config.APPLI_TYPE != Config.APPLITYPE_STEAM)
			return;
		IApplication app = IApplication.GetCurrentApp();
		IWindow window = Machine.Current.Window;
		int left = window.Width / 2 - app.GetWidth() / 2;
		int top = window.Height / 2 - app.GetHeight() / 2;
		foreach (SurfaceBase surface in surfaceList_)
			surface.SetLocation(surface.GetX() + left, surface.GetY() + top);
	}

	/// <summary>Drops the rectangles of all surfaces.</summary>
	public void ClearTouchComponent()
	{
		foreach (SurfaceBase surface in surfaceList_)
			surface.ClearTouchComponent();
	}

	/// <summary>From here on, what is drawn registers rectangles.</summary>
	public void BeginTouchRegist(Graphics g)
	{
		TouchOption.Unlock();
		for (int i = surfaceList_.Count - 1; i >= 0; i--)
			surfaceList_[i].BeginTouchRegist(g);
	}

	public void EndTouchRegist(Graphics g)
	{
		for (int i = surfaceList_.Count - 1; i >= 0; i--)
			surfaceList_[i].EndTouchRegist(g);
	}

	public virtual void Draw(Graphics g)
	{
		foreach (SurfaceBase surface in surfaceList_)
		{
			Profiler.BeginSample(surface.GetType().Name);
			g.ResetRender();
			if (autoGLRender_)
				g.BeginGLRender(autoGLRenderClipEnable_);
			CurrentSurface = surface;
			try
			{
				surface.OnDraw(g);
			}
			finally
			{
				CurrentSurface = null;
				if (autoGLRender_)
					g.EndGLRender(false);
				Profiler.EndSample();
			}
		}
		if (IsDrawAutoSafeArea() && GetAutoSafeArea(ZorvaPlugin.SAFEAREA_BOTTOM) is > 0 and int hidden)
			DrawSafeArea(g, ZorvaPlugin.GetHeight() - hidden, hidden);
		Bezel.Draw(g);
		if (Config.VESSA_EDITOR && surfaceList_.Count > 0)
			DrawTools(g, surfaceList_[0]);
	}

	/// <summary>Shows the developer all rectangles.</summary>
	public virtual void DrawComponents(Graphics g)
	{
		foreach (SurfaceBase surface in surfaceList_)
		{
			double scale = surface.GetScaleRatio() / 100.0;
			for (int i = surface.GetComponentLength() - 1; i >= 0; i--)
			{
				TouchComponent component = surface.GetComponent(i);
				int x = surface.GetX() + (int)(scale * component.x);
				int y = surface.GetY() + (int)(scale * component.y);
				int width = (int)(scale * component.width);
				int height = (int)(scale * component.height);
				g.SetColor(0, 255, 255);
				g.SetRenderMode(Graphics.OP_ADD, 32, 223);
				g.FillRect(x, y, width, height);
				g.SetRenderMode();
				g.SetColor(255, 0, 0);
				g.DrawRect(x, y, width - 1, height - 1);
			}
		}
	}

	/// <summary>Hands a motion to every surface, the last one first, unless it was meant for what is gone.</summary>
	public void OnTouchEvent(MotionEvent evt)
	{
		if (surfaceList_.Count == 0)
			return;
		object meaning = evt.GetAction() == MotionEvent.ACTION_DOWN ? GetMeaning(evt) : null;
		if (clicks_.Filter(evt, surfaceList_[0].ToLocal(evt), meaning) is not { } heard)
			return;
		for (int i = surfaceList_.Count - 1; i >= 0; i--)
			surfaceList_[i].OnReceiveTouchEvent(heard);
	}

	/// <summary>
	/// Offers the latest touch to the rectangles of the last draw, until one keeps it. The highest priority comes first, then
	/// the highest surface, then what was drawn last.
	/// </summary>
	public void DoEvents()
	{
		foreach (SurfaceBase surface in surfaceList_)
			surface.DoBegin();
		CollectComponents();
		foreach (SurfaceBase surface in surfaceList_)
			surface.ProcessTouchDown();
		int keeper = components_.Count - 1;
		while (keeper >= 0 && !components_[keeper].surface_.DoEvent(components_[keeper]))
			keeper--;
		if (keeper >= 0 && components_[keeper].Check(TouchOption.FLAG_PINCH_THROUGH))
			for (int i = keeper - 1; i >= 0; i--)
				components_[i].surface_.DoPinch(components_[i]);
		for (int i = surfaceList_.Count - 1; i >= 0; i--)
			surfaceList_[i].DoEnd();
		if (Canvas.GetInstance().PointedPlace is { } place)
			Point(place);
		Bezel.Update();
		if (surfaceList_.Count > 0 && IApplication.IsPaintModeEnable())
			paintTool_.Update(surfaceList_[0]);
	}

	/// <summary>Tells the surfaces that a key was pressed.</summary>
	public void OnKeyDown(int key)
	{
		for (int i = surfaceList_.Count - 1; i >= 0; i--)
			surfaceList_[i].OnKeyDown(key);
	}

	public void OnKeyUp(int key)
	{
		for (int i = surfaceList_.Count - 1; i >= 0; i--)
			surfaceList_[i].OnKeyUp(key);
	}

	/// <summary>The smallest rectangle that holds all surfaces, in pixels of the screen.</summary>
	public Rect GetBoundingRect()
	{
		if (surfaceList_.Count == 0)
			return new Rect(0, 0, 0, 0);
		int left = int.MaxValue;
		int top = int.MaxValue;
		int right = int.MinValue;
		int bottom = int.MinValue;
		foreach (SurfaceBase surface in surfaceList_)
		{
			left = Math.Min(left, surface.GetX());
			top = Math.Min(top, surface.GetY());
			right = Math.Max(right, surface.GetX() + surface.GetWidth());
			bottom = Math.Max(bottom, surface.GetY() + surface.GetHeight());
		}
		return new Rect(left, top, right - left, bottom - top);
	}

	/// <summary>Covers a band at the lower edge of a phone, in pixels.</summary>
	protected static void DrawSafeArea(Graphics g, int y, int height)
	{
		Image cover = Zorvalib.img[Zorvalib.IMG_SAFEAREA_BG];
		g.ResetRender();
		g.DrawScaledImage(cover, 0, y, ZorvaPlugin.GetWidth(), height, 0, 0, cover.GetWidth(), Math.Min(height, cover.GetHeight()));
	}

	/// <summary>Places the surfaces for the window's present size.</summary>
	protected abstract void AdjustSurfaceLayout();

	private void CollectComponents()
	{
		components_.Clear();
		foreach (SurfaceBase surface in surfaceList_)
			components_.AddRange(surface.Components);
		TouchComponent.Sort(CollectionsMarshal.AsSpan(components_));
	}

	/// <summary>What a press would do now; null for nothing.</summary>
	private object GetMeaning(MotionEvent evt)
	{
		CollectComponents();
		TouchComponent top = FindTop(surface => surface.ToLocal(evt), evt.IsMousePointer());
		return top?.surface_.GetMeaning(top);
	}

	/// <summary>The uppermost rectangle at a place; null if there is none.</summary>
	/// <param name="place">In a surface's own pixels.</param>
	private TouchComponent FindTop(Func<SurfaceBase, Point> place, bool isMouse)
	{
		TouchComponent top = null;
		foreach (TouchComponent component in components_)
		{
			Point own = place(component.surface_);
			if (component.Contains(own.X, own.Y, isMouse) && !component.Check(TouchOption.FLAG_THROUGH))
				top = component;
		}
		return top;
	}

	/// <summary>Tells the surfaces what the mouse is on. Of what lies there, only the uppermost is pointed at.</summary>
	private void Point(Vector2 place)
	{
		TouchComponent top = FindTop(surface => surface.ToLocal(place.X, place.Y), true);
		foreach (SurfaceBase surface in surfaceList_)
			surface.DoPoint(top?.surface_ == surface ? top : null);
	}

	/// <summary>Draws what a developer measures, and how far the clock was wound forward.</summary>
	private void DrawTools(Graphics g, SurfaceBase surface)
	{
		g.SetRenderRect(surface.GetX(), surface.GetY(), surface.GetWidth(), surface.GetHeight());
		g.Scale(surface.GetScaleRatio());
		if (Config.DEBUG && IApplication.IsPaintModeEnable())
			paintTool_.Draw(g, surface);
		if (Canvas.GetInstance().IsTimeSkip())
		{
			int x = surface.GetGameWidth() / 2;
			int y = surface.GetGameHeight() / 2;
			g.DrawRect2(x - 41, y - 8, 82, 16, Graphics.GetColorOfRGB(255, 0, 0));
			g.FillRect(x - 40, y - 7, 80, 14, Graphics.GetColorOfRGB(0, 0, 0, 128));
			g.SetColor(-1);
			string time = TimeUtil.GetTimeDigital(TimeUtil.GetTimeMillis() - Canvas.GetInstance().TimeSkipStart, true, true);
			g.DrawString(time, x + 35, y, Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_MIDDLE);
		}
		g.Scale(100);
		g.ClearRenderRect();
	}
}
