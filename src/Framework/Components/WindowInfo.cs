using zorva.framework.form;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.component;

/// <summary>Where a window and its content are, and how rows are drawn into it.</summary>
public struct WindowInfo
{
	/// <summary>What the window was laid out for; null if it was only laid out.</summary>
	public Graphics g_;

	public int Left;
	public int Top;
	public int Right;
	public int Bottom;

	/// <summary>Where a line above the content's box begins: its middle and its top.</summary>
	public Point Header;

	/// <summary>Where a line below the content's box begins: its middle and its top.</summary>
	public Point Footer;

	/// <summary>The title bar. It is empty without a title, and all 0 when no frame was drawn.</summary>
	public Rect Title;

	/// <summary>The inside of the box, without a margin.</summary>
	public Rect Area;

	/// <summary>What the content lies in.</summary>
	public BoxInfo Box;

	/// <summary>Setting it moves the right edge.</summary>
	public int Width
	{
		readonly get => Right - Left;
		set => Right = Left + value;
	}

	/// <summary>Setting it moves the lower edge.</summary>
	public int Height
	{
		readonly get => Bottom - Top;
		set => Bottom = Top + value;
	}

	/// <summary>The middle column.</summary>
	public readonly int Center => Left + Width / 2;

	/// <inheritdoc cref="Window.DrawCommand"/>
	public readonly Rect DrawCommand(
		string text, int x, int y, int margin, bool active, bool cursor, int touchValue, TouchOption opt = null) =>
		Window.DrawCommand(g_, text, x, y, margin, active, cursor, touchValue, opt);

	/// <inheritdoc cref="Window.DrawCommandBox(Graphics, string, Window.TextRenderDelegate, int, int, int, bool, bool, int, TouchOption)"/>
	public readonly Rect DrawCommandBox(
		string text, int x, int y, int width, bool active, bool cursor, int touchValue, TouchOption opt = null) =>
		Window.DrawCommandBox(g_, text, x, y, width, active, cursor, touchValue, opt);

	/// <inheritdoc cref="Window.DrawCommandBox(Graphics, string, Window.TextRenderDelegate, int, int, int, bool, bool, int, TouchOption)"/>
	public readonly Rect DrawCommandBox(
		Window.TextRenderDelegate render, int x, int y, int width, bool active, bool cursor, int touchValue, TouchOption opt = null) =>
		Window.DrawCommandBox(g_, render, x, y, width, active, cursor, touchValue, opt);

	/// <inheritdoc cref="Window.DrawSelect"/>
	public readonly Rect DrawSelect(
		string text, int x, int y, int margin, bool active, bool cursor, int touchValue, TouchOption opt = null) =>
		Window.DrawSelect(g_, text, x, y, margin, active, cursor, touchValue, opt);

	/// <inheritdoc cref="Window.DrawSelectBox(Graphics, string, Window.TextRenderDelegate, int, int, int, bool, bool, int, TouchOption)"/>
	public readonly Rect DrawSelectBox(
		string text, int x, int y, int width, bool active, bool cursor, int touchValue, TouchOption opt = null) =>
		Window.DrawSelectBox(g_, text, x, y, width, active, cursor, touchValue, opt);

	/// <inheritdoc cref="Window.DrawSelectBox(Graphics, string, Window.TextRenderDelegate, int, int, int, bool, bool, int, TouchOption)"/>
	public readonly Rect DrawSelectBox(
		Window.TextRenderDelegate render, int x, int y, int width, bool active, bool cursor, int touchValue, TouchOption opt = null) =>
		Window.DrawSelectBox(g_, render, x, y, width, active, cursor, touchValue, opt);

	/// <inheritdoc cref="Window.DrawBox"/>
	public readonly void DrawBox(int x, int y, int width, int height) => Window.DrawBox(g_, x, y, width, height);

	/// <inheritdoc cref="Window.DrawTalk(Graphics, int, int, int, int)"/>
	public readonly void DrawTalk(int x, int y, int width, int height) => Window.DrawTalk(g_, x, y, width, height);

	/// <inheritdoc cref="Window.DrawTalk(Graphics, int, int, int, int, Point)"/>
	public readonly void DrawTalk(int x, int y, int width, int height, Point fukiPosition) =>
		Window.DrawTalk(g_, x, y, width, height, fukiPosition);

	/// <summary>Sets the colour of a row's text.</summary>
	public readonly void SetTextColor(bool selected) => g_.SetColor(selected ? Window.SelectTextColor : Window.TextColor);

	/// <summary>Draws the scroll bar of the box. The form keeps it.</summary>
	/// <param name="minimum">Where the content begins.</param>
	/// <param name="maximum">Where it ends.</param>
	/// <param name="largeChange">How much of it is in view.</param>
	public readonly ScrollComponent DrawScrollBar(int minimum, int maximum, int largeChange)
	{
		const string NAME = "_scroll";
		FormBase form = FormManager.GetInstance().GetCurrentForm();
		ScrollComponent bar = form.GetComponent<ScrollComponent>(NAME) ?? form.AddComponent(
			new ScrollComponent(
				NAME, ScrollComponent.Orientations.Vertical, ScrollComponent.ScrollStyles.ScrollBar, minimum, maximum, largeChange),
			UIComponent.DisplayModes.Manual, 0);
		(bar.Minimum, bar.Maximum, bar.LargeChange, bar.AutoSelection) = (minimum, maximum, largeChange, false);
		bar.SetPosition(Box.Left, Box.Top + 1, Box.Width + 4 + Window.ScrollOffset + Window.ScrollExpand, Box.Height - 2);
		bar.Draw(g_);
		return bar;
	}

	/// <summary>The edges of a content's box.</summary>
	public struct BoxInfo
	{
		public int Left;
		public int Top;
		public int Right;
		public int Bottom;

		/// <summary>Setting it moves the right edge.</summary>
		public int Width
		{
			readonly get => Right - Left;
			set => Right = Left + value;
		}

		/// <summary>Setting it moves the lower edge.</summary>
		public int Height
		{
			readonly get => Bottom - Top;
			set => Bottom = Top + value;
		}
	}
}
