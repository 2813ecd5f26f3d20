using System;
using java.lang;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.form;

// What the game view asks a form about touches, and the two buttons that turn the pages of a window.
public partial class ZvFormBase
{
	/// <summary>Milliseconds after which a held button turns page after page.</summary>
	private const int PAGE_HOLD = 500;

	/// <summary>Null before a window with pages was drawn.</summary>
	internal WindowPage windowPage_;

	/// <summary>Hears of touches of a window's page buttons.</summary>
	internal TouchOption.OnTouchEventDelegate PagePress => field ??= OnTouchPagePress;

	/// <summary>The state of the two buttons.</summary>
	internal sealed class WindowPage
	{
		/// <summary>Pages to turn with this update: -1, 0 or 1.</summary>
		public int add_;

		/// <summary>Do the buttons press the arrow keys too?</summary>
		public bool keyEnable_;

		/// <summary>When the held button was pressed, in milliseconds; 0 while it isn't held.</summary>
		public long beginLeft_;
		public long beginRight_;

		/// <summary>Was it pressed since the last update?</summary>
		public bool leftDown_;
		public bool rightDown_;
	}

	/// <summary>False takes the event.</summary>
	protected virtual bool OnTouchEvent(TouchEvent e) => true;

	/// <param name="type">The kind of the value in the upper half.</param>
	internal int DoGetTouchValue(int type, int index)
	{
		type = TouchValue.KindOf(type);
		if (type == ZvGameView.VALUE_DUMMY)
			return 0;
		if (Engine.GetTouchValue(type, index) is { Active: true } value)
			return value;
		try
		{
			return GetTouchValue(type, index);
		}
		catch (Exception e)
		{
			Log.Info(ZvGameView.GetValueName(type), e);
			throw;
		}
	}

	/// <inheritdoc cref="DoGetTouchValue"/>
	internal void DoSetTouchValue(int type, int value)
	{
		type = TouchValue.KindOf(type);
		if (type == ZvGameView.VALUE_DUMMY || Engine.SetTouchValue(type, value))
			return;
		try
		{
			SetTouchValue(type, value);
		}
		catch (Exception e)
		{
			Log.Info(ZvGameView.GetValueName(type), e);
			throw;
		}
	}

	internal bool DoTouchEvent(TouchEvent e) => Engine.OnTouchEvent(e) && OnTouchEvent(e);

	/// <summary>A window's page button is touched.</summary>
	internal void OnTouchPagePress(TouchEvent e)
	{
		bool left = e.component.id == ZvGameView.ID_PAGE_L;
		switch (e.type)
		{
			case TouchEvent.TYPE_DOWN:
				PressPage(left, JSystem.CurrentTimeMillis());
				break;
			case TouchEvent.TYPE_LEAVE or TouchEvent.TYPE_CANCEL:
				PressPage(left, 0);
				break;
			case TouchEvent.TYPE_CLICK:
				ZvGameView.GetInstance().AddArrowEffect(e.component, left, left);
				break;
		}
	}

	/// <param name="time">When it was pressed; 0 when it is released.</param>
	private void PressPage(bool left, long time)
	{
		if (windowPage_?.keyEnable_ ?? true)
		{
			int key = left ? Canvas.KEY_LEFT : Canvas.KEY_RIGHT;
			if (time == 0)
				canvas_.KeyUp(key);
			else
				canvas_.KeyDown(key, true);
		}
		if (windowPage_ == null)
			return;
		if (left)
			(windowPage_.beginLeft_, windowPage_.leftDown_) = (time, windowPage_.leftDown_ || time != 0);
		else
			(windowPage_.beginRight_, windowPage_.rightDown_) = (time, windowPage_.rightDown_ || time != 0);
	}

	private void UpdatePageKeys()
	{
		if (windowPage_ is not { } page)
			return;
		long now = JSystem.CurrentTimeMillis();
		if (page.rightDown_ || page.beginRight_ != 0 && now - page.beginRight_ > PAGE_HOLD)
			page.add_ = 1;
		else if (page.leftDown_ || page.beginLeft_ != 0 && now - page.beginLeft_ > PAGE_HOLD)
			page.add_ = -1;
		else
			page.add_ = 0;
		page.leftDown_ = page.rightDown_ = false;
	}
}
