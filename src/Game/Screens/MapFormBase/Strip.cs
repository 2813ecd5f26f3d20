using System;
using ui;
using zorva.framework.component;
using zorva.vessa.ui;

namespace form;

// The names on a strip of things to do.
public partial class MapFormBase
{
	public const int MENU_REMODELING = 0;
	public const int MENU_PROFILE = 1;
	public const int MENU_NOTICE = 2;

	/// <summary>By <c>MENU_*</c>.</summary>
	public static readonly string[] MENUNAMES = ["模様替え", "プロフィール", "通知設定"];

	/// <summary>Draws the name of a thing to do.</summary>
	/// <param name="item">Its data is one of <c>MENU_*</c>.</param>
	[Obsolete("Nothing in the game calls this. It shows no such strip.")]
	public static void MenuRender(Graphics g, int x, int y, int width, int height, StripItem item)
	{
		const int LETTERS = 16;
		GUtil.FillRect2(g, x, y, width, height, Paper.FRAME, Paper.STRIPE);
		g.PushFont(LETTERS);
		g.SetColor(GUtil.COLOR_BLACK);
		g.DrawString(MENUNAMES[(int)item.Data], x + width / 2, y + height / 2, CENTERED);
		g.PopFont();
	}
}
