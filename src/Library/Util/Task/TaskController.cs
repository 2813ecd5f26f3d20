using System;
using System.Collections.Generic;
using java.io;
using zorva.vessa.ui;

namespace zorva.vessa.util;

/// <summary>
/// What one object has to do: a chain of tasks, of which the first runs until it is finished. A step may add, clear and
/// insert tasks, also in the chain that it belongs to.
/// </summary>
public class TaskController : ISerializable
{
	/// <summary>
	/// Does one step of a task. The result tells whether the task's kind was known; only <paramref name="finish"/> ends it.
	/// </summary>
	public delegate bool DoTaskDelegate(TaskController controller, Task task, out bool finish);

	private Task first_;

	/// <summary>The next task is added behind this one: the task that runs, or the one added last.</summary>
	private Task pointer_;

	/// <summary>Where <see cref="pointer_"/> stood when the child blocks that are still open began.</summary>
	private readonly Stack<Task> stack_ = [];
	private bool beginInsert_;

	public DoTaskDelegate DoTask;

	public TaskController(DoTaskDelegate method) => DoTask = method;

	/// <summary>The task that runs, or null.</summary>
	public Task First => first_;

	public Id FirstId => first_ == null ? Id.Empty : first_.Id;

	public bool Empty => first_ == null;

	public Task Last
	{
		get
		{
			Task last = first_;
			while (last?.Next != null)
				last = last.Next;
			return last;
		}
	}

	public void SetDoTaskMethod(DoTaskDelegate method) => DoTask = method;

	/// <summary>Number of tasks, without their children.</summary>
	public int GetTotal()
	{
		int total = 0;
		for (Task task = first_; task != null; task = task.Next)
			total++;
		return total;
	}

	/// <summary>Runs one frame: the first task, and as long as one finishes, the next.</summary>
	public void Update()
	{
		if (first_ == null)
			return;
		OnBeginTask();
		while (first_ != null)
		{
			Task task = first_;
			if (!Update(task))
				break;
			// A step that cleared the queue or put a task in front has chosen what comes next.
			if (first_ == task)
				first_ = task.Next;
		}
		OnEndTask();
	}

	/// <summary>Before the steps of an update that has any.</summary>
	public virtual void OnBeginTask()
	{
	}

	public virtual void OnEndTask()
	{
	}

	/// <summary>
	/// Adds a task behind the one that runs, when called by a step, else at the end; several keep their order. After
	/// <see cref="BeginInsert"/> it comes first, and within a child block it goes to that block's chain.
	/// </summary>
	public virtual Task Add(Task add)
	{
		if (beginInsert_ || first_ == null)
		{
			if (first_ != null)
				add.Next = first_;
			first_ = add;
			beginInsert_ = false;
		}
		else
		{
			Task before = pointer_ ?? Last;
			add.Next = before.Next;
			before.Next = add;
		}
		pointer_ = add;
		return add;
	}

	/// <summary>Lets the next task that is added interrupt the one that runs.</summary>
	public void BeginInsert() => beginInsert_ = true;

	/// <summary>Begins a chain beside the current task. It takes all that is added until <see cref="EndChilds"/>.</summary>
	public void BeginChilds()
	{
		if (first_ == null)
			Add(new Task());
		pointer_ ??= first_;
		BeginChilds(pointer_);
	}

	/// <summary>Begins a chain beside a certain task, whatever was added last.</summary>
	public void BeginChilds(Task task)
	{
		stack_.Push(pointer_);
		Task head = new();
		task.Childs.Add(head);
		pointer_ = head;
	}

	public void EndChilds()
	{
		if (stack_.Count > 0)
			pointer_ = stack_.Pop();
	}

	/// <summary>Cancels a task. Children of it that still run come to their end first.</summary>
	public void Remove(Task task) => task.Id = Id.Empty;

	public virtual void Clear()
	{
		first_ = null;
		pointer_ = null;
	}

	/// <summary>The first task of a kind, or null. Children come after their task and before the next.</summary>
	public Task Search(int id) => Search(first_, id);

	/// <summary>All tasks of a kind, in the order of <see cref="Search(int)"/>.</summary>
	public Task[] SearchAll(int id)
	{
		List<Task> found = null;
		SearchAll(first_, id, ref found);
		return found?.ToArray() ?? [];
	}

	public virtual void Serialize(OutputStream os) => StreamUtil.WriteObject(os, first_);

	/// <summary>Takes over the saved tasks; if there were none, those of now stay.</summary>
	public virtual void Deserialize(InputStream stream)
	{
		Task saved = StreamUtil.ReadObject<Task>(stream);
		if (saved == null)
			return;
		first_ = saved;
		pointer_ = null;
	}

	/// <summary>One line for each task, without children.</summary>
	public override string ToString()
	{
		List<string> lines = [];
		for (Task task = first_; task != null; task = task.Next)
			lines.Add($"[{lines.Count}] {task}");
		return string.Join('\n', lines);
	}

	/// <summary>Runs a frame of one task, after its children. Is it finished?</summary>
	private bool Update(Task task)
	{
		do
			UpdateChilds(task.Childs);
		while (task.Id != Id.Empty && Step(task));
		return task.Id == Id.Empty && task.Childs.Count == 0;
	}

	private void UpdateChilds(List<Task> childs)
	{
		for (int i = 0; i < childs.Count;)
		{
			Task child = childs[i];
			if (!Update(child))
				i++;
			else if (child.Next != null)
				childs[i] = child.Next;
			else
				childs.RemoveAt(i);
		}
	}

	/// <summary>Has the owner do one step. True if that gave the task its first children: they still run in this frame.</summary>
	private bool Step(Task task)
	{
		pointer_ = task;
		task.Frame++;
		task.Count++;
		if (task.Paint is { AutoReset: true })
			task.Paint.Reset();
		int childs = task.Childs.Count;
		bool finish = true;
		try
		{
			task.FrameChecker.Init(task);
			DoTask?.Invoke(this, task, out finish);
		}
		catch (Exception e)
		{
			Log.Info($"タスクの実行に失敗しました:{task} : {e}", null);
			throw;
		}
		finally
		{
			pointer_ = null;
		}
		if (finish)
			task.Id = Id.Empty;
		return !finish && childs == 0 && task.Childs.Count > 0;
	}

	private static Task Search(Task task, int id)
	{
		for (; task != null; task = task.Next)
		{
			if (task.Id == id)
				return task;
			foreach (Task child in task.Childs)
			{
				if (Search(child, id) is Task found)
					return found;
			}
		}
		return null;
	}

	private static void SearchAll(Task task, int id, ref List<Task> found)
	{
		for (; task != null; task = task.Next)
		{
			if (task.Id == id)
				(found ??= []).Add(task);
			foreach (Task child in task.Childs)
				SearchAll(child, id, ref found);
		}
	}
}
