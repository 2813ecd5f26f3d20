using System.Collections.Generic;

namespace Content.Rules;

/// <summary>What must hold of tables beyond what their columns say themselves.</summary>
internal abstract class RuleSet
{
	/// <summary>Looks at the tables that the game has loaded.</summary>
	public abstract IEnumerable<Fault> FindFaults();
}
