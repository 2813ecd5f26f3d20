namespace zorva.framework.map.data;

/// <summary>What is asked of a model in joining.</summary>
public enum MergeVerifyType
{
	/// <summary>Does it take a frame?</summary>
	Target = 0,

	/// <summary>Is it a neighbour to join?</summary>
	Around = 1,
}
