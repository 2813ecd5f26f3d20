using System;
using data;
using game;
using zorva.vessa.type;

namespace map;

// Cells that visitors choose by chance. All of these are null when there is none.
public partial class GameMap
{
	/// <summary>The range of those who walk as far as their home lets them.</summary>
	public const int RANGE_HOME = 99;

	/// <summary>A cell near a visitor where he can pass his time.</summary>
	public MapChip GetRandomMapChip(Human human, int range) => throw new NotImplementedException();

	/// <summary>A cell near another where a visitor can pass his time.</summary>
	public MapChip GetRandomMapChip(Human human, Location loc, int range) => throw new NotImplementedException();

	/// <summary>The cell of a site where a tent belongs.</summary>
	public MapChip GetRandomTentMapChip(Human human, ChipModel tent, Kukaku kukaku) => throw new NotImplementedException();

	/// <summary>Any cell of a site where a tent has room.</summary>
	public MapChip GetRandomTentMapChip2(Human human, ChipModel tent, Kukaku kukaku) => throw new NotImplementedException();

	/// <summary>A cell beside a visitor's tent where his gear has room.</summary>
	public MapChip GetRandomEquipmentMapChip(Human human, ChipModel equipment) => throw new NotImplementedException();

	/// <summary>A cell of a visitor's site.</summary>
	public MapChip GetRandomKukakuMapChip(Human human) => throw new NotImplementedException();

	/// <summary>A cell near a visitor where he can pitch a tent for the day.</summary>
	public MapChip GetRandomHigaeriTentMapChip(Human human, ChipModel tent, int range) => throw new NotImplementedException();
}
