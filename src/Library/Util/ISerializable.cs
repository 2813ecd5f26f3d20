using java.io;

namespace zorva.vessa.util;

/// <summary>An object that writes and reads itself in the binary form. It can be made without arguments.</summary>
public interface ISerializable
{
	void Serialize(OutputStream os);
	void Deserialize(InputStream stream);
}
