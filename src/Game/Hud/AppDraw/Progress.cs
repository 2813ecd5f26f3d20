using data;
using main;
using zorva.vessa.ui;

namespace ui;

// Gauges that fill until something is done. Their points are the middle of their upper edge.
public static partial class AppDraw
{
	// The colours of their fill.
	private const int STRENGTHENING_FILL = 2;
	private const int TIME_FILL = 3;

	public static void DrawResearchGauge(Graphics g, float x, float y, KenkyuuData research) =>
		DrawGauge00(g, x, y, research.GetKenkyuuTimeLimit() - research.time_, research.GetKenkyuuTimeLimit(), TIME_FILL);

	/// <summary>All facilities of a model are strengthened at once.</summary>
	public static void DrawStrengtheningGauge(Graphics g, float x, float y, ChipModel model) =>
		DrawGauge00(g, x, y, model.GetKyoukaTimeLimit() - model.time_, model.GetKyoukaTimeLimit(), STRENGTHENING_FILL);

	/// <summary>The shop moves to another town at the end of the day.</summary>
	public static void DrawMoveGauge(Graphics g, float x, float y)
	{
		GameCalender now = AppData.GetGameCalendar();
		DrawGauge00(g, x, y, now.Hour * 60 + now.Minute, 24 * 60, TIME_FILL);
	}
}
