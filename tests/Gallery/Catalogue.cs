/*
 * Lists the pages of the gallery as pairs of a name and a function that makes the page. Nothing is
 * built while the table is set up; a page comes into being when its function is called. Several
 * entries share one maker and differ only in the arguments that their lambda fixes, such as one or
 * two columns of the same menu.
 */
using System;
using zorva.framework.component;
using zorva.framework.form;
using zorva.framework.view;

namespace Gallery;

/// <summary>All pages, in their order.</summary>
internal static class Catalogue
{
	/// <summary>
	/// Keep the names unique, since they are what tells variants of one maker apart. A maker
	/// without arguments can stand here as it is, while one with arguments needs a lambda.
	/// </summary>
	public static readonly (string Name, Func<ZvFormBase> Make)[] PAGES =
	[
		("camp", () => new CampPage()),
		("menu", () => Menus.Make(ZvMenuComponent.Styles.Classic, 1)),
		("menu-buttons", () => Menus.Make(ZvMenuComponent.Styles.Icon, 1)),
		("menu-columns", () => Menus.Make(ZvMenuComponent.Styles.Icon, 2)),
		("menu-command", () => Menus.Make(ZvMenuComponent.Styles.Command, 1)),
		("notices-rising", () => Messages.MakeNotices(ZvPopupMessageComponent.PopupStyles.BottomUp)),
		("notices-floating", () => Messages.MakeNotices(ZvPopupMessageComponent.PopupStyles.Float)),
		("message", Messages.MakeQuestion),
		("message-long", Messages.MakeLongMessage),
		("event", Messages.MakeEvent),
		("news", Messages.MakeNews),
		("gift", Messages.MakeGift),
		("buttons", Controls.MakeButtons),
		("list", Controls.MakeList),
		("overlays", Controls.MakeOverlays),
		("frames", Frames.Make),
		("drawing", () => new DrawingPage()),
		("dialog", () => Screens.MakeDialog(null, false)),
		("dialog-three", () => Screens.MakeDialog("はい,いいえ,中止", false)),
		("dialog-below", () => Screens.MakeDialog("はい,いいえ,中止", true)),
		("languages", Screens.MakeLanguages),
		("loading", Screens.MakeLoading),
		("connecting", Screens.MakeConnecting),
		("game-over", Screens.MakeGameOver),
		("pad-bar", () => Screens.MakePad(ZvGamePad.Styles.Plain)),
		("pad-overlap", () => Screens.MakePad(ZvGamePad.Styles.Overlap)),
		("pad-tiny", () => Screens.MakePad(ZvGamePad.Styles.Tiny)),
		("pad-full", () => Screens.MakePad(ZvGamePad.Styles.Full)),
		("pad-hidden", () => Screens.MakePad(ZvGamePad.Styles.Hide)),
	];
}
