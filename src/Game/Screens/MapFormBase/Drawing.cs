using data;
using main;
using R;
using ui;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

// The picture of both screens: the sky, the map, the weather, and the bars over them.
public partial class MapFormBase
{
	/// <summary>The notice that there are too few sites.</summary>
	private const string NO_SITE = "heya";

	/// <summary>Widgets above the bars have layers up to this one.</summary>
	private const int TOP_LAYER = 9;

	/// <summary>The view follows the hand.</summary>
	public override bool IsSmooth => true;

	/// <summary>Is the map too small to hide it all?</summary>
	protected virtual bool IsSkyVisible => true;

	/// <summary>Are there bars over the map?</summary>
	protected virtual bool HasBars => true;

	/// <summary>The lower edge of the map.</summary>
	private int ViewBottom => VIEW_Y + VIEW_H - (view_.GetSensorHousing() == Alignment.None ? 0 : AppDraw.CAMERA_HEIGHT);

	/// <summary>The lower edge of the strip below the top bar.</summary>
	private static int TopInfoBottom => VIEW_Y + Com.PopularityBack.GetBRect(0).Height;

	public override void Draw(Graphics g)
	{
		base.Draw(g);
		AppData.DrawFrame = (AppData.DrawFrame + 1) % int.MaxValue;
		TellOfSites();
		world_.SetPosition(VIEW_X, VIEW_Y, VIEW_W, VIEW_H);
		_draw(g);
	}

	public override void GoOn() => world_.GoOn();

	private void _draw(Graphics g)
	{
		if (MyConfig.DRAW0 == 0)
		{
			AppDraw.DrawTopBar(g);
			return;
		}
		if (IsSkyVisible)
			DrawSky(g);
		DrawMap(g);
	}

	/// <summary>Draws the map and all that lies over it.</summary>
	private void DrawMap(Graphics g)
	{
		if (MyConfig.DRAW1 == 0)
		{
			AppDraw.DrawTopBar(g);
			return;
		}
		DrawComponents(g, 0);
		DrawWeather(g);
		if (IsDragging)
			DrawEdges(g);
		if (HasBars)
			DrawBars(g);
		if (HasBars && IsTop())
			apdat_.DrawHistory(g, TopInfoBottom);
		DrawControls(g);
	}

	/// <summary>Draws the notices, and the buttons for building.</summary>
	private void DrawControls(Graphics g)
	{
		if (MyConfig.DRAW2 == 0)
			return;
		DrawComponents(g, 1, TOP_LAYER);
		if (IsEditing && IsTop())
			DrawCommands(g);
	}

	private void DrawBars(Graphics g)
	{
		AppDraw.DrawTopBar(g);
		if (!IsTop())
			return;
		KeepClicks(g, AppDraw.DrawTopInfo(g, frame_, false));
		Rect strip = Com.PopularityBack.GetBRect(0);
		if (apdat_.effCharacter_ is [Character guest, ..] && (state_ == STATE_MAIN || state_ == STATE_CATCH))
			KeepClicks(g, AppDraw.DrawMokutekiTassei(g, 0, VIEW_Y, guest, guest.EffectFrame));
		else
			GameView.AddTouch(g, GameView.ID_RANK, 0, VIEW_Y, strip.Width, strip.Height, 0, TouchOption.Create().OnTouchEvent(TopInfoPress));
		DrawBottomInfo(g);
		DrawRises(g);
	}

	/// <summary>A click on what only informs ends there, whatever lies behind it.</summary>
	private static void KeepClicks(Graphics g, Rect place) => GameView.AddTouch(
		g, GameView.ID_RANK, place.X, place.Y, place.Width, place.Height, 1, TouchOption.Create(TouchOption.FLAG_PINCH_THROUGH));

	/// <summary>Where the notices or the bar at the lower edge begin.</summary>
	private float BarTop =>
		apdat_.popup_.Visible ? apdat_.popup_.GetMessageTop()
		: HasBottomBar ? ViewBottom - BOTTOM_BAR_HEIGHT
		: ViewBottom;

	/// <summary>What the camp has won lately stands on the notices.</summary>
	private void DrawRises(Graphics g)
	{
		const int SOFT_KEY = 65;
		float bottom = BarTop;
		bool isBeside = pad_.IsOverlapStyle();
		if (AppData.ninkiUPEffectFrame_ != -1)
			AppDraw.DrawNinkiUp(g, VIEW_W - 1 - (isBeside ? view_.GetSideSoftWidth() : 0), bottom);
		if (AppData.funUPEffectFrame_ != -1)
			AppDraw.DrawFunUp(g, isBeside ? SOFT_KEY : 1, bottom);
	}

	/// <summary>A notice stays as long as a guest waits in vain for a site.</summary>
	private void TellOfSites()
	{
		bool isShown = apdat_.popup_.Get(NO_SITE) != null;
		if (isShown && !AppDraw.manshitsu_)
			apdat_.popup_.Remove(NO_SITE);
		else if (!isShown && AppDraw.manshitsu_)
			apdat_.popup_.AddFixedMessage(
				LT("<co=255,0,0>テントサイトが不足しています！</co>"), Character.data[Character.ID_HISYOKO], null, null, NO_SITE);
	}
}
