using System;
using map;
using zorva.framework.map.objects;
using zorva.vessa.type;

namespace form;

// The view glides to a visitor, a cell or a point.
public partial class MapFormBase
{
	// Where to: the first of these that there is.
	public MapObject catchHuman_;
	public MapChip catchMapChip_;
	public Point catchCamera_ = Point.Null;

	/// <summary>For how many frames it has, or the clearing of new land has gone on.</summary>
	public int catchFrame_;

	/// <summary>Does it glide while something is being placed?</summary>
	public bool isBuildTrack_;

	/// <summary>Is land being cleared?</summary>
	public bool sceneMode_;

	/// <summary>Glides to a cell, and lets the player watch.</summary>
	public void StartCatch(MapChip mc) => throw new NotImplementedException();

	/// <summary>Glides to a visitor, and lets the player watch.</summary>
	public void StartCatch(MapObject human) => throw new NotImplementedException();

	/// <summary>Glides to a cell while the player goes on.</summary>
	public void StartCatch2(MapChip mc) => throw new NotImplementedException();

	/// <summary>Glides to a point while the player goes on.</summary>
	public void StartCatch3(Point p) => throw new NotImplementedException();

	/// <summary>Glides to a cell, and opens the screen first if it isn't open.</summary>
	public void StartCatchChip(MapChip chip) => throw new NotImplementedException();
}
