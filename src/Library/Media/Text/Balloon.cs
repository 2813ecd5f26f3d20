using System.Numerics;

namespace zorva.vessa.ui;

/// <summary>A speech balloon.</summary>
public class Balloon
{
	/// <summary>Enlarges it for the image that it lies on.</summary>
	internal float scale2_ = 1;

	/// <summary>Draws it with the tip of its tail at a point.</summary>
	/// <param name="matrix">Where the masks lie.</param>
	public void Draw(Graphics g, float x, float y, in Matrix4x4 matrix)
	{
	}

	/// <summary>Keeps it off a rectangle.</summary>
	public void AddMask(int x, int y, int width, int height)
	{
	}
}
