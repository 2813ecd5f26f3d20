/*
 * Checks the task queue of a human: the numbers of the task kinds, the parameters that each Add
 * method stores, and the order in which tasks run. A task keeps whole numbers in I, fractions in F
 * and long values in L. The code that carries out a task reads them by position, so their order
 * matters as much as their values.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using data;
using game;
using Xunit;
using zorva.framework.map.objects;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace Game.Tests.Visitors;

public sealed class HumanTaskTest
{
	/// <summary>
	/// xUnit creates the class anew for each case, so the queue starts empty.
	/// </summary>
	private readonly HumanTask tasks_ = new(new MapObject(null), null);

	/// <summary>Saves and tables hold the numbers. New pastimes get higher ones.</summary>
	[Fact]
	public void KindsKeepTheirNumbersAndNames()
	{
		// The cast makes the test fail if HumanTask gets a public static field that is not an Id.
		Id[] ids = [.. typeof(HumanTask).GetFields(BindingFlags.Static | BindingFlags.Public)
			.Where(field => field.DeclaringType == typeof(HumanTask)).Select(field => (Id)field.GetValue(null)!)];
		// Numbers below 89 that no kind has. Taking one of them for a new kind fails the test.
		int[] unused = [5, 8, 10, 11, 16, 19, 20, 29, 30, 31, 35, 36, 44, 57, 58, 59, 60, 61, 62, 63, 64, 71, 78, 79, 80, 82];
		// Kinds from 89 on are cut off, so new ones can be added freely. A number used twice below
		// that fails, since duplicates are kept.
		Assert.Equal(Enumerable.Range(0, 89).Except(unused), ids.Select(id => id.Value).Order().TakeWhile(value => value < 89));
		Assert.Equal(("game.HumanTask", "ID_NARABU", 65), (HumanTask.ID_NARABU.Type, HumanTask.ID_NARABU.Name, HumanTask.ID_NARABU.Value));
	}

	/// <summary>
	/// Each row holds a call, the expected kind and the expected I. The stored order may differ
	/// from that of the arguments: AddTakibiBuild(5, 100) gives [100, 5]. A missing animation is
	/// stored as -1.
	/// </summary>
	public static TheoryData<Action<HumanTask>, int, int[]> Builders => new()
	{
		{ tasks => tasks.AddTakibiBuild(5, 100), 21, [100, 5] },
		{ tasks => tasks.AddHoru(5, 100), 24, [5, 100] },
		{ tasks => tasks.AddCamera(null, 5, 80), 2, [5, 80, -1] },
		{ tasks => tasks.AddTsuri(new VisitAnimeData { id_ = 25 }, 5, 80), 26, [5, 80, 25] },
		{ tasks => tasks.AddStay(), 9, [0, 0] },
		{ tasks => tasks.AddSyokuzaiKau(), 76, [0, 0] },
		{ tasks => tasks.AddToridasu(60), 68, [0, 60] },
		{ tasks => tasks.AddVisible(true), 4, [1] },
		{ tasks => tasks.AddNarabu(), 65, [] },
		{ tasks => tasks.AddFukidashi(7, 40, 20), 1, [7, 40, 20] },
		{ tasks => tasks.AddBuildSeisakubutsu(new ChipModel { id_ = 3 }), 87, [100, 3] },
	};

	[Theory]
	[MemberData(nameof(Builders), DisableDiscoveryEnumeration = true)]
	public void TasksCarryTheirParameters(Action<HumanTask> add, int id, int[] parameters)
	{
		add(tasks_);
		Assert.Equal(id, tasks_.First.Id.Value);
		Assert.Equal(parameters, tasks_.First.I);
	}

	[Fact]
	public void PlacesAndItemsAreNoWholeNumbers()
	{
		tasks_.AddPosition(3, 4);
		tasks_.AddTobu(1, 2, 3, 4);
		tasks_.AddSyuukakuItem(new ItemData { id_ = 29 }, 120);
		Assert.Equal([3f, 4f], tasks_.First.F);
		Assert.Equal([1f, 2f, 3f, 4f], tasks_.First.Next.F);
		Assert.Equal((120, 29L), (tasks_.Last[0], tasks_.Last.L[0]));
	}

	[Fact]
	public void WhatAStepAddsComesBeforeTheRestOfThePlan()
	{
		List<int> done = [];
		tasks_.SetDoTaskMethod((TaskController _, Task task, out bool finish) =>
		{
			done.Add(task.Id);
			if (task.Id == HumanTask.ID_STAY)
			{
				tasks_.AddState(0);
				tasks_.AddIdle(0);
			}
			// Reporting each task as finished lets a single Update run through the whole queue.
			return finish = true;
		});
		tasks_.AddStay();
		tasks_.AddNarabu();
		tasks_.BeginInsert();
		tasks_.AddGroupWait();
		tasks_.Update();
		// The group wait (22) was inserted before the plan. The stay (9) then adds 0 and 6, which
		// run before the queueing (65) that was planned earlier.
		Assert.Equal([22, 9, 0, 6, 65], done);
	}
}
