namespace zorva.vessa.util;

public static partial class Profiler
{
	/// <summary>What the frames of a second spent on one sample.</summary>
	/// <param name="Name">The sample's.</param>
	/// <param name="Rank">How many samples it stands in.</param>
	/// <param name="Count">Calls a frame.</param>
	/// <param name="Time">Milliseconds a frame.</param>
	public sealed record Row(string Name, int Rank, int Count, double Time)
	{
		public string Label { get; } = $"{new string('　', Rank)}{Name} ({Count})";

		public string TimeText { get; } = Time.ToString(3, 2) + " ms ";
	}
}
