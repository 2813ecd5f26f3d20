/*
 * Lets the player choose which facility gets the item in value1_. Init gathers the kinds that the
 * item helps at that moment, and the list is not gathered again, so Choose and DrawRow each ask
 * Helps anew. A choice opens the power-up window, and when that closes, the stock is read again
 * and the list may close too.
 */
using System.Linq;
using data;
using R;
using ui;
using zorva.framework.component;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>The facilities that an item can make better.</summary>
internal sealed class PowerUpListWindow : ListWindow
{
	/// <summary>Of the column with the levels, from a row's right edge.</summary>
	private const int LEVEL = 70;

	private ItemData item_;
	private ChipModel[] models_;
	private string stock_;

	public override int CostlyKeys => Canvas.KEY_SELECT;

	protected override int Count => models_.Length;

	public override void Init()
	{
		item_ = ItemData.data[Form.value1_];
		stock_ = LT("所持:<0>コ", item_.GetStockNum());
		models_ =
		[
			.. ChipModel.data.Where(static model => model is { state_: not 0, category_: ChipModel.CATEGORY_01 or ChipModel.CATEGORY_02 })
				.Where(model => model.IsBuildEnable() && Helps(model))
				.OrderBy(static model => model.sort_),
		];
	}

	public override void Draw(Graphics g)
	{
		WindowInfo window = DrawWindow(g, LT("どれをパワーアップしますか？"), 27);
		Rect row = GetFirstRow(window);
		DrawHead(g, window, "名前", row.X);
		AppDraw.DrawLv(g, row.Right - LEVEL, window.Header.Y, Graphics.ANCHOR_CENTER);
		DrawHead(g, window, "効果", row.Right - 20, Graphics.ANCHOR_CENTER);
		if (Count == 0)
		{
			DrawEmpty(g, window, "パワーアップできる\n施設がありません。");
			return;
		}
		DrawRows(g, window, TouchOption.FLAG_MARKER | TouchOption.FLAG_CAREFUL);
		Com.IconZisseki.Draw(g, window.Box.Left, window.Footer.Y - 2, 1, -1);
		g.SetColor(GUtil.COLOR_BLACK);
		g.DrawString(item_.name_, window.Box.Left + 20, window.Footer.Y);
		g.DrawString(stock_, window.Box.Right, window.Footer.Y, Graphics.ANCHOR_RIGHT);
	}

	/// <summary>A facility that has got all that it can stays in the list, and takes no more items.</summary>
	protected override void Choose(int index)
	{
		if (!Helps(models_[index]))
			return;
		// The callback comes when the power-up window has closed, with one item gone. At 0 left
		// this list closes as well, since there is nothing more to give.
		Form.Push(SubForm.MakeFacilityPowerUp(models_[index], item_), _ =>
		{
			stock_ = LT("所持:<0>コ", item_.GetStockNum());
			if (item_.GetStockNum() < 1)
				Form.Pop();
		});
	}

	protected override void ChooseNothing() => Form.Pop();

	protected override void DrawRow(Graphics g, Rect row, int index)
	{
		ChipModel model = models_[index];
		int y = row.Center.Y;
		Com.IconKenchiku.Draw(g, row.X + 2, row.Y + 1, model.category_, -1);
		DrawName(g, row, model.name_, width: 108);
		DrawLevel(g, model, row.Right - LEVEL, y);
		if (!Helps(model))
			return;
		AppDraw.DrawUpDown(g, row.Right - 2, y, 0, RIGHT_MIDDLE);
		int x = row.Right - Com.UpDown.GetBRect().Width - 3;
		// Goes from right to left, so the last parameter comes first, and x moves only past an
		// icon that was drawn. If just the first and the last help, their icons stand side by
		// side.
		for (int parameter = ChipModel.PARAM2; parameter >= ChipModel.PARAM0; parameter--)
		{
			if (!Helps(model, parameter))
				continue;
			Com.IconParaKenchiku.DrawAnchor(g, x, y, parameter, RIGHT_MIDDLE);
			x -= Com.IconParaKenchiku.GetBRect().Width;
		}
	}

	private bool Helps(ChipModel model) => Enumerable.Range(0, 3).Any(parameter => Helps(model, parameter));

	/// <summary>
	/// The item must give something, the facility must have that number at all, and its bonus needs
	/// room. A bonus of 49 out of 50 still counts, 50 does not.
	/// </summary>
	private bool Helps(ChipModel model, int parameter) => item_.GetPowerUpValue(parameter) > 0 && model.GetParam(parameter) > 0
		&& model.GetItemBonusParam(parameter) < model.GetItemBonusParamMax(parameter);
}
