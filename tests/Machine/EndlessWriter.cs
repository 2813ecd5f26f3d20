using System;
using System.Diagnostics;
using System.Runtime.CompilerServices;
using Host.Raylib;

namespace Tests;

/// <summary>This program once more, as a process that does nothing but write one file until it is killed, or forgotten.</summary>
internal static class EndlessWriter
{
	private const string FOLDER = "ENDLESS_WRITER_FOLDER";
	public static readonly TimeSpan LIFE = TimeSpan.FromMinutes(2);
	public const string FILE = "saves/camp";
	public const int SIZE = 8_000_000;

	public static Process Start(string folder)
	{
		ProcessStartInfo start = new(Environment.ProcessPath!);
		start.Environment[FOLDER] = folder;
		return Process.Start(start)!;
	}

	[ModuleInitializer]
	internal static void RunWhenAsked()
	{
		if (Environment.GetEnvironmentVariable(FOLDER) is not { } folder)
			return;
		DiskFiles files = new(folder, "");
		byte[] bytes = new byte[SIZE];
		byte value = 0;
		for (Stopwatch time = Stopwatch.StartNew(); time.Elapsed < LIFE;)
		{
			Array.Fill(bytes, ++value);
			files.Write(FILE, bytes);
		}
		Environment.Exit(0);
	}
}
