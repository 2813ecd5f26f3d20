using System;

namespace game;

// Whether it can be seen, and what it wears.
public partial class Human
{
	public new bool Visible() => throw new NotImplementedException();

	/// <summary>Chooses a hat and a bag among those of its character.</summary>
	public void UpdateBoushiKaban() => throw new NotImplementedException();

	/// <summary>Chooses a hat, for somebody whom the camp has found.</summary>
	public void UpdateBoushi() => throw new NotImplementedException();
}
