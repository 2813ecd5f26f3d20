namespace Bench;

/// <summary>The time of something, as a ratio against a reference that is measured in the same run.</summary>
internal interface IMeasurement
{
	string Name { get; }

	/// <summary>The highest ratio that is fast enough.</summary>
	double Limit { get; }
	double Measure();
}
