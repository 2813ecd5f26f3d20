using System;
using zorva.framework;
using zorva.framework.form;

namespace Framework.Tests;

/// <summary>A game that consists of the forms that a test gives it.</summary>
public sealed class TestGame : ZvAppData
{
	public TestGame() => ZorvaEngine.GetInstance().Start(Boot());

	/// <summary>Makes the first form.</summary>
	public static Func<ZvFormBase?> Boot { get; set; } = () => null;
}
