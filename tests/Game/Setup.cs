using System;
using System.Collections.Generic;
using System.Linq;
using System.Runtime.CompilerServices;
using Framework;
using Host;
using Host.Headless;
using savedata;
using Xunit;
using Xunit.Sdk;
using Xunit.v3;

// The libraries keep their state in static members, as one program with one main thread may.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

[assembly: TestCollectionOrderer(typeof(ByLot))]

/// <summary>
/// The order of the classes is drawn by the number in ORDER, so a failure that comes from what others left behind can be had again.
/// </summary>
public sealed class ByLot : ITestCollectionOrderer
{
	public IReadOnlyCollection<TTestCollection> OrderTestCollections<TTestCollection>(IReadOnlyCollection<TTestCollection> testCollections)
		where TTestCollection : ITestCollection
	{
		TTestCollection[] order = [.. testCollections.OrderBy(static classes => classes.TestCollectionDisplayName, StringComparer.Ordinal)];
		_ = int.TryParse(Environment.GetEnvironmentVariable("ORDER"), out int seed);
		new Random(seed).Shuffle(order);
		return order;
	}
}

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
