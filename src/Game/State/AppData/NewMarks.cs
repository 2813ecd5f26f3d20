using System;
using zorva.vessa.ui;

namespace ui;

// The mark on what is new.
public partial class AppData
{
	/// <summary>Counts the frames of all marks.</summary>
	public static void UpdateNewFrame() => throw new NotImplementedException();

	public void DrawNew(Graphics g, float x, float y, int anchor) => throw new NotImplementedException();

	/// <summary>Draws one that changes.</summary>
	/// <param name="tenmetsu">Does it blink?</param>
	public void DrawNew(Graphics g, float x, float y, int drawFrame, bool tenmetsu, int anchor) => throw new NotImplementedException();

	/// <summary>Draws one that changes together with all others.</summary>
	public void DrawNewAnime(Graphics g, float x, float y, int anchor) => throw new NotImplementedException();
}
