namespace zorva.vessa.ui;

/// <summary>Keys and wheel as the machine has them.</summary>
public static class KInput
{
	/// <summary>Once a frame, before anything looks at them.</summary>
	public static void Update()
	{
	}
}
