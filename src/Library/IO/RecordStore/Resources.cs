using System;
using System.Collections.Generic;

namespace zorva.vessa.io;

// Packaged archives, which are read by number like records.
public partial class RecordStore
{
	private const int RESOURCE_STORE = 1;
	private const string ARCHIVE = ".dat";

	/// <summary>The archives by their numbers; null while store 1 holds records.</summary>
	private static List<string> resourceFiles_;

	/// <summary>Replaces all registered archives; null makes store 1 an ordinary one.</summary>
	public static void SetResourceFiles(string[] files) => resourceFiles_ = files == null ? null : [.. files];

	/// <summary>Registers an archive under the next number, which it returns.</summary>
	public static int CreateResource(string file)
	{
		resourceFiles_ ??= [];
		resourceFiles_.Add(file);
		return resourceFiles_.Count - 1;
	}

	public static void RegistResource(int id, string file)
	{
		resourceFiles_ ??= [];
		while (resourceFiles_.Count <= id)
			resourceFiles_.Add(null);
		resourceFiles_[id] = file;
	}

	/// <summary>The name that an archive was registered with, or null.</summary>
	public static string GetResourceFile(int id) => id < resourceFiles_?.Count ? resourceFiles_[id] : null;

	private static bool IsResourceStore(int rsId) => rsId == RESOURCE_STORE && resourceFiles_ != null;

	private static string GetResourceFileName(int id)
	{
		string file = GetResourceFile(id);
		return file == null || file.EndsWith(ARCHIVE, StringComparison.Ordinal) ? file : file + ARCHIVE;
	}
}
