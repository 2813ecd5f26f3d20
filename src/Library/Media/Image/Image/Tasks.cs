using System;
using Host;
using zorva.vessa.graphics;
using zorva.vessa.surface;

namespace zorva.vessa.ui;

// Texts, balloons and touch areas that were painted into a picture lie on top of it wherever it is drawn.
public partial class Image
{
	private PaintTasks formerTasks_;

	/// <summary>A text at a point, with its anchor still to be applied. All measures are in the picture's pixels.</summary>
	/// <param name="Border">By how much the letters are larger on every side.</param>
	/// <param name="Clip">Null for none.</param>
	public readonly record struct TextRenderTask(
		ReadOnlyMemory<char> Text, float X, float Y, int Anchor, float Height, GlyphStyle Style, float Border, int Color,
		PixelRect? Clip, Way Way);

	/// <summary>A balloon at a point in the picture's pixels.</summary>
	/// <param name="Offscreen">The target that it was painted into, or null.</param>
	public readonly record struct BalloonRenderTask(Balloon Balloon, float X, float Y, Offscreen Offscreen, Way Way);

	/// <summary>A touch area of a surface, in the picture's pixels.</summary>
	public readonly record struct TouchTask
	{
		/// <summary>Takes the area from the surface's own pixels to the picture's.</summary>
		public TouchTask(SurfaceBase surface, TouchComponent component)
		{
			Surface = surface;
			Component = component;
			component.x = Scale(component.x);
			component.y = Scale(component.y);
			component.width = Scale(component.width);
			component.height = Scale(component.height);

			int Scale(int value) => (int)(surface.GetScaleRatio() / 100 * value + 0.01f);
		}

		public SurfaceBase Surface { get; }
		public TouchComponent Component { get; }
	}

	/// <summary>What lies on the picture; null for nothing.</summary>
	internal PaintTasks Tasks { get; private set; }

	public void AddTextRenderTask(TextRenderTask add) => (Tasks ??= new PaintTasks()).Texts.Add(add);

	public void AddBalloonRenderTask(BalloonRenderTask add) => (Tasks ??= new PaintTasks()).Balloons.Add(add);

	/// <summary>Queues an area on which the caller has just taken a hold. The picture releases it when it is painted anew.</summary>
	public void AddTouchTask(TouchTask add) => (Tasks ??= new PaintTasks()).Touches.Add(add);

	/// <summary>Moves texts and balloons on the screen by another motion than the picture.</summary>
	public void MoveTasks(Motion motion) => Tasks?.Motion = motion;

	/// <summary>Begins to paint the picture anew. What lay on it is put aside.</summary>
	internal void BeginTasks() => (Tasks, formerTasks_) = (formerTasks_, Tasks);

	/// <summary>Ends what <see cref="BeginTasks"/> began.</summary>
	/// <param name="changed">False keeps what lay on the picture before instead of what came since.</param>
	internal void EndTasks(bool changed)
	{
		if (!changed)
			BeginTasks();
		formerTasks_?.Clear();
	}

	internal void ClearTasks()
	{
		Tasks?.Clear();
		formerTasks_?.Clear();
	}
}
