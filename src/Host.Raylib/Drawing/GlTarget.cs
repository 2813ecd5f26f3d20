/*
 * Joins a texture for colour and a renderbuffer for depth and stencil into a frame that can be
 * drawn into. GlDrawing binds Frame to draw, and Texture lets the result serve as the picture of
 * another draw. New targets hold undefined pixels, so GlDrawing clears each one after creating it.
 */
using System;
using Silk.NET.OpenGL;

namespace Host.Raylib;

internal sealed class GlTarget : ITarget
{
	private readonly GL gl_;
	private readonly GlState state_;
	private readonly GlTexture texture_;
	private readonly uint depthAndStencil_;

	public uint Frame { get; }
	public int Width => texture_.Width;
	public int Height => texture_.Height;
	public ITexture Texture => texture_;

	public GlTarget(GL gl, GlState state, int width, int height)
	{
		gl_ = gl;
		state_ = state;
		texture_ = new GlTexture(gl, state, width, height);
		depthAndStencil_ = gl.GenRenderbuffer();
		gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, depthAndStencil_);
		gl.RenderbufferStorage(
			RenderbufferTarget.Renderbuffer, InternalFormat.Depth24Stencil8, (uint)width, (uint)height);
		// Leaves the new frame bound, which the attachment and the check below rely on.
		Frame = texture_.CreateFrame();
		gl.FramebufferRenderbuffer(
			FramebufferTarget.Framebuffer, FramebufferAttachment.DepthStencilAttachment,
			RenderbufferTarget.Renderbuffer, depthAndStencil_);
		var status = gl.CheckFramebufferStatus(FramebufferTarget.Framebuffer);
		if (status != GLEnum.FramebufferComplete)
			throw new InvalidOperationException($"The display driver refuses a target of {width} x {height}: {status}");
	}

	public void Dispose()
	{
		state_.ForgetFrame(Frame);
		gl_.DeleteFramebuffer(Frame);
		gl_.DeleteRenderbuffer(depthAndStencil_);
		// The texture belongs to the target, so whoever still holds Texture can't draw with it
		// afterwards.
		texture_.Dispose();
	}
}
