using System;
using data;
using map;

namespace form;

// What may stand where on the camp.
public partial class GameForm
{
	public override bool _isBuildPossible(ChipModel model, int xi, int yi) => throw new NotImplementedException();

	public override bool CanReplace(MapChip mc) => throw new NotImplementedException();
}
