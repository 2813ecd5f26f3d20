using System;
using zorva.vessa.ui;

namespace game;

// A customer of the shop on the screen.
public partial class Human2
{
	/// <summary>Draws it as it was drawn last, at a point of the screen.</summary>
	public void DrawChara(Graphics g, int x, int y) => throw new NotImplementedException();
}
