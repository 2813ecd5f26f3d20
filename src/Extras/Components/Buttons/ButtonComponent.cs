using System;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.component;

/// <summary>
/// A button for touches and for a key. Forms either add one, or draw it by a call with its name in every frame and ask then
/// whether it was pressed.
/// </summary>
public class ButtonComponent : ButtonBase
{
	/// <param name="key">Pressed with the button.</param>
	/// <param name="shortcutKey">Presses the button.</param>
	/// <inheritdoc cref="ButtonBase(string, RenderContents, RenderContents, float, UIComponent.PreUpdateDelegate, UIComponent.PreDrawDelegate, PressedDelegate)"/>
	public ButtonComponent(
		string name, RenderContents image, RenderContents pushingImage, float scale, Flags flag, PreUpdateDelegate preUpdate,
		PreDrawDelegate preDraw, PressedDelegate press, Keys key, Keys shortcutKey)
		: base(name, image, pushingImage, scale, preUpdate, preDraw, press)
	{
		(Flag, Key, ShortcutKey) = (flag, key, shortcutKey);
		if (shortcutKey != Keys.None)
			KeyInputMode = KeyInputModes.Modeless;
	}

	/// <summary>Hears that a button was pressed.</summary>
	/// <returns>Is that all? Otherwise it can still be asked for.</returns>
	public delegate bool PressedDelegate(UIComponent c);

	[Flags]
	public enum Flags
	{
		None = 0,
		NotPushingShrink = 1,
		NotPushingLight = 2,
		NotPressedDiffusion = 4,
	}

	/// <summary>Hears of touches first. False keeps them from the button. Null for none.</summary>
	public SurfaceBase.OnTouchEventDelegate OnTouch { get; set; }

	/// <summary>Can it be touched?</summary>
	public bool PressEnable { get; set; } = true;

	/// <summary>Pressed with the button.</summary>
	public Keys Key { get; set; }

	/// <summary>Presses the button.</summary>
	public Keys ShortcutKey { get; set; }

	public Flags Flag { get; set; }

	protected override bool CanShrink => (Flag & Flags.NotPushingShrink) == 0;
	protected override bool CanLight => (Flag & Flags.NotPushingLight) == 0;
	protected override bool CanDiffuse => (Flag & Flags.NotPressedDiffusion) == 0;
	protected override bool CanTouch => PressEnable;

	/// <summary>Was a button pressed since the last call? It is one of the widget or form that is updated now.</summary>
	public static bool CheckPressed(string name) => CheckPressed<ButtonComponent>(name);

	/// <inheritdoc cref="Draw(Graphics, string, int, int, Seb, int, int, string, float, Flags, Anchor, Keys, Keys, bool, PressedDelegate)"/>
	public static ButtonComponent Draw(
		Graphics g, string name, int x, int y, Seb seb, int frame, int pushingFrame, string label, float scale, Flags flag,
		Anchor anchor, Keys key, bool enable, PressedDelegate onPress) =>
		Draw(g, name, x, y, seb, frame, pushingFrame, label, scale, flag, anchor, key, Keys.None, enable, onPress);

	/// <summary>
	/// Draws a button, and makes it the first time, for the widget or form that is drawn now. After that, only its place and
	/// whether it is on can change.
	/// </summary>
	/// <param name="name">By which it is found again.</param>
	/// <param name="pushingFrame">Shown while it is held; -1 for the same.</param>
	/// <param name="label">In the present font and colour; null for none.</param>
	/// <param name="key">Pressed with the button.</param>
	/// <param name="shortcutKey">Presses the button.</param>
	/// <param name="onPress">May be null.</param>
	public static ButtonComponent Draw(
		Graphics g, string name, int x, int y, Seb seb, int frame, int pushingFrame, string label, float scale, Flags flag,
		Anchor anchor, Keys key, Keys shortcutKey, bool enable, PressedDelegate onPress) =>
		Place(
			g, x, y, anchor, enable,
			Find<ButtonComponent>(name)
				?? Make(name, seb, frame, pushingFrame, new TextContents(g, label), scale, flag, key, shortcutKey, onPress));

	/// <inheritdoc cref="Draw(Graphics, string, int, int, Seb, int, int, string, float, Flags, Anchor, Keys, Keys, bool, PressedDelegate)"/>
	public static ButtonComponent Draw(
		Graphics g, string name, int x, int y, Seb seb, int frame, int pushingFrame, TextContents label, float scale, Flags flag,
		Anchor anchor, Keys key, bool enable, PressedDelegate onPress) =>
		Draw(g, name, x, y, seb, frame, pushingFrame, label, scale, flag, anchor, key, Keys.None, enable, onPress);

	/// <inheritdoc cref="Draw(Graphics, string, int, int, Seb, int, int, string, float, Flags, Anchor, Keys, Keys, bool, PressedDelegate)"/>
	public static ButtonComponent Draw(
		Graphics g, string name, int x, int y, Seb seb, int frame, int pushingFrame, TextContents label, float scale, Flags flag,
		Anchor anchor, Keys key, Keys shortcutKey, bool enable, PressedDelegate onPress) =>
		Place(
			g, x, y, anchor, enable,
			Find<ButtonComponent>(name) ?? Make(name, seb, frame, pushingFrame, label, scale, flag, key, shortcutKey, onPress));

	/// <inheritdoc cref="Draw(Graphics, string, int, int, Seb, int, int, string, float, Flags, Anchor, Keys, Keys, bool, PressedDelegate)"/>
	public static ButtonComponent Draw(
		Graphics g, string name, int x, int y, RenderContents image, RenderContents pushingImage, float scale, Flags flag,
		Anchor anchor, Keys key, bool enable, PressedDelegate onPress) =>
		Draw(g, name, x, y, image, pushingImage, scale, flag, anchor, key, Keys.None, enable, onPress);

	/// <inheritdoc cref="Draw(Graphics, string, int, int, Seb, int, int, string, float, Flags, Anchor, Keys, Keys, bool, PressedDelegate)"/>
	public static ButtonComponent Draw(
		Graphics g, string name, int x, int y, RenderContents image, RenderContents pushingImage, float scale, Flags flag,
		Anchor anchor, Keys key, Keys shortcutKey, bool enable, PressedDelegate onPress) =>
		Place(
			g, x, y, anchor, enable,
			Find<ButtonComponent>(name)
				?? Add(new ButtonComponent(name, image, pushingImage, scale, flag, null, null, onPress, key, shortcutKey)));

	public override void Press()
	{
		base.Press();
		Canvas.GetInstance().KeyClick(Key);
	}

	protected override void OnUpdate()
	{
		if (!IsPressed && ShortcutKey != Keys.None && Canvas.GetInstance().CheckKeyPulse(ShortcutKey))
			Press();
	}

	protected override bool OnTouchEvent(TouchEvent e)
	{
		if (e.component.id != ZvGameView.ID_BUTTON)
			return base.OnTouchEvent(e);
		if (OnTouch?.Invoke(e) == false)
			return false;
		if (e.type != TouchEvent.TYPE_UP)
			return base.OnTouchEvent(e);
		Press();
		return false;
	}

	private static ButtonComponent Make(
		string name, Seb seb, int frame, int pushingFrame, TextContents label, float scale, Flags flag, Keys key, Keys shortcutKey,
		PressedDelegate onPress) =>
		Add(new ButtonComponent(
			name, new RenderContents(seb, frame, Graphics.BLEND_NONE, 0), GetPushingImage(seb, frame, pushingFrame), scale, flag, null,
			null, onPress, key, shortcutKey) { Text = label });

	private static ButtonComponent Place(Graphics g, int x, int y, Anchor anchor, bool enable, ButtonComponent button)
	{
		int[] corner = Graphics.GetAnchorPosition(x, y, (int)button.Size.Width, (int)button.Size.Height, (int)anchor);
		button.Position = new PointF(corner[0], corner[1], 0);
		button.Enable = enable;
		button.Draw(g);
		return button;
	}
}
