using System.Collections.Generic;
using zorva.framework.map.objects;
using zorva.framework.world.objects;
using zorva.vessa.util;

namespace zorva.framework.component;

// The passes of an update. Each goes through a list as it was at its start, so objects may come and go meanwhile.
public partial class WorldComponent
{
	/// <summary>Serves all passes, so that none allocates.</summary>
	private readonly List<WorldObject> buffer_ = [];

	/// <summary>Counts them, of which a frame may have several.</summary>
	private int update_;

	/// <summary>The one that a pass has come to.</summary>
	private WorldObject running_;

	/// <summary>Comes before all objects are controlled.</summary>
	protected virtual void OnPreControl()
	{
	}

	protected override void OnUpdate()
	{
		if (IsPlaying)
			Play();
		Camera.Update();
	}

	/// <summary>Copies a list into the buffer.</summary>
	/// <returns>Its length. The buffer may be longer.</returns>
	private int GetBuffer(List<WorldObject> list)
	{
		for (int i = 0; i < list.Count; i++)
		{
			if (i < buffer_.Count)
				buffer_[i] = list[i];
			else
				buffer_.Add(list[i]);
		}
		return list.Count;
	}

	private void Play()
	{
		update_ = (update_ + 1) % int.MaxValue;
		try
		{
			OnPreControl();
			Run(control: true, late: false);
			OnPreUpdate();
			Run(control: false, late: false);
			// Whoever came meanwhile begins in the same update, and may bring others.
			while (Run(control: true, late: true) + Run(control: false, late: true) > 0)
			{
			}
		}
		catch
		{
			AddErrorInfo();
			throw;
		}
		if (disposeCount_ > 0)
			RemoveDisposedObjects();
	}

	/// <summary>Controls or updates all objects that want it.</summary>
	/// <param name="late">Only those that weren't reached in this update.</param>
	/// <returns>How many there were.</returns>
	private int Run(bool control, bool late)
	{
		int count = GetBuffer(control ? controlableObjects_ : updatableObjects_);
		int reached = 0;
		for (int i = 0; i < count; i++)
		{
			running_ = buffer_[i];
			ref int last = ref control ? ref running_.lastControl_ : ref running_.lastUpdate_;
			if (running_.IsDisposed || late && last == update_)
				continue;
			if (control)
				running_.Control();
			else
				running_.Update();
			last = update_;
			reached++;
		}
		return reached;
	}

	/// <summary>Tells the error report who failed, and what he had to do.</summary>
	private void AddErrorInfo()
	{
		if (running_ == null)
			return;
		ZvMain.AddErrorInfo($"{running_}");
		int index = 0;
		for (Task task = (running_ as MapObject)?.task_?.First; task != null; task = task.Next)
			ZvMain.AddErrorInfo($"[{index++}] {task.Id},{task.Frame}");
	}
}
