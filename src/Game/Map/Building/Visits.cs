using System;
using System.Collections.Generic;
using game;
using zorva.vessa.type;

namespace map;

// What a visit costs and brings.
public partial class Building
{
	/// <summary>Can somebody go there now?</summary>
	public bool IsStayOK() => throw new NotImplementedException();

	/// <summary>How many are there or on their way.</summary>
	public int GetVisitorNum() => throw new NotImplementedException();

	/// <summary>What a visitor pays.</summary>
	/// <param name="human">Null for nobody in particular.</param>
	/// <param name="addparam1">Environment beside its own.</param>
	public int GetRyoukin(Human human, int addparam1) => throw new NotImplementedException();

	/// <summary>The part of the fee that its surroundings bring.</summary>
	public int GetRyoukinKankyouBonus() => throw new NotImplementedException();

	/// <summary>What a visitor pays beyond the usual fee.</summary>
	public int GetRyoukinBonus(Human human) => throw new NotImplementedException();

	/// <summary>How much a visit pleases somebody.</summary>
	public int GetBonusManzokuPt(Human human) => throw new NotImplementedException();

	/// <summary>The points that a visit may yield: their kind, and how many.</summary>
	public List<int[]> GetKenkyuuPt() => throw new NotImplementedException();

	/// <summary>Draws the points that a visit yields.</summary>
	/// <param name="type">-1 for none.</param>
	public void GetRandomKenkyuuPt(Human human, out int type, out int value) => throw new NotImplementedException();

	/// <summary>Where it shows that a tent goes up.</summary>
	public Point GetTentEffectPoint() => throw new NotImplementedException();
}
