using System;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.component;

/// <summary>
/// A window with a message over a row of buttons. It is as large as the message needs. Whoever shows it asks for
/// <see cref="DecidedIndex"/> and closes it.
/// </summary>
public class MessageDialogComponent : ComponentBase
{
	private const int SIDE = 12;
	private const int HEADER = 8;
	private const int FOOTER = 27;

	/// <summary>Letters that had to become smaller than this are too small.</summary>
	private const int SMALLEST_FONT = 8;

	private TextLayout textLay_;

	/// <summary>The room that there was when the message was laid out.</summary>
	private Size room_;

	public MessageDialogComponent(string name)
		: base(name)
	{
		Size = default;
		ForeColor = Graphics.GetColorOfRGB(37, 35, 54);
		DefaultLayer = -1;
		KeyInputMode = KeyInputModes.Modal;
	}

	/// <summary>The size for a short message.</summary>
	public static Size DefaultWindowSize { get; set; } = new(217, 104);

	public string Title { get; set; } = "メッセージ";

	/// <summary>The message. To change what is shown, call <see cref="setText"/>.</summary>
	public string Text { get; set; } = "";

	/// <summary>Their labels.</summary>
	public string[] Buttons { get; set; } = [];

	/// <summary>The button that the choice is on.</summary>
	public int SelectionIndex { get; set; }

	/// <summary>The button that was pressed, or -1.</summary>
	public int DecidedIndex { get; set; } = -1;

	/// <summary>The room above the message's box.</summary>
	public int HeaderSize { get; set; } = HEADER;

	/// <summary>The room below it.</summary>
	public int FooterSize { get; set; } = FOOTER;

	/// <summary>The window as it was drawn last.</summary>
	public WindowInfo WindowInfo { get; set; }

	/// <summary>Are there buttons? Without them, the player can't answer.</summary>
	public bool ShowButtons { get; set; } = true;

	private bool CanAnswer => ShowButtons && Buttons.Length > 0;

	/// <summary>Sets the message and the buttons.</summary>
	/// <inheritdoc cref="SetButton"/>
	public void SetText(string text, string[] buttons, int selectionIndex)
	{
		setText(text);
		SetButton(buttons, selectionIndex);
	}

	/// <param name="buttons">Their labels. Without any, there is one that says that the message was read.</param>
	/// <param name="selectionIndex">Makes no difference: the choice begins on the first.</param>
	public void SetButton(string[] buttons, int selectionIndex)
	{
		Buttons = buttons is null or [] ? ["了解"] : buttons;
		SelectionIndex = 0;
	}

	/// <summary>Sets the message, and makes the window larger until it fits.</summary>
	public void setText(string text)
	{
		Text = text;
		Fit(text);
	}

	private void Fit(string text)
	{
		const int STEPS = 10;
		room_ = GetLargestSize();
		textLay_ = new TextLayout(true, true);
		textLay_.SetLineSpace(6);
		textLay_.SetColor(ForeColor);
		textLay_.SetAnchor(Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE);
		for (int step = 0; step <= STEPS; step++)
		{
			int width = Graph.Easing(DefaultWindowSize.Width, room_.Width, STEPS, step, 0);
			int height = Graph.Easing(DefaultWindowSize.Height, room_.Height, STEPS, step, 0);
			WindowInfo window = Window.Draw(null, width, height, "", SIDE, HEADER, FOOTER, Window.Flags.HideAll);
			textLay_.SetSize(window.Box.Width - 6, window.Area.Height + 9);
			textLay_.SetText(text);
			Size = new SizeF(width, height);
			if (textLay_.GetRenderingFontSize() >= Math.Min(textLay_.GetRenderingRequestFontSize(), SMALLEST_FONT))
				break;
		}
		textLay_.Flush();
	}

	protected override void OnDraw(Graphics g, float x, float y, float width, float height)
	{
		if (textLay_ != null && !room_.Equals(GetLargestSize()))
		{
			Fit(textLay_.GetText());
			(width, height) = (Size.Width, Size.Height);
		}
		WindowInfo = Window.Draw(
			g, new Point((int)x, (int)y, 0), (int)width, (int)height + HeaderSize + FooterSize - HEADER - FOOTER, Title, SIDE, HeaderSize,
			FooterSize);
		textLay_?.Draw(g, WindowInfo.Box.Left + 3, WindowInfo.Area.Y - 4);
		if (CanAnswer)
			DrawButtons(g);
	}

	protected override void OnUpdate()
	{
		Canvas canvas = Canvas.GetInstance();
		if (CanAnswer)
		{
			if (canvas.CheckKeyRepeat(Canvas.KEY_LEFT))
				SelectionIndex = (SelectionIndex + Buttons.Length - 1) % Buttons.Length;
			else if (canvas.CheckKeyRepeat(Canvas.KEY_RIGHT))
				SelectionIndex = (SelectionIndex + 1) % Buttons.Length;
			if (canvas.CheckKeyPulse(Canvas.KEY_SELECT))
				DecidedIndex = SelectionIndex;
		}
		if (ZvSoftLabel.MODORU.IsPush())
			Form.Pop();
	}

	protected override TouchValue GetTouchValue(int type, int index) =>
		type == ZvGameView.VALUE_SELECT ? SelectionIndex : base.GetTouchValue(type, index);

	protected override bool SetTouchValue(int type, int value)
	{
		if (type != ZvGameView.VALUE_SELECT)
			return base.SetTouchValue(type, value);
		SelectionIndex = value;
		return true;
	}

	/// <summary>Soft keys that lie over the view are beside the window, or below it where there is no room between them.</summary>
	private static Size GetLargestSize()
	{
		ZvGameView view = ZvGameView.GetInstance();
		(int left, int width) = (0, view.GetGameWidth());
		view.AdjustBottomSize(ref left, ref width);
		return width > DefaultWindowSize.Width
			? new Size(Math.Min(width, view.GetGameWidth() - 10), view.GetGameHeight() - 30)
			: new Size(view.GetGameWidth() - 10, view.GetGameHeight() - 30 - view.GetSideSoftHeight());
	}

	private void DrawButtons(Graphics g)
	{
		int count = Buttons.Length;
		int label = 0;
		foreach (string button in Buttons)
			label = Math.Max(label, g.StringWidth(button));
		int step = Math.Min(Math.Max(65, label + 30), WindowInfo.Box.Width / count);
		int width = Math.Min(label + 20, step - 2);
		int left = WindowInfo.Footer.X - ((count - 1) * step + width) / 2;
		for (int i = 0; i < count; i++)
		{
			g.SetColor(Graphics.BLACK);
			WindowInfo.DrawCommandBox(
				Buttons[i], left + i * step, WindowInfo.Footer.Y + 2, width, i == SelectionIndex, false,
				count == 1 ? -1 : ZvGameView.VALUE_SELECT | i);
		}
		// A single one can be pressed anywhere.
		if (count == 1)
			ZvGameView.AddTouch(ZvGameView.ID_DLGCMD);
	}
}
