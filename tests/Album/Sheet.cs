using System;
using form;
using zorva.framework.form;
using zorva.vessa.ui;

namespace Album;

/// <summary>Shows what screens draw in every frame, on a meadow.</summary>
/// <param name="paint">Hears how many frames it has been shown.</param>
internal sealed class Sheet(Action<Graphics, int> paint) : MyFormBase(FormStyles.Game)
{
	private static readonly int MEADOW = Graphics.GetColorOfRGB(131, 189, 84);

	public override void Draw(Graphics g)
	{
		// The last pixel may be cut.
		g.FillRect(0, 0, view_.GetGameWidth() + 1, view_.GetGameHeight() + 1, MEADOW);
		paint(g, draw_);
	}
}
