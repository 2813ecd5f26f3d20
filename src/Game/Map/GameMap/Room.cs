using System;
using data;
using game;
using zorva.vessa.type;

namespace map;

public partial class GameMap
{
	/// <summary>Has something that visitors put up room on a cell and those behind it?</summary>
	/// <param name="limit">It has to stay in there. The last column and row are its ends.</param>
	/// <param name="item">Something that may lie there; null for nothing.</param>
	/// <param name="human">Whose own tent doesn't count; null for nobody.</param>
	/// <param name="tent_kukaku">Does it stand on a site?</param>
	public bool CheckBuildOK(MapChip mc, ChipModel build_model, Rect limit, ItemObject item, Human human, bool tent_kukaku) => throw new NotImplementedException();

	/// <inheritdoc cref="CheckBuildOK(MapChip, ChipModel, Rect, ItemObject, Human, bool)"/>
	public bool CheckBuildOK(MapChip mc, ChipModel build_model, ItemObject item, Human human, bool tent_kukaku) => throw new NotImplementedException();
}
