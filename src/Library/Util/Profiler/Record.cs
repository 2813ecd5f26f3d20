using System.Collections.Generic;
using Host;

namespace zorva.vessa.util;

public static partial class Profiler
{
	/// <summary>The samples of one name at one place of the tree.</summary>
	private sealed class Record(string name, int rank)
	{
		private double? began_;

		public string Name => name;

		/// <summary>How deep it lies in the tree.</summary>
		public int Rank => rank;
		public OrderedDictionary<string, Record> Childs { get; } = [];

		/// <summary>Milliseconds since the last table.</summary>
		public double Time { get; set; }

		/// <summary>Samples since the last table.</summary>
		public int Calls { get; set; }

		public bool IsRunning => began_ != null;

		public void Start() => began_ ??= Machine.Current.Clock.Monotonic;

		public void Stop()
		{
			Time += Machine.Current.Clock.Monotonic - began_ ?? 0;
			began_ = null;
		}
	}
}
