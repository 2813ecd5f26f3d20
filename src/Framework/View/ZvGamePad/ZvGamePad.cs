using System;
using Host;
using zorva.common.cfg;
using zorva.framework.component;
using zorva.framework.form;
using zorva.vessa.type;
using zorva.vessa.ui;
using Art = R.Framework.System;

namespace zorva.framework.view;

/// <summary>
/// The surface with the soft keys. In a tall window they lie on a bar below the game, or on a pad with a cross key; in a wide one
/// over its lower corners. What they press reaches the forms as if it came from the keyboard. Developers find their own buttons here.
/// </summary>
public partial class ZvGamePad : ZvSurfaceBase<ZvGamePad>
{
	// Heights in the pad's own pixels: of the full pad, and of the bar where there is much room, less, and no more than needed.
	public const int SIZE_FULL = 120;
	public const int SIZE_PLAIN = 67;
	public const int SIZE_PLAIN_SMART = 48;
	public const int SIZE_PLAIN_MIN = 45;

	/// <summary>The size that the pad's pictures are drawn in.</summary>
	public const float ART_SCALE = 0.667f;

	/// <summary>How narrow soft keys are in the style <see cref="Styles.Tiny"/>.</summary>
	public const float TINY_SCALE = 0.7f;

	/// <summary>Other than all settings, it has the same name whatever the application's.</summary>
	private const string PREF_SETTING = "@GAMEPAD_SETTING";

	/// <summary>The frame of the buttons that shows the tab untouched.</summary>
	private const int TAB_FRAME = 3 * (int)Face.TAB + 1;

	private static ZvGamePad instance_;

	private readonly IApplication app_ = IApplication.GetCurrentApp();
	private readonly Canvas canvas_ = Canvas.GetInstance();
	private readonly TouchEffectManager effMan_ = TouchEffectManager.GetInstance();
	private readonly Font font_ = new();
	private readonly float[] getEvenlyDivisionArea_tmp_ = new float[3];

	/// <summary>Does the developer see what can be touched?</summary>
	public bool visibleTouchRange_;

	/// <summary>Does the window have room for the full pad?</summary>
	public bool fullPadCapacity_;

	/// <summary>How much room the bar has.</summary>
	public PlainSize plainSize_;

	/// <summary>The height of the bar in the pad's own pixels.</summary>
	public int padHeight_;

	private Point pullPadOffset_;
	private bool useGLRender_;

	public ZvGamePad()
	{
		instance_ = this;
		font_.SetSize(11, true);
		SetScaleRatio(app_.GetScaleRatio(false));
		LoadSetting();
	}

	public enum Styles
	{
		/// <summary>A bar below the game.</summary>
		Plain = 0,

		/// <summary>Two keys over the lower corners of the game.</summary>
		Overlap = 1,
		Hide = 2,

		/// <summary>Two narrow keys over the lower corners of the game.</summary>
		Tiny = 3,

		/// <summary>Below the game, with a cross key, a clock and the battery.</summary>
		Full = 4,
	}

	public enum KeyModes
	{
		None = 0,
		Keyboard = 1,
		Joystick = 2,
	}

	public enum PlainSize
	{
		Full = 0,
		Smart = 1,
		Mini = 2,
	}

	/// <summary>The style while the full pad isn't shown and the window is tall.</summary>
	public static Styles DefaultStyle { get; set; } = Styles.Plain;

	/// <summary>May the player have the full pad?</summary>
	public static bool FullPad { get; set; } = true;

	public Styles Style { get; set; }

	/// <summary>Are the developer's buttons shown?</summary>
	public bool ShowDebug { get; set; } = true;

	/// <summary>Moves what is drawn.</summary>
	public Point Offset { get; set; }

	/// <summary>Where the left soft key was drawn last; empty without one.</summary>
	public Rect LeftSoftRect { get; private set; } = Rect.Null;

	/// <inheritdoc cref="LeftSoftRect"/>
	public Rect RightSoftRect { get; private set; } = Rect.Null;

	/// <summary>Does the player want the full pad?</summary>
	public bool PullFullPad { get; set; }

	/// <summary>How much of the game's lower edge a soft key covers, in the game's own pixels.</summary>
	internal int SideWidth => Style switch
	{
		Styles.Overlap => 62,
		Styles.Tiny => 44,
		_ => 0,
	};

	/// <summary>Null before there is one.</summary>
	public static ZvGamePad GetInstance() => instance_;

	/// <summary>The word of a soft key; null for none, and for all other buttons.</summary>
	public static string GetSoftLabel(int id)
	{
		Canvas canvas = Canvas.GetInstance();
		return id switch
		{
			>= ID_SOFT1 and <= ID_SOFT4 => canvas.GetSoftLabel(id - ID_SOFT1),
			ID_SOFTM => GetSoftLabel(HasLabel(ID_SOFT3) ? ID_SOFT3 : ID_SOFT4),
			ID_WEB => FindWebName(canvas) ?? canvas.GetSoftLabelL(),
			_ => null,
		};
	}

	/// <summary>The place of a frame, in the size that it is drawn in.</summary>
	public static RectF GetBRect(Seb seb, int frame) => seb.GetBRect(frame) * ART_SCALE;

	/// <summary>Draws a frame in another size, with its rectangle anchored at a point.</summary>
	public static void Draw(Graphics g, float x, float y, Seb seb, int frame, int anchor, float scale)
	{
		g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
		seb.DrawAnchor(g, x, y, frame, anchor);
		g.PopMatrix();
	}

	public override bool IsGameSurface() => false;

	/// <summary>A turn of the screen changes nothing that the pad remembers.</summary>
	public override void RotateClear()
	{
	}

	/// <summary>What is held on the pad stays so while windows open and close.</summary>
	public override void ClearTouchEvent()
	{
	}

	/// <summary>Changes the style that the window's shape suggests.</summary>
	public virtual Styles OnUpdateStyle(Styles style) => style;

	/// <summary>Do the soft keys lie over the game?</summary>
	public virtual bool IsOverlapStyle() => Style is Styles.Overlap or Styles.Tiny;

	/// <summary>Must the buttons leave what lies above them to a menu?</summary>
	public virtual bool IsSoftTouchMinimum() =>
		FormManager.GetInstance().GetTopForm() is ZvFormBase form && form.GetComponent<ZvMenuComponent>() != null;

	/// <summary>How the player plays. With keys or buttons, forms show what is chosen.</summary>
	public KeyModes GetKeyMode()
	{
		if (FullPad && Style == Styles.Full)
			return KeyModes.Keyboard;
		if (Canvas.IsJoystickEnable())
			return KeyModes.Joystick;
		return (Config.VESSA_EDITOR ? Machine.Current.Preferences.GetText("JOYSTICK_EMULATION") : null) switch
		{
			"keyboard" => KeyModes.Keyboard,
			"joystick" => KeyModes.Joystick,
			_ => canvas_.KeysUsedLast ? KeyModes.Keyboard : KeyModes.None,
		};
	}

	/// <summary>Does the player use keys or buttons instead of touches?</summary>
	public bool IsKeyMode() => GetKeyMode() != KeyModes.None;

	/// <summary>One of some equal parts of a line.</summary>
	/// <param name="padding">What lies between two parts.</param>
	/// <param name="max">How many parts there are.</param>
	/// <returns>Its left end, right end and middle. It is the same array every time.</returns>
	public float[] GetDivisionArea(float left, float right, float padding, int index, int max)
	{
		float size = (right - left - (max - 1) * padding) / max;
		float start = (size + padding) * Math.Min(index, max - 1);
		float[] area = getEvenlyDivisionArea_tmp_;
		(area[0], area[1]) = max == 1 ? (left, right) : ((int)(start + 0.1f) + left, (int)(size + start + 0.1f) + left);
		area[2] = (area[0] + area[1]) * 0.5f;
		return area;
	}

	/// <summary>Where the tab lies that pulls the full pad up; empty when there is none.</summary>
	/// <param name="offset">As <see cref="SetPullPadOffset"/> moved it?</param>
	public Rect GetPullPadRect(bool offset)
	{
		if (!HasTab)
			return Rect.Null;
		Rect size = (Rect)GetBRect(Art.Button, TAB_FRAME);
		Point move = offset ? pullPadOffset_ : default;
		return new Rect(GetGameWidth() / 2 - size.Width / 2 + move.X, GetGameHeight() - 22 + move.Y, size.Width, size.Height - 10);
	}

	public void SetPullPadOffset(int x, int y) => pullPadOffset_ = new Point(x, y, 0);

	/// <summary>Draw in a pass of its own, ordered by depth?</summary>
	public void SetGLRender(bool use) => useGLRender_ = use;

	/// <summary>Reads what the player chose.</summary>
	public void LoadSetting()
	{
		if (Machine.Current.Preferences.GetText(PREF_SETTING) is { Length: > 0 } setting)
			PullFullPad = int.TryParse(setting.Split(',')[0], out int pull) && pull == 1;
	}

	public void SaveSetting()
	{
		Machine.Current.Preferences.Set(PREF_SETTING, PullFullPad ? "1" : "0");
		Machine.Current.Preferences.Save();
	}

	/// <summary>Can the player pull the full pad up from the bar? Where the developer's buttons are, one of them does it.</summary>
	private bool HasTab => !ShowsDeveloper && plainSize_ != PlainSize.Mini && fullPadCapacity_ && FullPad;
}
