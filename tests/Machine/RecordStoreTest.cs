/*
 * Kills processes while they save and checks that the records in their folders can still be read
 * whole. Each of four folders first gets a complete save; then every round starts one RecordWriter
 * process per folder, kills it once an unfinished file shows up, and reads the records back in
 * this process. RecordStore works on the folder of Host.Machine.Current, so that has to be set
 * before the store is used.
 */
using System;
using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Threading;
using Host;
using Xunit;
using zorva.vessa.io;

namespace Tests;

public sealed class RecordStoreTest : IDisposable
{
	private const int FOLDERS = 4;
	private const int ROUNDS = 25;

	private readonly TemporaryFolder[] folders_ = [.. Enumerable.Range(0, FOLDERS).Select(_ => new TemporaryFolder())];

	public void Dispose() => Array.ForEach(folders_, folder => folder.Dispose());

	/// <summary>A hundred processes die while they save. The games that they found must all be there afterwards, and whole.</summary>
	[Fact]
	public void RecordsOutliveAProcessThatIsKilled()
	{
		foreach (TemporaryFolder folder in folders_)
		{
			Host.Machine.Current = new DiskMachine(folder.Path);
			// Without this first save, a process killed in its first write could leave no record
			// to find.
			RecordWriter.SaveAll();
		}
		int unfinished = 0;
		for (int round = 0; round < ROUNDS; round++)
		{
			Process[] writers = [.. folders_.Select(folder => RecordWriter.Start(folder.Path))];
			for (int i = 0; i < FOLDERS; i++)
				unfinished += KillWhileSaving(writers[i], folders_[i]);
			Array.ForEach(folders_, CheckRecords);
		}
		Assert.True(unfinished > ROUNDS, "Hardly any process died in the middle of a write, so nothing was tested");

		// CheckRecords went through the folders in order, so the current machine is still that of
		// the last one, and its backups are restored here.
		foreach (int record in Enumerable.Range(0, RecordWriter.RECORDS))
			Assert.True(RecordStore.Restore(0, record));
		CheckRecords(folders_[^1]);
	}

	/// <returns>How many files the process left unfinished.</returns>
	private static int KillWhileSaving(Process writer, TemporaryFolder folder)
	{
		using (writer)
		{
			Assert.True(SpinWait.SpinUntil(() => CountUnfinished(folder) > 0, TimeSpan.FromSeconds(60)), "The process doesn't save");
			// A pause of 0 to 9 ms lets the kills fall at different points of a save.
			Thread.Sleep(Random.Shared.Next(10));
			writer.Kill();
			// The files may only be counted and read once the process is really gone.
			writer.WaitForExit();
		}
		return CountUnfinished(folder);
	}

	private static int CountUnfinished(TemporaryFolder folder) => Directory.GetFiles(folder.Path, "*" + FileName.UNFINISHED, SearchOption.AllDirectories).Length;

	private static void CheckRecords(TemporaryFolder folder)
	{
		Host.Machine.Current = new DiskMachine(folder.Path);
		for (int record = 0; record < RecordWriter.RECORDS; record++)
		{
			byte[] data = RecordStore.ReadRecord(0, record);
			Assert.Equal(RecordWriter.SIZE, data.Length);
			/// <summary>
			/// A save fills a record with one value, so any byte that differs from the first
			/// betrays a mixture of two saves.
			/// </summary>
			Assert.Equal(-1, data.AsSpan().IndexOfAnyExcept(data[0]));
		}
	}
}
