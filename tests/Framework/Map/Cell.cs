/*
 * Gives a map cell its own settable reference to a building.
 */
using zorva.framework.map;

namespace Framework.Tests.Map;

internal sealed class Cell : ZvMapChip
{
	public override ZvBuilding? Building { get; set; }
}
