using System;
using System.Collections.Generic;
using System.Linq;
using zorva.vessa.util;

namespace zorva.framework.map;

/// <summary>What is done at a building and takes its time, such as building it.</summary>
public partial class ZvBuilding
{
	/// <summary>The numbers from here on are the framework's.</summary>
	private const int FIRST_OWN_WORK = 100;

	private static readonly Dictionary<int, WorkingData> workingData_ = new()
	{
		[(int)WorkingModes.Build] = new WorkingData((int)WorkingModes.Build, true, true),
		[(int)WorkingModes.Upgrade] = new WorkingData((int)WorkingModes.Upgrade, true, true),
	};

	/// <summary>When the time was looked at last, for work in real time.</summary>
	private long workingLastTime_;

	/// <summary>What is done at a building. The game adds kinds below 100.</summary>
	public enum WorkingModes
	{
		None = -1,
		Build = 100,
		Upgrade = 101,
	}

	/// <summary>One of <see cref="WorkingModes"/> or of the game's.</summary>
	public int WorkingMode { get; set; } = (int)WorkingModes.None;

	/// <summary>How long the work takes.</summary>
	public long WorkingTimeMax { get; set; }

	/// <summary>How much of that has passed.</summary>
	public long WorkingTime { get; set; }

	/// <summary>Are these times milliseconds, which also pass while nobody plays? Else they are updates.</summary>
	public bool WorkingRealTime { get; set; }

	/// <summary>The updates since work began last.</summary>
	public int Counter { get; set; }

	/// <summary>Adds a kind of work, or changes it.</summary>
	/// <param name="refresh">Is what stands still painted anew when it begins and ends?</param>
	/// <param name="keepOut">Are walkers kept out meanwhile?</param>
	public static void RegistWork(int id, bool refresh, bool keepOut) => workingData_[id] = new WorkingData(id, refresh, keepOut);

	/// <summary>Adds a kind of work of the game's and returns its number.</summary>
	/// <inheritdoc cref="RegistWork(int, bool, bool)"/>
	public static int RegistWork(bool refresh, bool keepOut)
	{
		int id = workingData_.Keys.Where(id => id < FIRST_OWN_WORK).DefaultIfEmpty(-1).Max() + 1;
		RegistWork(id, refresh, keepOut);
		return id;
	}

	/// <summary>Null for no work.</summary>
	public WorkingData GetWorkingData(int id) => workingData_.GetValueOrDefault(id);

	public virtual void OnStartWorking(int workingMode)
	{
	}

	/// <summary>Called when work is done. It may start other work.</summary>
	public virtual void OnCompleteWorking(int workingMode)
	{
	}

	/// <summary>Called when work was given up. It may start other work.</summary>
	public virtual void OnCancelWorking()
	{
	}

	/// <summary>Is it being built?</summary>
	public bool IsConstructing() => WorkingMode == (int)WorkingModes.Build;

	public bool CheckEnable() => !IsConstructing();

	public bool IsWorking() => WorkingMode != (int)WorkingModes.None;

	public void StartWorking(WorkingModes mode, long time, bool realtime) => StartWorking((int)mode, time, realtime);

	/// <summary>Starts work, in place of any that goes on.</summary>
	/// <param name="time">In updates, or in milliseconds.</param>
	public void StartWorking(int mode, long time, bool realtime)
	{
		(WorkingMode, WorkingTimeMax, WorkingRealTime) = (mode, time, realtime);
		WorkingTime = 0;
		workingLastTime_ = TimeUtil.GetTimeMillis();
		Counter = 0;
		OnStartWorking(mode);
		if (GetWorkingData(mode)?.Refresh == true)
			Map.World.Refresh();
	}

	/// <summary>Called once in each update of the map. The result means nothing.</summary>
	public bool Update()
	{
		if (IsWorking())
			Work();
		Counter++;
		for (int i = 0; i < Objects.Count; i++)
			Objects[i].Update();
		extension_?.Update();
		OnUpdate();
		return false;
	}

	/// <summary>The work is done, however much time it would still take.</summary>
	public void CompleteWorking()
	{
		if (!IsWorking())
			return;
		int mode = WorkingMode;
		bool built = IsConstructing();
		WorkingMode = (int)WorkingModes.None;
		if (built)
		{
			BuildEnd();
			Map.ReportChange(Footprint);
		}
		OnCompleteWorking(mode);
		if (Map.IsUpdating)
			return;
		WorkingData done = GetWorkingData(mode);
		WorkingData next = GetWorkingData(WorkingMode);
		if (done?.Refresh == true || next?.Refresh == true)
			Map.World.Refresh();
		if (!built && (done?.KeepOut == true || next?.KeepOut == true))
			UpdateNeighborCost();
		Map.ClearRenderChips();
		Map.UpdateFloorHeight();
	}

	/// <summary>Gives the work up. A building that isn't finished goes.</summary>
	public void CancelWorking()
	{
		if (!IsWorking())
			return;
		int mode = WorkingMode;
		if (IsConstructing())
		{
			DestructEnd();
			Map.ReportChange(Footprint);
		}
		OnCancelWorking();
		if (WorkingMode == mode)
			WorkingMode = (int)WorkingModes.None;
		WorkingData given = GetWorkingData(mode);
		if (given?.Refresh == true)
			Map.World.Refresh();
		if (given?.KeepOut == true)
			UpdateNeighborCost();
	}

	private void Work()
	{
		long step = 1;
		if (WorkingRealTime)
		{
			long now = TimeUtil.GetTimeMillis();
			step = Math.Max(0, now - workingLastTime_);
			workingLastTime_ = now;
		}
		WorkingTime = Math.Min(WorkingTime + step, WorkingTimeMax);
		if (WorkingTime >= WorkingTimeMax)
			CompleteWorking();
	}

	/// <param name="Refresh">Is what stands still painted anew when it begins and ends?</param>
	/// <param name="KeepOut">Are walkers kept out meanwhile?</param>
	public sealed record WorkingData(int Id, bool Refresh, bool KeepOut);
}
