using System;
using data;
using zorva.vessa.type;
using TaskId = zorva.vessa.ui.Id;

namespace game;

// The group sets out.
public partial class Human
{
	/// <summary>The group walks to a point.</summary>
	/// <param name="state">In which it arrives; -1 for the same.</param>
	/// <param name="dir">Where it looks then; -1 for anywhere.</param>
	public void TaskAddRoute(Point pos, int state, int dir) => throw new NotImplementedException();

	/// <summary>The group walks to a point and does something there.</summary>
	/// <param name="taskId">What it does.</param>
	/// <param name="anime">How that looks, or null.</param>
	/// <param name="group_wait">Do they wait until all have come?</param>
	/// <param name="pre_idle_time">Frames before they begin; -1 for none.</param>
	/// <param name="post_idle_time">Frames after it; -1 for none.</param>
	/// <param name="dir">Where they look; -1 for anywhere.</param>
	public void TaskAddRoute(
		Point pos, TaskId taskId, VisitAnimeData anime, bool group_wait, int pre_idle_time, int post_idle_time, int dir) =>
		throw new NotImplementedException();
}
