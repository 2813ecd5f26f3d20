/*
 * Holds the ids of the menu entries and decides what happens to those that open no form. An id
 * registered with a function gets its form made by that function; one registered with null is a
 * group, is handled in Decide, or is read by the window that shows the menu, as SaveSlotMenuWindow
 * does. Decide asks before it ends the game or goes to the title, and ID_CHANGE switches the style
 * that menus made later take from DefaultStyle.
 */
using System;
using form;
using savedata;
using zorva.framework.component;
using zorva.framework.form;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace ui;

/// <summary>The menus of the game. Entries without a window are left to whoever shows the menu.</summary>
public partial class MenuComponent(string name, ZvMenuComponent.Styles style) : ZvMenuComponent(name, style)
{
	public static readonly Id ID_SYSTEM = Regist("ｼｽﾃﾑ", 4, null);
	/// <summary>
	/// The function makes a new form at each call, so no state is carried over from the last visit.
	/// </summary>
	public static readonly Id ID_SAVE = Regist("セーブ", static () => new SubForm(SubForm.TYPE_SAVE));
	public static readonly Id ID_CONFIG = Regist("設定変更", static () => new SubForm(SubForm.TYPE_CONFIG));
	public static readonly Id ID_TUTORIAL = Regist("遊び方", static () => new SubForm(SubForm.TYPE_MANUAL));
	public static readonly Id ID_EXIT = Regist("ｹﾞｰﾑ終了", null);
	public static readonly Id ID_CONTINUE = Regist("続きから", null);
	public static readonly Id ID_NEWGAME = Regist("最初から", null);
	public static readonly Id ID_DELETE = Regist("削除する", null);
	public static readonly Id ID_BUILD = Regist("建築", 0, static () => new SubForm(SubForm.TYPE_BUILD));
	public static readonly Id ID_TITLE = Regist("ﾀｲﾄﾙへ", null);

	/// <summary>Changes between a list and buttons.</summary>
	public static readonly Id ID_CHANGE = Regist("切り替え", null);
	/// <summary>
	/// The name is picked once, when the class is initialised, and a later change of language does
	/// not pick again.
	/// </summary>
	public static readonly Id ID_HIGHSCORE =
		Regist(MyFormBase.LanguageAddVersion() ? "ハイスコア" : "ﾊｲｽｺｱ", static () => new RankForm());
	public static readonly Id ID_INFO = Regist("情報", 3, null);
	public static readonly Id ID_BUILD_LIST = Regist("施設一覧", static () => new SubForm(SubForm.TYPE_BUILD_GROUP_LIST));
	public static readonly Id ID_ZENTAI = Regist("全体情報", static () => new SubForm(SubForm.TYPE_ZENTAI));
	public static readonly Id ID_KENKYUU = Regist("研究", 2, static () => new SubForm(SubForm.TYPE_KENKYUU));
	public static readonly Id ID_KEIEI = Regist("経営", 1, null);
	public static readonly Id ID_SYUTTEN = Regist("店舗移転", static () => new SubForm(SubForm.TYPE_MACHI_LIST));
	public static readonly Id ID_ITEM = Regist("アイテム", static () => new SubForm(SubForm.TYPE_ITEM_LIST));
	public static readonly Id ID_SYOUTAI = Regist("体験ﾂｱｰ", static () => new SubForm(SubForm.TYPE_SYOUTAI_LIST));
	public static readonly Id ID_CUSTOMER = Regist("顧客情報", static () => new SubForm(SubForm.TYPE_CUSTOMER_LIST));
	public static readonly Id ID_ZISSEKI = Regist("実績", static () => new SubForm(SubForm.TYPE_ZISSEKI));
	public static readonly Id ID_ZAIKO = Regist("在庫", static () => new SubForm(SubForm.TYPE_ZAIKO_LIST));
	public static readonly Id ID_NEWS = Regist("ﾊﾞｯｸﾅﾝﾊﾞｰ", static () => new SubForm(SubForm.TYPE_NEWS_LIST));
	public static readonly Id ID_FACILITY = Regist("施設強化", static () => new SubForm(SubForm.TYPE_BUILD_GROUP_LIST3));

	// What can be done with a save.
	public static readonly Id ID_SAVE_TSUDUKI = Regist("続きから", null);
	/// <summary>
	/// Shares its text with ID_NEWGAME but is an id of its own; code that compares ids must use the
	/// one that was added to its menu.
	/// </summary>
	public static readonly Id ID_SAVE_SAISYO = Regist("最初から", null);
	public static readonly Id ID_SAVE_SAKUJO = Regist("削除する", null);

	/// <param name="name">It has the style that the player likes.</param>
	public MenuComponent(string name)
		: this(name, DefaultStyle)
	{
	}

	/// <summary>
	/// Shared by all menus, but read only in the constructor that takes just a name. A menu that
	/// already exists keeps its style.
	/// </summary>
	public static Styles DefaultStyle { get; set; } = Styles.Icon;

	/// <summary>
	/// A style not listed gets an empty size, so a new style needs a line here.
	/// </summary>
	public override Size GetMenuSize(Styles style) => style switch
	{
		Styles.Classic or Styles.Sub => new Size(78, 29),
		Styles.Icon => new Size(40, 29),
		Styles.Command => new Size(43, 29),
		_ => default,
	};

	protected override void Decide(Id menuId)
	{
		// The branch that refuses the title during a save has to stand before the plain ID_TITLE
		// one, which would otherwise catch the id first. Ids without a branch do nothing here.
		if (menuId == ID_EXIT)
			Ask("ゲームを終了します", static () => FormManager.GetInstance().RemoveAllForms());
		else if (menuId == ID_TITLE && SaveManager.isSerializeStart_)
			((MyFormBase)Form).Push(MyFormBase.LT("オートセーブ中のため、\n現在タイトルへ戻れません。"));
		else if (menuId == ID_TITLE)
			Ask("ゲームを保存せず\nタイトルへ戻りますか？", GoToTitle);
		else if (menuId == ID_CHANGE)
		{
			// Classic turns to Icon, and any other style turns to Classic.
			DefaultStyle = DefaultStyle == Styles.Classic ? Styles.Icon : Styles.Classic;
			// The open menu cannot change its style, so its form is closed and the next one is
			// built with the new default.
			Form.Pop();
		}
	}

	/// <summary>
	/// The action is passed on to the form and not run here; the question is translated on the way.
	/// </summary>
	private void Ask(string question, Action yes) => ((MyFormBase)Form).Ask(MyFormBase.LT(question), yes);

	private static void GoToTitle() => FormManager.GetInstance().ChangeCurrentForm(AppData.GetInstance().frmTitle_, false);
}
