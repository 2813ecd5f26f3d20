using System;
using zorva.vessa.ui;

namespace data;

// Its pictures. A hat or a bag of -1 is its own.
public partial class Character
{
	/// <param name="sebId">What it does.</param>
	public void Draw(Graphics g, int x, int y, int sebId, int frame, int boushi, int kaban) => throw new NotImplementedException();

	/// <summary>Draws its portrait, which ends at y.</summary>
	public void DrawBustUp(Graphics g, int x, int y, int boushi, int kaban) => throw new NotImplementedException();

	/// <summary>The same looking the other way.</summary>
	/// <inheritdoc cref="DrawBustUp"/>
	public void DrawBustUpLeft(Graphics g, int x, int y, int boushi, int kaban) => throw new NotImplementedException();
}
