/*
 * Mirrors the bindings and switches of the OpenGL context and leaves out calls that would change
 * nothing. The constructor brings the context to what the fields' first values say, and from then
 * on each method compares, sends and records. That works only while changes go through here: a
 * direct call that leaves something else bound makes a later change look needless. GlDrawing sets
 * frame, viewport and draw state before each draw, and the owners of arrays, textures and frames
 * have them forgotten before deleting them.
 */
using System;
using Silk.NET.OpenGL;

namespace Host.Raylib;

/// <summary>What is set in the OpenGL context, so that only changes are sent to the driver.</summary>
internal sealed class GlState
{
	private readonly GL gl_;
	private uint array_;
	private uint texture_;
	private uint frame_;
	private PixelRect viewport_;
	private PixelRect? clip_;
	/// <summary>
	/// Null until the first draw, so that no blend equals it and the first one is sent.
	/// </summary>
	private Blend? blend_;
	private DepthTest depthTest_;
	private bool depthWrite_;
	private bool colourWrite_;
	private StencilUse stencil_;
	private byte stencilValue_;

	/// <summary>Takes the context over from whoever set it up.</summary>
	public GlState(GL gl)
	{
		gl_ = gl;
		gl.Disable(EnableCap.CullFace);
		gl.Disable(EnableCap.ScissorTest);
		gl.Disable(EnableCap.StencilTest);
		// Stays on for good, because OpenGL writes no depth while the test is off. A draw without
		// a test uses the function Always instead.
		gl.Enable(EnableCap.DepthTest);
		gl.Enable(EnableCap.Blend);
		// Pixels are four bytes each, so rows follow one another without padding.
		gl.PixelStore(PixelStoreParameter.UnpackAlignment, 4);
		gl.PixelStore(PixelStoreParameter.PackAlignment, 4);
		gl.ActiveTexture(TextureUnit.Texture0);
		gl.DepthFunc(DepthFunction.Always);
		gl.DepthMask(false);
		gl.ColorMask(false, false, false, false);
		gl.BindVertexArray(0);
		gl.BindTexture(TextureTarget.Texture2D, 0);
		gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
	}

	public void BindArray(uint array)
	{
		if (array_ != array)
			gl_.BindVertexArray(array_ = array);
	}

	public void BindTexture(uint texture)
	{
		if (texture_ != texture)
			gl_.BindTexture(TextureTarget.Texture2D, texture_ = texture);
	}

	public void BindFrame(uint frame)
	{
		// This target stands for reading and drawing alike, so ReadPixels also takes from the
		// frame bound here.
		if (frame_ != frame)
			gl_.BindFramebuffer(FramebufferTarget.Framebuffer, frame_ = frame);
	}

	// Deleting what is bound unbinds it, and its number may come again.
	public void ForgetArray(uint array) => array_ = array_ == array ? 0 : array_;
	public void ForgetTexture(uint texture) => texture_ = texture_ == texture ? 0 : texture_;
	public void ForgetFrame(uint frame) => frame_ = frame_ == frame ? 0 : frame_;

	/// <summary>Raylib sets a viewport of its own when the window changes.</summary>
	public void ForgetViewport() => viewport_ = default;

	public void SetViewport(PixelRect area)
	{
		if (viewport_ == area)
			return;
		viewport_ = area;
		gl_.Viewport(area.X, area.Y, (uint)area.Width, (uint)area.Height);
	}

	public void SetClip(PixelRect? clip)
	{
		if (clip_ == clip)
			return;
		if (clip is not { } area)
			gl_.Disable(EnableCap.ScissorTest);
		else
		{
			if (clip_ is null)
				gl_.Enable(EnableCap.ScissorTest);
			// A negative size becomes 0 and lets nothing through; cast as it is, -5 would turn
			// into a huge number.
			gl_.Scissor(area.X, area.Y, (uint)Math.Max(0, area.Width), (uint)Math.Max(0, area.Height));
		}
		clip_ = clip;
	}

	/// <summary>
	/// Clearing obeys these masks too, which is why GlDrawing.Clear turns both on first.
	/// </summary>
	public void SetWrites(bool colour, bool depth)
	{
		if (colourWrite_ != colour)
		{
			colourWrite_ = colour;
			gl_.ColorMask(colour, colour, colour, colour);
		}
		if (depthWrite_ != depth)
			gl_.DepthMask(depthWrite_ = depth);
	}

	public void Set(in DrawState state)
	{
		SetClip(state.Clip);
		SetWrites(state.ColourWrite, state.DepthWrite);
		if (blend_ != state.Blend)
			SetBlend(state.Blend);
		if (depthTest_ != state.DepthTest)
		{
			depthTest_ = state.DepthTest;
			gl_.DepthFunc(depthTest_ == DepthTest.Always ? DepthFunction.Always : DepthFunction.Lequal);
		}
		// The value is part of the stencil function, so a new value needs sending even when the
		// use stays the same.
		if (stencil_ != state.Stencil || stencilValue_ != state.StencilValue)
			SetStencil(state.Stencil, state.StencilValue);
	}

	private void SetBlend(in Blend blend)
	{
		blend_ = blend;
		gl_.BlendFuncSeparate(
			Factor(blend.Source), Factor(blend.Target), Factor(blend.SourceAlpha), Factor(blend.TargetAlpha));
		// The reverse subtraction takes the source from the target: with both factors One, 0.3
		// drawn on 0.8 leaves 0.5.
		gl_.BlendEquation(
			blend.Equation == BlendEquation.Add ? BlendEquationModeEXT.FuncAdd : BlendEquationModeEXT.FuncReverseSubtract);
	}

	private static BlendingFactor Factor(BlendFactor factor) => factor switch
	{
		BlendFactor.Zero => BlendingFactor.Zero,
		BlendFactor.One => BlendingFactor.One,
		BlendFactor.SourceAlpha => BlendingFactor.SrcAlpha,
		_ => BlendingFactor.OneMinusSrcAlpha,
	};

	private void SetStencil(StencilUse use, byte value)
	{
		// With None, function and operation stay as they were; the next other use sends both anew.
		if (use == StencilUse.None)
			gl_.Disable(EnableCap.StencilTest);
		else if (stencil_ == StencilUse.None)
			gl_.Enable(EnableCap.StencilTest);
		stencil_ = use;
		stencilValue_ = value;
		if (use == StencilUse.Inside)
		{
			// Draws only where the stencil isn't 0, and leaves the stencil alone.
			gl_.StencilFunc(StencilFunction.Notequal, 0, 0xFF);
			gl_.StencilOp(StencilOp.Keep, StencilOp.Keep, StencilOp.Keep);
		}
		else if (use == StencilUse.Write)
		{
			// Each pixel passes, but the value is stored only where the depth test passes as well.
			// Pixels that the shader discards leave no mark.
			gl_.StencilFunc(StencilFunction.Always, value, 0xFF);
			gl_.StencilOp(StencilOp.Keep, StencilOp.Keep, StencilOp.Replace);
		}
	}
}
