using System;
using System.IO;
using System.Runtime.InteropServices;
using Microsoft.Win32.SafeHandles;

namespace Host.Raylib;

/// <summary>The system's own call that has a disk keep what was written.</summary>
internal static class Disk
{
	private const int EINTR = 4;
	private const int EINVAL = 22;
	private const int EROFS = 30;
	private static readonly int ENOTSUP = OperatingSystem.IsMacOS() ? 45 : 95;

	/// <summary>Waits until the disk has a file. Except on Windows, <see cref="FileStream.Flush(bool)"/> would hide that it refuses.</summary>
	public static void Flush(SafeFileHandle file)
	{
		if (!OperatingSystem.IsWindows())
			Synchronize(file);
		// Apple's disks may still hold it back after their answer.
		if (!OperatingSystem.IsLinux())
			RandomAccess.FlushToDisk(file);
	}

	private static void Synchronize(SafeFileHandle file)
	{
		while (fsync(file) != 0)
		{
			int error = Marshal.GetLastPInvokeError();
			// Some drives can't do it, and always say so.
			if (error == EINVAL || error == EROFS || error == ENOTSUP)
				return;
			if (error != EINTR)
				throw new IOException($"The disk doesn't keep the file: {Marshal.GetPInvokeErrorMessage(error)}", error);
		}
	}

	[DllImport("libc", SetLastError = true)]
	private static extern int fsync(SafeFileHandle file);
}
