namespace Paint;

internal enum Arms
{
	Down,
	Swing,
	OtherSwing,

	/// <summary>Both hold something ahead.</summary>
	Carry,

	/// <summary>One holds something ahead.</summary>
	Reach,

	/// <summary>One is at the mouth.</summary>
	Face,
	Wave,

	/// <summary>Both are up.</summary>
	Raise,
}
