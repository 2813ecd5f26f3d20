/*
 * Checks the queue that steps tasks once per update and goes on to the next when one finishes.
 * Each step reaches DoTask, which logs the task as id:frame and asks doTask_ whether it is
 * finished; tests replace doTask_ and compare the log in Steps. Tasks can have children, be
 * inserted before others, be saved, or change the queue from within their own step.
 */
using System;
using System.Collections.Generic;
using java.io;
using Xunit;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace Library.Tests.Util;

public class TaskControllerTest
{
	private readonly List<string> steps_ = [];
	private readonly TaskController queue_;

	/// <summary>Does the step of a task by its id; true finishes it.</summary>
	private Func<Task, bool> doTask_ = _ => true;

	/// <summary>
	/// DoTask is an instance method, so the queue can't be made in a field initializer. It reads
	/// doTask_ at each step, which lets tests change it later.
	/// </summary>
	public TaskControllerTest() => queue_ = new TaskController(DoTask);

	private string Steps => string.Join(' ', steps_);

	[Fact]
	public void AnEmptyQueueIsNotRun()
	{
		Counting queue = new(DoTask);
		queue.Update();
		Assert.Equal(0, queue.Updates);
		Assert.True(queue.Empty);
		Assert.True(queue.FirstId == Id.Empty);
		Assert.Null(queue.Last);
		// An empty queue is saved as a single zero byte.
		Assert.Equal([0], Save(queue));
	}

	[Fact]
	public void TasksThatFinishAllRunInOneUpdate()
	{
		Counting queue = new(DoTask);
		Add(queue, 1, 2, 3);
		queue.Update();
		Assert.Equal("1:0 2:0 3:0", Steps);
		Assert.Equal(1, queue.Updates);
		Assert.True(queue.Empty);
	}

	[Fact]
	public void ATaskRunsUntilItIsFinished()
	{
		doTask_ = task => task.Frame == 2;
		Add(queue_, 1, 2);
		Update(4);
		// Updates 1 to 3 step task 1; the third finishes it and goes straight on to 2:0.
		Assert.Equal("1:0 1:1 1:2 2:0 2:1", Steps);
	}

	[Fact]
	public void AStepAddsBehindItself()
	{
		doTask_ = task =>
		{
			if (task.Id == 1)
				Add(queue_, 11, 12);
			return true;
		};
		Add(queue_, 1, 2);
		queue_.Update();
		Assert.Equal("1:0 11:0 12:0 2:0", Steps);
	}

	[Theory]
	[InlineData(true, "1:0 9:0 9:1")]
	[InlineData(false, "1:0")]
	public void AStepMayClearTheQueueAndAddWhatComesNext(bool add, string steps)
	{
		doTask_ = task =>
		{
			if (task.Id == 9)
				return false;
			// This removes the running task too. Its finish must then not touch the new queue, and
			// task 9 still starts in the same update.
			queue_.Clear();
			if (add)
				Add(queue_, 9);
			return true;
		};
		Add(queue_, 1, 2);
		Update(2);
		Assert.Equal(steps, Steps);
		Assert.Equal(add ? 1 : 0, queue_.GetTotal());
	}

	[Fact]
	public void AnInsertedTaskRunsBeforeTheOneThatItInterrupts()
	{
		doTask_ = task => task.Frame == 1;
		Add(queue_, 1, 2);
		queue_.Update();
		// What is added next goes before the first task. Task 1 keeps its frame and goes on with
		// 1:1 once 8 and 9 are finished.
		queue_.BeginInsert();
		Add(queue_, 8, 9);
		Assert.Equal("8 9 1 2", Chain(queue_));
		Update(3);
		Assert.Equal("1:0 8:0 8:1 9:0 9:1 1:1 2:0", Steps);
	}

	[Fact]
	public void AFinishedStepMayInsertATask()
	{
		doTask_ = task =>
		{
			if (task.Id == 1)
			{
				queue_.BeginInsert();
				Add(queue_, 9);
			}
			return true;
		};
		Add(queue_, 1, 2);
		queue_.Update();
		// Task 1 had finished, so it is not stepped again although 9 was put in front of it.
		Assert.Equal("1:0 9:0 2:0", Steps);
	}

	[Fact]
	public void ChildrenBegunByAStepRunInTheSameUpdate()
	{
		doTask_ = task =>
		{
			if (task.Id != 1)
				return task.Frame == 1;
			if (task.Frame == 0)
			{
				// Between these calls Add makes children of the running task; afterwards 2 is
				// queued behind it.
				queue_.BeginChilds();
				Add(queue_, 11, 12);
				queue_.EndChilds();
				Add(queue_, 2);
			}
			return task.Childs.Count == 0;
		};
		Add(queue_, 1);
		queue_.Update();
		// Children step before their parent. A parent that begins them in its step is stepped once
		// more after them in the same update, hence 1:1.
		Assert.Equal("1:0 11:0 1:1", Steps);
		// The total counts tasks 1 and 2 but not the children.
		Assert.Equal(2, queue_.GetTotal());
		Update(2);
		// By updates: 1:0 11:0 1:1, then 11:1 12:0 1:2, then 12:1 1:3 2:0.
		Assert.Equal("1:0 11:0 1:1 11:1 12:0 1:2 12:1 1:3 2:0", Steps);
	}

	[Fact]
	public void BlocksBuiltBeforehandRunSideBySide()
	{
		doTask_ = task => task.Frame == 1;
		queue_.BeginChilds();
		Add(queue_, 11);
		queue_.BeginChilds();
		Add(queue_, 21);
		queue_.EndChilds();
		queue_.EndChilds();
		// One end more than there were begins does no harm; the queue stays at its top level.
		queue_.EndChilds();
		queue_.BeginChilds();
		Add(queue_, 12);
		queue_.EndChilds();
		Add(queue_, 2);
		Update(3);
		// Both blocks advance in each update, 21 before its parent 11, and task 2 starts once both
		// are finished.
		Assert.Equal("21:0 11:0 12:0 21:1 11:1 12:1 2:0 2:1", Steps);
		Assert.True(queue_.Empty);
	}

	[Fact]
	public void ARemovedTaskWaitsForItsChildren()
	{
		doTask_ = task => task.Frame == 1;
		Add(queue_, 1);
		queue_.BeginChilds();
		Add(queue_, 11);
		queue_.EndChilds();
		// The task itself gets no more steps but holds its place until child 11 is finished.
		queue_.Remove(queue_.First);
		queue_.Update();
		Assert.False(queue_.Empty);
		queue_.Update();
		Assert.Equal("11:0 11:1", Steps);
		Assert.True(queue_.Empty);
	}

	[Fact]
	public void AFailedStepIsTriedAgain()
	{
		doTask_ = task => task.Frame == 0 ? throw new InvalidOperationException("no way") : true;
		Add(queue_, 1, 2);
		Assert.Throws<InvalidOperationException>(queue_.Update);
		// The exception left Update in the middle of a step. Adding must again go to the end and
		// not behind task 1.
		Add(queue_, 3);
		Assert.Equal("1 2 3", Chain(queue_));
		Assert.Throws<InvalidOperationException>(queue_.Update);
		// The failed step has used up its frame, so the next try is 1:1.
		Assert.Equal("1:0 1:1 2:0", Steps);
	}

	[Fact]
	public void SearchingGoesThroughChildrenBeforeTheNextTask()
	{
		Add(queue_, 1);
		queue_.BeginChilds();
		Task child = Add(queue_, 5);
		queue_.EndChilds();
		Add(queue_, 5);
		// Taken from Last, because Add would return the child, the first match for id 5.
		Task next = queue_.Last;
		Assert.Same(child, queue_.Search(5));
		Assert.Equal([child, next], queue_.SearchAll(5));
		Assert.Null(queue_.Search(6));
		Assert.Empty(queue_.SearchAll(6));
	}

	[Fact]
	public void ASavedQueueGoesOnWhereItStood()
	{
		doTask_ = task => task.Frame == 1;
		Add(queue_, 1);
		queue_.BeginChilds();
		Add(queue_, 11, 12);
		queue_.EndChilds();
		Add(queue_, 2);
		queue_.Update();
		byte[] saved = Save(queue_);

		TaskController loaded = new(DoTask);
		Add(loaded, 99);
		// Replaces what was queued, so 99 is gone; 3 is then added at the end.
		loaded.Deserialize(new ByteArrayInputStream(saved));
		Add(loaded, 3);
		steps_.Clear();
		loaded.Update();
		loaded.Update();
		loaded.Update();
		// Frames and children are restored. Task 1 finishes with 1:1 but still waits for child 12,
		// so 2 starts only after 12:1.
		Assert.Equal("11:1 12:0 1:1 12:1 2:0 2:1 3:0", Steps);
	}

	[Fact]
	public void SteppingAllocatesNothing()
	{
		TaskController queue = new((TaskController _, Task task, out bool finish) =>
		{
			// Called so that its allocations are measured too; the result is overwritten because
			// the tasks must never finish.
			finish = task.FrameChecker.Check(1000);
			finish = false;
			return true;
		});
		Add(queue, 1).Paint = new Task.PaintInfo(true);
		queue.BeginChilds();
		Add(queue, 2);
		queue.EndChilds();
		// A first update outside the measurement leaves one-time work out of the count.
		queue.Update();
		Assert.Equal(0, Allocated.By(() =>
		{
			for (int i = 0; i < 1000; i++)
			{
				queue.Update();
				// No task has id 3, so the search goes through the whole tree.
				queue.Search(3);
			}
		}));
	}

	/// <summary>Adds tasks and returns the last.</summary>
	private static Task Add(TaskController queue, params int[] ids)
	{
		foreach (int id in ids)
			queue.Add(new Task(new Id(id), null));
		// Gives the first task with the last id, which is an older one if the id was already
		// queued.
		return queue.Search(ids[^1]);
	}

	/// <summary>The kinds of the tasks that wait, in order.</summary>
	private static string Chain(TaskController queue)
	{
		List<int> ids = [];
		for (Task task = queue.First; task != null; task = task.Next)
			ids.Add(task.Id.Value);
		return string.Join(' ', ids);
	}

	private static byte[] Save(TaskController queue)
	{
		ByteArrayOutputStream os = new();
		queue.Serialize(os);
		return os.ToByteArray();
	}

	private void Update(int times)
	{
		for (; times > 0; times--)
			queue_.Update();
	}

	private bool DoTask(TaskController controller, Task task, out bool finish)
	{
		steps_.Add($"{task.Id.Value}:{task.Frame}");
		finish = doTask_(task);
		return true;
	}

	private sealed class Counting(TaskController.DoTaskDelegate method) : TaskController(method)
	{
		private int open_;

		public int Updates { get; private set; }

		public override void OnBeginTask() => open_++;

		/// <summary>
		/// Adds the begins seen so far: one pair gives 1, an end without a begin 0.
		/// </summary>
		public override void OnEndTask() => Updates += open_;
	}
}
