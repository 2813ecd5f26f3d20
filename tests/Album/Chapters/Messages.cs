/*
 * Shows messages, questions, talks, newsletters and the manual. Texts are given outright or taken
 * from fixed rows of the event and talk tables, so those rows (event 2, talks 3, 10 and 3000) must
 * exist. Two of the manual's pages are reached by a click of the right or left key once the form
 * is open, since the form itself is made the same way for all three.
 */
using data;
using form;
using zorva.vessa.ui;

namespace Album;

internal sealed class Messages : Chapter
{
	protected override Page[] Pages =>
	[
		Show("message", static () => SubForm.MakeDialog("オートセーブ中のため、\n現在タイトルへ戻れません。")),
		Show("question", static () => SubForm.MakeDialog("今のセーブデータは\n消えてしまいます", SubForm.BUTTONSTR_HAI_IIE, 1)),
		Show("event", static () => SubForm.MakeEvent(EventMessageData.data[2], "")),
		Show("save", static () => new SubForm(SubForm.TYPE_SAVE)),
		Show("talk", static () => SubForm.MakeTalkForm(TalkData.data[10], null, null)),
		Show("talk-numbers", static () => SubForm.MakeTalkForm(TalkData.data[3000], null, null)),
		Show("talk-animal", static () => SubForm.MakeTalkForm(200, TalkData.data[3].text_, null)),
		Show("newsletter", static () => SubForm.MakeNews(5, "")),
		Show("back-numbers", static () => new SubForm(SubForm.TYPE_NEWS_LIST) { select_ = 1 }),
		Show("manual", static () => new SubForm(SubForm.TYPE_MANUAL)),
		Show("manual-mouse", static () => new SubForm(SubForm.TYPE_MANUAL), static () => Canvas.GetInstance().KeyClick(Canvas.KEY_RIGHT)),
		Show("manual-end", static () => new SubForm(SubForm.TYPE_MANUAL), static () => Canvas.GetInstance().KeyClick(Canvas.KEY_LEFT)),
	];
}
