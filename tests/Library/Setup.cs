using System.Runtime.CompilerServices;
using Host;
using Host.Headless;
using Xunit;
using zorva.vessa.ui;

// The libraries keep their state in static members, as one program with one main thread may.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

internal static class Setup
{
	/// <summary>One machine and one application for all tests. A test that needs its own puts these back afterwards.</summary>
	[ModuleInitializer]
	internal static void Start()
	{
		Machine.Current = new HeadlessMachine();
		IApplication.Init(new TestApplication());
	}
}
