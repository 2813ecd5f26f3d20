/*
 * Reads, writes and deletes whole files by passing each call straight on to the machine's file
 * access.
 */
using Host;
using zorva.common.cfg;

namespace zorva.vessa.io;

/// <summary>The four storage areas.</summary>
public static class Storage
{
	public const int ASSETS = 3;

	/// <summary>
	/// Reads the whole file only to see whether anything comes back.
	/// </summary>
	public static bool Exists(int media, string filename) => Read(media, 0, filename) != null;

	public static byte[] Read(int media, int security, string filename)
	{
		string name = Config.ConvertExtension(filename);
		// Media other than ASSETS share one set of names.
		return media == ASSETS ? Machine.Current.Files.ReadContent(name) : Machine.Current.Files.Read(name);
	}

	public static void Write(int media, int security, string filename, byte[] data) =>
		Machine.Current.Files.Write(Config.ConvertExtension(filename), data);

	/// <summary>A name that ends with "/" is a folder's.</summary>
	public static void Delete(int media, string filename) => Machine.Current.Files.Delete(filename);
}
