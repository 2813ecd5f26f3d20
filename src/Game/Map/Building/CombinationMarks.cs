using System.Collections.Generic;
using System.Linq;
using data;
using map.effect;
using zorva.vessa.type;

namespace map;

/// <summary>Shows the new combinations of a facility, one bonus after the other, and each kind of bonus once.</summary>
internal sealed class CombinationMarks(Building self)
{
	/// <summary>Frames before the first combination shows.</summary>
	public const int FIRST_WAIT = 20;

	private const int NEXT_WAIT = 30;
	private const int STAR_WAIT = 13;
	private const int STAR_VALUE = 99;

	/// <summary>From the facility's middle up to a combination.</summary>
	private const int HEIGHT = 20;

	private readonly List<Building.CombinationInfo> before_ = self.combinations_;
	private readonly HashSet<int> shown_ = [];
	private int count_;

	/// <summary>How many of those were of the season.</summary>
	private int seasonCount_;

	/// <param name="isGiven">Has the facility got it, or only its neighbour?</param>
	/// <param name="isOwnGrowth">Has it come to it by its own parameters?</param>
	/// <returns>The frames until all is shown.</returns>
	public int Show(CombinationData data, Building neighbor, bool isGiven, bool isOwnGrowth)
	{
		if (self.map_.IsShop)
			ShowBy<MyEffectShop>(data, neighbor, isGiven, isOwnGrowth);
		else
			ShowBy<MyEffect>(data, neighbor, isGiven, isOwnGrowth);
		return FIRST_WAIT + NEXT_WAIT * count_;
	}

	/// <typeparam name="T">The popups of its map.</typeparam>
	private void ShowBy<T>(CombinationData data, Building neighbor, bool isGiven, bool isOwnGrowth)
		where T : Popup<T>, IPopup<T>
	{
		if (data.season_ != -1)
		{
			if (isGiven)
				ShowSeason<T>(data, neighbor);
		}
		else if ((isGiven || isOwnGrowth) && IsNew(data))
			ShowBonus<T>(data);
	}

	/// <summary>The camp tells of those that a facility had before only once, and of popularity, environment and fees alone.</summary>
	private bool IsNew(CombinationData data) => data.bonusType_ != -1
		&& (self.map_.IsShop || data.bonusType_ <= CombinationData.CHIP_PARAM_TYPE2
			&& !(data.Check(CombinationData.FLAG_UNIQUE) && before_.Any(info => info.data_ == data)));

	private void ShowBonus<T>(CombinationData data)
		where T : Popup<T>, IPopup<T>
	{
		if (!shown_.Add(data.bonusType_))
			return;
		MapChip anchor = (MapChip)self.Mapchip;
		int x = anchor.X + GameMap.STEP_X;
		int y = anchor.Y + GameMap.STEP_Y - HEIGHT - anchor.GetFloorHeight();
		int wait = FIRST_WAIT + NEXT_WAIT * count_++;
		Popup<T>.AddCombination(x, y, self.Model.type_, data.bonusType_, data.bonusValue_, wait);
	}

	/// <summary>A star comes from the neighbour.</summary>
	private void ShowSeason<T>(CombinationData data, Building neighbor)
		where T : Popup<T>, IPopup<T>
	{
		Point from = neighbor.GetPointOver(1 - neighbor.Model.GetHeightNum());
		Point to = self.GetPointOver(self.Model.GetHeightNum() - 1);
		int wait = Building.GetMarkWait(0);
		if (seasonCount_ == 0)
		{
			Popup<T>.AddSeason(from.X, from.Y, to.X, to.Y, 0, STAR_VALUE, STAR_WAIT);
			Popup<T>.AddComAnime(R.Com.EFFECT00, to.X, to.Y, wait);
		}
		if (!shown_.Add(data.bonusType_))
			return;
		wait = Building.GetMarkWait(seasonCount_++);
		count_++;
		Popup<T>.AddBuildParaUp(to.X, to.Y - GameMap.SIZE_H, self.Model.type_, data.bonusType_, data.bonusValue_, wait);
	}
}
