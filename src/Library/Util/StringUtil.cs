using System.Text;

namespace zorva.vessa.util;

/// <summary>Helpers for texts.</summary>
public static partial class StringUtil
{
	/// <summary>Decodes bytes of unknown encoding.</summary>
	public static string GetString(byte[] data) => Encoding.UTF8.GetString(data);
}
