/*
 * Checks how FastVector manages its array: growth, slots left behind after a removal, explicit
 * sizes, and searches by equality or by identity. Capacity is the length of the array, Size the
 * part in use.
 */
using System;
using Xunit;
using zorva.vessa.util;

namespace Library.Tests.Util;

public class FastVectorTest
{
	[Fact]
	public void TheArrayGrowsByItsIncrementAndIsKept()
	{
		FastVector<string> vector = new();
		Assert.Equal(0, vector.Capacity());
		foreach (string text in new[] { "a", "b", "c" })
			vector.Add(text);
		Assert.Equal(4, vector.Capacity());

		// Removal moves the rest down but leaves the old last slot filled, so ElementAt(2) still
		// reads "c" beyond the size of 2.
		vector.RemoveElementAt(0);
		Assert.Equal(["b", "c"], vector);
		Assert.Equal("c", vector.ElementAt(2));
		vector.InsertElementAt("x", 1);
		Assert.Equal(["b", "x", "c"], vector);

		// Only the size falls to 0; the array of 4 is reused by the next add.
		vector.RemoveAllElementsKeep();
		vector.AddElement("y");
		Assert.Equal((1, 4, "y"), (vector.Size(), vector.Capacity(), vector.LastElement()));
		vector.Clear();
		Assert.EndsWith(":size=0", vector.ToString(), StringComparison.Ordinal);
		Assert.Throws<IndexOutOfRangeException>(() => vector.LastElement());
	}

	[Fact]
	public void SizesCanBeSet()
	{
		FastVector<string> vector = new(2);
		vector.Add("a");
		vector.Add("b");
		// Growing fills with null; shrinking also cuts the array to the new size.
		vector.SetSize(5);
		Assert.Equal(["a", "b", null!, null!, null!], vector);
		vector.SetSize(1);
		Assert.Equal((1, 1), (vector.Size(), vector.Capacity()));
		vector.Remove("a");
		vector.TrimToSize();
		Assert.Equal(0, vector.Capacity());
	}

	[Fact]
	public void FastSearchesWantTheSameObject()
	{
		FastVector vector = new();
		// Built at run time, so it equals the literal "aaa" but is another object. The fast
		// methods compare references and miss it.
		string there = new('a', 3);
		vector.Add("b");
		vector.Add(there);
		vector.Add(new string('a', 3));
		Assert.Equal((1, 2), (vector.IndexOf("aaa"), vector.LastIndexOf("aaa")));
		Assert.Equal((-1, 1), (vector.IndexOfFast("aaa"), vector.LastIndexOfFast(there)));
		Assert.False(vector.RemoveElementFast("aaa"));
		Assert.True(vector.RemoveElement("aaa"));
		Assert.Equal(["b", "aaa"], vector);
	}
}
