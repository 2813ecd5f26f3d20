/*
 * Names the factors that Blend combines; a default Blend has four Zeros.
 */
namespace Host;

public enum BlendFactor
{
	Zero,
	One,
	SourceAlpha,
	OneMinusSourceAlpha,
}
