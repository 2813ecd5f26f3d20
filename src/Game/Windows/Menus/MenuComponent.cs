/*
 * Registers menu entries as static ids, some with a function that makes the form behind them, and
 * gives each style the size of its entries. OnDrawMenuItem paints one entry, and Decide handles
 * the exit entry, which has no form of its own, by asking first.
 */
using form;
using R;
using savedata;
using zorva.framework.component;
using zorva.framework.form;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace ui;

/// <summary>The menus of the game.</summary>
public class MenuComponent(string name, ZvMenuComponent.Styles style) : ZvMenuComponent(name, style)
{
	public static readonly Id ID_SYSTEM = Regist("ｼｽﾃﾑ", 4, null);
	public static readonly Id ID_SAVE = Regist("セーブ", static () => new SubForm(SubForm.TYPE_SAVE));
	public static readonly Id ID_EXIT = Regist("ｹﾞｰﾑ終了", null);
	public static readonly Id ID_HIGHSCORE = Regist(
		MyFormBase.LanguageAddVersion() ? "ハイスコア" : "ﾊｲｽｺｱ", static () => new RankForm());

	// What can be done with a save.
	public static readonly Id ID_SAVE_TSUDUKI = Regist("続きから", null);
	public static readonly Id ID_SAVE_SAISYO = Regist("最初から", null);
	public static readonly Id ID_SAVE_SAKUJO = Regist("削除する", null);

	public override Size GetMenuSize(Styles style) => style switch
	{
		Styles.Classic or Styles.Sub => new Size(78, 29),
		Styles.Icon => new Size(40, 29),
		Styles.Command => new Size(43, 29),
		_ => default,
	};

	protected override void OnDrawMenuItem(
		Graphics g, float x, float y, int width, int height, MenuItem menu, RectF textRect, Styles style, MenuStates state)
	{
		// Taken from both sides, so English names get 6 less in width.
		int margin = Language.English() ? 3 : 0;
		g.SetColor(state == MenuStates.Active ? Graphics.WHITE : Graphics.BLACK);
		g.DrawText(menu.Name, textRect.X + margin, textRect.Y, textRect.Width - 2 * margin, Graphics.ANCHOR_CENTER);
		if (style == Styles.Classic)
			Uif.IconMenu.Draw(g, x + 4, y + 3, menu.Icon, -1);
		if (state != MenuStates.Dark)
			return;
		// The shade is half transparent and must come last, since it darkens the name and icon
		// already drawn beneath it.
		g.SetColor(0, 0, 0, 160);
		g.FillRect(x, y, width, height);
	}

	protected override void Decide(Id menuId)
	{
		if (menuId == ID_EXIT)
			((MyFormBase)Form).Push(
				MyFormBase.LT("ゲームを終了します"), MyFormBase.LT(SubForm.BUTTONSTR_HAI_IIE), 1, static answer =>
				{
					// 0 is the first button, yes. While a save is being written even a yes does
					// nothing, so the game is not closed in the middle of it.
					if (answer.result_ == 0 && !SaveManager.isSerializeStart_)
						FormManager.GetInstance().RemoveAllForms();
				});
	}
}
