using System.Collections.Generic;
using System.Linq;
using data;
using game;
using map;
using zorva.vessa.util;
using TaskId = zorva.vessa.ui.Id;

namespace Tests.Camp;

/// <summary>Counts what visitors begin to do. Whoever keeps it tells it of all of them in each step.</summary>
internal sealed class Doings
{
	private readonly Dictionary<Visitor, (Task? Task, VisitAnimeData? Pastime)> last_ = [];

	/// <summary>Those that take no time are only there, with 0.</summary>
	public Dictionary<TaskId, int> Tasks { get; } = [];

	/// <summary>What they did on the grass and at facilities, by the table of that.</summary>
	public Dictionary<VisitAnimeData, int> Pastimes { get; } = [];

	/// <summary>What they found, each once for the whole group.</summary>
	public Dictionary<ItemData, int> Finds { get; } = [];

	/// <returns>Has he just begun something?</returns>
	public bool Note(Visitor visitor)
	{
		Task? task = visitor.Tasks.First;
		(Task? before, VisitAnimeData? pastimeBefore) = last_.GetValueOrDefault(visitor);
		bool isNew = task != null && task != before;
		VisitAnimeData? pastime = GetPastime(visitor, task);
		if (isNew)
		{
			Count(Tasks, task!.Id);
			for (Task? queued = task; queued != null; queued = queued.Next)
				foreach (Task part in queued.Childs.Prepend(queued))
					Tasks.TryAdd(part.Id, 0);
		}
		if (pastime != null && (isNew || pastime != pastimeBefore))
			Count(Pastimes, pastime);
		if (isNew && task!.Id == HumanTask.ID_SYUUKAKU_ITEM && (visitor as Human)?.SyuukakuItem is { } find)
			Count(Finds, find.data_);
		last_[visitor] = (task, pastime);
		return isNew;
	}

	/// <summary>Forgets those who have left.</summary>
	public void Forget()
	{
		foreach (Visitor visitor in last_.Keys)
			if (visitor.IsDisposed)
				last_.Remove(visitor);
	}

	/// <summary>Only some tasks name it themselves. Others go on with what the visitor has set out for.</summary>
	private static VisitAnimeData? GetPastime(Visitor visitor, Task? task) =>
		task == null || task.Id == HumanTask.ID_FUKIDASHI || task.Id.Type != typeof(HumanTask).FullName ? null
		: task.I is [_, _, var row] ? VisitAnimeData.Find(row)
		: task.Id == HumanTask.ID_SYUUKAKU_ITEM ? (visitor as Human)?.SyuukakuItem?.data_.VisitAmine
		: task.Id == HumanTask.ID_STAY || task.Id == HumanTask.ID_SYOKUZI_KAU || task.Id == HumanTask.ID_SYOKUZI_TSUKURU
			|| task.Id == HumanTask.ID_SYOKUZI_TABERU || task.Id == HumanTask.ID_TAKIBI_RANDOM ? visitor.VisitAnime
		: visitor is Human { type_: Human.TYPE_CUSTOMER } guest ? GetPastime(guest, task) : null;

	/// <summary>Where neither says so: what the ground is good for, and rather what he has something for.</summary>
	private static VisitAnimeData? GetPastime(Human guest, Task task)
	{
		MapChip cell = guest.map_.GetMapChip((int)guest.Position.X, (int)guest.Position.Y);
		return (cell.Model?.visitAnime_ ?? []).SelectMany(static ids => ids).Select(VisitAnimeData.Find)
			.Where(row => row?.GetHumanTaskId().Value == task.Id.Value && MapChip.IsPossible(row, guest.GetCharacter(), 1)
				&& (!row.Check(VisitAnimeData.FLAG_SYUUI_MIZU) || cell.GetTsuriMapChip2() != cell))
			.MaxBy(static row => row!.flag_);
	}

	private static void Count<T>(Dictionary<T, int> counts, T what)
		where T : notnull => counts[what] = counts.GetValueOrDefault(what) + 1;
}
