/*
 * Fills a menu with fixed entries in its constructor, so that a picture shows several states at
 * once: one main entry selected and, in the classic style, another one expanded. The ids are
 * registered once in static fields, and both menus of the menu scene share them.
 */
using System.Linq;
using zorva.framework.component;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Proof;

/// <summary>A menu with entries as large as the game's, of which one is open.</summary>
internal sealed class ProofMenu : ZvMenuComponent
{
	private static readonly Id[] main_ = Register("建築", "研究", "経営", "情報", "ｼｽﾃﾑ");
	private static readonly Id[] sub_ = Register("店舗移転", "アイテム", "施設強化", "実績");

	public ProofMenu(Styles style)
		: base(style.ToString(), style)
	{
		foreach (Id entry in main_)
			AddMenu(entry, true);
		// The four sub-entries hang under the third main entry, the one that Expand opens below.
		foreach (Id entry in sub_)
			AddMenu(main_[2], entry, true);
		Select(main_[1]);
		if (style == Styles.Classic)
			Expand(main_[2]);
	}

	public override Size GetMenuSize(Styles style) => new(style == Styles.Icon ? 40 : 78, 29);

	protected override void OnDrawMenuItem(
		Graphics g, float x, float y, int width, int height, MenuItem menu, RectF textRect, Styles style, MenuStates state)
	{
		g.SetColor(state == MenuStates.Active ? Graphics.WHITE : Graphics.BLACK);
		g.DrawText(menu.Name, textRect.X, textRect.Y, textRect.Width, Graphics.ANCHOR_CENTER);
		// Drawn after the text, so that the half-transparent black dims the label as well.
		if (state == MenuStates.Dark)
			g.FillRect(x, y, width, height, unchecked((int)0xA0000000));
	}

	private static Id[] Register(params string[] names) => [.. names.Select(name => Regist(name, null))];
}
