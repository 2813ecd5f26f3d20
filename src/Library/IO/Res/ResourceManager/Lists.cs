using System;
using System.Collections.Generic;
using System.Linq;
using zorva.vessa.util;

namespace zorva.vessa.ui;

// A list has an entry a line: its number and a tab, if it has a number, then the entry. The others get the numbers that are left.
public partial class ResourceManager
{
	/// <summary>Begins an entry that another package fills, which is loaded later.</summary>
	private static readonly string[] SHARED = ["../", @"..\"];

	private readonly string[] listFile_;

	/// <summary>For each list its entries by their numbers, null for a number without one.</summary>
	private readonly string[][] list_ = [[], [], [], [], [], [], []];

	/// <summary>Replaces what a list of the package says.</summary>
	/// <param name="type">One of <c>RES_*</c>.</param>
	/// <param name="list">The list's lines; null for none.</param>
	public void SetLoadFileList(int type, string[] list) => list_[type] = SortByNumber(list);

	private void ResetLists() => Array.Fill(list_, []);

	private void ReadLists(JarInflater jar)
	{
		for (int kind = 0; kind < list_.Length; kind++)
			list_[kind] = listFile_[kind] == "" ? [] : ReadList(jar, listFile_[kind]);
	}

	/// <summary>A language pack may bring a list of its own, which only needs to have what is different.</summary>
	private static string[] ReadList(JarInflater jar, string file)
	{
		if (Language.GetLanguagePackFolders() == null)
			return Read();
		string[] list;
		Language.UseResourceLanguage = false;
		try
		{
			list = Read();
		}
		finally
		{
			Language.UseResourceLanguage = true;
		}
		try
		{
			string[] other = Read();
			return
			[
				.. Enumerable.Range(0, Math.Max(list.Length, other.Length))
					.Select(i => other.ElementAtOrDefault(i) is { Length: > 0 } entry ? entry : list.ElementAtOrDefault(i)),
			];
		}
		catch (FormatException e)
		{
			Log.Info(file, e);
			return list;
		}

		string[] Read() => SortByNumber(StringUtil.LoadStringArray(jar, file));
	}

	private static string[] SortByNumber(string[] lines)
	{
		string[][] fields = [.. (lines ?? []).Select(line => line.Trim().Split('\t', StringSplitOptions.TrimEntries))];
		HashSet<int> numbers = [.. fields.Where(line => line.Length > 1).Select(line => int.Parse(line[0]))];
		string[] list = new string[Math.Max(fields.Length, numbers.Append(-1).Max() + 1)];
		int free = 0;
		foreach (string[] line in fields)
		{
			if (line.Length > 1)
			{
				list[int.Parse(line[0])] = line[1];
				continue;
			}
			while (numbers.Contains(free))
				free++;
			list[free++] = line[0];
		}
		return list;
	}

	private static bool IsShared(string entry) => SHARED.Any(start => entry.StartsWith(start, StringComparison.Ordinal));
}
