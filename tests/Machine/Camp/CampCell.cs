/*
 * Gives the camp's cells a plain property for the building on them.
 */
using zorva.framework.map;

namespace Tests.Camp;

internal sealed class CampCell : ZvMapChip
{
	public override ZvBuilding? Building { get; set; }
}
