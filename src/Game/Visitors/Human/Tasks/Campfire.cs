using System;
using zorva.vessa.util;

namespace game;

// The campfire, the night sky, and what guests make by hand.
public partial class Human
{
	private bool DoTakibiBuild(Task task) => throw new NotImplementedException();

	private bool DoTakibiRandom(Task task) => throw new NotImplementedException();

	private bool DoYozorawoMiageru(Task task) => throw new NotImplementedException();

	private bool DoBuildSeisakubutsu(Task task) => throw new NotImplementedException();
}
