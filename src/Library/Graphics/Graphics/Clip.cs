using System;
using System.Collections.Generic;
using System.Numerics;
using Host;
using zorva.common.cfg;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.vessa.ui;

// What is drawn of the primitives. The clip cuts everything, and images outside of the culling rectangle aren't drawn at all.
public partial class Graphics
{
	private static int clipWarning_;

	private readonly int[] GetClip_result = new int[4];
	private readonly Stack<RectF> clipStack_ = new();
	private readonly Stack<bool> clipEnableStack_ = new();
	private readonly Stack<RectF> cullingStack_ = new();

	/// <summary>In pixels of the target.</summary>
	private RectF clipRect_;

	/// <summary>The clip in whole pixels of the target.</summary>
	private PixelRect clipRegion_;
	private bool clipEnable_;

	private RectF culling_;

	/// <summary>Do shapes make up a new figure clip instead of being seen?</summary>
	internal bool setFigureClip_;

	/// <summary>Does the figure clip stand in for the rectangle?</summary>
	private bool useFigureClip_;

	/// <summary>Do shapes take themselves out of the figure clip?</summary>
	internal bool isFigureClipMask_;

	/// <summary>Replaces the clip, whatever it was. Under a rotation it runs between the mapped corners.</summary>
	public void SetClip(float x, float y, float w, float h)
	{
		RectF rect = MapClip(x, y, w, h);
		SetClipRect(rect.Left, rect.Top, rect.Right, rect.Bottom);
	}

	/// <summary>Narrows the clip to what also lies in a rectangle.</summary>
	/// <param name="push">Save the old clip first.</param>
	public void ClipRect(float x, float y, float w, float h, bool push)
	{
		if (push)
			PushClip();
		RectF rect = MapClip(x, y, w, h);
		float left = Math.Max(rect.Left, clipRect_.Left);
		float top = Math.Max(rect.Top, clipRect_.Top);
		SetClipRect(
			left, top, Math.Max(left, Math.Min(rect.Right, clipRect_.Right)), Math.Max(top, Math.Min(rect.Bottom, clipRect_.Bottom)));
	}

	public void PushClip() => clipStack_.Push(clipRect_);

	public void PushClip(float x, float y, float w, float h)
	{
		PushClip();
		SetClip(x, y, w, h);
	}

	public void PopClip()
	{
		if (clipStack_.TryPop(out RectF clip))
			SetClipRect(clip.Left, clip.Top, clip.Right, clip.Bottom);
	}

	/// <summary>The whole render rectangle again.</summary>
	public void ClearClip() =>
		SetClipRect(renderRect_.X, renderRect_.Y, renderRect_.X + renderRect_.Width, renderRect_.Y + renderRect_.Height);

	/// <summary>X, y, width and height in pixels of the target. It is the same array every time.</summary>
	public int[] GetClip()
	{
		GetClip_result[0] = (int)clipRect_.X;
		GetClip_result[1] = (int)clipRect_.Y;
		GetClip_result[2] = (int)clipRect_.Width;
		GetClip_result[3] = (int)clipRect_.Height;
		return GetClip_result;
	}

	/// <summary>Is clipping on? Who asks for nothing is told once.</summary>
	public bool CheckClip()
	{
		if (!clipEnable_ && clipWarning_++ == 0 && Config.PRINT)
			Log.Info("クリップが無効です", null);
		return clipEnable_;
	}

	public bool IsClipEnable() => clipEnable_;

	/// <returns>False if the target can't clip, which all can.</returns>
	public bool SetClipEnable(bool e)
	{
		clipEnable_ = e;
		return true;
	}

	public void PushClipEnable() => clipEnableStack_.Push(clipEnable_);

	/// <inheritdoc cref="SetClipEnable"/>
	public bool PushClipEnable(bool e)
	{
		PushClipEnable();
		return SetClipEnable(e);
	}

	public void PopClipEnable()
	{
		if (clipEnableStack_.TryPop(out bool enable))
			SetClipEnable(enable);
	}

	/// <summary>Has the target a stencil, so that it can clip?</summary>
	public bool IsStencil() => true;

	/// <summary>Begins a clip made of shapes: what is drawn until <see cref="SetFigureClipEnd"/> is added to it, unseen.</summary>
	/// <param name="clear">Start from nothing instead of the present rectangle.</param>
	public void SetFigureClipBegin(bool clear)
	{
		if (!CheckClip())
			return;
		isFigureClipMask_ = false;
		setFigureClip_ = true;
		GLClear(true, false, true, -1);
		if (!clear)
			FillClipRect();
	}

	/// <summary>From here on, only what lies within the shapes is drawn.</summary>
	public void SetFigureClipEnd()
	{
		if (!CheckClip())
			return;
		setFigureClip_ = false;
		useFigureClip_ = true;
		isFigureClipMask_ = false;
	}

	/// <summary>Are the next shapes added to the figure clip, or taken out of it?</summary>
	public void SetFigureClipMode(bool clip) => isFigureClipMask_ = !clip;

	/// <summary>Back to the rectangle.</summary>
	public void ClearFigureClip()
	{
		if (CheckClip())
			useFigureClip_ = false;
	}

	/// <summary>Images that don't touch this rectangle aren't drawn, unless matrices are in force.</summary>
	public void SetCulling(float x, float y, float w, float h) => culling_ = new RectF(x, y, w, h);

	public void ClearCulling() => culling_ = RectF.Null;

	public void PushCulling() => cullingStack_.Push(culling_);

	public void PushCulling(float x, float y, float w, float h)
	{
		PushCulling();
		SetCulling(x, y, w, h);
	}

	public void PopCulling()
	{
		if (cullingStack_.TryPop(out RectF culling))
			culling_ = culling;
	}

	public RectF GetCulling() => culling_;

	private RectF MapClip(float x, float y, float w, float h)
	{
		CheckClip();
		BeginRenderMatrix(ref x, ref y);
		Vector2 start = GetTransPoint(x, y);
		Vector2 size = GetTransPoint(x + w, y + h) - start;
		EndRenderMatrix();
		return new RectF(start.X, start.Y, size.X, size.Y);
	}

	private void SetClipRect(float left, float top, float right, float bottom)
	{
		clipRect_ = new RectF(left, top, right - left, bottom - top);
		int x = ToPixel(left);
		int y = ToPixel(top);
		clipRegion_ = new PixelRect(x, y, ToPixel(right) - x, ToPixel(bottom) - y);

		static int ToPixel(float edge) => (int)(edge + 0.01f);
	}
}
