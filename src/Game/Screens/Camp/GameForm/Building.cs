using System;
using zorva.vessa.type;

namespace form;

// Building facilities, and moving them.
public partial class GameForm
{
	public override void BuildRun(Location loc) => throw new NotImplementedException();
}
