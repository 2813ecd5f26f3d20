using System;
using System.Collections.Generic;
using zorva.framework.world.script;
using zorva.vessa.util;

namespace game;

// What it does, frame by frame.
public partial class Human
{
	/// <summary>A step does one frame of a task and tells whether that is finished.</summary>
	private static readonly Dictionary<int, Func<Human, Task, bool>> STEPS = new()
	{
		[HumanTask.ID_STATE] = static (human, task) => human.DoState(task),
		[HumanTask.ID_FUKIDASHI] = static (human, task) => human.DoFukidashi(task),
		[HumanTask.ID_VISIBLE] = static (human, task) => human.DoVisible(task),
		[HumanTask.ID_POSITION] = static (human, task) => human.DoPosition(task),
		[HumanTask.ID_APPEAR] = static (human, task) => human.DoAppear(task),
		[HumanTask.ID_ENTER] = static (human, _) => human.DoEnter(),
		[HumanTask.ID_NARABU] = static (human, _) => human.DoNarabu(),
		[HumanTask.ID_TOBU] = static (human, task) => human.DoTobu(task),
		[HumanTask.ID_GROUP_WAIT] = static (human, _) => human.DoGroupWait(),
		[HumanTask.ID_GROUP_REACH_OFF] = static (human, _) => human.DoGroupReachOff(),
		[HumanTask.ID_SYUUGOU] = static (human, task) => human.DoSyuugou(task),
		[HumanTask.ID_NORIMONO_NORU] = static (human, task) => human.DoNorimonoNoru(task),
		[HumanTask.ID_NORIMONO_ORIRU] = static (human, task) => human.DoNorimonoOriru(task),
		[HumanTask.ID_DOUBUTSU_ORIRU] = static (human, task) => human.DoDoubutsuOriru(task),
		[HumanTask.ID_KURUMA_ORIRU] = static (human, _) => human.DoKurumaOriru(),
		[HumanTask.ID_KURUMA_HASSYA] = static (human, _) => human.DoKurumaHassya(),

		[HumanTask.ID_STAY] = static (human, task) => human.DoStay(task),
		[HumanTask.ID_SYOKUZI_KAU] = static (human, task) => human.DoStay(task),
		[HumanTask.ID_TENT_BUILD] = static (human, task) => human.DoTentBuild(task),
		[HumanTask.ID_TENT_REMOVE] = static (human, task) => human.DoTentRemove(task),

		[HumanTask.ID_TAKIBI_BUILD] = static (human, task) => human.DoTakibiBuild(task),
		[HumanTask.ID_TAKIBI_RANDOM] = static (human, task) => human.DoTakibiRandom(task),
		[HumanTask.ID_YOZORAWO_MIAGERU] = static (human, task) => human.DoYozorawoMiageru(task),
		[HumanTask.ID_BUILD_SEISAKUBUTSU] = static (human, task) => human.DoBuildSeisakubutsu(task),
		[HumanTask.ID_TORIDASU] = static (human, task) => human.DoToridasu(task),
		[HumanTask.ID_SYOKUZI_TSUKURU] = static (human, task) => human.DoSyokuziTsukuru(task),
		[HumanTask.ID_SYOKUZI_TABERU] = static (human, task) => human.DoSyokuziTaberu(task),

		[HumanTask.ID_IDLE] = static (human, task) => human.DoIdle(task),
		[HumanTask.ID_KYOROKYORO] = static (human, task) => human.DoKyorokyoro(task),
		[HumanTask.ID_HORU] = static (human, task) => human.DoHoru(task),
		[HumanTask.ID_SYUUKAKU_ITEM] = static (human, task) => human.DoSyuukakuItem(task),
		[HumanTask.ID_DOUBUTSU_TALK] = static (human, task) => human.DoDoubutsuTalk(task),
		[HumanTask.ID_ANIMAL_SLEEP] = static (human, task) => human.DoAnimalSleep(task),
		[HumanTask.ID_ANIMAL_SYOKUZI] = static (human, task) => human.DoAnimalSyokuzi(task),

		[HumanTask.ID_CAMERA] = static (human, task) => human.DoLeisure(task),
		[HumanTask.ID_UTSUBUSE] = static (human, task) => human.DoLeisure(task),
		[HumanTask.ID_MUSHITORI] = static (human, task) => human.DoLeisure(task),
		[HumanTask.ID_TSURI] = static (human, task) => human.DoLeisure(task),
		[HumanTask.ID_TENTAIKANSOKU] = static (human, task) => human.DoLeisure(task),
		[HumanTask.ID_SUWARU] = static (human, task) => human.DoLeisure(task),
		[HumanTask.ID_SKETCH] = static (human, task) => human.DoLeisure(task),
		[HumanTask.ID_TAKOAGE] = static (human, task) => human.DoLeisure(task),
		[HumanTask.ID_UTAU] = static (human, task) => human.DoLeisure(task),
		[HumanTask.ID_OYOGU] = static (human, task) => human.DoLeisure(task),
		[HumanTask.ID_RAZICON] = static (human, task) => human.DoLeisure(task),
		[HumanTask.ID_BIRD_WATCHING] = static (human, task) => human.DoLeisure(task),
		[HumanTask.ID_NAWATOBI] = static (human, task) => human.DoLeisure(task),
		[HumanTask.ID_CATCHBOUL] = static (human, task) => human.DoLeisure(task),
		[HumanTask.ID_SUWATTE_NOMU] = static (human, task) => human.DoLeisure(task),
		[HumanTask.ID_SUWATTE_TABERU] = static (human, task) => human.DoLeisure(task),
		[HumanTask.ID_SUWATTE_TABERU_KATATE] = static (human, task) => human.DoLeisure(task),
		[HumanTask.ID_AOMUKE] = static (human, task) => human.DoLeisure(task),
		[HumanTask.ID_BOOM_WAIT] = static (human, task) => human.DoLeisure(task),
	};

	/// <summary>Walking and waiting is left to the map, and so is the removal once it has said goodbye.</summary>
	public override bool DoTask(TaskController controller, Task task, out bool finish)
	{
		finish = false;
		if (task.Id == WorldTaskController.ID_REMOVE)
			LeaveCamp();
		if (!STEPS.TryGetValue(task.Id, out Func<Human, Task, bool> step))
			return false;
		finish = step(this, task);
		return true;
	}
}
