using System;
using System.Collections.Generic;

namespace zorva.vessa.ui;

// How what is drawn meets what stands there, and how its colours change before that.
public partial class Graphics
{
	/// <summary>Draws over what stands there.</summary>
	public const int OP_REPL = 0;

	/// <summary>Adds to it: with ratios that make 255 together, shines through.</summary>
	public const int OP_ADD = 1;

	/// <summary>Takes away from it.</summary>
	public const int OP_SUB = 2;

	public const int BLEND_NONE = 0;

	/// <summary>Mixes in the blend colour by its alpha.</summary>
	public const int BLEND_COLOR = 1;

	/// <summary>Multiplies by the blend colour and its alpha.</summary>
	public const int BLEND_LIGHT = 2;

	/// <summary>Draws images in greys.</summary>
	public const int BLEND_GRAYSCALE = 3;

	private readonly Stack<(int Operator, int Source, int Target)> renderModeStack_ = new();
	private readonly Stack<(int Mode, int Argb)> blendModeStack_ = new();
	private int renderOperator_;
	private int renderSrcRatio_;
	private int renderDstRatio_;
	private int blendMode_;
	private int blendRgba_;

	/// <param name="op">One of <c>OP_*</c>.</param>
	/// <param name="srcRatio">How much of what is drawn counts, of 255.</param>
	/// <param name="dstRatio">How much of what stands there remains, of 255.</param>
	public void SetRenderMode(int op, int srcRatio, int dstRatio)
	{
		renderOperator_ = op;
		renderSrcRatio_ = srcRatio;
		// 128 and 128 are meant as halves, which must make 255 together.
		renderDstRatio_ = op == OP_ADD && srcRatio + dstRatio == 256 ? dstRatio - 1 : dstRatio;
	}

	public void SetRenderMode(int op, int srcRatio) => SetRenderMode(op, srcRatio, op == OP_ADD ? 255 - srcRatio : 255);

	public void SetRenderMode() => SetRenderMode(OP_REPL, 255, 0);

	public int GetRenderModeOperator() => renderOperator_;

	public int GetRenderModeSrcRatio() => renderSrcRatio_;

	public int GetRenderModeDstRatio() => renderDstRatio_;

	public void PushRenderMode() => renderModeStack_.Push((renderOperator_, renderSrcRatio_, renderDstRatio_));

	public void PushRenderMode(int op, int srcRatio, int dstRatio)
	{
		PushRenderMode();
		SetRenderMode(op, srcRatio, dstRatio);
	}

	public void PopRenderMode()
	{
		if (renderModeStack_.TryPop(out var mode))
			SetRenderMode(mode.Operator, mode.Source, mode.Target);
	}

	public bool IsRenderModeEnable() => true;

	/// <param name="mode">One of <c>BLEND_*</c>.</param>
	/// <param name="argb">The blend colour.</param>
	public void SetBlendMode(int mode, int argb)
	{
		if (mode is < BLEND_NONE or > BLEND_GRAYSCALE)
			throw new ArgumentException($"{mode} is no blend mode");
		blendMode_ = mode;
		blendRgba_ = argb;
	}

	public void SetBlendMode(int mode, int r, int g, int b, int a) => SetBlendMode(mode, GetColorOfRGB(r, g, b, a));

	public int GetBlendMode() => blendMode_;

	public int GetBlendColor() => blendRgba_;

	public void PushBlendMode() => blendModeStack_.Push((blendMode_, blendRgba_));

	public void PushBlendMode(int mode, int argb)
	{
		PushBlendMode();
		SetBlendMode(mode, argb);
	}

	public void PushBlendMode(int mode, int r, int g, int b, int a) => PushBlendMode(mode, GetColorOfRGB(r, g, b, a));

	public void PopBlendMode()
	{
		if (blendModeStack_.TryPop(out var mode))
			SetBlendMode(mode.Mode, mode.Argb);
	}
}
