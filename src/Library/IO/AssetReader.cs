using Host;
using java.io;
using zorva.common.cfg;

namespace zorva.vessa.io;

/// <summary>Packaged content by name.</summary>
public static class AssetReader
{
	public static bool Exist(string file) => Machine.Current.Files.ContentExists(Config.ConvertExtension(file).Trim());

	public static InputStream GetInputStream(string file)
	{
		byte[] data = Machine.Current.Files.ReadContent(Config.ConvertExtension(file).Trim());
		return data == null ? null : new ByteArrayInputStream(data);
	}

	/// <summary>Where a file may lie, best place first.</summary>
	public static string[] GetAccessFilesList(string file) => [file];

	public static byte[] GetCustomResource(string customFolder, string file) =>
		Machine.Current.Files.ReadContent((customFolder + "/" + file).Replace('\\', '/'));
}
