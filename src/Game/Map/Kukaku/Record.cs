using System;
using java.io;

namespace game;

// How it is saved.
public partial class Kukaku
{
	public void Serialize(OutputStream os) => throw new NotImplementedException();

	public void Deserialize(InputStream stream) => throw new NotImplementedException();
}
