using System;
using System.Buffers.Binary;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Reflection;
using java.io;
using java.lang;
using zorva.common.cfg;
using zorva.vessa.io;
using zorva.vessa.ui;

namespace zorva.vessa.util;

/// <summary>
/// Reads archives: a table of members, then one block with their contents. Names of members ignore letter case. An archive
/// may be bound to a packaged folder, whose loose files then come before its members.
/// </summary>
public class JarInflater : IDisposable
{
	private const int FLAG_DEFLATE = 1;

	private readonly OrderedDictionary<string, FileInfo> files_ = [];
	private readonly string customFolder_;
	private byte[] data_;
	private string directory_;

	/// <param name="file">The name of the file that it was read from, if no other may take its place.</param>
	public JarInflater(byte[] data, string file = null) => Load(data, file);

	/// <summary>Reads the bytes of the archive and no more, and leaves the stream open.</summary>
	public JarInflater(InputStream stream) => Load(stream, null);

	/// <summary>Binds to a packaged folder and to the archive "folder.dat" beside it or in it, if there is one.</summary>
	public JarInflater(string directory)
	{
		directory_ = directory.EndsWith('/') ? directory : directory + "/";
		string archive = directory_[..^1] + ".dat";
		using InputStream stream = GetResourceAsStream(archive) ?? GetResourceAsStream(directory_ + archive);
		if (stream != null)
			Load(StreamUtil.Read(stream), archive);
	}

	/// <summary>
	/// Reads an archive that a code module carries, whose members files of a custom folder may replace, or else the packaged
	/// file of that name.
	/// </summary>
	public JarInflater(Assembly assembly, string name)
	{
		string resource = assembly.GetManifestResourceNames().FirstOrDefault(
			resource => resource.EndsWith("." + name, StringComparison.Ordinal)
				|| resource.Contains($".{name}.bytes", StringComparison.Ordinal));
		if (resource == null)
		{
			Load(Storage.Read(Storage.MEDIA_RESOURCE, name) ?? throw new FileNotFoundException($"No resource assmbly. \"{name}\""), name);
			return;
		}
		customFolder_ = "lib\\" + Path.ChangeExtension(name, null);
		using InputStream stream = assembly.GetManifestResourceStream(resource);
		Load(stream, null);
	}

	/// <summary>Do the archive's own members pass through the current language pack?</summary>
	public bool UseLanguagePack { get; set; } = true;

	/// <summary>The members as they are stored, in the archive's order.</summary>
	public IReadOnlyCollection<FileInfo> Members => files_.Values;

	/// <summary>A packaged file or the same with ".bytes" behind its name; null without either.</summary>
	public static InputStream GetResourceAsStream(string file) =>
		AssetReader.GetInputStream(file) ?? AssetReader.GetInputStream(file + ".bytes");

	public static bool CheckResourceAsStream(string file) => AssetReader.Exist(file) || AssetReader.Exist(file + ".bytes");

	/// <summary>The name under which a file is looked for. A folder holds its lists as texts.</summary>
	public string ConvertExtension(string file)
	{
		string name = Config.ConvertExtension(file);
		return directory_ != null && Path.GetExtension(name)?.ToLowerInvariant() is ".inf" or ".ini"
			? Path.ChangeExtension(name, ".txt")
			: name;
	}

	public bool Exist(string name) =>
		directory_ != null && CheckResourceAsStream(directory_ + ConvertExtension(name)) || Search(name) != null;

	/// <summary>Null, and a line in the log, when there is no such file.</summary>
	public byte[] GetData(string name)
	{
		using InputStream stream = GetInputStream(name);
		if (stream != null)
			return StreamUtil.Read(stream);
		Log.Info($"JarInflater.getData: [{ConvertExtension(name)}]が見つかりません", null);
		return null;
	}

	/// <summary>Null when there is no such file.</summary>
	public InputStream GetInputStream(string name)
	{
		if (GetLooseFile(name) is { } loose)
			return loose;
		FileInfo file = Search(name);
		if (file == null)
			return null;
		byte[] content = GetCustomFile(file);
		if (content == null)
		{
			content = GetContent(file);
			if (UseLanguagePack)
				content = Language.ConvertLanguagePack(ConvertExtension(name), content);
		}
		return new ByteArrayInputStream(content);
	}

	/// <summary>-1 when there is no such file.</summary>
	public long GetSize(string name)
	{
		using InputStream loose = GetLooseFile(name);
		if (loose != null)
			return loose.Available();
		FileInfo file = Search(name);
		return file == null ? -1 : GetCustomFile(file)?.Length ?? file.Size;
	}

	/// <summary>The content of a member as it is stored.</summary>
	public byte[] GetContent(FileInfo file)
	{
		if ((file.Flag & FLAG_DEFLATE) != 0 && file.Size > 0)
			throw new NotSupportedException("JarInflater.getInputStream() 圧縮には対応していません");
		ReadOnlySpan<byte> record = data_.AsSpan(file.Offset);
		return record.Slice(sizeof(int), BinaryPrimitives.ReadInt32BigEndian(record)).ToArray();
	}

	/// <summary>The members' names in lower case; null when bound to a folder.</summary>
	public string[] GetFiles() => directory_ != null ? null : [.. files_.Keys];

	/// <summary>The folder's name with "/" at its end, or null.</summary>
	public string GetDirectory() => directory_;

	public void Close()
	{
		files_.Clear();
		data_ = null;
		directory_ = null;
	}

	public void Dispose()
	{
		Close();
		GC.SuppressFinalize(this);
	}

	/// <summary>A file may have a checksum behind the archive.</summary>
	private void Load(byte[] file, string name)
	{
		using ByteArrayInputStream stream = new(file);
		Load(stream, name);
		if (stream.Available() == CRC64.SIZE && StreamUtil.ReadLong(stream) != CRC64.GetValue(file.AsSpan(..^CRC64.SIZE)))
			throw Damaged();
	}

	private void Load(InputStream stream, string file)
	{
		int mark = StreamUtil.ReadInt(stream);
		if (file != null && mark != 0 && mark != GetMark(file))
			throw new InvalidDataException($"Another archive lies in the place of {file}");
		int dataSize = StreamUtil.ReadInt(stream);
		int count = StreamUtil.ReadInt(stream);
		if (count < 0 || dataSize < 0)
			throw Damaged();
		// The count may be wrong, so nothing is made from it before as many names have been read.
		List<string> names = [];
		while (names.Count < count)
		{
			int length = StreamUtil.ReadInt(stream);
			names.Add(length < 0 ? throw Damaged() : JString.New(StreamUtil.Read(stream, length)));
		}
		int[] offsets = ReadInts(stream, count);
		int[] sizes = ReadInts(stream, count);
		byte[] flags = StreamUtil.Read(stream, count);
		for (int i = 0; i < count; i++)
			files_[names[i].ToLowerCase()] = new FileInfo(names[i], offsets[i], sizes[i], flags[i]);
		data_ = StreamUtil.Read(stream, dataSize);
	}

	/// <summary>Stands at the beginning of an archive that must keep its name. Others have 0 there.</summary>
	internal static int GetMark(string file) => (int)CRC64.GetValue(Path.GetFileName(file).ToLowerCase().GetBytes());

	private static int[] ReadInts(InputStream stream, int count)
	{
		int[] values = new int[count];
		for (int i = 0; i < count; i++)
			values[i] = StreamUtil.ReadInt(stream);
		return values;
	}

	private static InvalidDataException Damaged() => new("Jarファイルが破損しています");

	private InputStream GetLooseFile(string name) =>
		directory_ == null ? null : GetResourceAsStream(directory_ + ConvertExtension(name));

	private byte[] GetCustomFile(FileInfo file) =>
		customFolder_ == null ? null : AssetReader.GetCustomResource(customFolder_, file.Name);

	/// <summary>A folder's archive may hold a list under its own name or as a text.</summary>
	private FileInfo Search(string name) =>
		name == null ? null : SearchMember(ConvertExtension(name.Trim())) ?? SearchMember(Config.ConvertExtension(name.Trim()));

	private FileInfo SearchMember(string name) =>
		AssetReader.GetAccessFilesList(name.ToLowerCase())
			.Select(place => files_.GetValueOrDefault(place.ToLowerCase()))
			.FirstOrDefault(file => file != null);

	/// <summary>A member. Its size is only what the table says.</summary>
	public sealed record FileInfo(string Name, int Offset, int Size, byte Flag);
}
