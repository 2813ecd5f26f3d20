/*
 * Times a record going through RecordStore and back, and divides that by the time of a plain copy
 * of the same bytes. Both work in one temporary folder, which is also the data folder of the
 * machine, so they meet the same disk.
 */
using System;
using System.Diagnostics;
using System.IO;
using Host;
using Host.Raylib;
using zorva.vessa.io;

namespace Bench;

/// <summary>Writing a record of a megabyte and reading it back, against copying a file of that size with a flush.</summary>
internal sealed class RecordOnDisk : IMeasurement
{
	private const int SIZE = 1_000_000;

	public string Name => "record-on-disk";
	public double Limit => 3;

	public double Measure()
	{
		var folder = Directory.CreateTempSubdirectory("camp").FullName;
		try
		{
			using var machine = new DesktopMachine(
				new DesktopOptions { ApplicationName = "CampgroundBench", Title = "Bench", DataFolder = folder });
			Machine.Current = machine;
			var data = new byte[SIZE];
			// Random bytes, since zeros could be stored or packed faster than real data; the seed
			// keeps them the same in each run.
			new Random(1).NextBytes(data);
			var file = Path.Combine(folder, "file");
			File.WriteAllBytes(file, data);

			var copy = Timing.Least(clock => Time(clock, () => Copy(file, file + "-copy")));
			var record = Timing.Least(clock => Time(clock, () =>
			{
				RecordStore.WriteRecord(0, 0, data);
				if (RecordStore.ReadRecord(0, 0).Length != SIZE)
					throw new InvalidDataException("The record is not what was written");
			}));
			return record / copy;
		}
		finally
		{
			// The machine is disposed at the end of the try block, before its folder goes.
			Directory.Delete(folder, recursive: true);
		}
	}

	private static void Time(Stopwatch clock, Action work)
	{
		clock.Start();
		work();
		clock.Stop();
	}

	private static void Copy(string from, string to)
	{
		// A buffer size of 0 turns off the stream's own buffer; the flush below then has the
		// system write its buffers to the disk.
		using var target = new FileStream(to, FileMode.Create, FileAccess.Write, FileShare.None, 0);
		target.Write(File.ReadAllBytes(from));
		target.Flush(flushToDisk: true);
	}
}
