using System;
using System.Collections.Generic;
using data;

namespace form;

// Where the guest of a tour shall stay.
public partial class GameForm
{
	// The invitation, and what was chosen for it.
	public SyoutaiData syoutai_;
	public List<SyoutaiSentakushiData> syoutaiSentakushi_ = [];

	/// <summary>Lets the player choose a site.</summary>
	public bool SyoutaiMode(SyoutaiData data, IEnumerable<SyoutaiSentakushiData> sentakushi) => throw new NotImplementedException();
}
