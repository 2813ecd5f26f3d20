/*
 * Lists the facilities below their highest level and opens the confirm window for the chosen one.
 * Init fixes the models and their counts when the list opens, while DrawRow reads level, time and
 * cost from the model with each draw. A facility whose strengthening has been started thus stays
 * in the list and shows its gauge.
 */
using System;
using System.Linq;
using data;
using R;
using ui;
using zorva.framework.component;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>The facilities that can still be strengthened, with what that costs.</summary>
internal sealed class StrengthenListWindow : ListWindow
{
	/// <summary>Of the column with the levels, from a row's right edge.</summary>
	private const int LEVEL = 90;

	private ChipModel[] models_;

	/// <summary>How many of each there are.</summary>
	private string[] numbers_;

	public override bool ShowsResearchPoints => true;

	protected override int Count => models_.Length;

	public override void Init()
	{
		models_ =
		[
			.. ChipModel.data.Where(static model => model is { state_: not 0, category_: ChipModel.CATEGORY_01 or ChipModel.CATEGORY_02 })
				.Where(static model => model.IsBuildEnable() && model.Level < model.GetLevelMax()).OrderBy(static model => model.sort_),
		];
		// Goes by the same index as models_, so both must be made together.
		numbers_ = Array.ConvertAll(models_, static model => LT(COUNT, apdat_.map_.GetBuildingNum(model)));
	}

	public override void Draw(Graphics g)
	{
		WindowInfo window = DrawWindow(g, LT("どれを強化しますか？"), 27);
		Rect row = GetFirstRow(window);
		DrawHead(g, window, "名前", row.X);
		AppDraw.DrawLv(g, row.Right - LEVEL, window.Header.Y, Graphics.ANCHOR_CENTER);
		DrawHead(g, window, "費用", row.Right - 2, Graphics.ANCHOR_RIGHT);
		if (Count == 0)
			DrawEmpty(g, window, "強化できる施設がありません。");
		DrawRows(g, window);
		// Also stops an empty list, where a select_ of 0 would reach past numbers_.
		if (Form.select_ >= Count)
			return;
		g.SetColor(Paper.WORD);
		g.DrawString(numbers_[Form.select_], window.Box.Left, window.Footer.Y);
	}

	/// <summary>
	/// Hands over the whole list, so that the pages of the next window can show the others.
	/// </summary>
	protected override void Choose(int index) => Form.Push(SubForm.MakeStrengthenConfirm(models_, index));

	protected override void DrawRow(Graphics g, Rect row, int index)
	{
		ChipModel model = models_[index];
		int y = row.Center.Y;
		Com.IconKenchiku.Draw(g, row.X + 2, row.Y + 1, model.category_, -1);
		DrawName(g, row, model.name_);
		DrawLevel(g, model, row.Right - LEVEL, y);
		if (model.time_ != ChipModel.IDLE)
		{
			AppDraw.DrawStrengtheningGauge(g, row.Right - 19, row.Y + 6, model);
			return;
		}
		if (model.GetKyoukaCostMoney() is > 0 and var money)
			GUtil.DrawMoneyImage2(g, money, row.Right - 2, y, RIGHT_MIDDLE);
		// Matches only an array of exactly two, kind and amount; null draws nothing.
		if (model.GetKyoukaCostKenkyuuPt() is [var kind, var points])
			GUtil.DrawKenkyuuPtImage2(g, kind, points, row.Right - 2, y, RIGHT_MIDDLE);
	}
}
