using System;

namespace zorva.vessa.graphics;

// Inside, depths are counted as z from the front to the back.
public sealed partial class MeshManager
{
	/// <summary>Where depth 0 lies.</summary>
	private const int DEPTH_MIDDLE = 750_000;
	private const float DEPTH_START = 1_498_976;

	/// <summary>How much nearer than the last each primitive lies.</summary>
	private readonly float DEPTH_STEP;

	/// <summary>Size of 1 in the depth that the corners of a primitive have of their own.</summary>
	private readonly float DEPTH_SCALE;

	private float frontDepth_;

	/// <summary>The z of the last primitive.</summary>
	public float CurrentDepth { get; private set; }

	/// <summary>What lies in a higher layer covers all lower ones, whatever its depth.</summary>
	public int CurrentDepthLayer { get; set; }

	/// <param name="depth">A larger one is nearer.</param>
	/// <param name="back">Count from the farthest depth instead of the middle.</param>
	public void SetDepth(int depth, bool back = false)
	{
		frontDepth_ = Math.Min(frontDepth_, CurrentDepth);
		CurrentDepth = DEPTH_MIDDLE - (back ? depth + GetDepthBack() : depth);
	}

	/// <summary>Goes on in front of everything that was drawn so far.</summary>
	public void SetDepthFront() => CurrentDepth = Math.Min(frontDepth_, CurrentDepth);

	public int GetDepthBack() => -DEPTH_MIDDLE;

	private void ResetDepth()
	{
		frontDepth_ = CurrentDepth = DEPTH_START;
		CurrentDepthLayer = 0;
	}
}
