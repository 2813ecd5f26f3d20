using System;
using System.IO;

namespace Host.Raylib;

/// <summary>Keeps the player's folder for one running game: two would overwrite what the other has saved.</summary>
internal sealed class FolderClaim : IDisposable
{
	private const string FILE = "in-use";

	/// <summary>What the system says of a file that somebody else has locked.</summary>
	private static readonly int LOCKED = OperatingSystem.IsWindows() ? unchecked((int)0x80070020) : OperatingSystem.IsMacOS() ? 35 : 11;

	private readonly FileStream? file_;

	/// <summary>Does another game have the folder?</summary>
	public bool Refused { get; }

	public FolderClaim(string folder)
	{
		string path = Path.Combine(folder, FILE);
		try
		{
			Directory.CreateDirectory(folder);
			file_ = new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None, 1, FileOptions.DeleteOnClose);
		}
		catch (IOException error) when (error.HResult == LOCKED)
		{
			Refused = true;
		}
		catch (Exception error) when (error is IOException or UnauthorizedAccessException)
		{
			// Nothing can be written there, so nothing can get lost. A game that crashed may have left its file.
		}
	}

	public void Dispose() => file_?.Dispose();
}
