using System;
using System.Diagnostics;
using System.Runtime.CompilerServices;
using zorva.vessa.io;

namespace Tests;

/// <summary>This program once more, as a process that does nothing but save games until it is killed, or forgotten.</summary>
internal static class RecordWriter
{
	private const string FOLDER = "RECORD_WRITER_FOLDER";
	private static readonly TimeSpan LIFE = TimeSpan.FromMinutes(1);
	public const int RECORDS = 3;
	public const int SIZE = 500_000;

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
		Host.Machine.Current = new DiskMachine(folder);
		for (Stopwatch time = Stopwatch.StartNew(); time.Elapsed < LIFE;)
			SaveAll();
		Environment.Exit(0);
	}

	/// <summary>Writes each record and its backup, filled with one value that changes every time.</summary>
	public static void SaveAll()
	{
		byte[] data = new byte[SIZE];
		Array.Fill(data, (byte)Random.Shared.Next());
		for (int record = 0; record < RECORDS; record++)
		{
			RecordStore.WriteRecord(0, record, data);
			RecordStore.Backup(0, record);
		}
	}
}
