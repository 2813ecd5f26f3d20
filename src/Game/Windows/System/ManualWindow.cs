using System.Collections.Generic;
using System.Linq;
using data;
using R;
using ui;
using zorva.framework.component;
using zorva.framework.form;
using zorva.framework.util;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

/// <summary>How the game is played. On the last page, guests sit around a fire.</summary>
internal sealed class ManualWindow : GameWindow
{
	// The layers of the picture: its background, what moves in it, the places of the guests, and what lies in front of each.
	private const int BACKGROUND = 0;
	private const int GUESTS = 9;
	private const int BEFORE_GUESTS = 15;

	/// <summary>What the guests do.</summary>
	private static readonly int[] ANIMATIONS = [Body.WAIT_R, Body.WAIT_R, Body.WAIT_R, Body.WAIT_R, Body.TENT0_L, Body.MONYOMONYO_R];

	private Engine engine_;
	private Character[] guests_;

	public override bool HasShade => false;

	public override void Init()
	{
		engine_ = Form.SetEngine(new Engine(this, ManualData.data[0].texts_));
		// For the picture between the texts of the last page.
		engine_.Height += Language.English() ? 20 : 24;
		engine_.Width += Language.English() ? 12 : 34;
		if (Language.English())
			engine_.LineSpace = 4;
		List<Character> known = Character.GetFindCustomerList();
		guests_ = known.Count == 0 ? [] : [.. ANIMATIONS.Select(_ => known[ZvUtil.Random(known.Count)])];
	}

	/// <summary>Draws what stands between the texts of the last page.</summary>
	private void DrawPicture(Graphics g)
	{
		const int TOP = 15;
		WindowInfo.BoxInfo box = engine_.WndInfo.Box;
		Rect size = Event.Bg12.GetBRect(0);
		Rect panel = GUtil.FillRect(
			g, box.Left + (box.Width - size.Width) / 2, box.Top + 32, size.Width, size.Height - TOP, Paper.FRAME);
		(int x, int y) = (panel.X, panel.Y - TOP);
		int frame = Form.draw_ / 20 % 2;
		g.PushClip(panel.X + 1, panel.Y + 1, panel.Width - 2, panel.Height - 2);
		Event.Bg12.Draw(g, x, y, 0, BACKGROUND);
		for (int i = 0; i < guests_.Length; i++)
			DrawGuest(g, x, y, i, frame);
		for (int layer = BACKGROUND + 1; layer < GUESTS; layer++)
			Event.Bg12.Draw(g, x, y, frame, layer);
		g.PopClip();
	}

	private void DrawGuest(Graphics g, int x, int y, int number, int frame)
	{
		Character guest = guests_[number];
		int[] place = Event.Bg12.GetSprite(0, GUESTS + number);
		bool hidden = Event.Bg12.GetSprite(0, BEFORE_GUESTS + number) is { } cover && cover[Seb.SP_TEX_ID] >= 0;
		// Children sit in a tent as high as others.
		int drop = hidden ? guest.atamaY_ / 2 : 0;
		guest.Draw(
			g, x + place[Seb.SP_TRANS_X], y + place[Seb.SP_TRANS_Y] + drop, ANIMATIONS[number], number < 4 ? 0 : Form.draw_, -1, -1);
		Event.Bg12.Draw(g, x, y, frame, BEFORE_GUESTS + number);
	}

	/// <summary>It draws all pages, also in views in which other windows are smaller.</summary>
	private sealed class Engine(ManualWindow window, string[] manual) : ZvManualFormEngine(manual)
	{
		public override bool PreDraw(Graphics g)
		{
			if (!Form.IsTop())
				return false;
			SubForm.DrawShade(g);
			// In a low view, the window begins below the top bar.
			if (view_.GetGameWidth() > view_.GetGameHeight())
				Window.WindowOffset = new Point(0, 7, 0);
			base.PreDraw(g);
			if (IsLastPage)
				window.DrawPicture(g);
			return true;
		}
	}
}
