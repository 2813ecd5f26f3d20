using System;
using zorva.vessa.util;

namespace game;

// What animals do, and people with them.
public partial class Human
{
	private bool DoDoubutsuTalk(Task task) => throw new NotImplementedException();

	private bool DoAnimalSleep(Task task) => throw new NotImplementedException();

	private bool DoAnimalSyokuzi(Task task) => throw new NotImplementedException();
}
