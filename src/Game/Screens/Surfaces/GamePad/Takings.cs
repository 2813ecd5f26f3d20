using System;
using System.Linq;
using data;
using map;
using zorva.framework.component;
using zorva.framework.form;
using zorva.framework.util;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace ui;

// The button says how much lies in the shop. From the camp it can't be collected.
public partial class GamePad
{
	public const int TID_PICK = 0;

	// The frames of the button.
	private const int BUTTON = 0;
	private const int PRESSED = 1;
	private const int PLATE = 2;
	private const int PRESSED_PLATE = 3;

	/// <summary>For how many frames the sum rises that was collected.</summary>
	private const int RISE_TIME = 20;

	private readonly TouchOption.OnTouchEventDelegate onTouchPick_;

	/// <summary>Where the button was drawn last.</summary>
	private Rect lastPickRect_;

	// What the button has collected, and for how many frames that rises already.
	private long picked_;
	private int pickedFrame_ = RISE_TIME;

	private static bool IsOnCamp => AppData.GetInstance() is var game && game.IsTopForm(game.frmGame_);

	/// <summary>Draws the button and registers it.</summary>
	/// <returns>Where it is.</returns>
	public Rect DrawUriageKaisyuuButton(Graphics g, int x, int y, int alpha)
	{
		Seb art = R.Game.Salesbutton;
		Rect size = art.GetBRect(BUTTON);
		lastPickRect_ = new Rect(x, y, size.Width / 2, size.Height / 2);
		long sum = S.AllpickShow == 1 ? GetSum() : 0;
		bool isActive = sum > 0 && !IsOnCamp;
		bool isPressed = isActive && CheckTouch(TID_PICK, 0);
		if (alpha != 255)
			g.PushRenderMode(Graphics.OP_ADD, alpha, 255 - alpha);
		if (!isActive)
			g.PushRenderMode(Graphics.OP_REPL, 200, 128);
		g.PushMatrix(Matrix.ScaleTemporary(0.5f, 0.5f, 0, 0));
		art.Draw(g, x, y, isPressed ? PRESSED : BUTTON, -1);
		g.PopMatrix();
		if (!isActive)
			g.PopRenderMode();
		if (sum > 0)
		{
			DrawSum(g, sum, x + lastPickRect_.Width / 2, y - GetBounce(isActive), isActive, isPressed);
			TouchOption option = TouchOption.Create(TouchOption.FLAG_MAX_PRIORITY);
			option.onTouchEvent = onTouchPick_;
			AddTouch(g, TID_PICK, x, y, lastPickRect_.Width, lastPickRect_.Height, 0, option);
		}
		if (alpha != 255)
			g.PopRenderMode();
		return lastPickRect_;
	}

	/// <summary>Collects all, in any order.</summary>
	public void OnTouchPick(TouchEvent e)
	{
		if (e.type != TouchEvent.TYPE_CLICK || S.AllpickShow != 1)
			return;
		Building[] takings = [.. AppData.GetInstance().mapShop_.buildings_.Where(static b => b.tipAmount_ > 0)];
		if (takings.Length == 0)
			return;
		if (IsOnCamp)
		{
			if (!EventData.data[EventData.ID_SHOP_BUTTON_SETSUMEI].CheckAndExecute(null, null))
				ToastComponent.Add(
					FormManager.GetInstance().GetTopForm(), Language.LT("ショップ画面から受け取りましょう"),
					unchecked((int)ToastComponent.Colors.Blue));
			return;
		}
		ArrayUtil.Shuffle(takings);
		picked_ = pickedFrame_ < RISE_TIME ? picked_ : 0;
		pickedFrame_ = 0;
		foreach (Building facility in takings)
		{
			picked_ += facility.tip_;
			facility.PickTip();
		}
		S.AllpickShow = S.AllpickCount = 0;
	}

	private static long GetSum()
	{
		long sum = 0;
		foreach (Building facility in AppData.GetInstance().mapShop_.buildings_)
			sum += facility.tipAmount_ > 0 ? facility.tip_ : 0;
		return sum;
	}

	/// <summary>It drops in, and then hops until it is pressed.</summary>
	private static int GetBounce(bool isActive)
	{
		const int DROP = 5;
		const int HOP = 10;
		return S.AllpickFrame < DROP ? Graph.Easing(-10, 0, DROP, S.AllpickFrame, 80)
			: isActive ? ((S.AllpickFrame - DROP) / HOP + 1) % 2 * 2
			: 0;
	}

	/// <summary>A long one moves away from the edge of the window.</summary>
	private void DrawSum(Graphics g, long sum, int x, int y, bool isActive, bool isPressed)
	{
		const float SCALE = 0.67f;
		const int MARGIN = 16;
		Seb art = R.Game.Salesbutton;
		if (!isActive)
			g.PushBlendMode(Graphics.BLEND_GRAYSCALE, 0);
		float width = GraphicsUtil.GetNumWidth(g, R.Num.NumBlue, "", sum, "", 0, GUtil.NUM_FRAME_COMMA) * SCALE + MARGIN;
		float plate = Math.Max(width / art.GetBRect(PLATE).Width, 0.5f);
		int half = (int)Math.Ceiling(plate * art.GetBRect(PLATE).Width / 2);
		x = Math.Clamp(x, half, Math.Max(GetGameWidth() - half, half));
		g.PushMatrix(Matrix.ScaleTemporary(plate, 0.5f, 0, 0));
		art.DrawAnchor(g, x, y + 4, isPressed ? PRESSED_PLATE : PLATE, Graphics.ANCHOR_CENTER);
		g.PopMatrix();
		g.PushMatrix(Matrix.ScaleTemporary(SCALE, SCALE, 0, 0));
		g.BeginLocalCoordination(x, y + 12);
		GUtil.DrawMoneyImage(g, sum, 0, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE);
		g.EndLocalCoordination();
		g.PopMatrix();
		if (!isActive)
			g.PopBlendMode();
	}

	/// <summary>Shows what was just collected. More of it in the meantime is added.</summary>
	private void DrawPicked(Graphics g)
	{
		if (pickedFrame_ >= RISE_TIME)
			return;
		int rise = Graph.Easing(2, 10, 4, pickedFrame_++, 80);
		GUtil.DrawMoneyImage(g, picked_, lastPickRect_.Center.X - 4, lastPickRect_.Y - rise, Graphics.ANCHOR_CENTER);
	}
}
