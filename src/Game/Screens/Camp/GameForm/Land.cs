using System;

namespace form;

// Buying land.
public partial class GameForm
{
	/// <summary>Opens the next piece of land, if there is one, and the screen first if it isn't open. It is paid for.</summary>
	public void PurchaseLot() => throw new NotImplementedException();
}
