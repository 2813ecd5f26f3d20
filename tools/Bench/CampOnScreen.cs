using Host;
using Tests.Camp;

namespace Bench;

/// <summary>Drawing a frame of a large camp while the view moves, with all that the driver does for it.</summary>
internal sealed class CampOnScreen : LargeCamp
{
	public override string Name => "camp-on-screen";
	public override double Limit => 0.5;

	protected override double Measure(CampMap map)
	{
		using CampView view = new(map);
		int step = 0;
		return Timing.Least(clock =>
		{
			view.Corner = (step++ - 640, 400);
			clock.Start();
			view.Draw();
			Machine.Current.Drawing.Read(new PixelRect(0, 0, 1, 1));
			clock.Stop();
		}) / FRAME;
	}
}
