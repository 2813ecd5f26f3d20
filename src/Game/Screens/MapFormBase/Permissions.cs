using System;
using System.Collections.Generic;
using data;
using map;

namespace form;

// Where something may go.
public partial class MapFormBase
{
	/// <summary>Finds anew where what is being placed may go, or what may be removed.</summary>
	public virtual void UpdateBuildPermission() => throw new NotImplementedException();

	/// <summary>May a model stand with its anchor on a cell?</summary>
	/// <param name="frame">-1 as what is being placed is turned.</param>
	public bool IsBuildPossible(ChipModel model, int xi, int yi, int frame) => throw new NotImplementedException();

	/// <summary>May any of a model stand on a cell?</summary>
	public abstract bool _isBuildPossible(ChipModel model, int xi, int yi);

	/// <summary>May what stands on a cell be moved?</summary>
	/// <param name="mc">May be null.</param>
	public abstract bool CanReplace(MapChip mc);

	/// <summary>The cells of the chosen rectangle; none before it has a corner.</summary>
	public virtual List<MapChip> GetBuildRange() => throw new NotImplementedException();
}
