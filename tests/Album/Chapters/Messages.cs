using System;
using form;

namespace Album;

internal sealed class Messages : Chapter
{
	protected override (string Name, Action Open)[] Pages =>
	[
		("message", static () => Push(SubForm.MakeDialog("オートセーブ中のため、現在タイトルへ戻れません。"))),
		("question", static () => Push(SubForm.MakeDialog("今のセーブデータは\n消えてしまいます", SubForm.BUTTONSTR_HAI_IIE, 1))),
		("event", static () => Push(SubForm.MakeEvent(SubForm.EVENT_HAPPY, "キャンプ場がオープンしました！"))),
		("save", static () => Push(new SubForm(SubForm.TYPE_SAVE))),
		("save-slot", static () => Push(new SubForm(SubForm.TYPE_SAVESLOT_MENU))),
	];
}
