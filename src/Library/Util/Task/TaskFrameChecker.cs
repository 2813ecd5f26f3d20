namespace zorva.vessa.util;

/// <summary>Cuts a task's frames into windows, one after the other: each call names the length of the next.</summary>
public class TaskFrameChecker
{
	private Task task_;

	/// <summary>The task's frame, counted from the window that comes next.</summary>
	private int frame_;

	/// <summary>The task's frame, counted from the window that was asked for last.</summary>
	public int Frame { get; set; }

	/// <summary>Length of all windows so far.</summary>
	public int Length { get; set; }

	public static implicit operator int(TaskFrameChecker checker) => checker.Frame;

	/// <summary>Begins a step.</summary>
	public void Init(Task task)
	{
		task_ = task;
		frame_ = task.Frame;
		Length = 0;
	}

	/// <summary>Does the task stand in the next window? One of length 0 lasts a single frame.</summary>
	public bool Check(int length)
	{
		Advance(length);
		return length == 0 ? Frame == 0 : Frame >= 0 && Frame < length;
	}

	/// <summary>Has the task reached the next window? One of length 0 only counts in its frame.</summary>
	public bool End(int length)
	{
		Advance(length);
		return length == 0 ? Frame == 0 : Frame >= 0;
	}

	/// <summary>Has the task passed all windows so far?</summary>
	public bool IsFinished() => task_.Frame >= Length;

	private void Advance(int length)
	{
		Frame = frame_;
		frame_ -= length;
		Length += length;
	}
}
