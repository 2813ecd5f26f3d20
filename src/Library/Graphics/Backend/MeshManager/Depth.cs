using System;

namespace zorva.vessa.graphics;

// Inside, depths are counted as z: 0 is depth 0, and a smaller one is nearer.
public sealed partial class MeshManager
{
	private const int DEPTH_BACK = -750_000;
	private const double DEPTH_START = 748_976;

	/// <summary>How much nearer than the last each primitive lies.</summary>
	private readonly double DEPTH_STEP;

	/// <summary>Size of 1 in the depth that the corners of a primitive have of their own.</summary>
	private readonly float DEPTH_SCALE;

	private double frontDepth_;

	/// <summary>Was the depth set for a primitive that hasn't come yet?</summary>
	private bool isDepthSet_;

	/// <summary>The z of the last primitive. Floats would lose the steps at the back.</summary>
	public double CurrentDepth { get; private set; }

	/// <summary>What lies in a higher layer covers all lower ones, whatever its depth.</summary>
	public int CurrentDepthLayer { get; set; }

	/// <param name="depth">A larger one is nearer.</param>
	/// <param name="back">Count from the farthest depth instead of the middle.</param>
	public void SetDepth(int depth, bool back = false)
	{
		frontDepth_ = Math.Min(frontDepth_, CurrentDepth);
		CurrentDepth = -(back ? depth + DEPTH_BACK : depth);
		isDepthSet_ = true;
	}

	/// <summary>Goes on in front of everything that was drawn so far.</summary>
	public void SetDepthFront() => CurrentDepth = Math.Min(frontDepth_, CurrentDepth);

	private void ResetDepth()
	{
		frontDepth_ = DEPTH_START;
		if (!isDepthSet_)
			CurrentDepth = DEPTH_START;
	}
}
