/*
 * A button that is pressed by the select key: OnUpdate asks the canvas for it and calls the base's
 * Press, which marks the button as pressed. Callers use the static Draw, which makes the button at
 * first and later finds it by name, and CheckPressed, which reports a press once and clears the
 * mark.
 */
using System;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.component;

/// <summary>A button that "select" presses. A touch presses that key.</summary>
public class BackButtonComponent : ButtonBase
{
	/// <inheritdoc/>
	public BackButtonComponent(
		string name, RenderContents image, RenderContents pushingImage, float scale, Flags flag, PreUpdateDelegate preUpdate,
		PreDrawDelegate preDraw, ButtonComponent.PressedDelegate press)
		: base(name, image, pushingImage, scale, preUpdate, preDraw, press) =>
		Flag = flag;

	/// <summary>
	/// Each flag turns an effect off, so with None the button shrinks while held and spreads light
	/// when pressed.
	/// </summary>
	[Flags]
	public enum Flags
	{
		None = 0,
		NotPushingShrink = 1,
		NotPressedDiffusion = 2,
	}

	public Flags Flag { get; set; }

	protected override bool CanShrink => (Flag & Flags.NotPushingShrink) == 0;
	protected override bool CanDiffuse => (Flag & Flags.NotPressedDiffusion) == 0;

	/// <inheritdoc cref="ButtonComponent.CheckPressed"/>
	public static bool CheckPressed(string name) => CheckPressed<BackButtonComponent>(name);

	/// <inheritdoc cref="ButtonComponent.Draw(Graphics, string, int, int, Seb, int, int, string, float, ButtonComponent.Flags, Anchor, Keys, Keys, bool, ButtonComponent.PressedDelegate)"/>
	public static void Draw(
		Graphics g, string name, int x, int y, Seb seb, int frame, int pushingFrame, string label, float scale, Flags flag)
	{
		// Picture, label, scale and flag count only in the call that makes the button. Later calls
		// with that name just move and draw it.
		BackButtonComponent button = Find<BackButtonComponent>(name) ?? Add(new BackButtonComponent(
			name, new RenderContents(seb, frame, Graphics.BLEND_NONE, 0), GetPushingImage(seb, frame, pushingFrame), scale, flag, null,
			null, null) { Text = new TextContents(g, label) });
		button.Position = new PointF(x, y, 0);
		button.Draw(g);
	}

	protected override void OnUpdate()
	{
		if (Canvas.GetInstance().CheckKeyPulse(Canvas.KEY_SELECT))
			Press();
	}
}
