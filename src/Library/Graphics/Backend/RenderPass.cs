using zorva.vessa.ui;

namespace zorva.vessa.graphics;

/// <summary>One of the draws that make up a primitive: some render modes need two.</summary>
/// <param name="Operator">One of <see cref="Graphics"/>'s <c>OP_*</c>.</param>
/// <param name="Source">How much of what is drawn counts, of 255.</param>
/// <param name="Target">How much of what stands there remains, of 255.</param>
/// <param name="ColorRatio">Darkens the colour, of 255.</param>
/// <param name="AlphaRatio">Thins the alpha, of 255.</param>
/// <param name="BlendMode">One of <see cref="Graphics"/>'s <c>BLEND_*</c>.</param>
/// <param name="AlphaType">One of <see cref="Image"/>'s <c>ALPHATYPE_*</c>, or -1 without an image.</param>
/// <param name="Order">Which pixels of an image that has opaque ones and others: one of <c>ORDER_*</c>.</param>
public readonly record struct RenderPass(
	int Operator, int Source, int Target, int ColorRatio, int AlphaRatio, int BlendMode, int AlphaType, int Order)
{
	public const int ORDER_ALL = -1;
	public const int ORDER_OPAQUE = 1;
	public const int ORDER_TRANSPARENT = 2;

	public bool IsReplace => Operator is not (Graphics.OP_ADD or Graphics.OP_SUB);
}
