/*
 * Checks the tree of typed lists that is saved as sections of child nodes, ints, longs, strings
 * and byte strings. Property, XProperty and SecureProperty must read and write the same bytes, so
 * most tests pass SAMPLE or a hand-built form from one to another. Damaged forms must end in an
 * exception without large allocations or deep recursion.
 */
using System;
using System.IO;
using System.Linq;
using java.io;
using Xunit;
using zorva.vessa.secure;
using zorva.vessa.util;

namespace Library.Tests.Util;

public class PropertyTest
{
	/// <summary>
	/// Shared by the tests, so none may change it. The nulls check that a missing string or byte
	/// string differs from an empty one after a round trip.
	/// </summary>
	private static readonly Property SAMPLE = new(
		[new Property([], [5], null, null, null), new Property()], [7, 8, 9], [long.MinValue], ["もみじ", null!], [[1, 2], null!]);

	[Fact]
	public void AnEmptyNodeHasFiveEmptySections()
	{
		string form = Convert.ToHexString(new Property().ToByteArray());
		// The count of sections, then for each its type number and a length of 0.
		Assert.Equal("00000005" + string.Concat(Enumerable.Range(0, 5).Select(type => $"{type:X8}00000000")), form);
	}

	[Fact]
	public void EveryKindReadsTheSameForm()
	{
		byte[] form = SAMPLE.ToByteArray();
		XProperty x = new();
		x.Load(form);
		SecureProperty secure = new();
		secure.Load(form);
		Assert.Equal(form, x.ToByteArray());
		Assert.Equal(form, secure.ToByteArray());
		Assert.Equal(form, ((XProperty)SAMPLE).ToProperty().ToByteArray());
		Assert.Equal((5, "もみじ", null), (x.pros[0].ints[0], x.strs[0], x.strs[1]));
		Assert.Null(secure.bins[1]);
	}

	[Fact]
	public void StoredValuesLieOverTheDefaults()
	{
		SecureProperty node = new([new SecureProperty(null!, [1, 2], null!, null!, null!)], [1, 2], null!, ["a", "b", "c"], null!);
		node.Load(SAMPLE.ToByteArray());
		// A default list keeps its length, so the stored 9 is dropped and "c" stays. A null list
		// takes what is stored, and children are merged in the same way: 5 lies over 1, and 2
		// remains.
		Assert.Equal([7, 8], node.ints);
		Assert.Equal(["もみじ", null!, "c"], node.strs);
		Assert.Equal([long.MinValue], node.lngs);
		Assert.Equal([5, 2], Assert.Single(node.pros).ints);

		// A form without sections changes nothing.
		node.Load([0, 0, 0, 0]);
		Assert.Equal([7, 8], node.ints);
	}

	[Fact]
	public void CopiesShareNothingButPlainFormsShareTheByteStrings()
	{
		// This conversion copies the byte strings too, so the changes below do not reach SAMPLE.
		// The conversion back to Property copies the ints but shares the byte strings, hence 9 and
		// 7.
		XProperty source = SAMPLE;
		Property copy = new Property(SAMPLE);
		Property plain = source;
		source.bins[0][0] = 9;
		source.ints[0] = 0;
		Assert.Equal((9, 7), (plain.bins[0][0], plain.ints[0]));
		Assert.Equal((1, 1), (copy.bins[0][0], SAMPLE.bins[0][0]));
		Assert.Null((Property)(XProperty)null!);
		source.DisposeBin();
		Assert.Equal([[], []], source.bins);
	}

	[Fact]
	public void AContainerEndsByItself()
	{
		ByteArrayOutputStream os = new();
		StreamUtil.WriteInt(os, 3);
		// Type 6 is unknown and must be skipped. The stream has to stand right behind the third
		// section so that 99 can follow; kinds without a section stay null.
		foreach (int type in new[] { Property.TYPE_INT, 6, Property.TYPE_LNG })
		{
			StreamUtil.WriteInt(os, type);
			StreamUtil.WriteInt(os, 0);
		}
		StreamUtil.WriteInt(os, 99);
		ByteArrayInputStream stream = new(os.ToByteArray());
		Property node = new();
		node.Load(stream);
		Assert.Equal(99, StreamUtil.ReadInt(stream));
		Assert.Equal((0, 0, null), (node.ints.Length, node.lngs.Length, node.strs));
	}

	[Fact]
	public void ACutFormIsAnError()
	{
		byte[] form = SAMPLE.ToByteArray();
		for (int length = 0; length < form.Length; length++)
			Assert.Throws<EOFException>(() => new Property().Load(form[..length]));

		// Cuts the last two sections, empty and 8 bytes each, while the count still says 5.
		// Load_iOS_OLD accepts such an end.
		byte[] threeSections = new Property(null, [1], [2], null, null).ToByteArray()[..^16];
		Property node = new();
		node.Load_iOS_OLD(threeSections);
		Assert.Equal((1, 2), (node.ints[0], node.lngs[0]));
	}

	[Theory]
	[InlineData(Property.TYPE_PRO)]
	[InlineData(Property.TYPE_INT)]
	[InlineData(Property.TYPE_STR)]
	[InlineData(Property.TYPE_BIN)]
	public void AWrongLengthTakesNoMemory(int type)
	{
		ByteArrayOutputStream os = new();
		// One section claims int.MaxValue entries, and the next word is again huge where an entry
		// has its own length. The form ends soon after, so room must not be reserved by these
		// numbers.
		foreach (int word in new[] { 1, type, int.MaxValue, int.MaxValue, 1 })
			StreamUtil.WriteInt(os, word);
		byte[] form = os.ToByteArray();
		long before = GC.GetAllocatedBytesForCurrentThread();
		Assert.Throws<EOFException>(() => new Property().Load(form));
		Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 1_000_000);
	}

	[Fact]
	public void EndlessNestingIsAnError()
	{
		byte[] form = [0, 0, 0, 0];
		// Each round wraps the form in a node with one child. Reading 5000 levels by unlimited
		// recursion could overflow the stack, which .NET can't catch, so a limit must raise the
		// exception.
		for (int level = 0; level < 5000; level++)
		{
			ByteArrayOutputStream os = new();
			foreach (int word in new[] { 1, Property.TYPE_PRO, 1 })
				StreamUtil.WriteInt(os, word);
			StreamUtil.Write(os, form, true);
			form = os.ToByteArray();
		}
		Assert.Throws<InvalidDataException>(() => new Property().Load(form));
	}
}
