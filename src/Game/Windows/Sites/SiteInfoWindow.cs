/*
 * Shows one placed site, picked by the form's value1_ as an index into the map's KukakuList. Init
 * fetches the site and formats the fee bonus once, while Draw asks for the fee and both parameters
 * on every call. DrawSite of the base class paints the common part and hands back the empty box
 * that DrawBonus fills.
 */
using data;
using game;
using R;
using ui;
using zorva.framework.component;
using zorva.framework.util;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>A site in the camp, with what it gains from its surroundings.</summary>
internal sealed class SiteInfoWindow : SiteWindow
{
	private Kukaku site_;
	private string bonus_;

	public override void Init()
	{
		site_ = apdat_.map_.KukakuList[Form.value1_];
		apdat_.map_.UpdateHighestFee();
		bonus_ = LT("宿泊料金 <0>UP!!", Comma(site_.GetSyukuhakuRyoukinBonus()));
	}

	public override WindowUpdate Update()
	{
		if (!canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
			return WindowUpdate.GoOn;
		Form.Pop();
		return WindowUpdate.Done;
	}

	public override void Draw(Graphics g)
	{
		int fee = site_.GetSyukuhakuRyoukin();
		WindowInfo window = DrawWindow(g, LT("宿泊場所の情報"), 9);
		// GetFeeStrip gets the same picture here as inside DrawSite, so the mark below lands on
		// the strip that holds the fee.
		Rect strip = GetFeeStrip(DrawSite(g, window, site_.data_, fee, out Rect box));
		if (fee == S.SyukuhakuRyoukinSaikou && IsBlinkOn)
			AppDraw.DrawShinkiroku(g, strip.Center.X + 15, strip.Center.Y, RIGHT_MIDDLE);
		DrawBonus(g, box);
	}

	private void DrawBonus(Graphics g, Rect box)
	{
		g.SetColor(GUtil.COLOR_BLACK);
		g.DrawString("周囲からのﾎﾞｰﾅｽ", box.Center.X, box.Y + 4, Graphics.ANCHOR_CENTER);
		// The two parameters share one line, each in its own half: the first ends 8 left of the
		// centre, the second starts 8 right of it.
		DrawParameter(g, ChipModel.PARAM0, box.X + 8, box.Center.X - 8, box.Y + 18);
		DrawParameter(g, ChipModel.PARAM1, box.Center.X + 8, box.Right - 12, box.Y + 18);
		g.SetColor(Paper.WORD);
		g.DrawString(bonus_, box.Center.X, box.Y + 36, Graphics.ANCHOR_CENTER);
	}

	private void DrawParameter(Graphics g, int parameter, int left, int right, int y)
	{
		Com.IconParaKenchiku.Draw(g, left, y, parameter, -1);
		Paper.DrawLabel(g, ChipModel.PARAM_NAME[parameter], left + 17, y + 2);
		GraphicsUtil.DrawNumImage(g, Num.Num06A, site_.GetParam(parameter), right, y + 3, 0, Graphics.ANCHOR_RIGHT);
	}
}
