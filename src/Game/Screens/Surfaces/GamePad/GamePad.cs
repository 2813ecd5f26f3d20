using System;
using form;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace ui;

/// <summary>The soft keys of the game, and a button that collects what the shop has taken.</summary>
public partial class GamePad : ZvGamePad
{
	// How far the button and the tab of the full pad lie below the upper edge.
	private const int PICK_TOP = 6;
	private const int TAB_TOP = 41;

	/// <summary>From the button down to that tab.</summary>
	private const int PICK_HEIGHT = 35;

	// Where it lies on the other pads.
	private const int PICK_TOP_FULL = 46;
	private const int PICK_TOP_CORNERS = -36;

	/// <summary>It lies over the map there.</summary>
	private const int PICK_ALPHA = 200;

	public GamePad() => (DefaultStyle, onTouchPick_) = (Styles.Plain, OnTouchPick);

	public static new GamePad GetInstance() => (GamePad)ZvGamePad.GetInstance();

	public override void Draw(Graphics g, Rect rect)
	{
		Point place = Style == Styles.Plain ? MakeRoom(rect) : default;
		base.Draw(g, rect);
		if (!IsPickPossible() || !AppData.GetInstance().IsOpenShop || S.AllpickEnable == 0)
			return;
		if (IsOverlapStyle())
			place = new Point(rect.Right - R.Game.Salesbutton.GetBRect(0).Width / 2 - 1, rect.Top + PICK_TOP_CORNERS, 0);
		else if (Style == Styles.Full)
			place = new Point(rect.Left, rect.Top + PICK_TOP_FULL, 0);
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

	/// <summary>The tab that pulls up the full pad makes way for the button, as far as it can.</summary>
	/// <returns>Where the button goes.</returns>
	private Point MakeRoom(Rect rect)
	{
		const int HALF_WIDTH = 31;
		SetPullPadOffset(0, 0);
		Point place = new(rect.Center.X - HALF_WIDTH, rect.Top + PICK_TOP, 0);
		Rect tab = GetPullPadRect(true);
		if (tab.IsEmpty || tab.Top > rect.Top + TAB_TOP)
			return place;
		int move = Math.Min(rect.Top + TAB_TOP - tab.Top, GetGameHeight() - tab.Bottom);
		SetPullPadOffset(0, move);
		if (tab.Top + move < rect.Top + TAB_TOP)
			place.Y = Math.Max(tab.Top + move - PICK_HEIGHT, rect.Y);
		return place;
	}
}
