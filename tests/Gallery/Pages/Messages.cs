/*
 * Makes one page for each way in which the framework speaks to the player: notices, a question, a
 * long message, an event, news and a gift. Each method returns a Page whose callback creates the
 * component, adds it and then fills it with text. The gift alone adds nothing to its page, but
 * goes through the service.
 */
using System.Linq;
using zorva.framework.component;
using zorva.framework.form;
using zorva.framework.system;
using zorva.framework.view;
using zorva.vessa.type;
using zorva.vessa.ui;
using Art = R.Framework.Component;

namespace Gallery;

/// <summary>What tells the player something.</summary>
internal static class Messages
{
	private const string QUESTION = "撤去の影響範囲内に施設があります。撤去を実行しますか？";

	private static ZvGameView View => ZvGameView.GetInstance();

	public static ZvFormBase MakeNotices(ZvPopupMessageComponent.PopupStyles style) => new Page(page =>
	{
		ZvPopupMessageComponent notices = page.AddComponent(new ZvPopupMessageComponent("notices", style));
		// Notices get the whole game view as their area, one fixed message and two passing ones.
		notices.Size = new SizeF(View.GetGameWidth(), View.GetGameHeight());
		notices.Clear();
		notices.AddFixedMessage("準備中", null, null, null, null);
		notices.Add("そこには建てられません", null, null, null, null);
		notices.Add("研究ポイントが足りません。", null, null, null, null);
	});

	public static ZvFormBase MakeQuestion() => new Page(page =>
	{
		MessageDialogComponent message = page.AddComponent(new MessageDialogComponent("question"));
		message.SetText(QUESTION, ["はい", "いいえ"], 0);
	});

	/// <summary>As much as the view can hold.</summary>
	public static ZvFormBase MakeLongMessage() => new Page(page =>
	{
		MessageDialogComponent message = page.AddComponent(new MessageDialogComponent("message"));
		// The text is translated before it is repeated, so Language.LT gets the same sentence that
		// it is given for the news, and not one twelve times as long.
		message.SetText(string.Concat(Enumerable.Repeat(Language.LT(QUESTION) + " ", 12)), null, 0);
	});

	public static ZvFormBase MakeEvent() => new Page(page =>
	{
		EventDialogComponent message = page.AddComponent(new EventDialogComponent("event", Art.NoticeBg, 0, null));
		message.SetText("管理小屋は1個以上設置されていなくてはいけません。", 2);
		message.SetChara(Art.CharaShadow, EventDialogComponent.CharaStyles.LargeHappy);
		message.PushOffset = new Point(0, 0, 0);
	});

	public static ZvFormBase MakeNews() => new Page(page =>
	{
		NewsDialogComponent news = page.AddComponent(new NewsDialogComponent("news"));
		// Six equal lines, parted by line breaks, with none after the last.
		news.SetText(string.Join('\n', Enumerable.Repeat(Language.LT(QUESTION), 6)));
	});

	public static ZvFormBase MakeGift() => new Page(static _ => ZvZorvaService.GetInstance().AddGift(Gift.Creators.Push, "medal_5"));
}
