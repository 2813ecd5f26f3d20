using System.Numerics;
using Host;
using zorva.vessa.graphics;

namespace zorva.vessa.ui;

// On the screen, what is drawn later covers what was drawn before. A pass is a stretch of drawing that is ordered by depth
// instead. All of it is gathered and goes to the machine when the paint ends.
public partial class Graphics
{
	/// <summary>How many passes are open, one within the other.</summary>
	private int glRenderCount_;

	/// <summary>
	/// Begins a pass on the screen. One within another covers what was drawn before it. Recordings for off-screen targets
	/// are ordered by depth anyway.
	/// </summary>
	public void BeginGLRender(bool clipEnable)
	{
		if (!isGUI_)
			return;
		EndSection();
		glRenderCount_++;
		PushClipEnable(clipEnable);
	}

	/// <param name="force">Also end the passes around it, and the paint.</param>
	public void EndGLRender(bool force)
	{
		if (!isGUI_)
			return;
		if (IsGLRender())
		{
			PopClipEnable();
			if (force || glRenderCount_ == 1)
				EndSection();
			glRenderCount_ = force ? 0 : glRenderCount_ - 1;
		}
		if (!force)
			return;
		if (!isShown_)
			Flush();
		isShown_ = true;
		mateMan_.RemoveInvalidMaterials();
	}

	/// <summary>Is a pass open?</summary>
	public bool IsGLRender() => glRenderCount_ > 0;

	/// <summary>Does what is drawn cover all that was drawn before it, whatever its depth?</summary>
	public bool IsRenderGUIMode() => isGUI_ && glRenderCount_ == 0;

	/// <summary>Clears the whole target.</summary>
	/// <param name="color">-1 for opaque black.</param>
	public void GLClear(bool clearDepth, bool clearColor, bool clearStencil, int color)
	{
		Buffers buffers = (clearDepth ? Buffers.Depth : 0) | (clearColor ? Buffers.Colour : 0) | (clearStencil ? Buffers.Stencil : 0);
		GetRecording().Clear(buffers, color == -1 ? BLACK : color);
	}

	/// <summary>
	/// Brings to the machine what was drawn on the screen so far. Comes before a change of anything that it was drawn with,
	/// such as an image's pixels.
	/// </summary>
	public static void FlushCurrent()
	{
		if (screen_ is not { isShown_: false } || screen_.GetMeshManager().IsEmpty)
			return;
		screen_.Flush();
		screen_.GetMeshManager().Forget();
		screen_.isCut_ = true;
	}

	private void Flush()
	{
		MeshManager mesh = GetMeshManager();
		if (mesh.IsEmpty)
			return;
		IDrawing drawing = Machine.Current.Drawing;
		ITarget target = drawing.Target;
		drawing.Target = null;
		mesh.EndMesh();
		mesh.RenderMesh(Matrix4x4.Identity);
		drawing.Target = target;
	}

	/// <summary>Texts of a pass lie over all of it, so they are drawn when it ends.</summary>
	private void EndSection()
	{
		int open = glRenderCount_;
		glRenderCount_ = 0;
		FlushGLText();
		glRenderCount_ = open;
		GetMeshManager().BeginSection();
	}
}
