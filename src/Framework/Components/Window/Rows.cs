using java.lang;
using R.Framework;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.component;

// Rows that can be touched: the commands of a window and the lines of a list. The one that is chosen lies on a plate.
public static partial class Window
{
	/// <summary>Plates are painted for letters of this height, and grow with them.</summary>
	private const float LETTERS = 12;

	/// <summary>Draws the content of a row instead of a text.</summary>
	public delegate void TextRenderDelegate(Graphics g, int x, int y, int width);

	/// <summary>Draws a command as wide as its text.</summary>
	/// <inheritdoc cref="DrawSelect"/>
	public static Rect DrawCommand(
		Graphics g, string text, int x, int y, int margin, bool active, bool cursor, int touchValue, TouchOption opt = null)
	{
		Rect row = Measure(g, text, x, y, margin);
		return DrawCommandBox(g, text, row.X, row.Y, row.Width, active, cursor, touchValue, opt);
	}

	/// <summary>Draws a line of a list as wide as its text.</summary>
	/// <param name="x">Its middle.</param>
	/// <param name="margin">On both sides of the text.</param>
	/// <param name="active">Is it chosen?</param>
	/// <param name="cursor">Does a finger point at it while it is chosen?</param>
	/// <param name="touchValue">What touching it sets; -1 if it can't be touched.</param>
	/// <param name="opt">May be null.</param>
	/// <returns>Where it is.</returns>
	public static Rect DrawSelect(
		Graphics g, string text, int x, int y, int margin, bool active, bool cursor, int touchValue, TouchOption opt = null)
	{
		Rect row = Measure(g, text, x, y, margin);
		return DrawSelectBox(g, text, row.X, row.Y, row.Width, active, cursor, touchValue, opt);
	}

	/// <inheritdoc cref="DrawCommandBox(Graphics, string, TextRenderDelegate, int, int, int, bool, bool, int, TouchOption)"/>
	public static Rect DrawCommandBox(
		Graphics g, string text, int x, int y, int width, bool active, bool cursor, int touchValue, TouchOption opt = null) =>
		DrawCommandBox(g, text, null, x, y, width, active, cursor, touchValue, opt);

	/// <inheritdoc cref="DrawCommandBox(Graphics, string, TextRenderDelegate, int, int, int, bool, bool, int, TouchOption)"/>
	public static Rect DrawCommandBox(
		Graphics g, TextRenderDelegate render, int x, int y, int width, bool active, bool cursor, int touchValue,
		TouchOption opt = null) =>
		DrawCommandBox(g, null, render, x, y, width, active, cursor, touchValue, opt);

	/// <summary>Draws a command of a width.</summary>
	/// <inheritdoc cref="DrawSelectBox(Graphics, string, TextRenderDelegate, int, int, int, bool, bool, int, TouchOption)"/>
	public static Rect DrawCommandBox(
		Graphics g, string text, TextRenderDelegate render, int x, int y, int width, bool active, bool cursor, int touchValue,
		TouchOption opt = null)
	{
		// The plate is light enough.
		opt ??= TouchOption.Create();
		opt.DenyFlag(opt.denyFlag | TouchOption.FLAG_TOUCH_LIGHT);
		return DrawRow(
			g, Component.Window, active ? 2 : 1, ZvGameView.ID_DLGCMD, text, render, x, y, width, active, cursor, touchValue, opt);
	}

	/// <inheritdoc cref="DrawSelectBox(Graphics, string, TextRenderDelegate, int, int, int, bool, bool, int, TouchOption)"/>
	public static Rect DrawSelectBox(
		Graphics g, string text, int x, int y, int width, bool active, bool cursor, int touchValue, TouchOption opt = null) =>
		DrawSelectBox(g, text, null, x, y, width, active, cursor, touchValue, opt);

	/// <inheritdoc cref="DrawSelectBox(Graphics, string, TextRenderDelegate, int, int, int, bool, bool, int, TouchOption)"/>
	public static Rect DrawSelectBox(
		Graphics g, TextRenderDelegate render, int x, int y, int width, bool active, bool cursor, int touchValue,
		TouchOption opt = null) =>
		DrawSelectBox(g, null, render, x, y, width, active, cursor, touchValue, opt);

	/// <summary>Draws a line of a list in a width.</summary>
	/// <param name="render">Draws the content instead of the text; null for the text.</param>
	/// <param name="x">Its left edge.</param>
	/// <inheritdoc cref="DrawSelect"/>
	public static Rect DrawSelectBox(
		Graphics g, string text, TextRenderDelegate render, int x, int y, int width, bool active, bool cursor, int touchValue,
		TouchOption opt = null) =>
		DrawRow(g, Component.Box, active ? 1 : 0, ZvGameView.ID_DLGSEL, text, render, x, y, width, active, cursor, touchValue, opt);

	/// <param name="art">Has the plate in frame 1, and the one that is pressed in frame 2.</param>
	/// <param name="colorLine">The layer of frame 3 with the colour of the text.</param>
	private static Rect DrawRow(
		Graphics g, Seb art, int colorLine, int id, string text, TextRenderDelegate render, int x, int y, int width, bool active,
		bool cursor, int touchValue, TouchOption opt)
	{
		int height = GetFontHeight(g);
		float scale = height / LETTERS;
		int plateHeight = (int)(scale * art.GetBRect(1).Height);
		int above = plateHeight / 2 - height / 2;
		if (active)
		{
			bool pressed = touchValue != NONE && ZvGameView.GetInstance().CheckTouch(id, touchValue);
			g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
			art.DrawHorizontalLayer(g, x, y - above, (int)(width / scale), pressed ? 2 : 1, 0);
			g.PopMatrix();
		}
		// What is grey or red on purpose stays so.
		if (g.GetColor() is not (Graphics.GRAY or Graphics.RED))
			g.SetColor(GetColor(art, 3, colorLine));
		if (render != null)
			render(g, x, y, width);
		else if (text != null)
			g.DrawText(text, x, y, width, Graphics.ANCHOR_CENTER);
		if (cursor && active && (FormManager.GetInstance().GetCurrentForm() is not ZvFormBase form || form.IsActive()))
			DrawCursor(g, x + width, y + height / 2);
		if (touchValue != NONE)
		{
			opt = (opt ?? TouchOption.Create()).MouseMargin(0, 0, above, plateHeight - height - above);
			ZvGameView.AddTouch(g, id, x, y, width, height, touchValue, opt);
		}
		return new Rect(x, y, width, height);
	}

	private static void DrawCursor(Graphics g, int right, int middle)
	{
		const int STEP = 2;
		const int STEP_TIME = 200;
		int step = STEP * (int)(JSystem.CurrentTimeMillis() / STEP_TIME % 2);
		Component.Finger.Draw(g, right - 1 - step, middle - 3, Dir.LEFT, -1);
	}

	private static Rect Measure(Graphics g, string text, int x, int y, int margin)
	{
		int width = g.StringWidth(text) + 2 * margin;
		int height = GetFontHeight(g);
		float[] corner = Graphics.GetAnchorPositionF(x, y, width, height, Graphics.ANCHOR_CENTER);
		return new Rect((int)corner[0], (int)corner[1], width, height);
	}
}
