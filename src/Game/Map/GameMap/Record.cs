using System;
using java.io;

namespace map;

// How it is saved, beside its cells and facilities.
public partial class GameMap
{
	public override void OnSerialize(OutputStream stream) => throw new NotImplementedException();

	public override void OnDeserialize(InputStream stream) => throw new NotImplementedException();
}
