/*
 * Tests sorting, searching, copying, comparing and shuffling of arrays. Both sorts take an
 * optional comparison; the quick one can also be given a range and a swap callback, which lets
 * other arrays move along with the keys. Without a comparison the elements must have an order of
 * their own. Seeded random numbers keep the large sort repeatable.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Xunit;
using zorva.vessa.util;

namespace Library.Tests.Util;

public class ArrayUtilTest
{
	private static long ByFirst(string x, string y) => x[0] - y[0];

	[Fact]
	public void EqualElementsKeepTheirOrderOnlyInTheSlowSort()
	{
		string[] quick = ["2a", "1b", "2c", "1d"];
		string[] slow = [.. quick];
		// 2a and 2c count as equal here, as do 1b and 1d. The quick sort may reorder them, but the
		// exact outcome is fixed, so another choice of pivot would fail this test.
		ArrayUtil.QuickSort(quick, ByFirst);
		ArrayUtil.Sort(slow, ByFirst);
		Assert.Equal(["1d", "1b", "2c", "2a"], quick);
		Assert.Equal(["1b", "1d", "2a", "2c"], slow);
	}

	[Fact]
	public void ManyNumbersAreSortedWithWhatGoesWithThem()
	{
		Random random = new(1);
		int[] keys = [.. Enumerable.Range(0, 500).Select(_ => random.Next(100))];
		int[] original = [.. keys];
		int[] order = [.. Enumerable.Range(0, keys.Length)];
		// Starts at index 1, and -1 stands for the end. The callback does the swapping itself, so
		// order records where each key came from.
		ArrayUtil.QuickSort(keys, 1, -1, null, (x, y) =>
		{
			(keys[x], keys[y]) = (keys[y], keys[x]);
			(order[x], order[y]) = (order[y], order[x]);
		});
		Assert.Equal([original[0], .. original.Skip(1).Order()], keys);
		Assert.Equal(keys, order.Select(i => original[i]));
	}

	[Fact]
	public void AComparisonMaySortOrFail()
	{
		int[] rows = [3, 1, 2, 0];
		ArrayUtil.QuickSort(rows, (x, y) =>
		{
			// The -1 sorts to the front, which leaves the smaller of x and y at index 1: 3 and 1
			// give [-1, 1, 3]. The inner sort must not disturb the outer one.
			int[] inner = [x, y, -1];
			ArrayUtil.QuickSort(inner);
			return x == y ? 0 : inner[1] == x ? -1 : 1;
		});
		Assert.Equal([0, 1, 2, 3], rows);

		Assert.Throws<NotSupportedException>(() => ArrayUtil.QuickSort(rows, (x, y) => throw new NotSupportedException()));
		// A comparison that threw must leave nothing behind that spoils the next sort.
		ArrayUtil.QuickSort(rows, (x, y) => y - x);
		Assert.Equal([3, 2, 1, 0], rows);
	}

	[Fact]
	public void WithoutAComparisonTheElementsNeedAnOrder()
	{
		List<string?> texts = ["b", null, "a"];
		ArrayUtil.Sort(texts);
		Assert.Equal([null, "a", "b"], texts);
		Exception error = Assert.ThrowsAny<Exception>(() => ArrayUtil.QuickSort(new object[] { new(), new() }));
		Assert.Equal("比較メソッドを指定してください。", error.Message);
	}

	[Fact]
	public void SearchesFindTheFirst()
	{
		int[] numbers = [4, 7, 4, 7];
		Assert.Equal((1, 3, -1), (ArrayUtil.Search(numbers, 7), ArrayUtil.Search(numbers, 7, 2, -1), ArrayUtil.Search(numbers, 7, 2, 1)));
		Assert.Equal(1, ArrayUtil.Search(numbers, "7", (number, text) => number.ToString() == text));
		Assert.Equal(-1, ArrayUtil.Search((int[])null!, 7));
	}

	[Fact]
	public void ArraysAreReshapedInCopies()
	{
		string[] letters = ["a", "b"];
		Assert.Equal(["a", "x", "b"], ArrayUtil.Insert(letters, 1, "x"));
		Assert.Equal(["a", "b", "x"], ArrayUtil.Add(letters, "x"));
		Assert.Equal(["b"], ArrayUtil.Remove(letters, 0));
		Assert.Equal(["a"], ArrayUtil.Expand(letters, 1));
		Assert.Equal(["a", "b", null!], ArrayUtil.Expand(letters, 3));
		Assert.ThrowsAny<ArgumentException>(() => ArrayUtil.Remove(letters, 2));
		Assert.ThrowsAny<ArgumentException>(() => ArrayUtil.Insert(letters, 3, "x"));
	}

	[Fact]
	public void ArraysAreEqualByTheirElements()
	{
		Assert.True(ArrayUtil.Equals([1, 2], new[] { 1, 2 }));
		Assert.False(ArrayUtil.Equals([1, 2], new[] { 1, 3 }));
		// The type argument is needed: with two bare nulls the call would mean object.Equals.
		Assert.True(ArrayUtil.Equals<int>(null!, null!));
		Assert.False(ArrayUtil.Equals([], (int[])null!));
	}

	[Fact]
	public void AShuffleKeepsAllElements()
	{
		int[] numbers = [.. Enumerable.Range(0, 100)];
		ArrayUtil.Shuffle(numbers);
		Assert.NotEqual(Enumerable.Range(0, 100), numbers);
		Assert.Equal(Enumerable.Range(0, 100), numbers.Order());
	}
}
