using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;
using Host;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.vessa.graphics;

// How the layers are recorded, moved, and drawn together as one picture, in which depths tell what covers what. The transforms
// are in pixels of the picture, with z growing away from the viewer.
public partial class Offscreen
{
	private static bool rendering_;

	/// <summary>Moves the dynamic layer.</summary>
	internal Matrix4x4 dynamicTransform_ = Matrix4x4.Identity;

	private readonly Graphics graDynamics_ = new((Image)null);

	/// <summary>Its recordings are the static layers.</summary>
	private readonly Graphics graStatics_ = new((Image)null);

	/// <summary>Of the static layers by their numbers. Those without one are moved as all are.</summary>
	private readonly List<Matrix4x4> staticTransforms_ = [];
	private Matrix4x4 staticTransformGen_ = Matrix4x4.Identity;

	// What is drawn together, and how each of it is moved.
	private readonly List<MeshManager> recordings_ = [];
	private readonly List<Matrix4x4> transforms_ = [];

	/// <summary>The dynamic layer that the picture shows, while another is recorded.</summary>
	private MeshManager lastDynamics_ = new(true);

	/// <summary>Are the static layers recorded?</summary>
	private bool staticRenderd_;

	/// <summary>Moves all static layers, in units of the layout.</summary>
	/// <param name="depth">Towards the viewer.</param>
	public void SetStaticsTransform(float x, float y, float depth, float scaleX, float scaleY) =>
		SetStaticsTransform(CreateTransform(x, y, depth, scaleX, scaleY));

	public void SetStaticsTransform(Matrix4x4 transform)
	{
		staticTransformGen_ = transform;
		staticTransforms_.Clear();
	}

	/// <summary>Moves one static layer.</summary>
	/// <inheritdoc cref="SetStaticsTransform(float, float, float, float, float)"/>
	public void SetMultiStaticsTransform(int id, int x, int y, int depth, float scaleX, float scaleY) =>
		SetMultiStaticsTransform(id, CreateTransform(x, y, depth, scaleX, scaleY));

	public void SetMultiStaticsTransform(int id, Matrix4x4 transform)
	{
		while (staticTransforms_.Count <= id)
			staticTransforms_.Add(staticTransformGen_);
		staticTransforms_[id] = transform;
	}

	/// <summary>Moves the dynamic layer.</summary>
	/// <inheritdoc cref="SetStaticsTransform(float, float, float, float, float)"/>
	public void SetDynamicsTransform(float x, float y, float depth, float scaleX, float scaleY) =>
		SetDynamicsTransform(CreateTransform(x, y, depth, scaleX, scaleY));

	public void SetDynamicsTransform(Matrix4x4 transform) => dynamicTransform_ = transform;

	/// <summary>How far the layers are shown from where they were painted, in units of the layout. What lies on the picture isn't moved.</summary>
	public Vector2 Shift { get; set; }

	/// <summary>Paints the picture again from what is recorded, with what moves farther on its way.</summary>
	public void GoOn()
	{
		if (dispose_ || blur_)
			return;
		graDynamics_.GetMeshManager().GoOn();
		CollectRecordings();
		Draw();
	}

	/// <summary>Records all static layers anew.</summary>
	public void RenderStatics()
	{
		if (dispose_)
			return;
		if (StaticRedner != null)
		{
			using Recording recording = new(this, graStatics_, -1, false);
			StaticRedner(recording.Graphics, this);
		}
		IsEmpty = staticRenderd_ = true;
	}

	/// <summary>Records one static layer anew.</summary>
	public void RenderMultiStatics(int id, MultiRenderMethod method)
	{
		if (dispose_)
			return;
		using (Recording recording = new(this, graStatics_, id, false))
			method(recording.Graphics, this, id);
		IsEmpty = true;
	}

	/// <summary>Adds to the static layers.</summary>
	public void RenderAlterStatics(RenderMethod method)
	{
		if (dispose_)
			return;
		using (Recording recording = new(this, graStatics_, -1, true))
			method?.Invoke(recording.Graphics, this);
		IsEmpty = false;
	}

	/// <summary>Paints the dynamic layer, and the picture if that has changed.</summary>
	private void Paint()
	{
		if (dispose_ || IApplication.GetCurrentApp()?.GetFormManager()?.IsFormChanging() == true)
			return;
		using Profiler.Controller sample = new() { Enabled = Profiler.BeginSample(nameof(Offscreen)) };
		bool outer = rendering_;
		rendering_ = true;
		try
		{
			CheckBroken();
			if (!staticRenderd_)
				RenderStatics();
			bool changed = PaintDynamics();
			CollectRecordings();
			if (changed)
			{
				Draw();
				image_.Tasks?.Move(dynamicTransform_);
			}
			else
			{
				// What they were drawn with is needed again when the picture is painted anew.
				foreach (MeshManager recording in recordings_)
					recording.KeepMaterials();
			}
			UpdateBlur(changed);
		}
		catch (Exception e)
		{
			Log.Info(nameof(Offscreen), e);
		}
		finally
		{
			rendering_ = outer;
		}
	}

	/// <summary>Has the owner everything painted anew for which images are gone.</summary>
	private void CheckBroken()
	{
		IsEmpty |= graDynamics_.GetMeshManager().CheckBrokenMesh();
		foreach (MeshManager layer in graStatics_.meshManList_)
		{
			if (layer?.CheckBrokenMesh() != true)
				continue;
			IsEmpty = true;
			staticRenderd_ = false;
		}
	}

	/// <returns>Has anything changed? Else all is as it was before.</returns>
	private bool PaintDynamics()
	{
		SwapDynamics();
		image_.BeginTasks();
		bool changed = false;
		try
		{
			using (Recording recording = new(this, graDynamics_, -1, false))
				changed = DynamicRender?.Invoke(recording.Graphics, this) ?? true;
			IsEmpty = false;
			return changed;
		}
		finally
		{
			image_.EndTasks(changed);
			if (!changed)
				SwapDynamics();
		}
	}

	private void SwapDynamics() =>
		(graDynamics_.meshManList_[0], lastDynamics_) = (lastDynamics_, graDynamics_.meshManList_[0]);

	private void CollectRecordings()
	{
		recordings_.Clear();
		transforms_.Clear();
		Matrix4x4 shift = CreateTransform(Shift.X, Shift.Y, 0, 1, 1);
		recordings_.Add(graDynamics_.GetMeshManager());
		transforms_.Add(dynamicTransform_ * shift);
		for (int id = 0; id < graStatics_.meshManList_.Count; id++)
		{
			if (graStatics_.meshManList_[id] is not { } layer)
				continue;
			recordings_.Add(layer);
			transforms_.Add((id < staticTransforms_.Count ? staticTransforms_[id] : staticTransformGen_) * shift);
		}
	}

	private void Draw()
	{
		ITarget before = BeginTarget();
		Machine.Current.Drawing.Viewport = used_;
		MeshManager.RenderMesh(CollectionsMarshal.AsSpan(recordings_), CollectionsMarshal.AsSpan(transforms_));
		Machine.Current.Drawing.Target = before;
	}

	private Matrix4x4 CreateTransform(float x, float y, float depth, float scaleX, float scaleY) =>
		Matrix4x4.CreateScale(scaleX, scaleY, 1) * Matrix4x4.CreateTranslation(x * useDensity_, y * useDensity_, -depth);

	/// <summary>A paint of one layer or more, in units of the layout. It may stand within another paint.</summary>
	private readonly ref struct Recording
	{
		private readonly Graphics outer_;
		private readonly int id_;
		private readonly bool add_;

		/// <param name="id">-1 for all of them.</param>
		/// <param name="add">Keep what was recorded before.</param>
		public Recording(Offscreen offscreen, Graphics g, int id, bool add)
		{
			(outer_, id_, add_) = (Graphics.GetCurrent(), id, add);
			Canvas canvas = Canvas.GetInstance();
			Graphics = add ? canvas.BeginAlterStaticRender(g, id) : canvas.BeginPaint(g, id);
			Graphics.Scale(100 * offscreen.useDensity_);
		}

		public Graphics Graphics { get; }

		public void Dispose()
		{
			if (add_)
				Canvas.GetInstance().EndAlterStaticRender(Graphics, id_);
			else
				Canvas.GetInstance().EndPaint(Graphics, id_);
			Graphics.current_ = outer_;
		}
	}
}
