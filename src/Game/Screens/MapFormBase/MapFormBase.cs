using map;
using system.form;
using ui;
using zorva.framework.component;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.ui;

namespace form;

/// <summary>
/// What the screens of the camp and the shop share: a map on which the player looks around, chooses what he sees, and builds, moves
/// and removes. <see cref="GameForm"/> and <see cref="ShopForm"/> say what is allowed on theirs and what comes of it.
/// </summary>
public abstract partial class MapFormBase() : MyFormBase(FormStyles.Game)
{
	/// <summary>Where the map is on the screen, below the top bar.</summary>
	public const int VIEW_X = 0;
	public const int VIEW_Y = TOP_BAR_HEIGHT;
	public const int TOP_BAR_HEIGHT = 19;
	public const int BOTTOM_BAR_HEIGHT = 22;

	// What the player does. Time only passes in the first.
	public static readonly Id STATE_MAIN = State<MapFormBase>(ZvSoftLabel.NONE, ZvSoftLabel.MENU);
	public static readonly Id STATE_BUILD = State<MapFormBase>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);

	/// <summary>Building all over a rectangle.</summary>
	public static readonly Id STATE_BUILD_RANGE = State<MapFormBase>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	public static readonly Id STATE_DESTRUCT = State<MapFormBase>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);

	/// <summary>Moving what stands somewhere.</summary>
	public static readonly Id STATE_REPLACE = State<MapFormBase>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);

	/// <summary>He watches how the view glides to something.</summary>
	public static readonly Id STATE_CATCH = State<MapFormBase>(ZvSoftLabel.NONE, ZvSoftLabel.NONE);

	/// <summary>He watches how land is cleared that he has bought.</summary>
	public static readonly Id STATE_PURCHASE_LOT = State<MapFormBase>(ZvSoftLabel.NONE, ZvSoftLabel.NONE);

	public WorldComponent world_;
	public GameMap map_;

	// Touch values.
	public int select_;
	public int page_;
	public int category_;

	/// <summary>What the cursor was on when the player left the build window; null before.</summary>
	internal string lastEntry_;

	/// <summary>Passes of the screen so far.</summary>
	public int frame_;

	// The size of the map on the screen.
	public static int VIEW_W => GameView.GetInstance().GetGameWidth();
	public static int VIEW_H => GameView.GetInstance().GetGameHeight() - VIEW_Y;

	/// <summary>Does the player build, move or remove?</summary>
	internal virtual bool IsEditing =>
		state_ == STATE_BUILD || state_ == STATE_BUILD_RANGE || state_ == STATE_DESTRUCT || state_ == STATE_REPLACE;

	/// <summary>Can he only watch for a while?</summary>
	protected virtual bool IsWatching => state_ == STATE_CATCH || state_ == STATE_PURCHASE_LOT;

	public override int GetTouchValue(int type, int index) => (type & ~0xFFFF) switch
	{
		ZvGameView.VALUE_SELECT => select_,
		ZvGameView.VALUE_PAGE => page_,
		ZvGameView.VALUE_CATEGORY => category_,
		_ => base.GetTouchValue(type, index),
	};

	public override void SetTouchValue(int type, int value)
	{
		switch (type & ~0xFFFF)
		{
			case ZvGameView.VALUE_SELECT:
				select_ = value;
				break;
			case ZvGameView.VALUE_PAGE:
				page_ = value;
				break;
			case ZvGameView.VALUE_CATEGORY:
				category_ = value;
				break;
			default:
				base.SetTouchValue(type, value);
				break;
		}
	}

	/// <summary>Shows the map of a world, and lets its camera hear of this form.</summary>
	protected void Open(WorldComponent world, GameMap map)
	{
		(world_, map_) = (world, map);
		Placed = new Placement(world, map);
		// A widget may be updated for its first picture, but no picture lets the world go on.
		world.IsPlaying = false;
		AddComponent(world);
		// What is looked at comes into the middle of that.
		world.SetPosition(VIEW_X, VIEW_Y, VIEW_W, VIEW_H);
		world.SetDynamicRender(OnDynamicRender);
		world.Camera.TouchEventHandler = OnTouchCamera;
		world.Camera.KeepMiddle = StayOnLand;
		// A click does at once what it means here, and the cursor is for keys.
		(world.Camera.ClickEnable, world.Camera.CursorToTouchEnable, world.Camera.IsCursorFixed) = (false, false, false);
		AddComponent(apdat_.popup_, UIComponent.DisplayModes.Form, 0);
	}

	/// <summary>While something is placed, it stays where it is when the view moves.</summary>
	protected override void OnChangeState(int before)
	{
		if (world_ == null || world_.Camera.IsCursorFixed == IsEditing)
			return;
		world_.Camera.IsCursorFixed = IsEditing;
		if (!IsEditing)
			world_.ResetCursor();
	}

	/// <summary>The buttons of the top bar open the menu.</summary>
	protected override bool OnTouchEvent(TouchEvent e)
	{
		if (!LanguageForm.OnTouchEvent(e))
			return false;
		if (e.component.id != GameView.ID_BUTTON)
			return true;
		if (e.type is TouchEvent.TYPE_UP or TouchEvent.TYPE_ENTER)
			ZvGameView.Set(e.component.value, e.component);
		if (e.endsPress)
			Push(new SubForm(SubForm.TYPE_MAIN_MENU));
		return false;
	}

	/// <summary>With keys, what is placed is turned by one of them. While a rectangle is chosen, its corner can be given up.</summary>
	protected override void OnUpdateSoftLabel(ref int softL, ref int softR)
	{
		if (state_ == STATE_MAIN)
		{
			if (softL == ZvSoftLabel.NONE.Id)
				softL = ZvSoftLabel.EMPTY;
			return;
		}
		if (CanRotate && IsKeyMode())
			softL = ZvSoftLabel.ROTATE;
		if (!Placed.Corner.IsEmpty)
			softR = ZvSoftLabel.CANCEL;
	}
}
