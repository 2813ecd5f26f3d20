using System.Collections.Generic;
using System.Linq;
using data;
using game;
using ui;
using zorva.framework.world.script;
using zorva.vessa.type;
using zorva.vessa.util;
using TaskId = zorva.vessa.ui.Id;

namespace Tests.Visitors;

/// <summary>Notes what the guests of a camp do, and who stands about.</summary>
internal sealed class Diary(BusyCamp camp)
{
	/// <summary>Nobody does anything meanwhile.</summary>
	private static readonly int[] PAUSES =
	[
		WorldTaskController.ID_WAIT.Value, HumanTask.ID_IDLE.Value, HumanTask.ID_GROUP_WAIT.Value, HumanTask.ID_GROUP_REACH_OFF.Value,
		HumanTask.ID_SYUUGOU.Value,
	];

	private readonly Dictionary<Human, (Task? Task, PointF Place, int Pause)> last_ = [];

	public HashSet<TaskId> Tasks { get; } = [];

	/// <summary>What they did on the grass, by the names of the table.</summary>
	public HashSet<string> Pastimes { get; } = [];

	/// <summary>The facilities that were used.</summary>
	public HashSet<int> Facilities { get; } = [];

	/// <summary>Who of which party didn't do anything for an hour, and neither did the others.</summary>
	public List<string> Idlers { get; } = [];

	/// <summary>Who was suddenly elsewhere while his party struck its tent.</summary>
	public List<string> Jumpers { get; } = [];

	public void Step()
	{
		camp.Step();
		foreach (Human human in camp.Visitors)
			if (human.type_ == Human.TYPE_CUSTOMER)
				Note(human);
		foreach (HumanGroup group in camp.Map.HumanGroupList)
			if (group.Owner is { type_: Human.TYPE_CUSTOMER } owner && !group.IsChild() && group.GetAllHuman().Min(GetPause) == BusyCamp.HOUR)
				Idlers.Add($"{AppData.GetGameCalendar()} {owner.Id} at {owner.GetLocation()} in state {owner.state_}: {owner.Tasks.First}");
	}

	/// <summary>For how many steps somebody has stood about.</summary>
	private int GetPause(Human human) => last_.TryGetValue(human, out var last) ? last.Pause : 0;

	private void Note(Human human)
	{
		Task? task = human.Tasks.First;
		var last = last_.GetValueOrDefault(human);
		if (task != null && task != last.Task)
			Begin(human, task);
		if (task?.Id == HumanTask.ID_TENT_REMOVE && (human.Position - last.Place).Length > human.GetMoveSpeed())
			Jumpers.Add($"{AppData.GetGameCalendar()} {human.Id} from {last.Place} to {human.Position}");
		bool isIdle = (task == null || PAUSES.Contains(task.Id.Value)) && human.state_ == Human.STATE_NORMAL && human.Position == last.Place;
		last_[human] = (task, human.Position, isIdle ? last.Pause + 1 : 0);
	}

	private void Begin(Human human, Task task)
	{
		Tasks.Add(task.Id);
		if ((task.Id == HumanTask.ID_STAY || task.Id == HumanTask.ID_SYOKUZI_KAU) && human.Visit != null)
			Facilities.Add(human.Visit.ModelId);
		else if (task.I is [_, _, var anime] && task.Id != HumanTask.ID_FUKIDASHI && VisitAnimeData.Find(anime) is { } row)
			Pastimes.Add(row.name_);
	}
}
