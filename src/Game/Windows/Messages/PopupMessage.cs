using form;
using zorva.framework.component;
using zorva.framework.data;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.GameWindow;

namespace ui;

/// <summary>The notices at the lower edge of the camp and the shop.</summary>
public class PopupMessage : ZvPopupMessageComponent
{
	/// <summary>Somebody has reached a new level. There is only his name.</summary>
	public static readonly int ID_LVUP = Regist(0);
	public static readonly int ID_ZISSEKI_TASSEI = Regist(0);

	/// <summary>Upkeep; the option is the amount.</summary>
	public static readonly int ID_IZIHI = Regist(0);
	public static readonly int ID_TEXT = Regist(0);

	/// <summary>The end of a month; the options are its visitors and the upkeep.</summary>
	public static readonly int ID_GETSUMATSU = Regist(0);

	/// <summary>Sales; the option is the amount.</summary>
	public static readonly int ID_URIAGE = Regist(0);

	/// <summary>The room of whoever is shown at the right edge.</summary>
	private const int CHARA_WIDTH = 17;

	private static readonly int NAME_COLOR = Graphics.GetColorOfRGB(30, 30, 30);

	/// <summary>The highest notice of this frame, and its upper edge.</summary>
	private Message _draw_message;
	private int _message_top;

	/// <summary>The month whose visitors were worded last, and the text.</summary>
	private (Message Month, string Text) visitors_;

	/// <summary>More would hide the camp.</summary>
	public PopupMessage()
		: base("popup", PopupStyles.BottomUp) => (MostPassing, MostFixed) = (1, 2);

	/// <summary>Are there any in this frame?</summary>
	public bool HasMessages => _draw_message != null;

	/// <summary>Where the notices begin.</summary>
	public float GetMessageTop()
	{
		const int EDGE = 7;
		return HasMessages ? _message_top - EDGE : Position.Y + Size.Height;
	}

	/// <summary>Only who looks at the camp or the shop has an eye for them.</summary>
	protected override void OnPreDraw(Graphics g, SurfaceBase surface)
	{
		const int KEY_HINTS = 22;
		const int CAMERA = 10;
		base.OnPreDraw(g, surface);
		FormBase top = FormManagerBase.GetInstance().GetTopForm();
		Visible = top is GameForm camp && camp.state_ == GameForm.STATE_MAIN || top is ShopForm shop && shop.state_ == ShopForm.STATE_MAIN;

		GameView view = GameView.GetInstance();
		GamePad pad = GamePad.GetInstance();
		int height = view.GetGameHeight() - (pad.IsKeyMode() ? KEY_HINTS : 0);
		height -= view.GetSensorHousing() == Alignment.None ? 0 : CAMERA;
		int left = pad.IsOverlapStyle() ? pad.LeftSoftRect.Right : 0;
		int keys = pad.IsOverlapStyle() ? pad.LeftSoftRect.Width + pad.RightSoftRect.Width : 0;
		SetPosition(left, 0, view.GetGameWidth() - keys + 1, height);
	}

	protected override void OnUpdate()
	{
		ShowTime = 60;
		_draw_message = null;
		base.OnUpdate();
	}

	protected override void DrawChara(Graphics g, int x, int y, ZvDataPack chara, Message message) =>
		chara.Get<data.Character>().DrawBustUpLeft(g, x - 3, y, -1, -1);

	protected override void DrawText(Graphics g, string text, Rect textArea, Message message)
	{
		if (_draw_message == null || textArea.Top < _message_top)
			(_draw_message, _message_top) = (message, textArea.Top);
		if (message.Id == ID_LVUP)
		{
			g.SetColor(NAME_COLOR);
			g.DrawString(message.Chara.Name, textArea.Left + 25, textArea.Top, Graphics.ANCHOR_CENTER);
			return;
		}
		if (message.Chara != null)
			textArea.Width -= CHARA_WIDTH;
		base.DrawText(g, text, textArea, message);
		if (message.Id == ID_IZIHI || message.Id == ID_URIAGE)
			GUtil.DrawMoneyImage(g, message.Option[0], textArea.Right, textArea.Center.Y, RIGHT_MIDDLE);
		else if (message.Id == ID_GETSUMATSU)
			DrawMonth(g, textArea, message);
	}

	private void DrawMonth(Graphics g, Rect area, Message message)
	{
		const string UPKEEP = "維持費";
		const int WIDE = 240;
		const int FULL_SIZE = 200;
		int upkeep = message.Option[1];
		(int right, int middle) = (area.Right, area.Center.Y);
		ZvGameView.GetInstance().GetBottomSize(out _, out int width);
		if (width >= WIDE)
		{
			if (visitors_.Month != message)
				visitors_ = (message, MyFormBase.LT("<co=25,85,255>今月の来場者</co> <0>人", message.Option[0]));
			TextLayout.Draw(
				g, visitors_.Text, area.X, area.Y, area.Width, area.Height, GUtil.COLOR_BLACK, 0, Graphics.ANCHOR_MIDDLE);
			float coin = GUtil.DrawMoneyImage(g, upkeep, right, middle, RIGHT_MIDDLE);
			g.SetColor(Paper.WORD);
			g.DrawString(UPKEEP, coin - 4, middle, RIGHT_MIDDLE);
			return;
		}
		float scale = System.Math.Min(width / (float)FULL_SIZE, 1);
		g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
		g.BeginLocalCoordination(right, middle);
		GUtil.DrawMoneyImage(g, upkeep, 0, 0, RIGHT_MIDDLE);
		g.EndLocalCoordination();
		g.PopMatrix();
		g.PushFont((int)(scale * g.GetFont().GetHeight() + 0.99f));
		g.SetColor(Paper.WORD);
		g.DrawString(UPKEEP, area.Left + 4, middle, Graphics.ANCHOR_MIDDLE);
		g.PopFont();
	}
}
