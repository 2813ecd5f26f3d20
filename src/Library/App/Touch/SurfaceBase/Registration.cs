using System.Collections.Generic;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.vessa.surface;

// What is drawn registers rectangles. They take touches until the next draw.
public abstract partial class SurfaceBase
{
	/// <summary>All rectangles that were ever made, to be used again.</summary>
	private readonly List<TouchComponent> componentBuffer_ = [];
	private readonly List<TouchComponent> components_ = [];
	private bool registTouch_;

	/// <summary>Can rectangles be registered? While a picture is painted, they always can.</summary>
	public bool registTouch
	{
		get => registTouch_ || Graphics.GetCurrent() is { } g && !g.IsGUI();
		set => registTouch_ = value;
	}

	internal List<TouchComponent> Components => components_;

	/// <summary>Opens registration. Rectangles that the last draw or a touch still needs aren't used again.</summary>
	public virtual void BeginTouchRegist(Graphics g)
	{
		foreach (TouchComponent component in componentBuffer_)
		{
			if (component.hasCount < 1)
				component.isLock = false;
		}
		foreach (TouchComponent component in components_)
			component.Lock();
		foreach (TouchPoint point in startTouchList_)
			point.Component.Lock();
		foreach (TouchPoint point in lastTouchList_)
			point.Component.Lock();
		registTouch_ = true;
	}

	public virtual void EndTouchRegist(Graphics g) => registTouch_ = false;

	public virtual void SetTouchRegistEnable(bool enable) => registTouch_ = enable;

	/// <summary>Closes registration on the screen for a while.</summary>
	/// <returns>Was it open?</returns>
	public bool SuspendTouchRegist()
	{
		bool open = registTouch_;
		SetTouchRegistEnable(false);
		return open;
	}

	/// <summary>Registers a rectangle, given in the surface's own pixels, for the widget that is being drawn.</summary>
	/// <returns>Null while registration is closed.</returns>
	public TouchComponent AddTouchComponent(int id, int x, int y, int width, int height, int value, TouchOption option) =>
		registTouch ? AddTouchComponent(Take(id, x, y, width, height, value, option, UIComponent.Current)) : null;

	/// <summary>Registers a rectangle. One that is painted into a picture goes with it, and is registered where that is drawn.</summary>
	/// <returns>Null while registration is closed.</returns>
	public TouchComponent AddTouchComponent(TouchComponent component)
	{
		if (!registTouch)
			return null;
		component.surface_ = this;
		if (!CanRegistComponent())
			return component;
		if (Graphics.GetCurrent()?.render_ is { } image)
		{
			component.Hold();
			image.AddTouchTask(new Image.TouchTask(this, component));
		}
		else
		{
			components_.Add(component);
		}
		return component;
	}

	/// <summary>Registers at another place what a picture keeps, unless a rectangle of the same key is there already.</summary>
	public void AddTouchComponent(TouchComponent kept, int x, int y)
	{
		if (!registTouch || ExistTouchComponent(kept))
			return;
		TouchComponent component =
			Take(kept.id, x, y, kept.width, kept.height, kept.value, kept.option?.Copy(), kept.component);
		component.drawn = new Rect(kept.drawn.X + x - kept.x, kept.drawn.Y + y - kept.y, kept.drawn.Width, kept.drawn.Height);
		component.SetPaint(kept.paintX, kept.paintY, kept.paintFrame);
		AddTouchComponent(component);
	}

	/// <summary>Is there one with the same id and value?</summary>
	public bool ExistTouchComponent(TouchComponent component) => GetComponent(component.id, component.value) != null;

	/// <summary>Drops all rectangles.</summary>
	public void ClearTouchComponent() => components_.Clear();

	public int GetComponentLength() => components_.Count;

	public TouchComponent GetComponent(int index) => components_[index];

	/// <summary>Null if there is none.</summary>
	public TouchComponent GetComponent(int id, int value)
	{
		foreach (TouchComponent component in components_)
		{
			if (component.id == id && component.value == value)
				return component;
		}
		return null;
	}

	/// <summary>The first one with this id, or null.</summary>
	public TouchComponent GetComponentId(int id)
	{
		foreach (TouchComponent component in components_)
		{
			if (component.id == id)
				return component;
		}
		return null;
	}

	private TouchComponent Take(
		int id, int x, int y, int width, int height, int value, TouchOption option, UIComponent owner)
	{
		TouchComponent component = componentBuffer_.Find(static component => !component.isLock);
		if (component == null)
		{
			component = new TouchComponent();
			componentBuffer_.Add(component);
		}
		component.isLock = true;
		component.hasCount = 0;
		component.id = id;
		component.x = x;
		component.y = y;
		component.width = width;
		component.height = height;
		component.drawn = new Rect(x, y, width, height);
		component.value = value;
		component.option = option;
		component.component = owner;
		component.SetPaint(int.MaxValue, int.MaxValue, 0);
		return component;
	}
}
