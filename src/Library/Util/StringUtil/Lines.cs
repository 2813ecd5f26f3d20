using java.io;
using java.lang;

namespace zorva.vessa.util;

public static partial class StringUtil
{
	/// <summary>The lines of a text in an archive; null without that member.</summary>
	public static string[] LoadStringArray(JarInflater jar, string fileName, bool zeroSkip = false)
	{
		using InputStream stream = jar.GetInputStream(fileName);
		return stream == null ? null : LoadStringArray(stream, zeroSkip);
	}

	/// <summary>The lines as they are: a carriage return stays at the end of its line.</summary>
	public static string[] LoadStringArray(InputStream stream, bool zeroSkip = false) =>
		Split(JString.New(StreamUtil.Read(stream)), "\n", false, zeroSkip, false);
}
