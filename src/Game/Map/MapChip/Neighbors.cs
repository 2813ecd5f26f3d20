using System;

namespace map;

// The cells beside it.
public partial class MapChip
{
	/// <summary>The neighbour in a direction when it is bought land, else null.</summary>
	public MapChip GetTonari(int dir) => throw new NotImplementedException();

	/// <summary>The neighbour in a direction; null where the map ends.</summary>
	public MapChip GetTonari2(int dir) => throw new NotImplementedException();

	/// <summary>The direction from one cell to another of its row or column, else -1.</summary>
	public static int GetDirection(MapChip from, MapChip to) => throw new NotImplementedException();

	/// <summary>Water or a waterfall beside it, or else itself.</summary>
	public MapChip GetTsuriMapChip() => throw new NotImplementedException();

	/// <summary>Water beside it, or else itself.</summary>
	public MapChip GetTsuriMapChip2() => throw new NotImplementedException();
}
