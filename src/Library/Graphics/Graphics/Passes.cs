using System;
using Host;
using zorva.vessa.graphics;

namespace zorva.vessa.ui;

public partial class Graphics
{
	/// <summary>Gives everything that is drawn this material, with its own image; null for the one that the state asks for.</summary>
	public void SetMaterial(Material m)
	{
	}

	/// <summary>
	/// Begins a pass on the screen: until its end, what is drawn is ordered by its depth. A pass within a pass ends what was
	/// drawn before it.
	/// </summary>
	public void BeginGLRender(bool clipEnable)
	{
	}

	/// <param name="force">End the passes around it too.</param>
	public void EndGLRender(bool force)
	{
	}

	/// <summary>Is a pass open?</summary>
	public bool IsGLRender() => false;

	/// <summary>Does what is drawn cover what was drawn before it, whatever its depth?</summary>
	public bool IsRenderGUIMode() => false;

	/// <summary>Clears the whole target.</summary>
	/// <param name="color">-1 for opaque black.</param>
	public void GLClear(bool clearDepth, bool clearColor, bool clearStencil, int color)
	{
	}

	/// <summary>
	/// Brings what was drawn on the screen so far to the machine. Comes before anything changes that it was drawn with: an
	/// image's pixels or the drawing target.
	/// </summary>
	public static void FlushCurrent()
	{
	}

	/// <summary>
	/// Draws triangles by the present modes. Position and size are worked out by the caller, between
	/// <see cref="BeginRenderMatrix"/> and <see cref="EndRenderMatrix"/>.
	/// </summary>
	/// <param name="image">Null for plain colours.</param>
	/// <param name="corners">In pixels of the target, with z as a depth of their own.</param>
	/// <param name="indices">Three for each triangle.</param>
	internal void DrawTriangles(Image image, ReadOnlySpan<Vertex> corners, ReadOnlySpan<int> indices)
	{
	}
}
