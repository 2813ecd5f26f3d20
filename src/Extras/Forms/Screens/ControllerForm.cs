using R.Library;
using zorva.vessa.surface;

namespace zorva.vessa.ui;

/// <summary>Explains how a controller moves a cursor over the screen. It leaves when the cursor does.</summary>
public class ControllerForm() : LibraryFormBase(FORMID_CONTROLLER)
{
	private const string HELP =
		"<btn=10>ボタンを押すとカーソルモードになります。<br><btn=16,1>/<btn=29,0>でカーソルを移動して<br><btn=3>/<btn=0>ボタンでタッチしたのと同じ動きをするよ<br>もう一度、<btn=10>ボタンを押すと元に戻ります。";

	/// <summary>Was it shown already?</summary>
	private static bool disp;

	/// <summary>Shows the help, unless the player has seen it since the program began.</summary>
	public static void Start()
	{
		if (disp)
			return;
		disp = true;
		app_.GetFormManager().Push(new ControllerForm());
	}

	public override bool Init()
	{
		SetSoftLabel("", "戻る", null, null);
		return base.Init();
	}

	public override bool Update()
	{
		base.Update();
		if (!canvas_.IsScreenCursor() || canvas_.CheckKeyPulse(Canvas.KEY_SELECT) || IsPushSoftLabel("戻る", 0))
			Pop();
		return true;
	}

	public override void Draw(Graphics g)
	{
		const int STEP_FRAMES = 12;
		base.Draw(g);
		g.PushOrigin(0, 0, false);
		(int width, int height) = GetScreenSize();
		DrawShade(g, width, height, 128);
		(int x, int y) = (width / 2 - 155, height / 2 - 85);
		Zorvalib.ScreenCursor.Draw(g, x, y, 0, 0);
		TextLayout.Draw(g, LT(HELP), x + 24, y + 16, 263, 80, Graphics.GetColorOfRGB(30, 30, 30), LINE_SPACE, 0);
		int step = update_ / STEP_FRAMES % 2;
		g.PushMatrix(Matrix.ScaleTemporary(0.5f, 0.5f, 0, 0));
		Zorvalib.ScreenCursor.Draw(g, x + 100, y + 120, step, 1);
		g.PopMatrix();
		Zorvalib.ScreenCursor.Draw(g, x + 171, y + 102, step, 2);
		AddTouch(ID_DLGCMD);
		g.PopOrigin();
	}

	/// <summary>No touch reaches what lies below.</summary>
	protected override bool OnTouchEvent(TouchEvent e)
	{
		base.OnTouchEvent(e);
		return false;
	}
}
