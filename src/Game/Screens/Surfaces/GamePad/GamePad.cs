using form;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace ui;

/// <summary>The soft keys of the game, and a button that collects what the shop has taken.</summary>
public partial class GamePad : ZvGamePad
{
	// How far the button lies below the upper edge of the bar, and beside the tab of the full pad.
	private const int PICK_TOP = 6;
	private const int PICK_MARGIN = 1;

	// Where it lies on the other pads.
	private const int PICK_TOP_FULL = 46;
	private const int PICK_TOP_CORNERS = -36;

	/// <summary>It lies over the map there.</summary>
	private const int PICK_ALPHA = 200;

	public GamePad() => (DefaultStyle, onTouchPick_) = (Styles.Plain, OnTouchPick);

	public static new GamePad GetInstance() => (GamePad)ZvGamePad.GetInstance();

	public override void Draw(Graphics g, Rect rect)
	{
		base.Draw(g, rect);
		if (!IsPickPossible() || !AppData.GetInstance().IsOpenShop || S.AllpickEnable == 0)
			return;
		int width = R.Game.Salesbutton.GetBRect(0).Width / 2;
		Point place = Style switch
		{
			Styles.Full => new Point(rect.Left, rect.Top + PICK_TOP_FULL, 0),
			Styles.Plain when GetPullPadRect(true) is { IsEmpty: false } tab => new Point(tab.Left - width - PICK_MARGIN, rect.Top + PICK_TOP, 0),
			Styles.Plain => new Point(rect.Center.X - width / 2, rect.Top + PICK_TOP, 0),
			_ => new Point(rect.Right - width - 1, rect.Top + PICK_TOP_CORNERS, 0),
		};
		if (GameView.GetInstance().GetSensorHousing() == Alignment.Right)
			place.X = 1;
		DrawUriageKaisyuuButton(g, place.X, place.Y, IsOverlapStyle() ? PICK_ALPHA : 255);
		if (S.AllpickShow == 1)
			S.AllpickFrame++;
		DrawPicked(g);
	}

	/// <summary>Is the player on a screen where he can collect what the shop has taken, or is told how?</summary>
	public bool IsPickPossible() => FormManager.GetInstance().GetTopForm() switch
	{
		MapFormBase map => map.state_ == MapFormBase.STATE_MAIN,
		SubForm window => window.type_ == SubForm.TYPE_GETSUMATSU_GAMEN,
		_ => false,
	};
}
