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
		[HumanTask.ID_TOBU] = static (human, task) => human.DoTobu(task),
		[HumanTask.ID_SYUUGOU] = static (human, task) => human.DoSyuugou(task),
		[HumanTask.ID_NORIMONO_NORU] = static (human, task) => human.DoNorimonoNoru(task),
		[HumanTask.ID_NORIMONO_ORIRU] = static (human, task) => human.DoNorimonoOriru(task),
		[HumanTask.ID_DOUBUTSU_ORIRU] = static (human, task) => human.DoDoubutsuOriru(task),
		[HumanTask.ID_KURUMA_ORIRU] = static (human, _) => human.DoKurumaOriru(),
		[HumanTask.ID_KURUMA_HASSYA] = static (human, _) => human.DoKurumaHassya(),

		[HumanTask.ID_TENT_BUILD] = static (human, task) => human.DoTentBuild(task),
		[HumanTask.ID_TENT_REMOVE] = static (human, task) => human.DoTentRemove(task),

		[HumanTask.ID_TAKIBI_BUILD] = static (human, task) => human.DoTakibiBuild(task),
		[HumanTask.ID_TAKIBI_RANDOM] = static (human, task) => human.DoTakibiRandom(task),
		[HumanTask.ID_YOZORAWO_MIAGERU] = static (human, task) => human.DoYozorawoMiageru(task),
		[HumanTask.ID_BUILD_SEISAKUBUTSU] = static (human, task) => human.DoBuildSeisakubutsu(task),
		[HumanTask.ID_TORIDASU] = static (human, task) => human.DoToridasu(task),
		[HumanTask.ID_SYOKUZI_TSUKURU] = static (human, task) => human.DoSyokuziTsukuru(task),
		[HumanTask.ID_SYOKUZI_TABERU] = static (human, task) => human.DoSyokuziTaberu(task),

		[HumanTask.ID_KYOROKYORO] = static (human, task) => human.DoKyorokyoro(task),
		[HumanTask.ID_HORU] = static (human, task) => human.DoHoru(task),
		[HumanTask.ID_SYUUKAKU_ITEM] = static (human, task) => human.DoSyuukakuItem(task),
		[HumanTask.ID_DOUBUTSU_TALK] = static (human, task) => human.DoDoubutsuTalk(task),
		[HumanTask.ID_ANIMAL_SLEEP] = static (human, task) => human.DoAnimalSleep(task),
		[HumanTask.ID_ANIMAL_SYOKUZI] = static (human, task) => human.DoAnimalSyokuzi(task),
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
