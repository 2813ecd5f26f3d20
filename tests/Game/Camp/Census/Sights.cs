using System.Collections.Generic;
using System.Linq;
using data;
using form;
using map;
using map.effect;
using ui;
using zorva.framework.component;
using zorva.framework.world.objects;
using TaskId = zorva.vessa.ui.Id;

namespace Tests.Camp;

/// <summary>Counts what the player is shown on the maps and told, and what neighbours do for each other there.</summary>
internal sealed class Sights
{
	/// <summary>What is being shown, so that it counts once.</summary>
	private HashSet<object> shown_ = [];

	/// <summary>By the numbers of the words.</summary>
	public Dictionary<int, int> Balloons { get; } = [];

	/// <summary>What flies over the camp and the shop.</summary>
	public Dictionary<Popup.Types, int> Effects { get; } = [];

	/// <summary>The notices at the lower edge, by their kinds.</summary>
	public Dictionary<int, int> Popups { get; } = [];
	public Dictionary<TaskId, int> Windows { get; } = [];

	/// <summary>What neighbours add, by its kind. Each facility counts each month.</summary>
	public Dictionary<int, int> Bonuses { get; } = [];

	private static AppData Hub => AppData.GetInstance();

	public void NoteWindow(SubForm window) => Count(Windows, window.type_);

	/// <summary>Comes several times a second.</summary>
	public void Look()
	{
		HashSet<object> before = shown_;
		shown_ = [];
		foreach (WorldComponent world in (WorldComponent[])[Hub.world_, Hub.worldShop_])
		{
			foreach (BalloonObject balloon in world.GetObjects<BalloonObject>())
				Note(Balloons, balloon, balloon.balloonId_);
			foreach (Popup popup in world.GetObjects<Popup>())
				Note(Effects, popup, popup.Type);
		}
		foreach (ZvPopupMessageComponent.Message message in ZvPopupMessageComponent.messages_)
			Note(Popups, message, message.Id);

		void Note<T>(Dictionary<T, int> counts, object shown, T kind)
			where T : notnull
		{
			if (shown_.Add(shown) && !before.Contains(shown))
				Count(counts, kind);
		}
	}

	/// <summary>Comes once a month.</summary>
	public void CountBonuses()
	{
		foreach (Building facility in Hub.map_.buildings_.Concat(Hub.mapShop_.buildings_))
			foreach (int kind in CombinationData.data.OfType<CombinationData>().Select(static row => row.bonusType_).Distinct())
				if (facility.GetCombinationBonus(kind) != 0)
					Count(Bonuses, kind);
	}

	private static void Count<T>(Dictionary<T, int> counts, T what)
		where T : notnull => counts[what] = counts.GetValueOrDefault(what) + 1;
}
