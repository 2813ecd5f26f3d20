using System;
using System.Runtime.InteropServices;
using zorva.vessa.graphics;

namespace zorva.vessa.ui;

// Everything is drawn in a painting pass: that of the screen, or that of a recording for an off-screen target.
public partial class Canvas
{
	/// <summary>The screen's, kept for good.</summary>
	private static Graphics graphicsBuffer_;

	private readonly Font defaultFont_ = new();
	private Graphics graphics_;

	/// <summary>What the screen's pass draws with; null when it isn't open.</summary>
	public Graphics GetGraphicsInstance() => graphics_;

	/// <summary>Opens the screen's pass.</summary>
	/// <returns>Null when it is open already.</returns>
	public Graphics BeginPaint() => BeginPaint(null, -1);

	/// <summary>Opens a pass that starts a recording anew.</summary>
	/// <param name="g">Null for the screen.</param>
	/// <param name="meshId">The one recording of an off-screen target that is meant; -1 for all.</param>
	/// <returns>What to draw with. Null when the screen's pass is open already.</returns>
	public Graphics BeginPaint(Graphics g, int meshId)
	{
		if (g == null)
		{
			if (graphics_ != null)
				return null;
			g = graphics_ = graphicsBuffer_ ??= new Graphics();
			// The machine's screen still has an older picture.
			g.GLClear(true, true, true, -1);
		}
		foreach (MeshManager recording in GetRecordings(g, meshId))
			recording?.BeginMesh();
		return BeginAlterStaticRender(g, meshId);
	}

	/// <summary>Closes the screen's pass: what was drawn appears.</summary>
	public void EndPaint() => EndPaint(graphics_, -1);

	/// <inheritdoc cref="BeginPaint(Graphics, int)"/>
	public void EndPaint(Graphics g, int meshId)
	{
		foreach (MeshManager recording in GetRecordings(g, meshId))
			recording?.EndMesh();
		g.EndGLRender(true);
		if (g == graphics_)
			graphics_ = null;
		// The screen's pass may go on after that of a target.
		Graphics.current_ = graphics_;
	}

	/// <summary>Opens a pass that adds to a recording.</summary>
	/// <inheritdoc cref="BeginPaint(Graphics, int)"/>
	public Graphics BeginAlterStaticRender(Graphics g, int meshId)
	{
		g.ResetRender();
		g.SetFont(defaultFont_);
		if (meshId != -1 && !g.IsGUI())
			g.SetCurrentMeshManager(meshId);
		return Graphics.current_ = g;
	}

	/// <inheritdoc cref="BeginPaint(Graphics, int)"/>
	public void EndAlterStaticRender(Graphics g, int meshId)
	{
		foreach (MeshManager recording in GetRecordings(g, meshId))
			recording?.EndAlterRender();
		Graphics.current_ = graphics_;
	}

	private static ReadOnlySpan<MeshManager> GetRecordings(Graphics g, int meshId)
	{
		ReadOnlySpan<MeshManager> recordings = g.IsGUI() ? [] : CollectionsMarshal.AsSpan(g.meshManList_);
		if (meshId == -1)
			return recordings;
		return meshId < recordings.Length ? recordings.Slice(meshId, 1) : [];
	}
}
