using zorva.vessa.surface;

namespace zorva.vessa.ui;

// A widget comes before those that it holds.
public abstract partial class UIComponent
{
	private static readonly Font defaultFont_ = new();

	private readonly Font fontBuf_ = new();

	/// <summary>Has it ever been updated?</summary>
	private bool updated_;

	/// <summary>Draws the widget where it is.</summary>
	public void Draw(Graphics g)
	{
		(UIComponent current, bool enable) = (Current, Enable);
		Current = this;
		g.GetFont(fontBuf_);
		if (!Origin)
			g.PushOrigin(0, 0, false);
		try
		{
			g.SetFont(defaultFont_);
			SurfaceBase surface = SurfaceManagerBase.CurrentSurface;
			OnPreDraw(g, surface);
			PreDraw?.Invoke(this, g, surface);
			// What lies under another form, or in a widget that is off, can't be touched.
			if (DisplayMode != DisplayModes.Float)
				Enable = Parent?.Enable ?? (Enable && Form == FormManagerBase.GetInstance()?.GetTopForm());
			DrawBlended(g);
		}
		finally
		{
			if (!Origin)
				g.PopOrigin();
			g.SetFont(fontBuf_);
			(Current, Enable) = (current, enable);
		}
	}

	/// <summary>Moves the widget and draws it.</summary>
	public void Draw(Graphics g, float x, float y, float width, float height)
	{
		if (!visible_)
			return;
		SetPosition(x, y, width, height);
		if (drawCall_++ == 0)
		{
			// One that was updated before needs no other update for its first picture.
			if (!updated_)
				Update(false);
			if (Offscreen.Enable)
				Offscreen.Object?.Render();
		}
		if (Alpha < 1)
			return;
		if (Enable || SurfaceManagerBase.CurrentSurface is not { } surface)
			OnDraw(g, x, y, width, height);
		else
			DrawDisabled(g, surface);
		for (int i = 0; i < Components.Count; i++)
		{
			if (Components[i].DisplayMode == DisplayModes.Form)
				Components[i].Draw(g);
		}
	}

	public void Update() => Update(false);

	/// <param name="forceUpdate">Update it even if it is off, hidden or was never drawn?</param>
	public void Update(bool forceUpdate)
	{
		Keypad?.DecideKeyState();
		OnPreUpdate();
		PreUpdate?.Invoke(this);
		if (!forceUpdate && (!Enable || !visible_ || drawCall_ == 0))
			return;
		updated_ = true;
		Canvas canvas = Canvas.GetInstance();
		(UIComponent current, Keypad keypad) = (Current, canvas.CurrentKeypad);
		Current = this;
		canvas.CurrentKeypad = Keypad ?? keypad;
		try
		{
			OnUpdate();
		}
		finally
		{
			Current = current;
			canvas.CurrentKeypad = keypad;
		}
		for (int i = 0; i < Components.Count; i++)
		{
			if (Components[i].DisplayMode != DisplayModes.Float)
				Components[i].Update(false);
		}
	}

	private void DrawBlended(Graphics g)
	{
		if (Alpha == 255)
		{
			Draw(g, position_.X, position_.Y, size_.Width, size_.Height);
			return;
		}
		g.PushRenderMode(Graphics.OP_ADD, Alpha, 255 - Alpha);
		try
		{
			Draw(g, position_.X, position_.Y, size_.Width, size_.Height);
		}
		finally
		{
			g.PopRenderMode();
		}
	}

	/// <summary>Draws the widget without rectangles that could be touched.</summary>
	private void DrawDisabled(Graphics g, SurfaceBase surface)
	{
		bool open = surface.SuspendTouchRegist();
		try
		{
			OnDraw(g, position_.X, position_.Y, size_.Width, size_.Height);
		}
		finally
		{
			surface.SetTouchRegistEnable(open);
		}
	}
}
