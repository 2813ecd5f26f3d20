using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;
using zorva.vessa.graphics;

namespace zorva.vessa.ui;

/// <summary>What lies on top of a picture wherever it is drawn.</summary>
internal sealed class PaintTasks
{
	public List<Image.TextRenderTask> Texts { get; } = [];
	public List<Image.BalloonRenderTask> Balloons { get; } = [];
	public List<Image.TouchTask> Touches { get; } = [];

	/// <summary>Moves texts and balloons on the screen; null when the picture's own motion does.</summary>
	public Motion Motion { get; set; }

	/// <summary>Moves texts and balloons as the picture was moved that they were painted into.</summary>
	public void Move(in Matrix4x4 transform)
	{
		if (transform.IsIdentity)
			return;
		foreach (ref Image.TextRenderTask task in CollectionsMarshal.AsSpan(Texts))
		{
			Vector3 place = Vector3.Transform(new Vector3(task.X, task.Y, 0), transform);
			task = task with { X = place.X, Y = place.Y, Clip = MeshManager.Move(task.Clip, transform) };
		}
		foreach (ref Image.BalloonRenderTask task in CollectionsMarshal.AsSpan(Balloons))
		{
			Vector3 place = Vector3.Transform(new Vector3(task.X, task.Y, 0), transform);
			task = task with { X = place.X, Y = place.Y };
		}
	}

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
