using System.Numerics;

namespace zorva.vessa.graphics;

/// <summary>Records what is drawn in a paint, and draws it in the order of queues and depths.</summary>
public sealed class MeshManager
{
	/// <summary>Starts from nothing.</summary>
	public void BeginMesh()
	{
	}

	/// <summary>Ends the recording. It may be drawn from now on, any number of times.</summary>
	public void EndMesh()
	{
	}

	/// <summary>Ends a recording that was added to.</summary>
	public void EndAlterRender() => EndMesh();

	/// <summary>Draws the recording into the machine's present target.</summary>
	/// <param name="transform">Moves it, in pixels of the target; a larger z lies farther back.</param>
	public void RenderMesh(in Matrix4x4 transform)
	{
	}

	/// <summary>Has an image been disposed that the recording needs?</summary>
	public bool CheckBrokenMesh() => false;

	public void Clear()
	{
	}
}
