using System;
using data;
using game;
using zorva.vessa.ui;

namespace form;

// Marks around cells.
public partial class GameForm
{
	/// <summary>Marks a site.</summary>
	public void DrawKukakuRange(Graphics g, Kukaku kukaku, bool blue) => throw new NotImplementedException();

	/// <summary>Marks the cells of the site that is being placed.</summary>
	public void DrawKukakuRange(Graphics g, bool blue) => throw new NotImplementedException();

	/// <summary>Marks how far it profits from what is around it.</summary>
	public void DrawKukakuRange2(Graphics g, bool blue) => throw new NotImplementedException();

	/// <summary>Marks how far what is being placed goes with others.</summary>
	public void DrawCombinationRange(Graphics g, ChipModel buildModel, int rotation) => throw new NotImplementedException();
}
