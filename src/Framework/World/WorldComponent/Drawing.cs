using System.Collections.Generic;
using Host;
using zorva.framework.map;
using zorva.framework.view;
using zorva.framework.world.objects;
using zorva.vessa.graphics;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.component;

// The picture of the world has a layer that stands still and one that is painted in every frame, both in units of the world.
// The view shows the part of it that the camera sees, and above that what draws itself straight onto the screen.
public partial class WorldComponent
{
	/// <summary>The picture is large enough for this zoom.</summary>
	private const int LEAST_ZOOM = 50;

	/// <summary>Beyond any view.</summary>
	private const int EVERYWHERE = 1000;

	private readonly Seb.DepthDelegate depthMethod_;

	private RenderMethodDelegate staticRender_;
	private RenderMethodDelegate dynamicRender_;

	/// <summary>Draws into a layer after the objects.</summary>
	public delegate void RenderMethodDelegate(Graphics g);

	/// <param name="render">Null for none.</param>
	public void SetStaticRender(RenderMethodDelegate render) => staticRender_ = render;

	/// <inheritdoc cref="SetStaticRender"/>
	public void SetDynamicRender(RenderMethodDelegate render) => dynamicRender_ = render;

	/// <summary>The depth of a point of the world. Greater ones are drawn in front.</summary>
	public float DepthMethod(float x, float y) => GetObject<ZvMap>()?.GetDepthPosition(x, y, 0) ?? y;

	protected override void OnOffscreenLayout(ref int width, ref int height, ref Image.Format format, ref Image.Filter filterMode)
	{
		int zoom = int.Min(Camera.GetScaleMin(), LEAST_ZOOM);
		width = Camera.Viewport.Width * 100 / zoom + 1;
		height = Camera.Viewport.Height * 100 / zoom + 1;
		// Else some pixels would be larger than others, and flicker when the view moves.
		if (ZvGameView.GetInstance().GetScaleRatio() * Camera.Zoom % 10000 != 0)
			filterMode = Image.Filter.Even;
	}

	protected override void OnStaticRender(Graphics g, Offscreen offscreen)
	{
		Seb.DepthDelegate before = Seb.DepthMethod;
		Seb.DepthMethod = depthMethod_;
		try
		{
			int count = GetBuffer(renderableStaticObjects_);
			for (int i = 0; i < count; i++)
				if (!buffer_[i].IsDisposed)
					buffer_[i].StaticRender(g);
			staticRender_?.Invoke(g);
		}
		finally
		{
			Seb.DepthMethod = before;
		}
	}

	protected override void OnDynamicRender(Graphics g, Offscreen offscreen)
	{
		Camera.StartPictures();
		PointF view = Camera.Position;
		offscreen.Shift = GetShift();
		offscreen.SetDynamicsTransform(-view.X, -view.Y, 0, 1, 1);
		offscreen.SetStaticsTransform(-view.X, -view.Y, 0, 1, 1);
		Seb.DepthDelegate before = Seb.DepthMethod;
		Seb.DepthMethod = depthMethod_;
		Size seen = GetSeenSize(Camera.Zoom);
		RectF painted = Camera.GetPainted(seen.Width, seen.Height);
		g.PushCulling(painted.X, painted.Y, painted.Width, painted.Height);
		bool isSmooth = Machine.Current.Window.HasMorePictures;
		try
		{
			SortByPosition(renderableDynamicObjects_);
			int count = GetBuffer(renderableDynamicObjects_);
			for (int i = 0; i < count; i++)
			{
				if (buffer_[i].IsDisposed)
					continue;
				PointF way = isSmooth ? buffer_[i].TakeWay() : default;
				g.SetWay(way.X, way.Y);
				buffer_[i].DynamicRender(g);
			}
			g.SetWay(0, 0);
			dynamicRender_?.Invoke(g);
		}
		finally
		{
			g.PopCulling();
			Seb.DepthMethod = before;
		}
	}

	protected override void OnDraw(Graphics g, float x, float y, float width, float height)
	{
		if ((BackColor & Graphics.BLACK) != 0)
			g.FillRect(x, y, width, height, BackColor);
		Rect view = Camera.Viewport;
		RectF place = new(Offset.X + view.X, Offset.Y + view.Y, view.Width, view.Height);
		DrawPicture(g, place);
		if (!Blur)
			DrawObjects(g, place);
		if (ZvGameView.GetInstance().CheckFirstTouch(TID_CAMERA))
		{
			// The finger may go anywhere, and still drags the view.
			ZvGameView.AddTouch(
				g, TID_CAMERA, -EVERYWHERE, -EVERYWHERE, 2 * EVERYWHERE, 2 * EVERYWHERE, 0,
				TouchOption.Drag(1, 1, TouchOption.FLAG_TOP_PRIORITY | TouchOption.FLAG_CANCEL_SCREEN_LIMIT));
		}
		else
			ZvGameView.AddTouch(g, TID_CAMERA, place.X, place.Y, place.Width, place.Height, 0, TouchOption.Drag(1, 1));
	}

	/// <summary>Brings objects farther back to the front of the list. It is nearly in order since the last frame.</summary>
	private static void SortByPosition(List<WorldObject> objects)
	{
		for (int i = 1; i < objects.Count; i++)
		{
			WorldObject obj = objects[i];
			int place = i;
			for (; place > 0 && objects[place - 1].Position.Y > obj.Position.Y; place--)
				objects[place] = objects[place - 1];
			objects[place] = obj;
		}
	}

	/// <summary>How much of the picture is shown. It is a little more than the view, as the last pixel of the screen may be cut.</summary>
	private Size GetSeenSize(int zoom) => new((Camera.Viewport.Width + 1) * 100 / zoom + 1, (Camera.Viewport.Height + 1) * 100 / zoom + 1);

	private void DrawPicture(Graphics g, in RectF place)
	{
		corner_ = g.GetScreenPoint(place.X, place.Y);
		unit_ = g.GetScreenPoint(place.X + 1, place.Y).X - corner_.X;
		FitMotions();
		Size seen = GetSeenSize(Camera.LeastShownZoom);
		RectF shown = new(place.X, place.Y, seen.Width * Camera.Zoom / 100f, seen.Height * Camera.Zoom / 100f);
		g.PushClip(place.X, place.Y, place.Width + 1, place.Height + 1);
		Offscreen.Image?.MoveTasks(Motion);
		g.Motion = pictureMotion_;
		g.DrawScaledImage(Offscreen.Image, shown.X, shown.Y, shown.Width, shown.Height, 0, 0, seen.Width, seen.Height);
		g.Motion = null;
		g.PopClip();
	}

	private void DrawObjects(Graphics g, in RectF place)
	{
		float zoom = Camera.Zoom / 100f;
		g.PushClip(place.X, place.Y, place.Width, place.Height);
		g.PushOrigin((int)place.X, (int)place.Y, true);
		g.PushMatrix(Matrix.ScaleTemporary(zoom, zoom, 0, 0));
		g.BeginLocalCoordination();
		g.PushMatrix(Matrix.TranslateTemporary(-Camera.Position.X, -Camera.Position.Y));
		g.Motion = Motion;
		try
		{
			int count = GetBuffer(drawableObjects_);
			for (int i = 0; i < count; i++)
				if (!buffer_[i].IsDisposed)
					buffer_[i].Draw(g);
		}
		finally
		{
			g.Motion = null;
			g.PopMatrix();
			g.EndLocalCoordination();
			g.PopMatrix();
			g.PopOrigin();
			g.PopClip();
		}
	}
}
