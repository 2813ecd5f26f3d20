using System;
using System.Text;
using Host;
using zorva.vessa.ui;

namespace zorva.vessa.graphics;

/// <summary>Makes shaders from sets of bits, each of which stands for a property of what is drawn.</summary>
public static class ShaderBuilder
{
	/// <summary>Drawn at once: it covers what was drawn before.</summary>
	public const int NAMEBIT_GUI = 1;

	/// <summary>Makes up the figure clip instead of being seen.</summary>
	public const int NAMEBIT_SETCLIP = 2;

	/// <summary>Drawn within the clip only.</summary>
	public const int NAMEBIT_USECLIP = 4;

	/// <summary>With <see cref="NAMEBIT_SETCLIP"/>: taken out of the figure clip.</summary>
	public const int NAMEBIT_MASKMODE = 8;
	public const int NAMEBIT_TEXTURE = 16;

	/// <summary>Tinted with the blend colour.</summary>
	public const int NAMEBIT_BLEND = 32;
	public const int NAMEBIT_ADD = 64;
	public const int NAMEBIT_SUB = 128;

	/// <summary>Replaces what stands there, whatever its alpha.</summary>
	public const int NAMEBIT_OPAQUE = 256;
	public const int NAMEBIT_TRANSPARENT = 512;

	/// <summary>Without the pixels that can't be seen.</summary>
	public const int NAMEBIT_ALPHATEST = 1024;

	/// <summary>Only the opaque pixels, or only the others, of an image that has both.</summary>
	public const int NAMEBIT_OPATRANS1 = 2048;
	public const int NAMEBIT_OPATRANS2 = 4096;

	// With ADD and SUB: both sides by ratios that make 255 together, what is drawn alone, what stands there alone.
	public const int NAMEBIT_INDEX0 = 8192;
	public const int NAMEBIT_INDEX1 = 16384;
	public const int NAMEBIT_INDEX2 = 32768;

	/// <summary>An image as it is, without a colour.</summary>
	public const int NAMEBIT_UNTICOLOR = 65536;

	private const float SEEN = 0.01f;
	private const float SOLID = 0.99f;

	private static readonly (int Bit, string Name)[] NAMES =
	[
		(NAMEBIT_BLEND, "Blend"),
		(NAMEBIT_ADD, "-Add"),
		(NAMEBIT_SUB, "-Sub"),
		(NAMEBIT_INDEX0, "0"),
		(NAMEBIT_INDEX1, "1"),
		(NAMEBIT_INDEX2, "2"),
		(NAMEBIT_OPAQUE, "-Opaque"),
		(NAMEBIT_TRANSPARENT, "-Trans"),
		(NAMEBIT_ALPHATEST, "-Alpha"),
		(NAMEBIT_OPATRANS1, "OT1"),
		(NAMEBIT_OPATRANS2, "OT2"),
	];

	private static readonly Blend FADE =
		new(BlendFactor.Zero, BlendFactor.OneMinusSourceAlpha, BlendFactor.One, BlendFactor.OneMinusSourceAlpha);
	private static readonly Blend DARKEN_BY_ALPHA = new(
		BlendFactor.SourceAlpha, BlendFactor.One, BlendFactor.One, BlendFactor.OneMinusSourceAlpha, BlendEquation.ReverseSubtract);
	private static readonly Blend DARKEN = Blend.Glow with { Equation = BlendEquation.ReverseSubtract };

	/// <summary>The properties of one pass of a primitive.</summary>
	/// <param name="g">Its clip and modes count.</param>
	/// <param name="pass">Its render mode stands in for that of the graphics.</param>
	/// <param name="image">Null for a shape.</param>
	/// <param name="alpha">Of the whole primitive, from 0 to 1.</param>
	/// <param name="white">Is the image drawn in its own colours?</param>
	public static int GetNameId(Graphics g, in RenderPass pass, Image image, float alpha, bool white)
	{
		int bits = (g.IsRenderGUIMode() ? NAMEBIT_GUI : 0) | (image != null ? NAMEBIT_TEXTURE : 0);
		if (g.setFigureClip_)
			return bits | NAMEBIT_SETCLIP | (g.isFigureClipMask_ ? NAMEBIT_MASKMODE : 0);
		if (g.IsClipEnable())
			bits |= NAMEBIT_USECLIP;
		if (pass.BlendMode == Graphics.BLEND_COLOR)
			bits |= NAMEBIT_BLEND;
		int alphaType = GetAlphaType(pass, alpha);
		if (pass.IsReplace)
		{
			if (alphaType == Image.ALPHATYPE_OPAQUE)
				bits |= NAMEBIT_OPAQUE;
			if (image != null && white && alpha >= SOLID && pass.Source >= 255 && pass.BlendMode == Graphics.BLEND_NONE)
				bits |= NAMEBIT_UNTICOLOR;
		}
		else if (pass.Operator == Graphics.OP_ADD)
			bits |= NAMEBIT_ADD | GetIndex(pass, pass.Target == 255);
		else
			bits |= NAMEBIT_SUB | GetIndex(pass, pass.Source >= 1);
		if (g.IsRenderGUIMode())
			return bits;
		return bits
			| alphaType switch
			{
				Image.ALPHATYPE_TRANSPARENT => NAMEBIT_TRANSPARENT,
				Image.ALPHATYPE_ALPHATEST => NAMEBIT_ALPHATEST,
				_ => 0,
			}
			| pass.Order switch
			{
				RenderPass.ORDER_OPAQUE => NAMEBIT_OPATRANS1,
				RenderPass.ORDER_TRANSPARENT => NAMEBIT_OPATRANS2,
				_ => 0,
			};
	}

	public static string GetName(int nameBits)
	{
		StringBuilder name = new("Zorva/");
		if (Has(NAMEBIT_GUI))
			name.Append("GUI/");
		if (Has(NAMEBIT_SETCLIP))
			name.Append(Has(NAMEBIT_MASKMODE) ? "Mask/" : "Clip/");
		if (Has(NAMEBIT_UNTICOLOR))
			name.Append("Unc/");
		if (Has(NAMEBIT_USECLIP))
			name.Append("Clipped");
		name.Append(Has(NAMEBIT_TEXTURE) ? "Texture" : "Shape");
		foreach ((int bit, string part) in NAMES)
		{
			if (Has(bit))
				name.Append(part);
		}
		return name.ToString();

		bool Has(int bit) => (nameBits & bit) != 0;
	}

	public static Shader ToShader(int nameBits)
	{
		string name = GetName(nameBits);
		if ((nameBits & NAMEBIT_SETCLIP) != 0)
			return new Shader(name, GetClipState((nameBits & NAMEBIT_MASKMODE) != 0), Shader.QUEUE_TRANSPARENT);
		DrawState state = new() { Blend = GetBlend(nameBits) };
		if ((nameBits & NAMEBIT_GUI) != 0)
			return new Shader(name, state, Shader.QUEUE_OPAQUE);
		bool transparent = (nameBits & NAMEBIT_TRANSPARENT) != 0;
		bool alphaTest = (nameBits & NAMEBIT_ALPHATEST) != 0;
		state = state with { DepthTest = DepthTest.LessOrEqual, DepthWrite = !transparent };
		if ((nameBits & NAMEBIT_OPATRANS1) != 0)
			state = state with { AlphaTest = AlphaTest.Above, AlphaLimit = SOLID };
		else if ((nameBits & NAMEBIT_OPATRANS2) != 0)
			state = state with { AlphaTest = AlphaTest.AtMost, AlphaLimit = SOLID };
		else if (alphaTest)
			state = state with { AlphaTest = AlphaTest.AtLeast, AlphaLimit = SEEN };
		return new Shader(
			name, state, transparent ? Shader.QUEUE_TRANSPARENT : alphaTest ? Shader.QUEUE_ALPHATEST : Shader.QUEUE_OPAQUE);
	}

	private static int GetAlphaType(in RenderPass pass, float alpha)
	{
		if (!pass.IsReplace)
			return Image.ALPHATYPE_TRANSPARENT;
		// What can't be seen mustn't hide anything by its depth either.
		if (alpha < SEEN)
			return Math.Max(pass.AlphaType, Image.ALPHATYPE_ALPHATEST);
		return alpha <= SOLID ? Image.ALPHATYPE_TRANSPARENT : pass.AlphaType;
	}

	private static int GetIndex(in RenderPass pass, bool sourceOnly) =>
		pass.Source + pass.Target == 255 ? NAMEBIT_INDEX0 : sourceOnly ? NAMEBIT_INDEX1 : NAMEBIT_INDEX2;

	private static DrawState GetClipState(bool mask) => new()
	{
		ColourWrite = false,
		AlphaTest = AlphaTest.AtLeast,
		AlphaLimit = SEEN,
		Stencil = StencilUse.Write,
		StencilValue = (byte)(mask ? 0 : 1),
	};

	private static Blend GetBlend(int nameBits)
	{
		if ((nameBits & NAMEBIT_OPAQUE) != 0)
			return Blend.Replace;
		if ((nameBits & (NAMEBIT_ADD | NAMEBIT_SUB)) == 0)
			return Blend.Normal;
		if ((nameBits & NAMEBIT_INDEX2) != 0)
			return FADE;
		bool alone = (nameBits & NAMEBIT_INDEX1) != 0;
		if ((nameBits & NAMEBIT_ADD) != 0)
			return alone ? Blend.Glow : Blend.Normal;
		return alone ? DARKEN : DARKEN_BY_ALPHA;
	}
}
