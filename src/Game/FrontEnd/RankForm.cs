using savedata;
using ui;
using zorva.framework.component;
using zorva.framework.form;
using zorva.vessa.ui;

namespace form;

/// <summary>The best end of a game and the most money, with the camps that hold the records.</summary>
public class RankForm() : MyFormBase(FormStyles.Dialog)
{
	private const int PAGES = 2;

	/// <summary>The page with the scores; the other has the money.</summary>
	private const int SCORE = 0;

	public static readonly Id STATE_TOP = State<RankForm>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);

	private static readonly int HEADING_COLOR = Graphics.GetColorOfRGB(60, 100, 200);
	private static readonly int NAME_COLOR = Graphics.GetColorOfRGB(0, 0, 60);

	private int page_;

	public override bool Init()
	{
		base.Init();
		ChangeState(STATE_TOP);
		return true;
	}

	public override bool Update()
	{
		base.Update();
		if (canvas_.CheckKeyRepeat(Canvas.KEY_LEFT) || canvas_.CheckKeyRepeat(Canvas.KEY_RIGHT))
			page_ = PAGES - 1 - page_;
		else if (ZvSoftLabel.MODORU.IsPush())
			Pop();
		return true;
	}

	public override void Draw(Graphics g)
	{
		const int SIDE = 240;
		base.Draw(g);
		g.PushOrigin((view_.GetGameWidth() - SIDE) / 2, (view_.GetGameHeight() - SIDE) / 2 + 13, false);
		try
		{
			DrawPage(g);
		}
		finally
		{
			g.PopOrigin();
		}
	}

	private void DrawPage(Graphics g)
	{
		WindowInfo window = Window.Draw2(g, -14, -24, LT("ハイスコア"), 0, 4, 21, Window.Flags.HideBox, page_, PAGES);
		g.SetColor(HEADING_COLOR);
		g.DrawString(
			page_ == SCORE ? LT("最高クリアポイント") : LT("<0>年までの最高資金", AppData.ENDING_YEAR), 120, window.Header.Y - 3,
			Graphics.ANCHOR_CENTER);

		int y = window.Footer.Y;
		g.SetColor(NAME_COLOR);
		g.DrawString(S.System.strs[SystemData.SYSSAVES_HIGHSCORE_NAME + page_], 120, y, Graphics.ANCHOR_CENTER);
		if (Jp())
		{
			g.SetColor(HEADING_COLOR);
			g.DrawString(LT("ﾊｲｽｺｱ"), 58, y + 20);
		}
	}
}
