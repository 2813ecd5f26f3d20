using System;
using System.Collections.Generic;
using map;

namespace form;

// Removing things.
public partial class GameForm
{
	/// <summary>Takes steps of terraces away, with what stands on them and beside them.</summary>
	public void destruct_saka(List<GameMap.DestructSakaInfo> destruct_list_list) => throw new NotImplementedException();
}
