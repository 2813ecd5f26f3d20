using System.Collections.Generic;
using System.Linq;
using data;
using game;
using ui;
using Tests.Camp;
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

	private readonly Doings doings_ = new();
	private readonly Waits waits_ = new();
	private readonly Dictionary<Human, (PointF Place, int Pause)> last_ = [];

	public IReadOnlyCollection<TaskId> Tasks => doings_.Tasks.Keys;

	/// <summary>What they did on the grass and elsewhere.</summary>
	public IReadOnlyCollection<VisitAnimeData> Pastimes => doings_.Pastimes.Keys;

	/// <summary>The facilities that were used.</summary>
	public HashSet<int> Facilities { get; } = [];

	/// <summary>Whose party didn't do anything for an hour.</summary>
	public List<string> Idlers { get; } = [];

	/// <summary>Who waited for two hours for others of his party.</summary>
	public List<string> Waiters { get; } = [];

	/// <summary>Who was suddenly elsewhere while his party struck its tent.</summary>
	public List<string> Jumpers { get; } = [];

	public void Step()
	{
		camp.Step();
		foreach (Human human in camp.Visitors)
			if (human.type_ == Human.TYPE_CUSTOMER)
				Note(human);
		foreach (HumanGroup group in camp.Map.HumanGroupList)
			if (group.Owner is { type_: Human.TYPE_CUSTOMER } && !group.IsChild())
				FindIdlers(group.GetAllHuman());
	}

	private void FindIdlers(List<Human> party)
	{
		if (party.Min(GetPause) == BusyCamp.HOUR)
			Idlers.Add(Describe(party[0]));
	}

	private static string Describe(Human human) =>
		$"{AppData.GetGameCalendar()} {human.Id} at {human.GetLocation()} in state {human.state_}: {human.Tasks.First}";

	/// <summary>For how many steps somebody has stood about.</summary>
	private int GetPause(Human human) => last_.TryGetValue(human, out var last) ? last.Pause : 0;

	private void Note(Human human)
	{
		if (waits_.Note(human) == 2 * BusyCamp.HOUR)
			Waiters.Add(Describe(human));
		Task? task = human.Tasks.First;
		var last = last_.GetValueOrDefault(human);
		if (doings_.Note(human) && (task!.Id == HumanTask.ID_STAY || task.Id == HumanTask.ID_SYOKUZI_KAU) && human.Visit != null)
			Facilities.Add(human.Visit.ModelId);
		if (task?.Id == HumanTask.ID_TENT_REMOVE && (human.Position - last.Place).Length > human.GetMoveSpeed())
			Jumpers.Add($"{AppData.GetGameCalendar()} {human.Id} from {last.Place} to {human.Position}");
		bool isIdle = (task == null || PAUSES.Contains(task.Id.Value)) && human.state_ == Human.STATE_NORMAL && human.Position == last.Place;
		last_[human] = (human.Position, isIdle ? last.Pause + 1 : 0);
	}
}
