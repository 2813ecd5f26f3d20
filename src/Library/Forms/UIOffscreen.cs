using zorva.vessa.graphics;

namespace zorva.vessa.ui;

/// <summary>
/// The picture that a widget can be painted into. There is one while it is wanted and the widget belongs to something.
/// </summary>
public class UIOffscreen(UIComponent com)
{
	private int order_;
	private int density_ = 1;
	private bool enable_;

	/// <summary>Null while there is none.</summary>
	public Offscreen Object { get; set; }

	/// <inheritdoc cref="Object"/>
	public Image Image => Object?.Image;

	/// <summary>Is a picture wanted?</summary>
	public bool Enable
	{
		get => enable_;
		set => Set(ref enable_, value);
	}

	/// <summary>Pixels of the picture for one of the game's own.</summary>
	public int Density
	{
		get => density_;
		set => Set(ref density_, value);
	}

	/// <summary>Lower ones are painted first.</summary>
	public int Order
	{
		get => order_;
		set => Set(ref order_, value);
	}

	public static implicit operator Offscreen(UIOffscreen offscreen) => offscreen?.Object;

	/// <summary>Drops the picture, and makes a new one if there shall be one.</summary>
	public void ResetOffscreen()
	{
		Object?.Dispose();
		Object = null;
		if (!enable_ || com.ParentContainers.Count == 0)
			return;
		Object = Offscreen.CreateOffscreen(com.DynamicRender, com.StaticRender, com.OffscreenLayout, order_, density_);
	}

	private void Set<T>(ref T field, T value)
	{
		if (value.Equals(field))
			return;
		field = value;
		ResetOffscreen();
	}
}
