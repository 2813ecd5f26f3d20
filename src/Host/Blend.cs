namespace Host;

/// <summary>How a drawn pixel meets the one that stands there. Colour and alpha have factors of their own.</summary>
public readonly record struct Blend(
	BlendFactor Source, BlendFactor Target,
	BlendFactor SourceAlpha, BlendFactor TargetAlpha,
	BlendEquation Equation = BlendEquation.Add)
{
	public static readonly Blend Replace = new(BlendFactor.One, BlendFactor.Zero, BlendFactor.One, BlendFactor.Zero);
	public static readonly Blend Normal = new(
		BlendFactor.SourceAlpha, BlendFactor.OneMinusSourceAlpha, BlendFactor.One, BlendFactor.OneMinusSourceAlpha);
	public static readonly Blend Glow = new(
		BlendFactor.SourceAlpha, BlendFactor.One, BlendFactor.SourceAlpha, BlendFactor.One);
}
