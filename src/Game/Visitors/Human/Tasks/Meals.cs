using System;
using zorva.vessa.util;

namespace game;

// Unpacking, cooking and eating.
public partial class Human
{
	private bool DoToridasu(Task task) => throw new NotImplementedException();

	private bool DoSyokuziTsukuru(Task task) => throw new NotImplementedException();

	private bool DoSyokuziTaberu(Task task) => throw new NotImplementedException();
}
