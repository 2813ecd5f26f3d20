using System.Collections.Generic;

namespace zorva.vessa.ui;

/// <summary>What lies on top of a picture wherever it is drawn.</summary>
internal sealed class PaintTasks
{
	public List<Image.TextRenderTask> Texts { get; } = [];
	public List<Image.BalloonRenderTask> Balloons { get; } = [];
	public List<Image.TouchTask> Touches { get; } = [];

	/// <summary>Drops everything, and releases each touch area as often as it was queued.</summary>
	public void Clear()
	{
		Texts.Clear();
		foreach (Image.BalloonRenderTask task in Balloons)
			task.Balloon.Release();
		Balloons.Clear();
		foreach (Image.TouchTask task in Touches)
			task.Component.Release();
		Touches.Clear();
	}
}
