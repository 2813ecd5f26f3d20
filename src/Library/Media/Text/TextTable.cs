using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using java.io;
using zorva.vessa.util;

namespace zorva.vessa.ui;

/// <summary>
/// Turns texts into numbers and back. The system's texts have the numbers that their file gives them; those that are registered
/// while the program runs have numbers from <see cref="USERHEAD"/> on, and travel with the saves.
/// </summary>
public static class TextTable
{
	public const int USERHEAD = 1000000;

	/// <summary>More registered texts than any save has. A higher number can only come from damaged data.</summary>
	private const int USER_MAX = 1000000;

	private const string FILE = "strtbl.txt";

	private static readonly Dictionary<int, string> systemTable_ = [];

	/// <summary>By slot; null for a free one.</summary>
	private static List<TextData?> userTable_ = [];

	private static readonly Dictionary<TextData, int> userSlots_ = [];

	private static string tag_ = "";

	private readonly record struct TextData(string Tag, string Text);

	/// <summary>Sets the tag under which texts are registered and cleared from now on.</summary>
	public static void SetTag(string tag) => tag_ = tag;

	/// <summary>The number of a text under the present tag.</summary>
	public static int Regist(string text)
	{
		TextData entry = new(tag_, text);
		if (!userSlots_.TryGetValue(entry, out int slot))
		{
			slot = userTable_.IndexOf(null);
			if (slot < 0)
			{
				slot = userTable_.Count;
				userTable_.Add(null);
			}
			userTable_[slot] = entry;
			userSlots_[entry] = slot;
		}
		return slot + USERHEAD;
	}

	/// <summary>Null when there is no text of that number.</summary>
	public static string Get(int id)
	{
		if (id < USERHEAD)
			return systemTable_.GetValueOrDefault(id);
		return id - USERHEAD < userTable_.Count ? userTable_[id - USERHEAD]?.Text : null;
	}

	/// <summary>Forgets the texts that were registered under the present tag. Their numbers are given out again.</summary>
	public static void Clear()
	{
		for (int slot = 0; slot < userTable_.Count; slot++)
			if (userTable_[slot] is { } entry && entry.Tag == tag_)
			{
				userTable_[slot] = null;
				userSlots_.Remove(entry);
			}
	}

	/// <summary>
	/// Reads the system's texts: a number, a tag that only helps whoever edits the file, and the text, parted by tabs, in each
	/// line. Other lines are skipped.
	/// </summary>
	public static void Load(JarInflater jar)
	{
		systemTable_.Clear();
		foreach (string line in StringUtil.LoadStringArray(jar, FILE) ?? [])
		{
			string[] fields = line.Split('\t', 3);
			if (fields.Length == 3 && int.TryParse(fields[0], out int id) && id is >= 0 and < USERHEAD)
				systemTable_[id] = fields[2].Replace("\\n", "\n");
		}
	}

	public static void Serialize(OutputStream stream)
	{
		StreamUtil.WriteInt(stream, userTable_.Count(entry => entry != null));
		for (int slot = 0; slot < userTable_.Count; slot++)
			if (userTable_[slot] is { } entry)
			{
				StreamUtil.WriteInt(stream, slot);
				StreamUtil.WriteString(stream, entry.Tag);
				StreamUtil.WriteString(stream, entry.Text);
			}
	}

	/// <summary>Takes over the registered texts of a save; none from an empty stream. Damaged data change nothing.</summary>
	public static void Deserialize(InputStream stream)
	{
		List<TextData?> table = [];
		for (int count = stream.Available() < 1 ? 0 : StreamUtil.ReadInt(stream); count > 0; count--)
		{
			int slot = StreamUtil.ReadInt(stream);
			if (slot is < 0 or >= USER_MAX)
				throw new InvalidDataException($"{slot} is no number of a registered text");
			while (table.Count <= slot)
				table.Add(null);
			table[slot] = new TextData(StreamUtil.ReadString(stream), StreamUtil.ReadString(stream));
		}
		userTable_ = table;
		userSlots_.Clear();
		for (int slot = 0; slot < table.Count; slot++)
			if (table[slot] is { } entry)
				userSlots_.TryAdd(entry, slot);
	}
}
