using System;
using System.Collections.Generic;
using java.lang;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.component;

/// <summary>
/// A short message on a strip in the middle of the view, which rises slowly and fades after two seconds. New ones come below.
/// </summary>
public class ToastComponent : ComponentBase
{
	// Milliseconds.
	private const long LIFE = 2000;
	private const int FADE = 500;

	/// <summary>Milliseconds in which it rises by a pixel.</summary>
	private const float RISE_TIME = 100;

	/// <summary>Pixels from one message to the next: as high as the strips below them.</summary>
	private const int LINE = 21;

	/// <summary>The room at the lower edge in which no message is repeated.</summary>
	private const int LOWER_EDGE = 30;

	private static readonly List<ToastComponent> toastList_ = [];

	private readonly int color_;
	private readonly string message_;
	private readonly FormBase form_;

	/// <summary>When it began and when it last rose, in milliseconds.</summary>
	private readonly long time_ = JSystem.CurrentTimeMillis();
	private long lastTime_;

	private ToastComponent(FormBase form, string message, int color)
		: base(message)
	{
		(form_, message_, color_) = (form, message, color);
		lastTime_ = time_;
		toastList_.Add(this);
	}

	public enum Colors : uint
	{
		Red = 0xFFFF1E1E,
		Blue = 0xFF1E1EFF,
		Aqua = 0xFF1EFFFF,
	}

	/// <summary>Shows a message on a form, as long as that is the top one.</summary>
	public static bool Add(FormBase form, string message, int color)
	{
		ZvGameView view = ZvGameView.GetInstance();
		ToastComponent lowest = null;
		foreach (UIComponent component in form.Components)
		{
			if (component is ToastComponent toast && toast.Position.Y > (lowest?.Position.Y ?? 0))
				lowest = toast;
		}
		float y = Math.Max(view.GetGameHeight() / 2, (lowest?.Position.Y ?? 0) + LINE);
		if (lowest?.message_ == message && y > view.GetGameHeight() - LOWER_EDGE)
			return true;
		ToastComponent added = form.AddComponent(new ToastComponent(form, message, color), DisplayModes.Float, 10);
		added.Position = new PointF(view.GetGameWidth() / 2, y, 0);
		return true;
	}

	/// <summary>Shows a message on the top form.</summary>
	public static bool Add(string message, int color) => Add(GetToastForm(), message, color);

	/// <inheritdoc cref="Add(string, int)"/>
	public static bool Add(string message, Colors color) => Add(message, (int)color);

	/// <summary>Shows a message unless the form shows it already.</summary>
	/// <returns>Is it new?</returns>
	public static bool TryAdd(FormBase form, string message, int color)
	{
		foreach (UIComponent component in form.Components)
		{
			if (component is ToastComponent toast && toast.message_ == message)
				return false;
		}
		return Add(form, message, color);
	}

	/// <inheritdoc cref="TryAdd(FormBase, string, int)"/>
	public static bool TryAdd(string message, int color) => TryAdd(GetToastForm(), message, color);

	/// <inheritdoc cref="TryAdd(FormBase, string, int)"/>
	public static bool TryAdd(string message, Colors color) => TryAdd(message, (int)color);

	/// <summary>The highest form that stays.</summary>
	public static FormBase GetToastForm()
	{
		FormManager forms = FormManager.GetInstance();
		for (int i = forms.Count - 1; i >= 0; i--)
		{
			if (forms.GetForm(i) is { } form && form.GetProcessMode() != FormManagerBase.MODE_FINISH)
				return form;
		}
		return forms.GetTopForm();
	}

	/// <summary>Takes all messages away.</summary>
	public static void Clear()
	{
		for (int i = toastList_.Count - 1; i >= 0; i--)
			toastList_[i].Dispose();
	}

	protected override void OnDispose() => toastList_.Remove(this);

	protected override void OnUpdate()
	{
		long now = JSystem.CurrentTimeMillis();
		if (now - time_ > LIFE || form_ != FormManager.GetInstance().GetTopForm())
		{
			Dispose();
			return;
		}
		Position -= new PointF(0, (now - lastTime_) / RISE_TIME, 0);
		lastTime_ = now;
	}

	protected override void OnDraw(Graphics g, float x, float y, float width, float height)
	{
		const int MARGIN = 12;
		const int ABOVE = 5;
		int alpha = Graph.Easing(255, 0, FADE, (int)(JSystem.CurrentTimeMillis() - time_ - LIFE + FADE), 0);
		Font.PushLocalizeSetting(false);
		g.PushFont(10);
		if (alpha < 255)
			g.PushRenderMode(Graphics.OP_ADD, alpha, 255 - alpha);
		int strip = g.StringWidth(message_) + 2 * MARGIN;
		ZvPopupMessageComponent.DrawPopupBar(
			g, (int)x - strip / 2, (int)y - ABOVE, strip, ZvPopupMessageComponent.PopupStyles.Float, ZvPopupMessageComponent.BAR_SCALE, 0);
		g.SetColor(color_);
		g.DrawString(message_, x, y, Graphics.ANCHOR_CENTER);
		if (alpha < 255)
			g.PopRenderMode();
		g.PopFont();
		Font.PopLocalizeSetting();
	}
}
