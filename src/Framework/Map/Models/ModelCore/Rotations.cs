using System;
using zorva.vessa.type;

namespace zorva.framework.map.data;

/// <summary>The directions that a model's frames face.</summary>
public partial class ModelCore
{
	/// <summary>-1 when it doesn't turn.</summary>
	public int GetRotation(int frame) => throw new NotImplementedException();

	/// <summary>The direction in which its size and structure are given; -1 when it doesn't turn.</summary>
	public int GetRotationBase() => throw new NotImplementedException();

	/// <summary>How many directions it can face.</summary>
	public int GetRotationNum() => throw new NotImplementedException();

	public bool CheckRotate() => GetRotationNum() > 1;

	/// <summary>The first frame that faces a direction, or -1.</summary>
	public int GetRotationFrame(int dir) => rotation_?.Frames[dir] ?? -1;

	/// <summary>Is a direction shown by frames that are turned round?</summary>
	public bool GetRotationFlip(int dir) => GetRotationFrame(dir) > 999;

	/// <summary>Its size in cells as a frame shows it.</summary>
	public Size GetSize(int frame) => throw new NotImplementedException();
}
