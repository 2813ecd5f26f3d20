using java.io;

namespace zorva.vessa.util;

/// <summary>Objects that write and read themselves, behind a byte that tells whether there is one.</summary>
public static partial class StreamUtil
{
	public static void WriteObject(OutputStream os, ISerializable obj)
	{
		WriteBoolean(os, obj != null);
		obj?.Serialize(os);
	}

	/// <summary>Fills an object that exists already. At the end of the data it stays as it is; null when none was written.</summary>
	public static T ReadObject<T>(InputStream stream, T obj)
		where T : class, ISerializable
	{
		if (stream.Available() <= 0)
			return obj;
		if (!ReadBoolean(stream))
			return null;
		obj.Deserialize(stream);
		return obj;
	}

	public static T ReadObject<T>(InputStream stream)
		where T : ISerializable, new()
	{
		if (!ReadBoolean(stream))
			return default;
		T obj = new();
		obj.Deserialize(stream);
		return obj;
	}
}
