using zorva.vessa.graphics;

namespace zorva.vessa.ui;

// A widget can be painted into a picture of its own, which it then draws like any other. What seldom changes is painted again
// only after Refresh; the rest with every frame, as long as the widget's form is the top one.
public abstract partial class UIComponent
{
	private bool refresh_;

	/// <summary>Is the picture painted next time, whatever else says that it needn't be?</summary>
	private bool forceRender_;

	/// <summary>While it is set, <see cref="Refresh"/> does nothing.</summary>
	public static bool RefreshLock { get; set; }

	/// <summary>The picture that it is painted into, if it has one.</summary>
	public UIOffscreen Offscreen { get; }

	/// <summary>May the picture be painted anew?</summary>
	public bool RenderEnable { get; set; } = true;

	/// <summary>Is the picture blurred? Without one, it never is.</summary>
	public bool Blur
	{
		get => Offscreen.Object?.Blur ?? false;
		set
		{
			if (Offscreen.Object is not { } picture)
				return;
			forceRender_ |= picture.Blur && !value;
			picture.Blur = value;
		}
	}

	/// <summary>Asks for all of the picture to be painted anew.</summary>
	public void Refresh() => refresh_ |= !RefreshLock;

	/// <summary>Tells what the picture shall be like.</summary>
	public void OffscreenLayout(out int width, out int height, out Image.Format format, out Image.Filter filterMode)
	{
		(width, height) = ((int)size_.Width, (int)size_.Height);
		(format, filterMode) = (Image.Format.ARGB32, Image.Filter.Point);
		OnOffscreenLayout(ref width, ref height, ref format, ref filterMode);
	}

	/// <summary>Paints what seldom changes.</summary>
	public bool StaticRender(Graphics g, Offscreen offscreen)
	{
		OnStaticRender(g, offscreen);
		return true;
	}

	/// <summary>Paints the picture if it has to be painted.</summary>
	/// <returns>Was it?</returns>
	public bool DynamicRender(Graphics g, Offscreen offscreen)
	{
		if (!forceRender_ && !NeedsRender(offscreen))
			return false;
		forceRender_ = false;
		g.GLClear(true, true, true, BackColor);
		if (refresh_)
			offscreen.RenderStatics();
		OnDynamicRender(g, offscreen);
		refresh_ = false;
		return true;
	}

	/// <summary>Changes what the picture shall be like.</summary>
	protected virtual void OnOffscreenLayout(ref int width, ref int height, ref Image.Format format, ref Image.Filter filterMode)
	{
	}

	/// <inheritdoc cref="StaticRender"/>
	protected virtual void OnStaticRender(Graphics g, Offscreen offscreen)
	{
	}

	/// <summary>Paints what changes with every frame.</summary>
	protected virtual void OnDynamicRender(Graphics g, Offscreen offscreen)
	{
	}

	private bool NeedsRender(Offscreen offscreen) =>
		Form != null && drawCall_ > 0 && RenderEnable
		&& (refresh_ || offscreen.IsEmpty || Form == FormManagerBase.GetInstance()?.GetTopForm());
}
