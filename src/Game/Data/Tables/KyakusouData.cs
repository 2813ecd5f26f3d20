/*
 * Makes customer kinds findable table rows, pairing the text table kyakusou.txt with the save
 * constant SAVEB_KYAKUSOU.
 */
using savedata;
using zorva.framework.data;

namespace data;

/// <summary>A kind of customer.</summary>
public class KyakusouData : FindableData<KyakusouData>
{
	public const int STATE_PURCHASED = 2;

	public override DataFormat GetFormat() => new("kyakusou.txt", DataLoad.FieldOrder, SaveData.SAVEB_KYAKUSOU, []);
}
