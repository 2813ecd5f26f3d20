using System;

namespace Sound.Studio;

/// <summary>Sound in two channels.</summary>
internal sealed class Tape(int length)
{
	/// <summary>Samples of each channel in a second.</summary>
	public const int RATE = 44100;

	public float[] Left { get; } = new float[length];
	public float[] Right { get; } = new float[length];
	public float[][] Channels => [Left, Right];
	public int Length => length;
	public double Seconds => (double)length / RATE;

	/// <summary>Adds a sound of one channel.</summary>
	/// <param name="start">In samples. What comes after the end is lost.</param>
	/// <param name="side">From -1 on the left to 1 on the right.</param>
	public void Add(ReadOnlySpan<float> sound, int start, double level, double side)
	{
		float left = (float)(level * Math.Cos((side + 1) * Math.PI / 4));
		float right = (float)(level * Math.Sin((side + 1) * Math.PI / 4));
		for (int i = 0; i < sound.Length && start + i < length; i++)
		{
			Left[start + i] += sound[i] * left;
			Right[start + i] += sound[i] * right;
		}
	}

	/// <summary>A part of the tape.</summary>
	public Tape Cut(Range range)
	{
		(int offset, int count) = range.GetOffsetAndLength(length);
		Tape cut = new(count);
		Left.AsSpan(offset, count).CopyTo(cut.Left);
		Right.AsSpan(offset, count).CopyTo(cut.Right);
		return cut;
	}
}
