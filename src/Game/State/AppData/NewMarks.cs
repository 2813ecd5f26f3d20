using System;
using form;
using R;
using zorva.vessa.ui;

namespace ui;

// The mark on what is new. Some languages have it as a text.
public partial class AppData
{
	/// <summary>Frames between its two pictures.</summary>
	private const int NEW_INTERVAL = 10;

	private static readonly int NEW_COLOR = Graphics.GetColorOfRGB(255, 255, 82);
	private static readonly int NEW_OUTLINE = Graphics.GetColorOfRGB(173, 123, 64);

	private static int _draw_new_anime_frame;

	/// <summary>Counts the frames of all marks.</summary>
	public static void UpdateNewFrame() => CountUp(ref _draw_new_anime_frame);

	[Obsolete("Nothing in the game calls this. AppDraw.DrawNew draws them.")]
	public void DrawNew(Graphics g, int x, int y, int anchor)
	{
		if (MyFormBase.LanguageAddVersion())
		{
			AppDraw.DrawNew(g, x, y, anchor, -1, -1);
			return;
		}
		g.PushMatrix(Matrix.ScaleTemporary(0.3f, 0.3f, 0, 0));
		Com.New.DrawAnchor(g, x, y, 0, anchor);
		g.PopMatrix();
	}

	/// <summary>Draws one that changes.</summary>
	/// <param name="tenmetsu">Does it blink?</param>
	public void DrawNew(Graphics g, int x, int y, int drawFrame, bool tenmetsu, int anchor)
	{
		int phase = drawFrame / NEW_INTERVAL % 2;
		if (phase == 1 && tenmetsu)
			return;
		if (!MyFormBase.LanguageAddVersion())
			Com.New.DrawAnchor(g, x, y, phase, anchor);
		else if (phase == 0)
			AppDraw.DrawNew(g, x, y, anchor, -1, -1);
		else
			AppDraw.DrawNew(g, x, y, anchor, NEW_COLOR, NEW_OUTLINE);
	}

	/// <summary>Draws one that changes together with all others.</summary>
	public void DrawNewAnime(Graphics g, int x, int y, int anchor) => DrawNew(g, x, y, _draw_new_anime_frame, false, anchor);
}
