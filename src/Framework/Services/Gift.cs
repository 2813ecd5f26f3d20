using java.io;
using zorva.vessa.util;

namespace zorva.framework.system;

/// <summary>Something that the service has for the player.</summary>
public class Gift : ISerializable
{
	public Gift()
	{
	}

	public Gift(Creators creator, string data) => (Creator, Data) = (creator, data);

	public enum Creators
	{
		/// <summary>It makes good for something.</summary>
		Compensation = 0,

		/// <summary>It came with a message.</summary>
		Push = 1,
	}

	public Creators Creator { get; set; }

	/// <summary>An item with "_" and its number behind; or "@" and the numbers of a property to call.</summary>
	public string Data { get; set; }

	public void Serialize(OutputStream os)
	{
		StreamUtil.WriteInt(os, (int)Creator);
		StreamUtil.WriteString(os, Data);
	}

	public void Deserialize(InputStream stream)
	{
		Creator = (Creators)StreamUtil.ReadInt(stream);
		Data = StreamUtil.ReadString(stream);
	}
}
