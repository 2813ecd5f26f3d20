using System;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.component;

/// <summary>A button with a picture, which shrinks while it is held and shines when it is pressed.</summary>
public abstract class ButtonBase : ImageComponent
{
	/// <summary>Milliseconds in which it shrinks.</summary>
	private const int LENGTH = 300;

	/// <summary>Pixels by which it shrinks.</summary>
	private const int SHRINKAGE = 3;

	/// <summary>Room on both sides of a label together.</summary>
	private const int TEXT_MARGIN = 6;

	/// <summary>For how many milliseconds it has been held, less those since it was let go.</summary>
	private int touchTime_;

	/// <summary>Is it off, whatever holds it?</summary>
	private bool disabled_;

	/// <summary>Its middle on the view when it was last drawn.</summary>
	private PointF center_;

	/// <param name="pushingImage">Shown while it is held; null for the same.</param>
	/// <param name="press">Hears of every press; or null.</param>
	protected ButtonBase(
		string name, RenderContents image, RenderContents pushingImage, float scale, PreUpdateDelegate preUpdate,
		PreDrawDelegate preDraw, ButtonComponent.PressedDelegate press)
		: base(name)
	{
		(Image, PushingImage, Scale) = (image, pushingImage, scale);
		(PreUpdate, PreDraw, OnPressed) = (preUpdate, preDraw, press);
	}

	/// <summary>Shown while it is held; null for the same.</summary>
	public RenderContents PushingImage { get; set; }

	/// <summary>Hears of every press; or null.</summary>
	public ButtonComponent.PressedDelegate OnPressed { get; set; }

	/// <summary>The label. One that is too wide becomes smaller.</summary>
	public TextContents Text { get; set; }

	/// <summary>Whatever its user needs: the label stays the same while it is held.</summary>
	public TextContents PushingText { get; set; }

	/// <summary>Was it pressed, and nobody has asked yet?</summary>
	public bool IsPressed { get; set; }

	/// <summary>Is it held?</summary>
	public bool IsPushing { get; set; }

	protected abstract bool CanShrink { get; }

	/// <summary>Does a press spread light?</summary>
	protected abstract bool CanDiffuse { get; }

	/// <summary>Is it lit while it is held?</summary>
	protected virtual bool CanLight => false;

	protected virtual bool CanTouch => true;

	private static IComponentContainer Container => Current ?? (IComponentContainer)FormManager.GetInstance().GetCurrentForm();

	/// <summary>A button of the widget or form that is drawn or updated now; null if there is none.</summary>
	private protected static T Find<T>(string name)
		where T : ButtonBase =>
		Container?.GetComponent<T>(name);

	/// <summary>Was it pressed since the last call?</summary>
	private protected static bool CheckPressed<T>(string name)
		where T : ButtonBase
	{
		if (Find<T>(name) is not { IsPressed: true } button)
			return false;
		button.IsPressed = false;
		return true;
	}

	/// <summary>Adds a button that will be drawn by calls.</summary>
	private protected static T Add<T>(T button)
		where T : ButtonBase =>
		Container.AddComponent(button, DisplayModes.Manual, 0);

	private protected static RenderContents GetPushingImage(Seb seb, int frame, int pushingFrame) =>
		pushingFrame == frame || pushingFrame == -1 ? null : new RenderContents(seb, pushingFrame, Graphics.BLEND_NONE, 0);

	/// <summary>Presses it as a touch does.</summary>
	public virtual void Press()
	{
		IsPressed = true;
		if (OnPressed?.Invoke(this) == true)
			IsPressed = false;
		// It may have closed its own form.
		if (CanDiffuse)
			Form?.AddComponent(EffectComponent.MakeDiffusion(null, center_, PushingImage ?? Image, Scale, 0), DisplayModes.Float, 0);
	}

	protected override void OnPreDraw(Graphics g, SurfaceBase surface)
	{
		disabled_ = !Enable;
		IsPushing = Enable && surface?.CheckTouch(ZvGameView.ID_BUTTON) == true;
	}

	protected override void OnDraw(Graphics g, float x, float y, float width, float height)
	{
		touchTime_ = Math.Clamp(touchTime_ + (IsPushing ? GetElapsed() : -GetElapsed()), 0, LENGTH);
		float side = (width + height) / 2;
		float shrinkage = Graph.Easing(1, (side - SHRINKAGE) / side, LENGTH, touchTime_, IsPushing ? 80 : -80);
		float scale = CanShrink ? Scale * shrinkage : Scale;
		RenderContents image = IsPushing && PushingImage != null ? PushingImage : Image;
		(float centerX, float centerY) = (x + width / 2, y + height / 2);
		center_ = new PointF(centerX + g.GetOriginFX(), centerY + g.GetOriginFY(), 0);
		bool dark = disabled_ || !Enable;
		if (dark)
			g.PushBlendMode(Graphics.BLEND_LIGHT, 255, 255, 255, 128);
		DrawCentered(g, image, centerX, centerY, scale);
		DrawLabel(g, image, centerX, centerY, scale);
		if (dark)
			g.PopBlendMode();
		if (IsPushing && CanLight)
		{
			g.PushRenderMode(Graphics.OP_ADD, 128, 255);
			DrawCentered(g, image, centerX, centerY, scale);
			g.PopRenderMode();
		}
		if (CanTouch && !disabled_)
			ZvGameView.AddTouch(g, ZvGameView.ID_BUTTON, x, y, width, height, 0);
	}

	private void DrawLabel(Graphics g, RenderContents image, float x, float y, float scale)
	{
		TextContents text = Text;
		if (text.Text == null)
			return;
		if (text.WidthMax == 0)
			text.WidthMax = Math.Max(image.Rectangle.Width - TEXT_MARGIN, 1);
		int color = g.GetColor();
		g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
		text.Draw(g, x, y, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE);
		g.PopMatrix();
		g.SetColor(color);
	}
}
