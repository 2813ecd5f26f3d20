using System;
using System.Collections.Generic;
using System.Linq;
using java.lang;
using zorva.framework.form;
using zorva.vessa.type;
using zorva.vessa.ui;
using Art = R.Framework.System;

namespace zorva.framework.view;

// What is written on the buttons. Behind a word may stand its colour and that of a light on the button, as "skip|0,0,0|0,255,0,64".
public partial class ZvGamePad
{
	/// <summary>The height of letters on the developer's buttons.</summary>
	private const int SMALL_FONT = 6;

	/// <summary>Words that lead to the maker's site.</summary>
	private static readonly string[] WEB_NAMES = ["ｻｲﾄ", "site", "web"];

	/// <summary>By what they were read from.</summary>
	private static readonly Dictionary<string, Label> dicLabels_ = [];

	/// <summary>By the frames of the buttons.</summary>
	private readonly Dictionary<int, int> labelColorTable_ = [];

	/// <summary>A colour for letters that can be read on a frame of the buttons.</summary>
	public int GetButtonLabelColor(int texId)
	{
		if (labelColorTable_.TryGetValue(texId, out int color))
			return color;
		Rect size = Art.Button.GetBRect(texId);
		Graphics.ARGB back = Graphics.GetColorElements(Art.Button.GetPixel(texId, 0, size.Width / 2, size.Height / 2));
		bool dark = back.R + back.G + back.B <= 3 * 255 / 2;
		return labelColorTable_[texId] = dark ? Graphics.WHITE : Graphics.GetColorOfRGB(30, 30, 30);
	}

	/// <summary>The number of the soft key that a button is, or -1.</summary>
	private static int GetSoftKey(int id) => id switch
	{
		>= ID_SOFT1 and <= ID_SOFT4 => id - ID_SOFT1,
		ID_SOFTM => HasLabel(ID_SOFT3) ? Canvas.SOFT_KEY_3 : Canvas.SOFT_KEY_4,
		_ => -1,
	};

	private static bool IsWebName(string label) => Array.IndexOf(WEB_NAMES, label) >= 0;

	private static string FindWebName(Canvas canvas)
	{
		for (int key = Canvas.SOFT_KEY_1; key <= Canvas.SOFT_KEY_3; key++)
		{
			if (IsWebName(canvas.GetSoftLabel(key)))
				return canvas.GetSoftLabel(key);
		}
		return null;
	}

	private string GetLabel(int id, in ButtonKind kind) => id switch
	{
		ID_OPTION => OPTION_LABELS[optionPage_],
		ID_PAUSE when FormManager.GetInstance().IsPause() => "play",
		_ => kind.Label ?? GetSoftLabel(id),
	};

	private void DrawLabel(Graphics g, int id, in ButtonKind kind, string text, in RectF area, bool held)
	{
		const int WIDTH = 44;
		const int LOGO_WIDTH = 9;
		const int LOGO_STEP = 400;
		const int LIFT = 3;
		if (!dicLabels_.TryGetValue(text, out Label label))
			dicLabels_[text] = label = Label.Parse(text);
		int frame = GetFrame(kind);
		if (label.Highlight != 0 && !held)
		{
			g.PushBlendMode(Graphics.BLEND_COLOR, label.Highlight);
			g.PushRenderMode(Graphics.OP_ADD, 128, 128);
			Draw(g, area.X, area.Y, Art.Button, frame + 1, CORNER, ART_SCALE);
			g.PopRenderMode();
			g.PopBlendMode();
		}
		bool hasKey = ShowsKeyName(id);
		(float x, float y, float width) = (area.Center.X - 1, area.Center.Y - 1 - (hasKey ? LIFT : 0), WIDTH);
		if (id == ID_WEB)
		{
			int step = (int)(JSystem.CurrentTimeMillis() / LOGO_STEP % 2);
			Draw(g, x - 20, y - 8, Art.Zorva, step, CORNER, ART_SCALE);
			x += LOGO_WIDTH;
			width -= LOGO_WIDTH;
		}
		g.SetColor((label.Color, kind.Face) switch
		{
			(not 0, _) => label.Color,
			(_, Face.SOFT) => ZvSoftLabel.LabelColor,
			_ => GetButtonLabelColor(held ? frame + 2 : frame + 1),
		});
		bool small = kind.Face == Face.DEVELOPER;
		if (small)
			g.PushFont(SMALL_FONT);
		g.DrawText(Language.TranslateSoftLabel(label.Text), x - width * 0.5f, y, width, CENTERED);
		if (small)
			g.PopFont();
		if (hasKey)
			DrawKeyName(g, GetSoftKey(id), area);
		DrawHint(g, id, area);
	}

	/// <summary>Does somebody play with the keyboard, and may not know which key that is?</summary>
	private bool ShowsKeyName(int id) => GetKeyMode() == KeyModes.Keyboard && Style != Styles.Full && GetSoftKey(id) != -1;

	private void DrawKeyName(Graphics g, int key, in RectF area)
	{
		const int LETTERS = 7;
		const float ABOVE = 5.5f;
		g.PushFont(LETTERS);
		g.DrawString(canvas_.GetSoftKeyName(key), area.Center.X - 1, area.Bottom - ABOVE, CENTERED);
		g.PopFont();
	}

	/// <summary>Shows which button of a controller a soft key is.</summary>
	private static void DrawHint(Graphics g, int id, in RectF area)
	{
		const int INSET = 6;
		if (id is ID_SOFT1 or ID_WEB)
			ZvGameView.ShowFadeJoystickButton(g, ZvGameView.JoystickButtons.L, area.X + INSET, area.Y, -1, 100);
		else if (id == ID_SOFT2)
			ZvGameView.ShowFadeJoystickButton(g, ZvGameView.JoystickButtons.R, area.Right - INSET, area.Y, -1, 100);
	}

	/// <summary>A word, its colour and that of the light on its button; 0 where none is given.</summary>
	private readonly record struct Label(string Text, int Color, int Highlight)
	{
		public static Label Parse(string text)
		{
			string[] parts = text.Split('|');
			return new Label(parts[0].Split(',')[0], ParseColor(parts.ElementAtOrDefault(1)), ParseColor(parts.ElementAtOrDefault(2)));
		}

		private static int ParseColor(string part) => (part ?? "").Split(',') switch
		{
			[var r, var g, var b] => Graphics.GetColorOfRGB(int.Parse(r), int.Parse(g), int.Parse(b)),
			[var r, var g, var b, var a] => Graphics.GetColorOfRGB(int.Parse(r), int.Parse(g), int.Parse(b), int.Parse(a)),
			_ => 0,
		};
	}
}
