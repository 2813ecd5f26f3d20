using System;
using java.io;
using zorva.vessa.util;

namespace Bench;

/// <summary>
/// A million numbers written and read in the form of all saves, against plain loops over an array. They go in records of
/// 40 KB, since one of 4 MB would mostly measure how fast the system hands out fresh memory.
/// </summary>
internal sealed class IntegersInBinaryForm : IMeasurement
{
	private const int RECORDS = 100;
	private const int COUNT = 10_000;

	private readonly byte[] array_ = new byte[COUNT * sizeof(int)];

	public string Name => "integers-in-binary-form";
	public double Limit => 3;

	public double Measure()
	{
		if (ThroughStreams() != ThroughArray())
			throw new InvalidOperationException("The two sums differ");
		return Time(ThroughStreams) / Time(ThroughArray);
	}

	private static double Time(Func<long> record) => Timing.Least(clock =>
	{
		clock.Start();
		for (var i = 0; i < RECORDS; i++)
			record();
		clock.Stop();
	});

	private static long ThroughStreams()
	{
		var output = new ByteArrayOutputStream();
		for (var i = 0; i < COUNT; i++)
			StreamUtil.WriteInt(output, i);
		var input = new ByteArrayInputStream(output.ToByteArray());
		var sum = 0L;
		for (var i = 0; i < COUNT; i++)
			sum += StreamUtil.ReadInt(input);
		return sum;
	}

	private long ThroughArray()
	{
		var at = 0;
		for (var i = 0; i < COUNT; i++)
		{
			array_[at++] = (byte)(i >> 24);
			array_[at++] = (byte)(i >> 16);
			array_[at++] = (byte)(i >> 8);
			array_[at++] = (byte)i;
		}
		var sum = 0L;
		for (at = 0; at < array_.Length; at += sizeof(int))
			sum += (array_[at] << 24) | (array_[at + 1] << 16) | (array_[at + 2] << 8) | array_[at + 3];
		return sum;
	}
}
