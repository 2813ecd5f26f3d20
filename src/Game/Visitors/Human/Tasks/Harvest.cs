using System;
using zorva.vessa.util;

namespace game;

// Fruit, insects and the like.
public partial class Human
{
	private bool DoSyuukakuItem(Task task) => throw new NotImplementedException();
}
