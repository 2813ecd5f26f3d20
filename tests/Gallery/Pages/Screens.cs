using System;
using zorva.framework.form;
using zorva.framework.system.form;
using zorva.framework.view;
using zorva.vessa.ui;

namespace Gallery;

/// <summary>The screens that library and framework bring, and the pad.</summary>
internal static class Screens
{
	private const string QUESTION = "撤去の影響範囲内に施設があります。撤去を実行しますか？";

	/// <param name="commands">The labels of its buttons; null for the usual ones.</param>
	/// <param name="below">Do they lie below each other?</param>
	public static ZvFormBase MakeDialog(string? commands, bool below) =>
		Over(() => new DialogForm(commands == null ? Dialog.DIALOG_YESNO : Dialog.DIALOG_YESNOCANCEL, "確認", QUESTION, commands, below));

	public static ZvFormBase MakeLanguages() => Over(static () => new LanguageForm());

	public static ZvFormBase MakeGameOver() => Over(static () => new GameoverForm());

	public static ZvFormBase MakeLoading() =>
		new Page(null, static g => FormManager.GetInstance().DrawLoading(g, 255, Graphics.BLACK, "Loading"), false);

	public static ZvFormBase MakeConnecting() => new Page(null, HttpForm.DrawConnect, false);

	public static ZvFormBase MakePad(ZvGamePad.Styles style) => new Page(_ =>
	{
		GalleryPad.Wanted = style;
		ZvGamePad.GetInstance().PullFullPad = style == ZvGamePad.Styles.Full;
	});

	private static ZvFormBase Over(Func<FormBase> make) => new Page(page => page.Push(make()));
}
