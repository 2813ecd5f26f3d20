namespace Host;

public enum BlendEquation
{
	Add,

	/// <summary>What stands there, less what is drawn.</summary>
	ReverseSubtract,
}
