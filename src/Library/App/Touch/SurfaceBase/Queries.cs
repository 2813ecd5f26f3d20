using System;
using System.Collections.Generic;
using zorva.vessa.ui;

namespace zorva.vessa.surface;

// What forms and widgets ask about touches, and how forms hear of them.
public abstract partial class SurfaceBase
{
	private const int ANY_TYPE = -1;

	private static readonly Func<TouchComponent, long, bool> hasId_ = static (component, id) => component.id == id;
	private static readonly Func<TouchComponent, long, bool> hasKey_ = static (component, key) => component.GetKey() == key;
	private static readonly Func<TouchComponent, long, bool> hasFlag_ = static (component, flag) => component.Check((int)flag);

	private readonly List<(FormBase Form, OnTouchEventDelegate Method)> touchEventHooks_ = [];

	/// <summary>Hears of a touch before the surface does. False keeps it from the surface.</summary>
	public delegate bool OnTouchEventDelegate(TouchEvent evt);

	/// <summary>Where the surface was touched last, in its own pixels.</summary>
	public int lastTouchX => last_.X;
	public int lastTouchY => last_.Y;

	/// <summary>Is a finger or the mouse button down on the surface?</summary>
	public bool IsTouch() => touch_ != 0;

	/// <summary>
	/// The number of that touch; 0 without one. Whoever begins something with a touch keeps it, and asks by <see cref="IsTouch(int)"/>
	/// whether it goes on: only the surface knows.
	/// </summary>
	public int GetTouch() => touch_;

	/// <summary>Is a certain touch still on the surface?</summary>
	public bool IsTouch(int touch) => touch != 0 && touch == touch_;

	/// <summary>Is the touch on this rectangle?</summary>
	public bool CheckTouch(int id, int value) => CheckTouchKey(lastTouchList_, id, value);

	/// <summary>Is it on a rectangle of this kind that belongs to the present widget?</summary>
	public bool CheckTouch(int id) => CheckTouchId(lastTouchList_, id);

	/// <summary>Did it go down on this rectangle?</summary>
	public bool CheckFirstTouch(int id, int value) => CheckTouchKey(startTouchList_, id, value);

	/// <summary>Did it go down on a rectangle of this kind that belongs to the present widget?</summary>
	public bool CheckFirstTouch(int id) => CheckTouchId(startTouchList_, id);

	/// <summary>Gives the touches to a form first, as long as it is the top one.</summary>
	public void RegistTouchEventHook(FormBase form, OnTouchEventDelegate method) => touchEventHooks_.Add((form, method));

	public void UnregistTouchEventHook(FormBase form) => touchEventHooks_.RemoveAll(hook => hook.Form == form);

	/// <summary>The events that are still to be told, of rectangles with an id.</summary>
	/// <param name="type">-1 for any.</param>
	public List<TouchEvent> GetTouchEventsId(int id, int type = ANY_TYPE) => GetTouchEvents(hasId_, id, type);

	/// <inheritdoc cref="GetTouchEventsId"/>
	public List<TouchEvent> GetTouchEventsKey(long key, int type = ANY_TYPE) => GetTouchEvents(hasKey_, key, type);

	/// <inheritdoc cref="GetTouchEventsId"/>
	public List<TouchEvent> GetTouchEventsFlag(int flag, int type = ANY_TYPE) => GetTouchEvents(hasFlag_, flag, type);

	/// <summary>The first event that is still to be told, of a rectangle with an id; or null.</summary>
	/// <param name="type">-1 for any.</param>
	public TouchEvent GetTouchEventId(int id, int type = ANY_TYPE) => GetTouchEvent(hasId_, id, type);

	/// <inheritdoc cref="GetTouchEventId"/>
	public TouchEvent GetTouchEventKey(long key, int type = ANY_TYPE) => GetTouchEvent(hasKey_, key, type);

	/// <inheritdoc cref="GetTouchEventId"/>
	public TouchEvent GetTouchEventFlag(int flag, int type = ANY_TYPE) => GetTouchEvent(hasFlag_, flag, type);

	private static bool CheckTouchKey(List<TouchPoint> points, int id, int value)
	{
		foreach (TouchPoint point in points)
		{
			if (point.Component.id == id && point.Component.value == value)
				return true;
		}
		return false;
	}

	private static bool CheckTouchId(List<TouchPoint> points, int id)
	{
		foreach (TouchPoint point in points)
		{
			if (point.Component.id == id && point.Component.component == UIComponent.Current)
				return true;
		}
		return false;
	}

	private List<TouchEvent> GetTouchEvents(Func<TouchComponent, long, bool> match, long wanted, int type)
	{
		List<TouchEvent> found = [];
		foreach (TouchEvent evt in touchEvents_)
		{
			if ((type == ANY_TYPE || evt.type == type) && match(evt.component, wanted))
				found.Add(evt);
		}
		return found;
	}

	private TouchEvent GetTouchEvent(Func<TouchComponent, long, bool> match, long wanted, int type)
	{
		foreach (TouchEvent evt in touchEvents_)
		{
			if ((type == ANY_TYPE || evt.type == type) && match(evt.component, wanted))
				return evt;
		}
		return null;
	}

	/// <summary>The last hook of the top form, or null. Hooks of forms that finish are dropped.</summary>
	private OnTouchEventDelegate FindHook()
	{
		FormBase top = FormManagerBase.GetInstance()?.GetTopForm();
		OnTouchEventDelegate method = null;
		for (int i = touchEventHooks_.Count - 1; i >= 0; i--)
		{
			(FormBase form, OnTouchEventDelegate hook) = touchEventHooks_[i];
			if (form.GetProcessMode() == FormManagerBase.MODE_FINISH)
				touchEventHooks_.RemoveAt(i);
			else if (form == top)
				method ??= hook;
		}
		return method;
	}
}
