using System;
using System.Collections.Generic;
using data;
using game;

namespace map;

// Sites where guests can stay.
public partial class GameMap
{
	/// <summary>Lays out a site with its anchor on a cell.</summary>
	/// <param name="buildingframe">How its lodging stands, if it has one.</param>
	public Kukaku BuildKukaku(int xi, int yi, KukakuData kukaku, int buildingframe, bool show_effect) => throw new NotImplementedException();

	/// <summary>Removes the site on a cell.</summary>
	/// <param name="desturct_building">Do the facilities on it go as well?</param>
	public void RemoveKukaku(int xi, int yi, bool desturct_building) => throw new NotImplementedException();

	/// <summary>The site on a cell, or null.</summary>
	/// <param name="check_building">Does any facility that isn't the site's own hide it?</param>
	public Kukaku GetKukaku(int xi, int yi, bool check_building) => throw new NotImplementedException();

	/// <summary>The sites where a guest can stay, the most popular first.</summary>
	/// <param name="data">Null for guests who weren't invited.</param>
	public List<Kukaku> GetSyukuhakuKukaku2(Character data) => throw new NotImplementedException();

	/// <summary>The site that a group has reserved, as a list; null when it has none.</summary>
	public List<Kukaku> GetSyukuhakuKukaku2(HumanGroup group) => throw new NotImplementedException();
}
