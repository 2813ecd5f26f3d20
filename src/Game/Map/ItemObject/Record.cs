using System;
using java.io;

namespace game;

// How it is saved.
public partial class ItemObject
{
	public override void OnSerialize(OutputStream stream) => throw new NotImplementedException();

	public override void OnDeserialize(InputStream stream) => throw new NotImplementedException();
}
