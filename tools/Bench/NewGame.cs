using ui;

namespace Bench;

/// <summary>A new game with its land, its facilities and their neighbours, against the second for which the player may wait.</summary>
internal sealed class NewGame : IMeasurement
{
	private const double MILLISECONDS = 1000;

	public string Name => "new-game";
	public double Limit => 1;

	public double Measure()
	{
		GameInMemory.Start();
		return Timing.Least(static clock =>
		{
			clock.Start();
			AppData.GetInstance().NewGame(0, ["Bench"]);
			clock.Stop();
		}) / MILLISECONDS;
	}
}
