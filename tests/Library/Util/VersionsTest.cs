/*
 * Checks the version marks in streams and the queue of callbacks that run after loading.
 * ReadVersion and WriteVersion return objects whose disposal ends a version's scope. The queue is
 * static, so its tests clear it first.
 */
using System;
using System.Collections.Generic;
using java.io;
using Xunit;
using zorva.vessa.util;

namespace Library.Tests.Util;

public class VersionsTest
{
	/// <summary>
	/// A mark is 564552 and a four-byte version. 0x3E8 = 1000 is still accepted, but 0x3E9 is not;
	/// then the version is 0 and all bytes remain to be read.
	/// </summary>
	[Theory]
	[InlineData("5645520000000209", 2, 1)]
	[InlineData("564552000003E8", 1000, 0)]
	[InlineData("564552000003E9", 0, 7)]
	[InlineData("564552FFFFFFFF", 0, 7)]
	[InlineData("00000005000000", 0, 7)]
	[InlineData("564552000000", 0, 6)]
	public void AMarkIsReadOnlyWhenItIsOne(string bytes, int version, int left)
	{
		InputStream stream = Bytes.Of(bytes);
		using (StreamUtil.ReadVersion(stream))
		{
			Assert.Equal(version, stream.Version);
			Assert.Equal(left, stream.Available());
		}
	}

	[Fact]
	public void AnInnerRecordHasItsOwnVersion()
	{
		string bytes = Bytes.Written(os =>
		{
			using (StreamUtil.WriteVersion(os, 3))
			using (StreamUtil.WriteVersion(os, 1))
				StreamUtil.WriteInt(os, 7);
		});
		Assert.Equal("56455200000003" + "56455200000001" + "00000007", bytes);

		DataInputStream stream = new(Bytes.Of(bytes));
		using (StreamUtil.ReadVersion(stream))
		{
			StreamUtil.VersionObject inner = StreamUtil.ReadVersion(stream);
			Assert.Equal(1, stream.Version);
			inner.Dispose();
			// The second disposal must change nothing: the version stays 3, that of the outer
			// record.
			inner.Dispose();
			Assert.Equal(3, stream.Version);
			Assert.Equal(7, stream.ReadInt());
		}
		Assert.Equal(0, stream.Version);
	}

	[Fact]
	public void CallbacksRunInTheirOrder()
	{
		List<string> ran = [];
		StreamUtil.ClearFinalDeserialize();
		StreamUtil.AddFinalDeserialize(() =>
		{
			ran.Add("A");
			// Added while the queue runs, C still gets its turn, but after B, which was there
			// before.
			StreamUtil.AddFinalDeserialize(() => ran.Add("C"));
		});
		StreamUtil.AddFinalDeserialize(() => ran.Add("B"));

		StreamUtil.PushFinalDeserialize();
		StreamUtil.AddFinalDeserialize(() => ran.Add("D"));
		// Runs just the callbacks added since the Push; A and B keep waiting.
		StreamUtil.PopFinalDeserialize();
		Assert.Equal(["D"], ran);

		// Nothing is pushed any more, and this must not lose A and B. The second Execute below
		// must run nothing twice.
		StreamUtil.PopFinalDeserialize();
		StreamUtil.ExecuteFinalDeserialize();
		StreamUtil.ExecuteFinalDeserialize();
		Assert.Equal(["D", "A", "B", "C"], ran);
	}

	[Fact]
	public void AFailureInAnInnerLoadLeavesTheOuterQueue()
	{
		bool ran = false;
		StreamUtil.ClearFinalDeserialize();
		StreamUtil.AddFinalDeserialize(() => ran = true);
		StreamUtil.PushFinalDeserialize();
		StreamUtil.AddFinalDeserialize(() => throw new InvalidOperationException());
		// Though the callback throws, the outer queue must be back in place, or ran would stay
		// false.
		Assert.Throws<InvalidOperationException>(StreamUtil.PopFinalDeserialize);
		StreamUtil.ExecuteFinalDeserialize();
		Assert.True(ran);
	}
}
