using System;
using R;
using zorva.vessa.util;

namespace game;

// What animals do, and people with them.
public partial class Human
{
	private bool DoDoubutsuTalk(Task task) => throw new NotImplementedException();

	private bool DoAnimalSleep(Task task) => PassTime(task, BodyAnimal.KYUUKEI_U);

	private bool DoAnimalSyokuzi(Task task) => PassTime(task, BodyAnimal.SYOKUZI_U);

	private bool PassTime(Task task, int seb)
	{
		PoseAnimal(task, seb);
		return task.Frame >= task[0];
	}
}
