namespace zorva.vessa.util;

/// <summary>Measures what frames spend their time on.</summary>
public static class Profiler
{
	public static void FrameUpdate()
	{
	}

	public static bool BeginSample(string name) => false;

	public static void EndSample()
	{
	}
}
