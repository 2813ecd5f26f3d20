using System.Collections.Generic;
using System.Linq;
using zorva.framework.data;

namespace Content.Rules;

/// <summary>Where most rows have a name, all need one: players read it, or scripts know the row by it.</summary>
internal sealed class NameRules : RuleSet
{
	/// <summary>Of so many rows, one without a name comes from a mistake.</summary>
	private const int MOST = 4;

	public override IEnumerable<Fault> FindFaults() =>
		from table in DataManager.Tables
		let nameless = table.Rows.Where(row => row?.name_ == "").ToArray()
		where nameless.Length * MOST < table.Rows.Count(row => row != null)
		from row in nameless
		select new Fault(table.RowType, row, "needs a name");
}
