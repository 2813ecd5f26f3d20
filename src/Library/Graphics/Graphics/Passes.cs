using System;
using System.Numerics;
using Host;
using zorva.vessa.graphics;

namespace zorva.vessa.ui;

// How a primitive becomes triangles of a recording: once or more, with the material that the modes ask for.
public partial class Graphics
{
	private static readonly RenderPass[] GetRenderPass_Buffer = new RenderPass[2];

	private Vertex[] shaded_ = new Vertex[4];

	/// <summary>
	/// Draws triangles by the present modes. The caller stands between <see cref="BeginRenderMatrix"/> and
	/// <see cref="EndRenderMatrix"/>.
	/// </summary>
	/// <param name="image">Null for plain colours.</param>
	/// <param name="alphaType">One of <see cref="Image"/>'s <c>ALPHATYPE_*</c>, or -1 without an image.</param>
	/// <param name="corners">In pixels of the target, with z as a depth of their own.</param>
	/// <param name="indicies">Three for each triangle.</param>
	private void DrawTriangles(Image image, int alphaType, ReadOnlySpan<Vertex> corners, ReadOnlySpan<int> indicies)
	{
		MeshManager mesh = UpdateGLClip();
		if (shaded_.Length < corners.Length)
			shaded_ = new Vertex[corners.Length];
		Span<Vertex> shaded = shaded_.AsSpan(0, corners.Length);
		foreach (ref readonly RenderPass pass in GetRenderPass(alphaType))
		{
			int alpha = 0;
			bool white = true;
			int last = 0;
			int lastShaded = Shade(last, pass, image != null);
			for (int i = 0; i < corners.Length; i++)
			{
				if (corners[i].Colour != last)
					lastShaded = Shade(last = corners[i].Colour, pass, image != null);
				shaded[i] = corners[i] with { Colour = lastShaded };
				alpha += lastShaded >> 24 & 255;
				white &= (lastShaded | BLACK) == WHITE;
			}
			Material material = mateMan_.GetMaterial(this, pass, image, alpha / (255f * corners.Length), white);
			mesh.Add(material, shaded, indicies, Motion, way_);
		}
	}

	/// <summary>Makes the recording draw what comes next by the present clip, and in the order that a pass asks for.</summary>
	private MeshManager UpdateGLClip()
	{
		MeshManager mesh = GetRecording();
		bool figure = setFigureClip_ || useFigureClip_;
		mesh.SetSection(
			setFigureClip_ || IsRenderGUIMode(), clipEnable_ && !figure ? clipRegion_ : null, clipEnable_ && useFigureClip_);
		return mesh;
	}

	/// <summary>The passes of a primitive. They are good until the next call.</summary>
	private ReadOnlySpan<RenderPass> GetRenderPass(int alphaType)
	{
		int op = renderOperator_;
		int source = renderSrcRatio_;
		int target = renderDstRatio_;
		int count = 0;
		if (setFigureClip_ || op is not (OP_ADD or OP_SUB) || op == OP_ADD && source >= 255 && target == 0)
		{
			RenderPass pass = new(OP_REPL, source, target, source, 255, blendMode_, alphaType, RenderPass.ORDER_ALL);
			if (alphaType == Image.ALPHATYPE_OPATRANS && !IsRenderGUIMode())
			{
				// Its opaque pixels can hide others by their depth.
				Add(pass with { AlphaType = Image.ALPHATYPE_ALPHATEST, Order = RenderPass.ORDER_OPAQUE });
				Add(pass with { AlphaType = Image.ALPHATYPE_TRANSPARENT, Order = RenderPass.ORDER_TRANSPARENT });
			}
			else
				Add(pass);
		}
		else if (source > 0 && source + target == 255)
			Add(new RenderPass(op, source, target, 255, source, blendMode_, alphaType, RenderPass.ORDER_ALL));
		else
		{
			// First what stands there is thinned, then what is drawn comes on top.
			int blend = blendMode_ == BLEND_COLOR ? BLEND_NONE : blendMode_;
			if (target < 255)
				Add(new RenderPass(op, 0, target, 255, 255 - target, blend, alphaType, RenderPass.ORDER_ALL));
			if (source > 0)
				Add(new RenderPass(op, source, 255, 255, source, blendMode_, alphaType, RenderPass.ORDER_ALL));
		}
		return GetRenderPass_Buffer.AsSpan(0, count);

		void Add(in RenderPass pass) => GetRenderPass_Buffer[count++] = pass;
	}

	/// <summary>The colour that a pass gives a corner. Images get the blend colour from their material.</summary>
	private int Shade(int argb, in RenderPass pass, bool textured)
	{
		bool mixed = pass.BlendMode == BLEND_COLOR && !textured;
		if (!mixed && pass.BlendMode != BLEND_LIGHT && pass.ColorRatio >= 255 && pass.AlphaRatio >= 255)
			return argb;
		Vector4 color = ArgbToColor(argb);
		Vector4 blend = ArgbToColor(blendRgba_);
		float alpha = color.W * pass.AlphaRatio / 255;
		if (mixed)
			color = Vector4.Lerp(color, blend, blend.W);
		color *= pass.ColorRatio / 255f;
		if (pass.BlendMode == BLEND_LIGHT)
			color *= blend * blend.W;
		// Half a step more rounds to the nearest.
		return ColorToArgb(color with { W = alpha } + new Vector4(0.5f / 255));
	}
}
