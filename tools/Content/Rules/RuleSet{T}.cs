using System;
using System.Collections.Generic;
using System.Linq;
using zorva.framework.data;

namespace Content.Rules;

/// <summary>The rules of one table, a line each. They are written as what a row has to do or to be.</summary>
/// <typeparam name="T">The class of its rows.</typeparam>
internal abstract class RuleSet<T> : RuleSet
	where T : BaseData<T>, new()
{
	private readonly List<Func<IEnumerable<Fault>>> rules_ = [];

	protected static IEnumerable<T> Rows => BaseData<T>.data.Where(row => row != null);

	/// <summary>A table without rows has no rules: the tests of other tables have none of them.</summary>
	public sealed override IEnumerable<Fault> FindFaults() => Rows.Any() ? rules_.SelectMany(rule => rule()) : [];

	protected void Each(string duty, Predicate<T> fulfils) => Each(row => Fulfils(row, fulfils) ? null : duty);

	/// <param name="which">The rows that it is about.</param>
	protected void Each(Predicate<T> which, string duty, Predicate<T> fulfils) => Each(duty, row => !which(row) || fulfils(row));

	/// <param name="findFault">Null for a row without.</param>
	protected void Each(Func<T, string?> findFault) =>
		rules_.Add(() => Rows.Select(row => new Fault(typeof(T), row, findFault(row)!)).Where(fault => fault.Reason != null));

	/// <summary>For rows that only others bring into the game.</summary>
	/// <param name="findIds">The ids of those that are.</param>
	protected void Among(string duty, Func<IEnumerable<int>> findIds) => rules_.Add(() =>
	{
		HashSet<int> ids = [.. findIds()];
		return Rows.Where(row => !ids.Contains(row.id_)).Select(row => new Fault(typeof(T), row, duty));
	});

	/// <summary>For rows that lead on to others: no way may come back to where it was.</summary>
	protected void Ends(string fault, Func<T, IEnumerable<T?>> getNext) => Each(fault, row => !LeadsBack(row, getNext, [row]));

	protected void Some(string duty, Predicate<T> fulfils) =>
		rules_.Add(() => Rows.Any(row => Fulfils(row, fulfils)) ? [] : [new Fault(typeof(T), null, "a row " + duty)]);

	/// <param name="way">What led there.</param>
	private static bool LeadsBack(T row, Func<T, IEnumerable<T?>> getNext, HashSet<T> way)
	{
		foreach (T next in getNext(row).OfType<T>())
		{
			if (!way.Add(next) || LeadsBack(next, getNext, way))
				return true;
			way.Remove(next);
		}
		return false;
	}

	/// <summary>A row of which a rule makes no sense doesn't fulfil it.</summary>
	private static bool Fulfils(T row, Predicate<T> rule)
	{
		try
		{
			return rule(row);
		}
		catch (Exception error) when (error is NullReferenceException or IndexOutOfRangeException or ArgumentException)
		{
			return false;
		}
	}
}
