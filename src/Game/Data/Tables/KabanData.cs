/*
 * Ties the bag rows to kaban.txt and their own save block; counting found ones is left to
 * OutfitData.
 */
using System;
using savedata;
using zorva.framework.data;

namespace data;

/// <summary>A bag.</summary>
public class KabanData : OutfitData<KabanData>
{
	[Obsolete("Nothing in the game calls this.")]
	public static int GetFindKabanNum() => CountFound();

	public override DataFormat GetFormat() => new("kaban.txt", DataLoad.FieldOrder, SaveData.SAVEB_KABAN, []);
}
