using System;
using System.Linq;
using Host;
using zorva.vessa.util;

namespace zorva.vessa.ui;

// Packs a game that goes on meanwhile, so that all its blocks and values belong to one moment. That holds when no update began
// while they were packed. It also holds when every block is the same as in the pass before: then none changed in between, and
// the values were taken in between. Blocks that did change are packed while the game stands still from then on.
public abstract partial class SaveRecorderBase
{
	/// <summary>In this try the game stands still until all is packed, so there is never another.</summary>
	private const int LAST_TRY = 5;

	/// <summary>Milliseconds between two looks at the form on top.</summary>
	private const int FORM_INTERVAL = 100;

	private Property MakeSaveData(AutoSaveLogData log)
	{
		byte[][] blocks = new byte[log.DataIds.Length][];
		for (int pass = 0; ; pass++)
		{
			// The first pass has nothing to compare with, so it is one try with the second.
			log.TryCount = Math.Max(1, pass);
			log.DataIds = [.. log.DataIds.OrderByDescending(id => log.DataMis[id])];
			int held = log.TryCount == LAST_TRY ? blocks.Length : log.DataMis.Count(count => count > 0);
			byte[][] before = [.. blocks];
			(Property values, long update) = PackHeld(log, blocks, held);
			bool complete = PackFree(log, blocks, held);
			PostPack(blocks);
			CheckBreak();
			if (complete && (FormManager.GetUpdateStartTime() == update || pass > 0 && !NoteChanges(log, before, blocks, held)))
			{
				values.bins = blocks;
				return values;
			}
		}
	}

	/// <summary>Takes the values and packs the first blocks of the list while the game stands still.</summary>
	/// <returns>The values, and the update that they come from.</returns>
	private (Property Values, long Update) PackHeld(AutoSaveLogData log, byte[][] blocks, int held)
	{
		do
			WaitSaveForm();
		while (!FormManager.LockUpdate());
		try
		{
			PrePack();
			foreach (int id in log.DataIds.AsSpan(0, held))
			{
				CheckBreak();
				blocks[id] = Pack(id);
			}
			return (SaveProperty.ToProperty(), FormManager.GetUpdateStartTime());
		}
		finally
		{
			log.LockTime = FormManager.UnlockUpdate();
			log.LockTotalTime += log.LockTime;
		}
	}

	/// <summary>
	/// Packs the other blocks while the game goes on, and may change them at the same time. What goes wrong then is no error
	/// yet: in the next pass the game stands still for that block.
	/// </summary>
	/// <returns>Went all well?</returns>
	private bool PackFree(AutoSaveLogData log, byte[][] blocks, int held)
	{
		bool complete = true;
		foreach (int id in log.DataIds.AsSpan(held))
		{
			CheckBreak();
			try
			{
				blocks[id] = Pack(id);
			}
			catch (Exception)
			{
				log.DataMis[id]++;
				complete = false;
			}
		}
		return complete;
	}

	/// <summary>Counts which of the blocks that were packed freely have changed.</summary>
	/// <returns>Has any?</returns>
	private static bool NoteChanges(AutoSaveLogData log, byte[][] before, byte[][] blocks, int held)
	{
		int[] changed = [.. log.DataIds.Skip(held).Where(id => !before[id].AsSpan().SequenceEqual(blocks[id]))];
		foreach (int id in changed)
			log.DataMis[id]++;
		return changed.Length > 0;
	}

	/// <summary>Waits until an update has just ended with a form of the game on top. Dialogs may cover it for a while.</summary>
	private void WaitSaveForm()
	{
		CheckBreak();
		while (!CheckSaveForm() || !FormManager.WaitLateUpdate() || !CheckSaveForm())
		{
			CheckBreak();
			if (!CheckSaveForm() && FormManager.Count < 2)
				throw new InvalidOperationException("serialize failure (changed form)");
			Machine.Current.Clock.Sleep(TimeSpan.FromMilliseconds(FORM_INTERVAL));
		}
	}

	private void CheckBreak()
	{
		if (IsBreak())
			throw new OperationCanceledException();
	}
}
