/*
 * Draws what the windows about sites have in common. The caller passes the fee, so a kind and a
 * placed site can each supply their own. DrawSite works from top to bottom: heading, picture, fee
 * strip, then the box that it returns for the caller's content.
 */
using data;
using R;
using ui;
using zorva.framework.component;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

/// <summary>A window about one kind of site, or a site of that kind.</summary>
internal abstract class SiteWindow : GameWindow
{
	private const int FEE_HEIGHT = 16;

	/// <summary>
	/// Read while the upkeep label is drawn; a derived window overrides it to change that colour
	/// alone.
	/// </summary>
	protected virtual int UpkeepColor => Paper.WORD;

	/// <summary>Draws what both have: name, upkeep, picture and fee.</summary>
	/// <param name="fee">For one night.</param>
	/// <param name="text">An empty box below them.</param>
	/// <returns>The picture.</returns>
	protected Rect DrawSite(Graphics g, in WindowInfo window, KukakuData site, int fee, out Rect text)
	{
		const int MARGIN = 3;
		WindowInfo.BoxInfo box = window.Box;
		int width = box.Width - 2 * MARGIN;
		Com.IconSyukuhakuRyoukin.Draw(g, box.Left, window.Header.Y - 4, 0, -1);
		TextLayout.Draw(
			g, site.GetFullName(), box.Left + 18, window.Header.Y, 100, 12, GUtil.COLOR_BLACK, 0, LEFT_MIDDLE);
		// A site without upkeep gets neither label nor amount; otherwise the cost is shown as a
		// negative sum.
		if (site.izihi_ > 0)
		{
			g.SetColor(UpkeepColor);
			g.DrawString("維持費", box.Left + box.Width / 2 + 10, window.Header.Y);
			GUtil.DrawMoneyImage(g, -site.izihi_, box.Right, window.Header.Y + 1, Graphics.ANCHOR_RIGHT);
		}
		Rect picture = SubForm.DrawKukakuPanel(g, new Rect(box.Left + MARGIN, box.Top + MARGIN, width, 80), site, FEE_HEIGHT);
		DrawFee(g, GetFeeStrip(picture), fee);
		text = GUtil.DrawBox2(g, picture.X, picture.Bottom + 1, picture.Right, box.Bottom - 4, 0);
		return picture;
	}

	/// <summary>
	/// The strip lies inside the picture, 3 from its sides and bottom: a picture 200 wide with its
	/// bottom at 100 gives a strip 194 wide from 81 to 97.
	/// </summary>
	protected static Rect GetFeeStrip(Rect picture) => new(picture.X + 3, picture.Bottom - 3 - FEE_HEIGHT, picture.Width - 6, FEE_HEIGHT);

	private static void DrawFee(Graphics g, Rect strip, int fee)
	{
		GUtil.DrawPaleStrip(g, strip);
		g.SetColor(Paper.WORD);
		g.DrawString("宿泊料金", strip.Center.X - 16, strip.Center.Y, RIGHT_MIDDLE);
		GUtil.DrawMoneyImage(g, Num.NumBlue, fee, strip.Center.X + 16, strip.Center.Y, LEFT_MIDDLE);
	}
}
