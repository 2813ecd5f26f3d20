/*
 * Checks the archive format from both sides: JarWriter builds it, JarInflater reads it from bytes,
 * a folder name or an assembly. Files come from a HeadlessMachine that is put into the static
 * Machine.Current for each test and taken out in Dispose. Pack and Changed make good and damaged
 * archives, and Text turns a member's bytes back into a string.
 */
using System;
using System.IO;
using System.Reflection;
using System.Text;
using Host;
using Host.Headless;
using java.io;
using Xunit;
using zorva.vessa.util;

namespace Library.Tests.Util;

public sealed class JarInflaterTest : IDisposable
{
	/// <summary>
	/// Field initializers run before the constructor body, so this still gets the machine that was
	/// current before the test.
	/// </summary>
	private readonly IMachine before_ = Machine.Current;
	private readonly HeadlessMachine machine_ = new();

	public JarInflaterTest() => Machine.Current = machine_;

	public void Dispose() => Machine.Current = before_;

	[Fact]
	public void AnArchiveIsATableAndTheContents()
	{
		// After four zero bytes come the size of the contents, the member count, then name,
		// offset, length and flag. The contents hold each member behind its own length, so "hi"
		// takes 4 + 2 = 6 bytes.
		Assert.Equal(
			"00000000" + "00000006" + "00000001" + "00000005612E747874" + "00000000" + "00000002" + "00" + "000000026869",
			Convert.ToHexString(Pack(("a.txt", "hi"))));
		// Names that differ only in case would be the same member to the reader.
		Assert.Throws<ArgumentException>(() => Pack(("a.txt", "hi"), ("A.txt", "ho")));
	}

	[Fact]
	public void MembersAreFoundInAnyCase()
	{
		using JarInflater jar = new(Pack(("Img.INF", "list"), ("sub/b.txt", "")));
		// The name is trimmed and lowercased before the lookup. An empty member gives an empty
		// array, a missing one null or a size of -1.
		Assert.Equal("list", Text(jar.GetData(" img.inf")));
		Assert.Equal("", Text(jar.GetData("SUB/B.TXT")));
		Assert.Equal((4, -1), (jar.GetSize("img.inf"), jar.GetSize("img.txt")));
		Assert.Equal((true, false), (jar.Exist("img.inf"), jar.Exist("img.txt")));
		Assert.Null(jar.GetData("img.txt"));
		Assert.Null(jar.GetInputStream(null));
		Assert.Equal(["img.inf", "sub/b.txt"], jar.GetFiles());
		jar.Close();
		Assert.False(jar.Exist("img.inf"));
	}

	[Theory]
	[InlineData("img.dat")]
	[InlineData("img/img.dat")]
	public void LooseFilesComeBeforeTheMembersOfTheirFolder(string archive)
	{
		// The archive may lie beside the folder or inside it; both give the same results.
		machine_.Files.Content[archive] = Pack(("a.opt", "member"), ("b.opt", "member"), ("img.inf", "member"), ("snd.txt", "member"));
		machine_.Files.Content["img/b.opt"] = "loose file"u8.ToArray();
		machine_.Files.Content["img/seb.txt.bytes"] = "loose file"u8.ToArray();
		using JarInflater jar = new("img");
		Assert.Equal("img/", jar.GetDirectory());
		Assert.Null(jar.GetFiles());
		// b.opt has the 10 bytes of the loose file, not the 6 of the member, so sizes follow the
		// same precedence as contents.
		Assert.Equal((6, 10, -1), (jar.GetSize("a.opt"), jar.GetSize("b.opt"), jar.GetSize("c.opt")));
		// A name ending in .inf is also found as .txt: snd.inf reads the member snd.txt, and
		// seb.inf the loose seb.txt.bytes.
		foreach ((string name, string content) in new[]
		{
			("a.opt", "member"), ("b.opt", "loose file"), ("img.inf", "member"), ("snd.inf", "member"), ("seb.inf", "loose file"),
		})
		{
			Assert.True(jar.Exist(name));
			Assert.Equal(content, Text(jar.GetData(name)));
		}
	}

	[Fact]
	public void AModuleCarriesAnArchiveWhoseMembersCanBeReplaced()
	{
		// A loose file in lib/com/ replaces the member of the same name in the carried com.dat;
		// other members stay as carried.
		machine_.Files.Content["lib/com/b.txt"] = "replaced"u8.ToArray();
		machine_.Files.Content["loose.dat"] = Pack(("a.txt", "loose"));
		Module module = new("Module.com.dat.bytes", Pack(("a.txt", "carried"), ("b.txt", "carried")));
		using (JarInflater jar = new(module, "com.dat"))
		{
			Assert.Equal(("carried", "replaced"), (Text(jar.GetData("a.txt")), Text(jar.GetData("b.txt"))));
			Assert.Equal(8, jar.GetSize("b.txt"));
		}
		// The module has no such resource, so the archive is read from the files instead.
		using (JarInflater jar = new(module, "loose.dat"))
			Assert.Equal("loose", Text(jar.GetData("a.txt")));
		Exception error = Assert.ThrowsAny<Exception>(() => new JarInflater(module, "no.dat"));
		Assert.Equal("No resource assmbly. \"no.dat\"", error.Message);
	}

	[Fact]
	public void AChecksumTellsOfDamagedContents()
	{
		JarWriter writer = new();
		writer.Add("a.txt", "hi"u8.ToArray());
		byte[] file = writer.ToFile("a/Pack.dat");
		Assert.Equal("hi", Text(new JarInflater(file).GetData("a.txt")));
		// A name given to the reader must match the one used for writing, without its folder and
		// in any case. With no name, that check is left out.
		Assert.Equal("hi", Text(new JarInflater(file, "pack.dat").GetData("a.txt")));
		Assert.Throws<InvalidDataException>(() => new JarInflater(file, "other.dat"));
		// This is the last byte before the trailing checksum, so "hi" becomes "ho".
		Assert.Throws<InvalidDataException>(() => new JarInflater(Changed(file, file.Length - CRC64.SIZE - 1, (byte)'o')));
	}

	[Fact]
	public void ADamagedArchiveIsAnError()
	{
		byte[] archive = Pack(("a.txt", "hi"), ("b.txt", "ho"));
		// Each shorter prefix must fail already in the constructor, even when just the contents
		// are cut.
		for (int length = 0; length < archive.Length; length++)
			Assert.Throws<EOFException>(() => new JarInflater(archive[..length]));

		// Byte 8 is the high byte of the count, which 0xFF makes negative.
		Assert.Equal("Jarファイルが破損しています", Assert.ThrowsAny<Exception>(() => new JarInflater(Changed(archive, 8, 0xFF))).Message);
		// The offset of the first member, the length in its record, and its flag.
		foreach ((int at, byte value) in new (int, byte)[] { (30, 0xFF), (33, 0x20), (48, 0x7F), (48, 0xFF), (46, 1) })
		{
			using JarInflater jar = new(Changed(archive, at, value));
			Assert.ThrowsAny<Exception>(() => jar.GetData("a.txt"));
			Assert.Equal("ho", Text(jar.GetData("b.txt")));
		}
	}

	[Fact]
	public void AWrongCountTakesNoMemory()
	{
		// The count becomes 0x7F000001, so reserving room for it before reading any entry would
		// break the limit below.
		byte[] archive = Changed(Pack(("a.txt", "hi")), 8, 0x7F);
		long before = GC.GetAllocatedBytesForCurrentThread();
		Assert.Throws<EOFException>(() => new JarInflater(archive));
		Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 1_000_000);
	}

	private static byte[] Pack(params (string Name, string Content)[] members)
	{
		JarWriter jar = new();
		foreach ((string name, string content) in members)
			jar.Add(name, Encoding.UTF8.GetBytes(content));
		return jar.ToByteArray();
	}

	private static byte[] Changed(byte[] archive, int at, byte value)
	{
		byte[] changed = [.. archive];
		changed[at] = value;
		return changed;
	}

	private static string Text(byte[] data) => Encoding.UTF8.GetString(data);

	private sealed class Module(string resource, byte[] data) : Assembly
	{
		public override string[] GetManifestResourceNames() => [resource];

		/// <summary>
		/// Returns the same data for any name, in a new stream for each call.
		/// </summary>
		public override Stream GetManifestResourceStream(string name) => new MemoryStream(data);
	}
}
