using System;
using System.Numerics;
using zorva.vessa.type;

namespace zorva.vessa.ui;

// Texts, balloons and touch areas that were painted into an image aren't among its pixels. They follow it to the screen, where
// texts are sharp and areas can be touched.
public partial class Graphics
{
	private readonly Font taskFont_ = new();

	/// <summary>Keeps the balloons that were painted into the target so far off a rectangle.</summary>
	public void MaskBalloon(int x, int y, int width, int height)
	{
		if (render_?.Tasks == null)
			return;
		foreach (Image.BalloonRenderTask task in render_.Tasks.Balloons)
			task.Balloon.AddMask(x, y, width, height);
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
		int color = color_;
		PushFont();
		Font.PushLocalizeSetting(false);
		try
		{
			foreach (Image.TextRenderTask task in tasks.Texts)
			{
				taskFont_.Copy(task.Font);
				taskFont_.SetSize((int)(scale * task.Font.GetHeight() + 0.01f), false);
				SetFont(taskFont_);
				SetColor(task.Color);
				DrawString(task.Text, offset.X + scale * task.X, offset.Y + scale * task.Y, task.Anchor);
			}
			SetColor(color);
			foreach (Image.BalloonRenderTask task in tasks.Balloons)
				DrawBalloon(task, offset.X + scale * task.X, offset.Y + scale * task.Y, scale);
		}
		finally
		{
			Font.PopLocalizeSetting();
			PopFont();
			SetColor(color);
			PopClip();
			if (local)
				EndLocalCoordination();
		}
	}

	private void DrawBalloon(in Image.BalloonRenderTask task, float x, float y, float scale)
	{
		float before = task.Balloon.scale2_;
		task.Balloon.scale2_ = before * scale;
		try
		{
			task.Balloon.Draw(this, x, y, task.Offscreen?.dynamicTransform_ ?? Matrix4x4.Identity);
		}
		finally
		{
			task.Balloon.scale2_ = before;
		}
	}
}
