using System;
using java.io;

namespace game;

// The group in a save.
public partial class HumanGroup
{
	public void Serialize(OutputStream os) => throw new NotImplementedException();

	public void Deserialize(InputStream stream) => throw new NotImplementedException();
}
