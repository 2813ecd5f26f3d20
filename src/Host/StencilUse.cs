namespace Host;

public enum StencilUse
{
	None,

	/// <summary>Draw only where the stencil is not 0.</summary>
	Inside,

	/// <summary>Set the stencil to <see cref="DrawState.StencilValue"/> wherever a pixel passes the other tests.</summary>
	Write,
}
