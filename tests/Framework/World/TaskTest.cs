/*
 * Checks the queue of tasks that an object works off, one update after another. The tests add
 * tasks to a controller made for owner_, run updates and look at what has become of the owner and
 * the queue. Several tasks may end in one update, and the distance that the owner has already gone
 * counts against what its moves may still go.
 */
using System.Collections.Generic;
using Xunit;
using zorva.framework.component;
using zorva.framework.world.objects;
using zorva.framework.world.script;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace Framework.Tests.World;

/// <summary>What objects have to do.</summary>
public class TaskTest
{
	private readonly Thing owner_ = new WorldComponent("").Add(new Thing());
	private readonly WorldTaskController tasks_;

	public TaskTest() => tasks_ = new WorldTaskController(owner_, null);

	[Fact]
	public void MovesInARowShareWhatAnUpdateAllows()
	{
		tasks_.AddMove(1, 0, 223);
		tasks_.AddMove(10, 0, 223);
		Update();
		// The first move uses 1 of the 2.23 units, and the second gets the other 1.23 and stays in
		// the queue.
		Assert.Equal((2.23f, 1), (owner_.Position.X, tasks_.GetTotal()));
		// What it has gone by itself counts too.
		owner_.MoveDistance = 2;
		// Called without the reset in Update, so that 2 of the 2.23 units are gone already and
		// 0.23 is left: 2.23 + 0.23 = 2.46.
		tasks_.Update();
		Assert.Equal(2.46f, owner_.Position.X, 0.001f);
		tasks_.Clear();
		tasks_.AddMove(99, 0, 0);
		Update();
		Assert.False(tasks_.Empty);
	}

	[Theory]
	[InlineData(-1, 1)]
	[InlineData(0, 1)]
	[InlineData(2, 3)]
	public void AWaitLastsSoManyUpdates(int length, int last)
	{
		// A wait of 2 lets two updates pass and ends in the third, which also does the removal
		// behind it. With 0 or less both happen in the first.
		tasks_.AddWait(length);
		tasks_.AddRemove();
		for (int i = 1; i < last; i++)
		{
			Update();
			Assert.False(owner_.IsDisposed);
		}
		Update();
		Assert.True(owner_.IsDisposed && tasks_.Empty);
	}

	[Fact]
	public void WordsAreSaidOverTheOwner()
	{
		int yes = ZvFukidashi.Regist("はい", Balloon.Colors.Blue, default, 0);
		tasks_.AddFukidashi(yes, 5, 2);
		Update();
		Assert.Equal(("はい", 5), (owner_.FukidashiObject.Balloon.Text, owner_.FukidashiObject.Length));
		tasks_.AddFukidashi("もう！", 9, 0, Balloon.Colors.Red, BalloonObject.Styles.Shake);
		Update();
		Assert.Equal(("もう！", Balloon.COLOR_RED, BalloonObject.Styles.Shake), (owner_.FukidashiObject.Balloon.Text, owner_.FukidashiObject.Balloon.TextColor, owner_.FukidashiObject.Style));
		Assert.True(tasks_.Empty);
	}

	/// <summary>The owner sees each step first. What nobody knows never ends.</summary>
	[Fact]
	public void TheOwnerMayDoATaskInItsOwnWay()
	{
		List<int> seen = [];
		WorldTaskController tasks = new(owner_, (TaskController _, Task task, out bool finish) =>
		{
			seen.Add(task.Id);
			finish = true;
			// What is put in finish counts only along with true. The move is dropped without a
			// step, while the wait, for which false is returned, is done in the usual way and
			// still stands first.
			return task.Id == WorldTaskController.ID_MOVE;
		});
		tasks.AddMove(9, 9, 100);
		tasks.AddWait(1);
		tasks.Update();
		Assert.Equal([10000, 10002], seen);
		Assert.Equal((0, WorldTaskController.ID_WAIT), (owner_.Position.X, tasks.FirstId));
		tasks.Clear();
		tasks.Add(new Task(new Id(77), null));
		tasks.Update();
		Assert.False(tasks.Empty);
	}

	/// <summary>
	/// Sets the distance back first, because what is left from the last update would shorten the
	/// next move.
	/// </summary>
	private void Update()
	{
		owner_.MoveDistance = 0;
		tasks_.Update();
	}
}
