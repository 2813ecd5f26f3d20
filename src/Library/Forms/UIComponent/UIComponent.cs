using System;
using System.Collections.Generic;
using zorva.vessa.surface;
using zorva.vessa.type;

namespace zorva.vessa.ui;

/// <summary>
/// A widget. It belongs to a form, directly or through the widget that holds it. Main thread only.
/// </summary>
public abstract partial class UIComponent : ComponentContainer, IDisposable
{
	/// <summary>How often it was drawn while it was visible.</summary>
	protected int drawCall_;

	private readonly Keypad keypad_;
	private PointF position_;
	protected SizeF size_;
	private bool visible_ = true;

	protected UIComponent(string name)
	{
		Name = name;
		keypad_ = new Keypad(this);
		Offscreen = new UIOffscreen(this);
	}

	public delegate void PreUpdateDelegate(UIComponent c);

	public delegate void PreDrawDelegate(UIComponent c, Graphics g, SurfaceBase surface);

	/// <summary>Who updates and draws a widget.</summary>
	public enum DisplayModes
	{
		/// <summary>What holds it.</summary>
		Form = 0,

		/// <summary>The form manager: it lies above all forms, and goes on when its own isn't the top one.</summary>
		Float = 1,

		/// <summary>What holds it updates it. It is drawn only where somebody calls for it.</summary>
		Manual = 2,
	}

	public enum KeyInputModes
	{
		Disable = 0,
		Modeless = 1,

		/// <summary>The keys are the widget's alone.</summary>
		Modal = 2,
	}

	/// <summary>The one that is being drawn, updated or touched, or null.</summary>
	public static UIComponent Current { get; set; }

	public string Name { get; set; }

	/// <summary>The form that it belongs to, also through others.</summary>
	public FormBase Form { get; set; }

	/// <summary>The widget that holds it; null when a form does.</summary>
	public UIComponent Parent { get; set; }

	/// <summary>What it was added to, once for each time.</summary>
	internal List<IComponentContainer> ParentContainers { get; } = [];

	/// <summary>Does it react to input?</summary>
	public bool Enable { get; set; }

	/// <summary>Higher ones get the keys before lower ones.</summary>
	public int Layer { get; set; }

	public DisplayModes DisplayMode { get; set; }

	/// <summary>The mode in which it is added where none is given.</summary>
	public DisplayModes DefaultDisplayMode { get; set; }

	public int DefaultLayer { get; set; }

	public KeyInputModes KeyInputMode { get; set; }

	/// <summary>Its own keys; null unless it is modal.</summary>
	public Keypad Keypad => KeyInputMode == KeyInputModes.Modal ? keypad_ : null;

	/// <summary>Clears the picture that it is painted into. Subclasses may use it otherwise.</summary>
	public int BackColor { get; set; }

	public int ForeColor { get; set; }

	/// <summary>255 is opaque. At 0 it isn't drawn.</summary>
	public int Alpha { get; set; } = 255;

	/// <summary>Is it drawn from the present origin? Otherwise from that of the surface.</summary>
	public bool Origin { get; set; } = true;

	/// <summary>Whatever its user needs.</summary>
	public object Tag { get; set; }

	/// <inheritdoc cref="Tag"/>
	public object Option { get; set; }

	public bool IsDispose { get; private set; }

	/// <summary>Is it a world, which the wheel zooms?</summary>
	public virtual bool IsWorld => false;

	/// <summary>Called with every update, even of a widget that is hidden.</summary>
	public PreUpdateDelegate PreUpdate { get; set; }

	/// <summary>Called before it is drawn.</summary>
	public PreDrawDelegate PreDraw { get; set; }

	public bool Visible
	{
		get => visible_;
		set
		{
			visible_ = value;
			VisibleChanged();
		}
	}

	public PointF Position
	{
		get => position_;
		set
		{
			position_ = value;
			PositionChanged();
		}
	}

	public SizeF Size
	{
		get => size_;
		set
		{
			size_ = value;
			SizeChanged();
		}
	}

	public void SetPosition(float x, float y, float width, float height)
	{
		Position = new PointF(x, y, 0);
		Size = new SizeF(width, height);
	}

	/// <summary>A rectangle that it registered was touched.</summary>
	/// <returns>False if it used the touch up.</returns>
	public bool DoTouchEvent(TouchEvent e) => !Enable || OnTouchEvent(e);

	public TouchValue DoGetTouchValue(int type, int index) => Enable ? GetTouchValue(type, index) : TouchValue.Empty;

	/// <returns>Was the number meant for it?</returns>
	public bool DoSetTouchValue(int type, int value) => Enable && SetTouchValue(type, value);

	protected virtual void PositionChanged()
	{
	}

	protected virtual void SizeChanged()
	{
	}

	protected virtual void VisibleChanged()
	{
	}

	protected virtual void OnDispose()
	{
	}

	protected virtual void OnPreDraw(Graphics g, SurfaceBase surface)
	{
	}

	protected virtual void OnDraw(Graphics g, float x, float y, float width, float height)
	{
	}

	protected virtual void OnPreUpdate()
	{
	}

	protected virtual void OnUpdate()
	{
	}

	/// <inheritdoc cref="DoTouchEvent"/>
	protected virtual bool OnTouchEvent(TouchEvent e) => true;

	/// <summary>A number that touches read, if it has it.</summary>
	protected virtual TouchValue GetTouchValue(int type, int index) => TouchValue.Empty;

	/// <inheritdoc cref="DoSetTouchValue"/>
	protected virtual bool SetTouchValue(int type, int value) => false;

	protected virtual void OnAddComponent(IComponentContainer parent)
	{
	}

	protected virtual void OnRemoveComponent(IComponentContainer parent)
	{
	}
}
