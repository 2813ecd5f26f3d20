/*
 * Exercises the collections and array helpers that stand in for Java's. Typed and untyped vectors
 * are two views of the same elements, so the tests write through one and read through the other,
 * and then try the bounds, null elements and changes during a loop.
 */
using System;
using System.Collections.Generic;
using java.util;
using Xunit;

namespace Library.Tests.Java;

public class VectorTest
{
	[Fact]
	public void AConvertedVectorSharesItsElements()
	{
		Vector<string> texts = new();
		Vector all = texts;
		all.Add("a");
		texts.Add("b");
		Assert.Equal(["a", "b"], texts.ToArray());
		Assert.True(texts == all && texts.Equals(all) && texts.GetHashCode() == all.GetHashCode());
		Assert.False(new Vector() == new Vector());

		all.Add(5);
		// The untyped view took the number without complaint; the cast fails when the typed view
		// reads it.
		Assert.Throws<InvalidCastException>(() => texts.LastElement());
	}

	[Fact]
	public void OnlyAMissingVectorIsNull()
	{
		Vector<string>? none = null;
		Assert.True(none == null);
		Assert.True(new Vector<string>() != null);
	}

	[Fact]
	public void TheEdgesOfAVector()
	{
		Vector<string> vector = new(8);
		Assert.Null(vector.FirstElement());
		Assert.Null(vector.LastElement());
		vector.SetSize(2);
		vector.InsertElementAt("x", 2);
		vector.Add(0, "x");
		Assert.Throws<ArgumentOutOfRangeException>(() => vector.InsertElementAt("y", 5));
		// The vector now holds x, null, null, x. The search from 1 skips the first x and finds the
		// one at 3; the backward search from 2 finds the one at 0.
		Assert.Equal((1, 3, 0), (vector.IndexOf(null!), vector.IndexOf("x", 1), vector.LastIndexOf("x", 2)));

		string[] two = new string[2];
		vector.CopyInto(two);
		// An array of two takes the first two of four elements, and a null array is passed over.
		vector.CopyInto(null!);
		Assert.Equal(["x", null!], two);

		Assert.True(vector.RemoveElement("x"));
		Assert.False(vector.Remove("y"));
		Assert.Equal([null!, null!, "x"], vector.ToArray());
		vector.SetSize(1);
		Assert.Equal(1, vector.Size());
	}

	[Fact]
	public void ALoopNoticesThatElementsWereRemovedButNotReplaced()
	{
		Vector<string> vector = new();
		vector.Add("a");
		vector.Add("b");
		List<string> seen = [];
		foreach (string text in vector)
		{
			seen.Add(text);
			// Replacing an element doesn't end the loop: b becomes c before its turn, so the loop
			// sees a and c.
			vector.SetElementAt("c", 1);
		}
		Assert.Equal(["a", "c"], seen);
		Assert.Throws<InvalidOperationException>(() =>
		{
			foreach (string text in vector)
				vector.Remove(text);
		});
	}

	[Fact]
	public void AMissingEndOfAListIsAnError()
	{
		VList<string> list = new(["a"]);
		Assert.Equal("a", list.LastElement());
		list.Remove(0);
		Assert.Throws<ArgumentOutOfRangeException>(() => list.FirstElement());
	}

	[Fact]
	public void NestedArraysAreMadeAsDeepAsTheLengthsGo()
	{
		Assert.Equal([[0, 0], [0, 0], [0, 0]], JTool.MakeArray<int[][]>(3, 2));
		// A missing length leaves the inner arrays null, and a length too many, like the 7 below,
		// is ignored.
		Assert.Equal([null!, null!], JTool.MakeArray<int[][]>(2));
		Assert.Equal([0], JTool.MakeArray<int[]>(1, 7));
		Assert.Null(JTool.MakeArray<int[]>());
	}
}
