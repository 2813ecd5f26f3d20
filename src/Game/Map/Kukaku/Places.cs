using System;
using zorva.vessa.type;

namespace game;

// Points of it on the screen.
public partial class Kukaku
{
	/// <summary>Its middle.</summary>
	public Point GetCenter() => throw new NotImplementedException();

	/// <summary>Where labels are shown: over its middle, or over its lodging.</summary>
	public Point GetCenterPoint() => throw new NotImplementedException();

	/// <summary>Its middle cell on the ground.</summary>
	public Point GetKukakuCenterPoint() => throw new NotImplementedException();

	public Point GetDepthCenterPoint() => GetKukakuCenterPoint();

	/// <summary>Does no road lead to it?</summary>
	public bool IsMichiganai() => throw new NotImplementedException();

	/// <summary>Shows what it gets from its surroundings.</summary>
	public void BuildEffect() => throw new NotImplementedException();
}
