using System.Runtime.CompilerServices;
using Framework;
using Framework.Tests;
using Framework.Tests.Core;
using Framework.Tests.Map;
using Host;
using Host.Headless;
using Xunit;
using zorva.framework.view;

// The libraries keep their state in static members, as one program with one main thread may.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

internal static class Setup
{
	/// <summary>
	/// One machine for all tests, with a view that worlds can fill. A test that needs its own machine puts this one back
	/// afterwards.
	/// </summary>
	[ModuleInitializer]
	internal static void Start()
	{
		Machine.Current = new HeadlessMachine();
		_ = new Audience();
		_ = new ZvGameView();
		Registration.Add<TestGame>();
		Registration.Add<TestSaves>();
		Registration.Add<DataPackTest.Pack>();
		Registration.Add<DataPackTest.Box>();
	}
}
