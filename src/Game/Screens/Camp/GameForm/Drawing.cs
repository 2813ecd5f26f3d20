using System;
using zorva.vessa.ui;

namespace form;

// The picture of the camp.
public partial class GameForm
{
	private static readonly int GRASS_COLOR = Graphics.GetColorOfRGB(131, 189, 84);

	public override void Draw(Graphics g)
	{
		base.Draw(g);
		g.SetColor(GRASS_COLOR);
		g.FillRect(0, 0, view_.GetGameWidth() + 1, view_.GetGameHeight() + 1);
	}

	/// <summary>Says below the map what the player can do, and what it costs.</summary>
	public void DrawBottomInfo(Graphics g) => throw new NotImplementedException();
}
