using System;
using data;
using game;

namespace form;

// Laying out sites, and moving them.
public partial class GameForm
{
	/// <summary>The kind of site that is being laid out or carried, or null.</summary>
	public KukakuData buildKukaku_;

	/// <summary>Begins to lay out sites of a kind.</summary>
	/// <param name="clear">Is it a new one? Else it is being moved.</param>
	/// <param name="buildFrame">How its lodging stands; -1 for as it is by itself.</param>
	public bool BuildKukakuMode(KukakuData kukaku, bool clear, int buildFrame) => throw new NotImplementedException();

	/// <summary>Begins to move a site.</summary>
	public bool ReplaceKukakuMode(Kukaku from) => throw new NotImplementedException();
}
