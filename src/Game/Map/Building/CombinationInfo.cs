using data;

namespace map;

public partial class Building
{
	/// <summary>A combination that a facility has.</summary>
	/// <param name="building">The neighbour; null when it doesn't matter.</param>
	public class CombinationInfo(CombinationData data, Building building)
	{
		public CombinationData data_ = data;
		public Building building_ = building;

		public int GetBonus(int bonustype) => throw new System.NotImplementedException();

		public int GetNinkiBonus() => GetBonus(ChipModel.PARAM0);
	}
}
