using System;
using System.Linq;

namespace zorva.vessa.ui;

public abstract partial class SaveRecorderBase
{
	/// <summary>How the packing of an automatic save went.</summary>
	private sealed class AutoSaveLogData(int blocks)
	{
		/// <summary>Milliseconds for which the game was held up.</summary>
		public long LockTotalTime { get; set; }

		/// <summary>The last of them.</summary>
		public long LockTime { get; set; }
		public int TryCount { get; set; }

		/// <summary>The blocks' ids; those that changed most often come first.</summary>
		public int[] DataIds { get; set; } = [.. Enumerable.Range(0, blocks)];

		/// <summary>How often each block had changed when it was packed again, by its id.</summary>
		public int[] DataMis { get; } = new int[blocks];

		public string ToString(TimeSpan packed, TimeSpan total)
		{
			string text = $"try : {TryCount}\npack : {(long)packed.TotalMilliseconds} ms\ntotal : {(long)total.TotalMilliseconds} ms";
			if (DataMis.Any(count => count > 0))
				text += "\nmiss : " + string.Join(',', DataIds.Where(id => DataMis[id] > 0));
			if (LockTotalTime > 0)
				text += $"\nlock : {LockTime} / {LockTotalTime} ms";
			return text;
		}
	}
}
