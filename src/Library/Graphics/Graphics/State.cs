/*
 * Undoes a whole group of pushes at once by comparing stack heights, not by saving the values
 * themselves. BeginState and EndState pair up and may nest, the innermost ending first.
 */
using System.Collections.Generic;

namespace zorva.vessa.ui;

public partial class Graphics
{
	private readonly Stack<StackState> stackState_ = new();

	/// <summary>How high each stack was.</summary>
	private readonly record struct StackState(
		int Clip, int Font, int RenderMode, int Matrix, int BlendMode, int ClipEnable, int Origin, int RenderQueue, int ImageClip,
		int Culling, int ImageExpand);

	/// <summary>Remembers how much was pushed; <see cref="EndState"/> pops what has been pushed since.</summary>
	public void BeginState() => stackState_.Push(new StackState(
		clipStack_.Count, FontCount, renderModeStack_.Count, localMatrixStack_.Count, blendModeStack_.Count,
		clipEnableStack_.Count, originStack_.Count, renderQueueStack_.Count, imageClipStack_.Count, cullingStack_.Count,
		imageExpandStack_.Count));

	public void EndState()
	{
		// Without a matching BeginState nothing is popped.
		if (!stackState_.TryPop(out StackState state))
			return;
		// From a remembered 2 and a present 5, three pops lead back to 2. Entries popped below the
		// remembered height don't return.
		while (clipStack_.Count > state.Clip)
			PopClip();
		while (FontCount > state.Font)
			PopFont();
		while (renderModeStack_.Count > state.RenderMode)
			PopRenderMode();
		while (localMatrixStack_.Count > state.Matrix)
			PopMatrix();
		// A mode changed by SetBlendMode without a push stays, since only a pop restores the
		// earlier one.
		while (blendModeStack_.Count > state.BlendMode)
			PopBlendMode();
		while (clipEnableStack_.Count > state.ClipEnable)
			PopClipEnable();
		while (originStack_.Count > state.Origin)
			PopOrigin();
		while (renderQueueStack_.Count > state.RenderQueue)
			PopRenderQueue();
		while (imageClipStack_.Count > state.ImageClip)
			PopImageClip();
		while (cullingStack_.Count > state.Culling)
			PopCulling();
		while (imageExpandStack_.Count > state.ImageExpand)
			PopImageExpand();
	}
}
