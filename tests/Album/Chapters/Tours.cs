/*
 * Shows the forms for inviting tour groups, from the list to the result, and those for the towns.
 * Tours are picked from their table by state or by the type of their character. MakeResult has to
 * write a finished tour into the camp's map first, because the result form is made from a type
 * alone and is handed no tour.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using data;
using form;
using map;
using ui;

namespace Album;

internal sealed class Tours : Chapter
{
	protected override Page[] Pages =>
	[
		Show("list", static () => new SubForm(SubForm.TYPE_SYOUTAI_LIST)),
		Show("confirm", static () => SubForm.MakeTourConfirm(
			Array.Find(SyoutaiData.data, static tour => tour is { state_: SyoutaiData.STATE_FINDED }) ?? throw Nothing)),
		Show("confirm-all-points", static () => SubForm.MakeTourConfirm(
			Array.FindLast(SyoutaiData.data, static tour => tour is { state_: SyoutaiData.STATE_FINDED }) ?? throw Nothing)),
		Show("presents", static () => SubForm.MakeTourChoice(Find(Character.TYPE_CHARACTER)), presses: 2),
		Show("guide", static () => SubForm.MakeTourChoice(Find(Character.TYPE_ANIMAL))),
		Show("guide-liked", static () => SubForm.MakeTourChoice(Find(Character.TYPE_ANIMAL)), presses: 1),
		Show("result", static () => MakeResult(Remembered.First()), presses: 1),
		Show("result-high", static () => MakeResult(Remembered.MinBy(static model => model.Core.GetSeb()?.GetBRect(0).Y ?? 0)!), presses: 1),
	];

	/// <summary>
	/// A null row gives null, and null &gt; 0 is false, so only models with a result text remain.
	/// The page "result-high" takes the one whose first rectangle has the smallest Y; a model
	/// without a seb counts as 0.
	/// </summary>
	private static IEnumerable<ChipModel> Remembered => ChipModel.data.Where(static model => model?.GetSyoutaiKekkaText().Count > 0);

	private static SubForm MakeResult(ChipModel place)
	{
		// Tour, satisfaction and place are set before the form is created.
		GameMap camp = AppData.GetInstance().map_;
		(camp.syoutai_, camp.syoutaiManzoku_, camp.syoutaiChipModel_) = (Find(Character.TYPE_CHARACTER), 200, [place]);
		return new SubForm(SubForm.TYPE_SYOUTAI_FINISH);
	}

	/// <summary>
	/// Tours without a character do not match. The result is null if none does, in spite of the
	/// declared type.
	/// </summary>
	private static SyoutaiData Find(int type) => Array.Find(SyoutaiData.data, tour => tour?.Chara?.type_ == type)!;
}

/// <summary>
/// The list appears twice, once with select_ at 1 and a press; the confirmation takes every town
/// that is not null.
/// </summary>
internal sealed class Towns : Chapter
{
	protected override Page[] Pages =>
	[
		Show("list", static () => new SubForm(SubForm.TYPE_MACHI_LIST)),
		Show("refusal", static () => new SubForm(SubForm.TYPE_MACHI_LIST) { select_ = 1 }, presses: 1),
		Show("confirm", static () => SubForm.MakeTownConfirm(MachiData.data.Where(static town => town != null))),
		Show("rank-up", static () => SubForm.MakeTownRankUp(MachiData.data[0]), presses: 1),
	];
}
