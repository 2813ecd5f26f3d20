using System.Linq;
using data;
using map;

namespace Tests.Camp;

// What who plays well keeps. Guests go to whatever is near and suits them, so whatever is poor keeps them from something better.
internal sealed partial class Owner
{
	/// <summary>What brings so many times less than usual goes, as long as there is so much else to do.</summary>
	private const int USELESS = 10;
	private const int ENOUGH = 25;

	private static Building[] Facilities =>
	[
		.. Camp.buildings_.Where(static b => b.Model.category_ is ChipModel.CATEGORY_01 or ChipModel.CATEGORY_02 && b.Model.GetBuildPrice() > 0
			&& Camp.CheckLot2(b.xi_, b.yi_)),
	];

	private void TakeDownPoor()
	{
		long usual = GetUsualUse();
		foreach (Building poor in Facilities.OrderByDescending(b => GetUse(b.Model)).Skip(ENOUGH)
			.Where(b => GetUse(b.Model) * USELESS < usual && b.Model.IsDestruct() && !IsNeeded(b.Model)).ToArray())
		{
			outgrown_.Add(poor.Model);
			Do(stage_.DestructMode, poor.xi_, poor.yi_);
		}
	}

	/// <summary>He has had it, and has much better things by now.</summary>
	private bool IsUseless(ChipModel model) => outgrown_.Contains(model) && GetUse(model) * USELESS < GetUsualUse();

	/// <summary>What a guest brings who uses it, whatever points he leaves.</summary>
	private long GetUse(ChipModel model) => model.GetRyoukin() + Appeal * model.GetNinnki();

	private long GetUsualUse() => (long)Facilities.Select(b => GetUse(b.Model)).DefaultIfEmpty().Average();
}
