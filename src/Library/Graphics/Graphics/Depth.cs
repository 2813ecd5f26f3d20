using System.Collections.Generic;

namespace zorva.vessa.ui;

// What lies in front of what, in recorded drawing: a larger depth is nearer. On the screen outside of a pass, what is drawn
// later covers what was drawn before.
public partial class Graphics
{
	private readonly Stack<float> depthOffsetStack_ = new();
	private readonly Stack<int> renderQueueStack_ = new();
	private float depthOffset_;
	private float depthScale_ = 100;
	private float setDepthValue_;
	private int renderQueue_;

	/// <summary>The depth of what is drawn next, above the depth offset. Steps of 0.01 are told apart.</summary>
	public void SetDepth(float d)
	{
		ApplyDepth(d);
		setDepthValue_ = d;
	}

	public float GetDepth() => setDepthValue_;

	public void SetDepthOffset(float o)
	{
		depthOffset_ = o;
		SetDepth(0);
	}

	public float GetDepthOffset() => depthOffset_;

	public void PushDepthOffset() => depthOffsetStack_.Push(depthOffset_);

	/// <param name="o">Added to the present offset.</param>
	public void PushDepthOffset(float o)
	{
		PushDepthOffset();
		depthOffset_ += o;
		ApplyDepth(0);
	}

	/// <summary>The present depth stays as it is until it is set again.</summary>
	public void PopDepthOffset()
	{
		if (depthOffsetStack_.TryPop(out float offset))
			depthOffset_ = offset;
	}

	/// <param name="s">Depth steps in 1; 100 at first. Counts from the next depth on.</param>
	public void SetDepthScale(float s) => depthScale_ = s;

	/// <summary>Precision of the depth buffer.</summary>
	public int GetDepthBits() => 24;

	/// <summary>Nothing happens: the depth buffer is spread over what is drawn, wherever that lies.</summary>
	public void SetCameraDepth(int d)
	{
	}

	/// <summary>In recorded drawing, a higher queue is drawn after a lower one.</summary>
	public void SetRenderQueue(int q) => renderQueue_ = q;

	public int GetRenderQueue() => renderQueue_;

	public void PushRenderQueue() => renderQueueStack_.Push(renderQueue_);

	public void PushRenderQueue(int q)
	{
		PushRenderQueue();
		renderQueue_ = q;
	}

	public void PopRenderQueue()
	{
		if (renderQueueStack_.TryPop(out int queue))
			renderQueue_ = queue;
	}

	private void ApplyDepth(float d) => GetMeshManager().SetDepth((int)((depthOffset_ + d) * depthScale_));
}
