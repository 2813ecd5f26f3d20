/*
 * Checks that events have something to start them, that none comes back to itself through the
 * events its script runs, and that those about ranks fit their rank.
 */
using System.Linq;
using data;
using ui.formula;

namespace Content.Rules;

/// <summary>The story.</summary>
internal sealed class EventRules : RuleSet<EventData>
{
	public EventRules()
	{
		Among("needs conditions, or a script that runs it", static () => Scripts.FindCalled(CustomFormula.EVENT)
			.Concat(NamedRows.FindIds(typeof(EventData))).Concat(Rows.Where(row => !row.termsScript_.IsEmpty).Select(row => row.id_)));
		// In a call the word comes first and the id of the event second.
		Ends("runs itself again", row => Scripts.GetCalls(row.execsScript_)
			.Where(call => call[0] == CustomFormula.EVENT).Select(call => EventData.Find(call[1])));
		Each(row => EventData.FAN_EVENT.Contains(row.id_), "needs its number of fans", row => !row.termsScript_.IsEmpty);
		Each(
			IsRank, "has more than one sum of money and one thing, for which the window has no room",
			row => CountCalls(row, CustomFormula.MONEY) <= 1 && CountCalls(row, CustomFormula.MAPCHIP) <= 1);
		// The first use of the word in the conditions has to name the event's own rank: two ids
		// after ID_NINNKI_FF that is 3. ID_NINNKI_FF itself is let off.
		Each(
			row => IsRank(row) && row.id_ != EventData.ID_NINNKI_FF, "has to wait for its rank and to announce it",
			row => CountCalls(row, CustomFormula.NINNKI_KAKUDUKE) == 1
				&& row.termsScript_.GetProperties(CustomFormula.NINNKI_KAKUDUKE) is [[_, var rank, ..], ..] && rank == GetRank(row));
	}

	/// <summary>The rank that an event is about, if it is one of those.</summary>
	private static int GetRank(EventData row) => row.id_ - EventData.ID_NINNKI_FF + 1;

	/// <summary>
	/// Ids below ID_NINNKI_FF give 0 or less and so are no ranks.
	/// </summary>
	private static bool IsRank(EventData row) => GetRank(row) is >= 1 and <= SuuchiTableData.MAX_RANK;

	private static int CountCalls(EventData row, int word) => row.execsScript_.GetProperties(word)?.Length ?? 0;
}
