/*
 * Maps names to paths below one folder, which is fixed when the object is made, and passes them to
 * the machine's files. Every access runs inside Permitted, so a refusal by the system reaches the
 * caller as a NotPermitException.
 */
using System;
using System.Linq;
using Host;
using zorva.common.cfg;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.vessa.io;

/// <summary>Files in a folder of the player's, with a folder inside for each application but the main one.</summary>
internal sealed class FolderStorage : Storage
{
	private readonly string folder_;

	public FolderStorage(string folder, string assemblyName)
	{
		// Slashes are taken out, so "a/b" gives the single folder "ab" and not one inside another.
		string application = string.IsNullOrEmpty(assemblyName) ? Config.ROOT_FOLDER : assemblyName;
		folder_ = FileName.Check($"{folder}/{application.Replace("/", "")}") + "/";
	}

	/// <summary>
	/// Cutting off the length of folder_, with its closing slash, leaves names that the other
	/// methods take again.
	/// </summary>
	public override string[] GetFiles() =>
		[.. Permitted(() => Machine.Current.Files.List(folder_)).Select(path => path[folder_.Length..])];

	protected override byte[] OnRead(string filename) => Permitted(() => Machine.Current.Files.Read(folder_ + filename));

	protected override void OnWrite(string filename, byte[] data)
	{
		// A replay must leave the player's files alone.
		if (!IsFolder(filename) && ActionReplay.Mode == ActionReplay.Modes.None)
			Permitted(() => Machine.Current.Files.Write(folder_ + filename, data));
	}

	protected override void OnDelete(string filename)
	{
		if (OnExists(filename))
			Permitted(() => Machine.Current.Files.Delete(folder_ + filename));
	}

	protected override bool OnExists(string filename) =>
		Permitted(() => IsFolder(filename)
			? Machine.Current.Files.List(folder_ + filename).Count > 0
			: Machine.Current.Files.Exists(folder_ + filename));

	private static bool IsFolder(string filename) => filename.EndsWith('/');

	private static void Permitted(Action access) =>
		Permitted(() =>
		{
			access();
			return true;
		});

	/// <summary>
	/// Only UnauthorizedAccessException is translated; others, such as IOException, pass as they
	/// are.
	/// </summary>
	private static T Permitted<T>(Func<T> access)
	{
		try
		{
			return access();
		}
		catch (UnauthorizedAccessException e)
		{
			throw new NotPermitException(NotPermitException.PermissionType.Storage, e.Message, e);
		}
	}
}
