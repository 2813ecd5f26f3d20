using java.io;
using Tests.Camp;

namespace Bench;

/// <summary>The record of a large camp, which the main thread makes before another one saves it.</summary>
internal sealed class CampSnapshot : LargeCamp
{
	public override string Name => "camp-snapshot";
	public override double Limit => 1;

	protected override double Measure(CampMap map) => Timing.Least(clock =>
	{
		clock.Start();
		map.SerializeLocal(new ByteArrayOutputStream());
		clock.Stop();
	}) / FRAME;
}
