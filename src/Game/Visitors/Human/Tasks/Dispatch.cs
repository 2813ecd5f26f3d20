using System;
using System.Collections.Generic;
using zorva.framework.world.script;
using zorva.vessa.util;

namespace game;

// What is only done at the camp, frame by frame.
public partial class Human
{
	private static readonly Dictionary<int, Func<Human, Task, bool>> OWN_STEPS = new()
	{
		[HumanTask.ID_ENTER] = static (human, _) => human.DoEnter(),
		[HumanTask.ID_TOBU] = Riding.DoTobu,
		[HumanTask.ID_SYUUGOU] = Lunch.DoSyuugou,
		[HumanTask.ID_NORIMONO_NORU] = Riding.DoNorimonoNoru,
		[HumanTask.ID_NORIMONO_ORIRU] = Riding.DoNorimonoOriru,
		[HumanTask.ID_DOUBUTSU_ORIRU] = Riding.DoNorimonoOriru,
		[HumanTask.ID_KURUMA_ORIRU] = static (human, _) => Riding.DoKurumaOriru(human),
		[HumanTask.ID_KURUMA_HASSYA] = static (human, _) => Riding.DoKurumaHassya(human),

		[HumanTask.ID_TENT_BUILD] = Tents.DoTentBuild,
		[HumanTask.ID_TENT_REMOVE] = Tents.DoTentRemove,

		[HumanTask.ID_TAKIBI_BUILD] = Campfire.DoTakibiBuild,
		[HumanTask.ID_TAKIBI_RANDOM] = Campfire.DoTakibiRandom,
		[HumanTask.ID_YOZORAWO_MIAGERU] = Campfire.DoYozorawoMiageru,
		[HumanTask.ID_BUILD_SEISAKUBUTSU] = Handicraft.DoBuildSeisakubutsu,
		[HumanTask.ID_TORIDASU] = Meals.DoToridasu,
		[HumanTask.ID_SYOKUZI_TSUKURU] = Cooking.DoSyokuziTsukuru,
		[HumanTask.ID_SYOKUZI_TABERU] = Meals.DoSyokuziTaberu,

		[HumanTask.ID_SYUUKAKU_ITEM] = Harvest.DoSyuukakuItem,
		[HumanTask.ID_DOUBUTSU_TALK] = AnimalTalk.DoDoubutsuTalk,
		[HumanTask.ID_ANIMAL_SLEEP] = AnimalDay.DoAnimalSleep,
		[HumanTask.ID_ANIMAL_SYOKUZI] = AnimalDay.DoAnimalSyokuzi,
	};

	protected override bool DoOwnTask(Task task, out bool finish)
	{
		finish = false;
		if (task.Id == WorldTaskController.ID_REMOVE)
			Leave();
		if (!OWN_STEPS.TryGetValue(task.Id, out Func<Human, Task, bool> step))
			return false;
		finish = step(this, task);
		return true;
	}
}
