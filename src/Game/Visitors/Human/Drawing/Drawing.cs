using System;
using zorva.vessa.ui;

namespace game;

// A visitor of the camp on the screen.
public partial class Human
{
	/// <summary>Draws it as it was drawn last, at a point of the screen.</summary>
	public void DrawChara(Graphics g, int x, int y) => throw new NotImplementedException();

	/// <summary>Where the gauge of the invited guest is.</summary>
	public float GetSyoutaiManzokuY() => throw new NotImplementedException();
}
