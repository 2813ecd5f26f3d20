/*
 * Binds the table of hats to boushi.txt and to the SAVEB_BOUSHI block of a saved game; OutfitData
 * supplies the rest.
 */
using System;
using savedata;
using zorva.framework.data;

namespace data;

/// <summary>A hat.</summary>
public class BoushiData : OutfitData<BoushiData>
{
	[Obsolete("Nothing in the game calls this.")]
	public static int GetFindBoushiNum() => CountFound();

	public override DataFormat GetFormat() => new("boushi.txt", DataLoad.FieldOrder, SaveData.SAVEB_BOUSHI, []);
}
