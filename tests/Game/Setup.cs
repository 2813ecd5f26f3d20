using System.Runtime.CompilerServices;
using Framework;
using Host;
using Host.Headless;
using savedata;
using Xunit;

// The libraries keep their state in static members, as one program with one main thread may.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

internal static class Setup
{
	/// <summary>One machine for all tests. A test that needs its own puts this one back afterwards.</summary>
	[ModuleInitializer]
	internal static void Start()
	{
		Machine.Current = new HeadlessMachine();
		// As the save manager does: the fields register their values, which must come before the first record.
		Registration.Force(typeof(SystemData));
		Registration.Force(typeof(SaveData));
	}
}
