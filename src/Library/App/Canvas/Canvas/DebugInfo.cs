using zorva.common.cfg;

namespace zorva.vessa.ui;

// What a developer can have written over the screen.
public partial class Canvas
{
	private const int DEBUG_TEXT = -1;
	private const int DEBUG_BACK = 128 << 24;

	/// <summary>A text on a box of its own.</summary>
	/// <param name="fontSize">Height of the box.</param>
	public void DrawStringBG(Graphics g, string text, int x, int y, int fontSize, int textColor, int bgColor, int anchor)
	{
		int width = g.StringWidth(text);
		g.FillRect((anchor & Graphics.ANCHOR_RIGHT) != 0 ? x - width : x, y + 1, width, fontSize, bgColor);
		g.SetColor(textColor);
		g.DrawString(text, x, y, anchor);
	}

	/// <summary>The size of the screen and the way of using a controller.</summary>
	public void DrawDebugInfo(Graphics g)
	{
		const int SIZE = 36;
		const int SIDE = 8;
		const int ANCHOR = Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_TOP;
		if (!Config.DEBUG)
			return;
		g.PushFont(SIZE);
		DrawStringBG(g, $"Screen({GetWidth()},{GetHeight()})", GetWidth() - SIDE, 112, SIZE, DEBUG_TEXT, DEBUG_BACK, ANCHOR);
		string controller = CONTROLLER_TYPE_NAMES[CONTROLLER_TABLE[controllerIndex_]];
		DrawStringBG(g, controller, GetWidth() - SIDE, 150, SIZE, DEBUG_TEXT, DEBUG_BACK, ANCHOR);
		g.PopFont();
	}

	/// <summary>The stack of forms with their soft labels, from the bottom up.</summary>
	public void DrawDebugForm(Graphics g)
	{
		if (!Config.DEBUG)
			return;
		int size = (int)(IApplication.GetCurrentApp().GetScaleRatio(false) * 12 / 100);
		g.PushFont(size);
		FormManagerBase manager = FormManagerBase.GetInstance();
		for (int i = 0; i < manager.Count; i++)
		{
			FormBase form = manager.GetForm(i);
			string text = $"{form}    SoftKey({form.leftSoftLabel_},{form.rightSoftLabel_})";
			DrawStringBG(g, text, 8, 112 + i * (size + 2), size, DEBUG_TEXT, DEBUG_BACK, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP);
		}
		g.PopFont();
	}
}
