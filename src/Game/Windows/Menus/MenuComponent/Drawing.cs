using R;
using zorva.framework.util;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace ui;

// What stands in an entry.
public partial class MenuComponent
{
	/// <summary>The room that the number of an entry takes from its name.</summary>
	private const int COUNT_WIDTH = 8;

	/// <summary>How far the mark of what is new rises above its entry, to keep clear of the name.</summary>
	private const int NEW_RISE = 4;

	private static readonly int DARK = Graphics.GetColorOfRGB(60, 36, 28, 176);

	protected override void OnDrawMenuItem(
		Graphics g, float x, float y, int width, int height, MenuItem menu, RectF textRect, Styles style, MenuStates state)
	{
		int margin = Language.English() ? 3 : 0;
		int work = CountWork(menu.Id);
		if (state == MenuStates.Dark)
			g.FillRect(x, y, width, height, DARK);
		float space = textRect.Width - 2 * margin - (work > 0 ? COUNT_WIDTH : 0);
		TextLayout.Draw(
			g, menu.Name, textRect.X + margin, textRect.Y, space, textRect.Height, state == MenuStates.Normal ? Graphics.BLACK : Graphics.WHITE, 0,
			Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE);
		if (style == Styles.Classic)
			Uif.IconMenu.Draw(g, x + 4, y + 3, menu.Icon, -1);
		if (work > 0)
			DrawCount(g, x + width - 5, y + height / 2 + 1, work);
		if (CheckParam(menu.Id, "new"))
			AppData.GetInstance().DrawNewAnime(g, (int)x, (int)y - NEW_RISE, 0);
	}

	/// <summary>Draws a number in a small frame about a point.</summary>
	private static void DrawCount(Graphics g, float x, float y, int count)
	{
		const float FRAME_SCALE = 0.5f;
		const int CENTERED = Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE;
		Rect frame = Uif.WakuNum.GetBRect(0);
		g.PushMatrix(Matrix.ScaleTemporary(FRAME_SCALE, FRAME_SCALE, 0, 0));
		Uif.WakuNum.Draw(g, x - FRAME_SCALE * frame.Center.X, y - FRAME_SCALE * frame.Center.Y, 0, -1);
		g.PopMatrix();
		float scale = count < 10 ? 0.75f : 0.5f;
		g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
		GraphicsUtil.DrawNumImage(g, Num.NumBlue2, count, x, y, 0, CENTERED);
		g.PopMatrix();
	}
}
