using System;
using zorva.vessa.util;

namespace game;

// What guests do at one place for a while.
public partial class Human
{
	private bool DoLeisure(Task task) => throw new NotImplementedException();

	private bool DoHoru(Task task) => throw new NotImplementedException();

	private bool DoKyorokyoro(Task task) => throw new NotImplementedException();
}
