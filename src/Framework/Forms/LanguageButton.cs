using System;
using System.Threading;
using R.Library;
using zorva.common.cfg;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.native;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.system.form;

/// <summary>The button that opens the list of languages.</summary>
public static class LanguageButton
{
	// What can be touched of it.
	private const int TOUCH_ID = 102;
	private const int TOUCH_VALUE = 20160614;

	/// <summary>Were developers told of a setting that this button needs?</summary>
	private static bool warningTextLayout_;

	/// <summary>Runs when there is another language. Whoever drew the button last gave it.</summary>
	internal static ThreadStart Callback { get; private set; }

	/// <summary>Where it is near an edge of the screen.</summary>
	/// <param name="anchor">Which edges, or the middle.</param>
	public static (int X, int Y) Place(int anchor)
	{
		const int DISTANCE = 20;
		ZvGameView view = ZvGameView.GetInstance();
		return (
			Along(view.GetGameWidth(), Graphics.ANCHOR_CENTER, Graphics.ANCHOR_RIGHT),
			Along(view.GetGameHeight(), Graphics.ANCHOR_MIDDLE, Graphics.ANCHOR_BOTTOM));

		int Along(int size, int middle, int end) =>
			(anchor & middle) != 0 ? size / 2 : (anchor & end) != 0 ? size - DISTANCE : DISTANCE;
	}

	/// <summary>Draws it about a point of the screen.</summary>
	/// <param name="callback">Runs when there is another language.</param>
	/// <returns>False when there are no languages to choose from, and so no button.</returns>
	public static bool Draw(Graphics g, int x, int y, ThreadStart callback)
	{
		if (!Language.IsLanguageSwitch())
			return false;
		Callback = callback;
		g.PushOrigin(0, 0, false);
		bool held = ZvGameView.GetInstance().CheckTouch(TOUCH_ID, TOUCH_VALUE);
		float scale = held ? 0.55f : 0.5f;
		if (held)
			g.PushBlendMode(Graphics.BLEND_COLOR, 255, 255, 255, 128);
		g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
		Zorvalib.ButtonLanguage.Draw(g, x, y);
		g.PopMatrix();
		if (held)
			g.PopBlendMode();
		Rect size = Zorvalib.ButtonLanguage.GetBRect(0, 0) / 2;
		ZvGameView.AddTouch(g, TOUCH_ID, x + size.X, y + size.Y, size.Width, size.Height, TOUCH_VALUE);
		g.PopOrigin();
		CheckTextLayout();
		return true;
	}

	/// <param name="makeForm">Makes what a release opens.</param>
	/// <returns>False for touches of the button.</returns>
	public static bool OnTouchEvent(TouchEvent e, Func<ZvFormBase> makeForm)
	{
		if (e.component.id != TOUCH_ID || e.component.value != TOUCH_VALUE)
			return true;
		if (e.endsPress)
			FormManager.GetInstance().Push(makeForm());
		return false;
	}

	private static void CheckTextLayout()
	{
		if (!Config.DEBUG || warningTextLayout_)
			return;
		warningTextLayout_ = true;
		if (!Graphics.IsAutoTextLayout())
		{
			ZorvaPlugin.ShowToast(
				"自動テキストレイアウトが無効になっています。\nGraphics.SetAutoTextLayout() を使って有効にする事を推奨します。", 0);
		}
	}
}
