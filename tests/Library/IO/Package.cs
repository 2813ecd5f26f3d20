using System.Collections;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using Host;
using Host.Headless;
using Library.Tests.Media;
using zorva.vessa.ui;
using zorva.vessa.util;

/// <summary>The files of a package.</summary>
internal sealed class Package : IEnumerable
{
	private readonly Dictionary<string, byte[]> files_;

	/// <summary>Pictures are as wide as their names are long, sprites show the first picture, and sounds last a second.</summary>
	public Package(params string[] names) => files_ = names.ToDictionary(name => name, name => Path.GetExtension(name) switch
	{
		".png" => Pictures.Png(name.Length, 4),
		".seb" => Sprites.Write(new SebData(3, [[Sprites.Key(0, 0, 0, 0, 4, 4)]])),
		_ => Ogg.Silence(1),
	});

	public void Add(string name, string content) => files_[name] = Encoding.UTF8.GetBytes(content);

	public byte[] ToArchive()
	{
		JarWriter jar = new();
		foreach ((string name, byte[] content) in files_)
			jar.Add(name, content);
		return jar.ToByteArray();
	}

	/// <summary>Ships the package as a folder, whose lists are texts.</summary>
	public void PutInto(HeadlessFiles files, string folder)
	{
		foreach ((string name, byte[] content) in files_)
			files.Content[$"{folder}/{name.Replace(".inf", ".txt")}"] = content;
	}

	public IEnumerator GetEnumerator() => files_.GetEnumerator();
}
