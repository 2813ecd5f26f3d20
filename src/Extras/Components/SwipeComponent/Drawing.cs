using System;
using System.Numerics;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.component;

public partial class SwipeComponent
{
	/// <summary>Items that lie farther outside the strip aren't drawn.</summary>
	private const int VISIBLE_SPACE = 60;

	/// <summary>Frames in which the item that is pressed shrinks, and its size then.</summary>
	private const int FOCUS_FRAMES = 2;
	private const float FOCUS_SCALE = 0.95f;

	private int focusFrame_;

	/// <summary>An item couldn't be drawn. It mostly fails with every frame, but is reported once.</summary>
	private bool failed_;

	protected override void OnDraw(Graphics g, float x, float y, float width, float height)
	{
		ZvGameView view = ZvGameView.GetInstance();
		// A strip that was given no place fills the view, wherever it is drawn.
		bool whole = (x, y, width, height) == (0, 0, view.GetGameWidth(), view.GetGameHeight());
		if (whole)
			g.PushOrigin(0, 0, false);
		try
		{
			scale_ = view.GetScaleRatio() / g.GetScale();
			origin_ = new Vector2(g.GetOriginFX(), g.GetOriginFY());
			Animate();
			if (BackColor >>> 24 != 0)
			{
				g.FillRect(
					x - SwipeSpace.Left, y - SwipeSpace.Top, width + SwipeSpace.Size.Width, height + SwipeSpace.Size.Height, BackColor);
			}
			DrawItems(g, x, y, width, height);
			AddTouch(g, view, x, y, width, height);
		}
		finally
		{
			if (whole)
				g.PopOrigin();
		}
	}

	private void Animate()
	{
		// The touch may have ended without a word, as when another form came.
		if (isTouch_ && !IsTouch())
		{
			isTouch_ = false;
			focusItem_ = null;
		}
		if (!isTouch_)
			Coast();
		focusFrame_ = Math.Clamp(focusFrame_ + (focusItem_ != null && decide_ == NONE ? 1 : -1), 0, FOCUS_FRAMES);
		decideDelay_ = Math.Max(decideDelay_ - 1, 0);
	}

	private void DrawItems(Graphics g, float x, float y, float width, float height)
	{
		bool horizontal = Direction == Directions.Horizontal;
		int view = (int)(horizontal ? width : height);
		Size area = ItemArea;
		int content = (horizontal ? area.Width : area.Height) + 2 * ItemMargin;
		scrollMaximum_ = Math.Max(content - view, 0);
		if (!drawn_)
			Center(firstSelect_, view);
		// Few items are in the middle.
		int start = Math.Max(view / 2 - content / 2, 0) + ItemMargin - scrollValue_;
		float itemX = horizontal ? x + start : x + width / 2 - ItemSize.Width / 2;
		float itemY = horizontal ? y + height / 2 - ItemSize.Height / 2 : y + start;
		foreach (Item item in Items)
		{
			if (itemX + ItemSize.Width + VISIBLE_SPACE >= x && itemX - VISIBLE_SPACE <= x + width
				&& itemY + ItemSize.Height + VISIBLE_SPACE >= y && itemY - VISIBLE_SPACE <= y + height)
			{
				(item.x_, item.y_) = ((int)itemX + item.OffsetX, (int)itemY + item.OffsetY);
				if (item.Visible)
					TryDraw(g, item);
			}
			if (horizontal)
				itemX += ItemSize.Width + ItemMargin;
			else
				itemY += ItemSize.Height + ItemMargin;
		}
	}

	/// <summary>Draws an item. The others are drawn even if that fails.</summary>
	private void TryDraw(Graphics g, Item item)
	{
		item.Focus = item == focusItem_ && decide_ == NONE;
		g.BeginState();
		try
		{
			Draw(g, item);
		}
		catch (Exception e)
		{
			if (!failed_)
				Log.Error(Name, e);
			failed_ = true;
		}
		finally
		{
			g.EndState();
			item.Focus = false;
		}
		if (UserMarker && item == MarkingItem && !ZvGameView.GetInstance().IsTouch())
		{
			ZvGameView.AddDelayPaintBuffer(
				g, ZvGameView.MARKER_INSIDE, item.x_ + g.GetOriginX() - 4, item.y_ + g.GetOriginY() - 2, item.Width + 8, item.Height + 4);
		}
	}

	private void Draw(Graphics g, Item item)
	{
		(int x, int y) = (item.x_, item.y_);
		bool shrink = FocusScale && item == focusItem_;
		if (shrink)
		{
			float scale = Graph.Easing(1, FOCUS_SCALE, FOCUS_FRAMES, focusFrame_, 0);
			g.PushMatrix(Matrix.ScaleTemporary(scale, scale, item.Width / 2, item.Height / 2));
			g.BeginLocalCoordination(ref x, ref y);
		}
		try
		{
			ItemRenderer?.Invoke(g, x, y, item.Width, item.Height, item);
			if (item.Focus && FocusLight)
				DrawLight(g, x, y, item);
		}
		finally
		{
			if (shrink)
			{
				g.EndLocalCoordination();
				g.PopMatrix();
			}
		}
	}

	private void DrawLight(Graphics g, int x, int y, Item item)
	{
		if (LightingRenderer != null)
		{
			LightingRenderer(g, x, y, item.Width, item.Height, item);
			return;
		}
		g.PushRenderMode(Graphics.OP_ADD, 128, 255);
		ItemRenderer?.Invoke(g, x, y, item.Width, item.Height, item);
		g.PopRenderMode();
	}

	/// <summary>Lets the strip be touched, but not by a finger that came down elsewhere.</summary>
	private void AddTouch(Graphics g, ZvGameView view, float x, float y, float width, float height)
	{
		FormManagerBase forms = FormManagerBase.GetInstance();
		if (forms.GetCurrentForm() != forms.GetTopForm() || !view.registTouch)
			return;
		drawn_ = true;
		if (Scollable && view.IsTouch() && !IsTouch())
			return;
		TouchComponent area = ZvGameView.AddTouch(
			g, TID_SWIPEBOX, x - SwipeSpace.Left, y - SwipeSpace.Top, width + SwipeSpace.Size.Width, height + SwipeSpace.Size.Height, 0,
			TouchOption.Create(TouchOption.FLAG_MAX_PRIORITY));
		area?.SetPaint((int)(x + origin_.X), (int)(y + origin_.Y));
	}
}
