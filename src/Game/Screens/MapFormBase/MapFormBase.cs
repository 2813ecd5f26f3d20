using map;
using ui;
using zorva.framework.component;
using zorva.framework.form;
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
	public const int VIEW_Y = 19;
	public const int TOP_BAR_HEIGHT = 19;
	public const int BOTTOM_BAR_HEIGHT = 22;

	/// <summary>For how many frames the cursor can be seen after it has moved.</summary>
	public const int CURSOR_HIDE_WAIT = 40;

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

	/// <summary>Passes of the screen so far.</summary>
	public int frame_;

	// The size of the map on the screen.
	public static int VIEW_W => GameView.GetInstance().GetGameWidth();
	public static int VIEW_H => GameView.GetInstance().GetGameHeight() - VIEW_Y;
}
