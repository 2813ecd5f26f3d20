using System;
using System.Collections.Generic;
using System.Linq;
using Xunit;
using Xunit.Sdk;
using Xunit.v3;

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
