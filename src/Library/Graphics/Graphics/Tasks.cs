using System;
using System.Numerics;
using Host;
using zorva.vessa.graphics;
using zorva.vessa.type;

namespace zorva.vessa.ui;

// Texts, balloons and touch areas that were painted into an image aren't among its pixels. They follow it to the screen, where
// texts are sharp and areas can be touched.
public partial class Graphics
{
	/// <summary>Keeps the balloons that were painted into the target so far off a rectangle.</summary>
	public void MaskBalloon(int x, int y, int width, int height)
	{
		if (render_?.Tasks == null)
			return;
		foreach (Image.BalloonRenderTask task in render_.Tasks.Balloons)
			task.Balloon.AddMask(x, y, width, height);
	}

	/// <summary>Lets a balloon lie on the target's image.</summary>
	internal void AddBalloon(Balloon balloon, float x, float y)
	{
		(Vector2 point, Vector2 right, Vector2 down) = Project(x, y);
		balloon.Scale *= GetScale(right, down);
		if (clipEnable_)
			balloon.SetClip(clipRegion_.X, clipRegion_.Y, clipRegion_.Width, clipRegion_.Height);
		else if (!float.IsNaN(imageClip_.X + imageClip_.Y + imageClip_.Width + imageClip_.Height))
		{
			Vector2 start = GetTransPoint(imageClip_.X, imageClip_.Y);
			Vector2 size = GetTransPoint(imageClip_.Right, imageClip_.Bottom) - start;
			balloon.SetClip((int)start.X, (int)start.Y, (int)size.X, (int)size.Y);
		}
		render_.AddBalloonRenderTask(new Image.BalloonRenderTask(balloon, point.X, point.Y, offscreen_, way_));
	}

	/// <summary>Does what lies on an image, where the image is drawn.</summary>
	/// <param name="source">The part of the image, in its pixels.</param>
	/// <param name="target">Where that part is drawn.</param>
	private void ReplayTasks(PaintTasks tasks, in RectF source, RectF target)
	{
		foreach (Image.TouchTask task in tasks.Touches)
		{
			task.Surface.AddTouchComponent(
				task.Component, (int)(target.X + task.Component.x - source.X), (int)(target.Y + task.Component.y - source.Y));
		}
		if (tasks.Texts.Count == 0 && tasks.Balloons.Count == 0)
			return;
		// Matrices turn and enlarge the image about its corner, and what lies on it with it.
		bool local = CheckLocalMatrix();
		BeginLocalCoordination(ref target.X, ref target.Y);
		float scale = Math.Min(target.Width / source.Width, target.Height / source.Height);
		PointF offset = new(target.X - scale * source.X, target.Y - scale * source.Y, 0);
		ClipRect(target.X, target.Y, target.Width, target.Height, true);
		Font.PushLocalizeSetting(false);
		(Motion motion, Way way) = (Motion, way_);
		Motion = tasks.Motion ?? motion;
		try
		{
			foreach (Image.TextRenderTask task in tasks.Texts)
			{
				SetWay(task.Way, scale);
				DrawText(task, offset, scale);
			}
			foreach (Image.BalloonRenderTask task in tasks.Balloons)
			{
				SetWay(task.Way, scale);
				DrawBalloon(task, offset, scale);
			}
		}
		finally
		{
			(Motion, way_) = (motion, way);
			Font.PopLocalizeSetting();
			PopClip();
			if (local)
				EndLocalCoordination();
		}
	}

	private void DrawText(in Image.TextRenderTask task, PointF offset, float scale)
	{
		if (task.Clip is PixelRect clip)
			ClipRect(offset.X + scale * clip.X, offset.Y + scale * clip.Y, scale * clip.Width, scale * clip.Height, true);
		DrawLetters(
			task.Text, offset.X + scale * task.X, offset.Y + scale * task.Y, task.Anchor, scale * task.Height, task.Style,
			scale * task.Border, task.Color);
		if (task.Clip != null)
			PopClip();
	}

	private void DrawBalloon(in Image.BalloonRenderTask task, PointF offset, float scale)
	{
		Matrix4x4 matrix = (task.Offscreen?.dynamicTransform_ ?? Matrix4x4.Identity)
			* Matrix4x4.CreateScale(scale) * Matrix4x4.CreateTranslation(offset.X, offset.Y, 0);
		float before = task.Balloon.scale2_;
		task.Balloon.scale2_ = before * scale;
		try
		{
			task.Balloon.Draw(this, offset.X + scale * task.X, offset.Y + scale * task.Y, matrix);
		}
		finally
		{
			task.Balloon.scale2_ = before;
		}
	}
}
