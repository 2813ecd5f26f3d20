using System;
using System.Collections.Generic;

namespace zorva.vessa.util;

/// <summary>
/// Tells what the frames spend their time on: costly steps stand between <see cref="BeginSample"/> and
/// <see cref="EndSample"/>, and once a second their averages become a table that is drawn over the game. Main thread only.
/// </summary>
public static partial class Profiler
{
	public enum Modes
	{
		/// <summary>A sample's time includes that of the samples within it.</summary>
		Normal = 0,

		/// <summary>A sample's time is only its own.</summary>
		Unit = 1,

		/// <summary>As <see cref="Unit"/>, with all samples of a name together.</summary>
		Flat = 2,
	}

	private static readonly OrderedDictionary<string, Record> records_ = [];

	/// <summary>The open samples.</summary>
	private static readonly Stack<Record> stacks_ = [];

	/// <summary>Frames since the last table.</summary>
	private static int frames_;
	private static bool visible_;
	private static bool enabled_;
	private static Modes mode_;

	/// <summary>Is the table drawn?</summary>
	public static bool Visible
	{
		get => visible_;
		set
		{
			visible_ = value;
			if (value)
				Reset();
		}
	}

	/// <summary>Are samples timed?</summary>
	public static bool Enabled
	{
		get => enabled_;
		set
		{
			enabled_ = value;
			if (value)
				Reset();
		}
	}

	public static Modes Mode
	{
		get => mode_;
		set
		{
			mode_ = value;
			Reset();
		}
	}

	/// <summary>The table of the last second.</summary>
	public static Row[] Logs { get; private set; } = [];

	/// <summary>Forgets all samples and the table.</summary>
	public static void Reset()
	{
		FrameUpdate();
		frames_ = 0;
		records_.Clear();
		Logs = [];
	}

	/// <summary>Opens a sample. False if the profiler is off; the sample needn't be ended then.</summary>
	public static bool BeginSample(string name)
	{
		if (!enabled_)
			return false;
		stacks_.TryPeek(out Record outer);
		Record parent = mode_ == Modes.Flat ? null : outer;
		OrderedDictionary<string, Record> records = parent?.Childs ?? records_;
		if (!records.TryGetValue(name, out Record record))
		{
			record = new Record(name, parent == null ? 0 : parent.Rank + 1);
			records.Add(name, record);
		}
		if (mode_ != Modes.Normal)
			outer?.Stop();
		record.Start();
		record.Calls++;
		stacks_.Push(record);
		return true;
	}

	/// <summary>Ends the sample that was opened last.</summary>
	public static void EndSample()
	{
		if (!enabled_ || !stacks_.TryPop(out Record record))
			return;
		record.Stop();
		if (mode_ != Modes.Normal && stacks_.TryPeek(out Record outer))
			outer.Start();
	}

	/// <summary>Begins a frame. Samples that the last one left open end here.</summary>
	public static void FrameUpdate()
	{
		if (!enabled_)
			return;
		frames_++;
		while (stacks_.TryPop(out Record record))
			record.Stop();
	}

	/// <summary>Makes the table of the frames since the last one: of samples that each had, or that took long.</summary>
	public static void SecondUpdate()
	{
		if (!enabled_ || frames_ == 0)
			return;
		List<Record> called = [];
		GetLog(records_, called);
		List<Row> rows = [];
		foreach (Record record in called)
		{
			double time = record.Time / frames_;
			int count = record.Calls / frames_;
			if (count > 0 || time >= 1)
				rows.Add(new Row(record.Name, record.Rank, count, time));
			record.Time = 0;
			record.Calls = 0;
		}
		Logs = [.. rows];
		frames_ = 0;
	}

	/// <summary>Milliseconds a frame that the samples of a name took in the last second.</summary>
	public static double GetSampleTime(string name)
	{
		double sum = 0;
		foreach (Row row in Logs)
		{
			if (row.Name == name)
				sum += row.Time;
		}
		return sum;
	}

	/// <summary>Goes on to the next of: hidden, then each mode running and stopped.</summary>
	public static void ChangePattern()
	{
		if (!visible_)
		{
			Visible = true;
			Enabled = true;
			Mode = Modes.Normal;
		}
		else if (enabled_)
		{
			Enabled = false;
		}
		else if (mode_ == Modes.Flat)
		{
			Visible = false;
			Mode = Modes.Normal;
		}
		else
		{
			Mode++;
			Enabled = true;
		}
	}

	/// <summary>Gathers the records that were called, each before those within it.</summary>
	private static void GetLog(OrderedDictionary<string, Record> records, List<Record> called)
	{
		foreach (Record record in records.Values)
		{
			if (record.Calls == 0)
				continue;
			called.Add(record);
			GetLog(record.Childs, called);
		}
	}

	/// <summary>Ends a sample with the scope that it stands in, if it was begun.</summary>
	public struct Controller : IDisposable
	{
		/// <summary>What <see cref="BeginSample"/> returned.</summary>
		public bool Enabled;

		public void Dispose()
		{
			if (Enabled)
				EndSample();
			Enabled = false;
		}
	}
}
