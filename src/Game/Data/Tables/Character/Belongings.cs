using System;
using System.Collections.Generic;

namespace data;

// The goods that it owns, and what comes with them.
public partial class Character
{
	/// <summary>It owns something now. What it had already changes nothing.</summary>
	public void AddKounyuu(Kounyuu kounyuu) => throw new NotImplementedException();

	/// <summary>Counts the wishes that have come true.</summary>
	public void RefreshHosiimono() => throw new NotImplementedException();

	public int GetHoshiimonoCompleteNum() => hoshiimonoCompleteNum_;

	/// <summary>A visit begins: it may come with other things than last time.</summary>
	public void Randomize() => throw new NotImplementedException();

	// What it comes with this time; null for nothing of the kind.
	public ChipModel GetRandomTent() => throw new NotImplementedException();

	public ChipModel GetRandomTarp() => throw new NotImplementedException();

	public BoushiData GetRandomBoushiData() => throw new NotImplementedException();

	public KabanData GetRandomKabanData() => throw new NotImplementedException();

	/// <summary>An animal without goods has a tent all the same.</summary>
	public List<ChipModel> GetTentList() => throw new NotImplementedException();

	/// <summary>What it puts up beside its tent.</summary>
	public List<ChipModel> GetEquipmentList() => throw new NotImplementedException();

	/// <summary>Its bicycle, or null.</summary>
	public VehicleData GetZitensya() => throw new NotImplementedException();

	/// <summary>The campfire, if it can make one; else null.</summary>
	public ChipModel GetTakibi() => throw new NotImplementedException();

	/// <summary>What it carries.</summary>
	public List<SyouhinData> GetTabemonoList() => throw new NotImplementedException();

	/// <summary>Does it carry this?</summary>
	public bool CheckUrimono(SyouhinData check) => throw new NotImplementedException();

	/// <summary>Does it own what this takes?</summary>
	public bool ExistSyozihinVisitAnime(VisitAnimeData anine) => throw new NotImplementedException();

	/// <summary>Has it got a flashlight?</summary>
	public bool ExistKaityuuDentou() => throw new NotImplementedException();

	/// <summary>Has it got a lantern?</summary>
	public bool ExistRantan() => throw new NotImplementedException();

	// Nobody has these yet.
	public bool IsEnableCampingCar() => false;

	public bool IsEnablePet() => false;

	public VehicleData GetCampingCar() => null;

	public List<Character> GetPetList() => [];

	public int GetParam(int p) => 0;
}
