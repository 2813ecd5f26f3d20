using System;
using System.Buffers.Binary;
using System.ComponentModel;
using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Security.Cryptography;
using System.Text;

namespace Sound.Studio;

/// <summary>The file that the game plays. It remembers the score from which it was made.</summary>
internal static class OggFile
{
	private const string ENCODER = "oggenc";

	/// <summary>In the file's comments, before a digest of the score.</summary>
	private const string STAMP = "SCORE=";

	/// <param name="file">Where it goes.</param>
	/// <param name="score">The text of the score.</param>
	/// <param name="isMusic">The game keeps long pieces decoded. At half the rate they take half the memory, and lose nothing that one hears.</param>
	public static void Write(string file, Tape tape, string score, bool isMusic)
	{
		int parts = isMusic ? 2 : 1;
		// About 10 kB a second for quiet instruments.
		string[] options =
		[
			"--quiet", "--raw", "--raw-rate", (Tape.RATE / parts).ToString(), "--raw-chan", "2", "--raw-bits", "16", "--quality", "2", "--serial", "1",
			"--comment", STAMP + Digest(score), "--output", file, "-",
		];
		try
		{
			using Process encoder = Process.Start(new ProcessStartInfo(ENCODER, options) { RedirectStandardInput = true })!;
			using (Stream input = encoder.StandardInput.BaseStream)
				input.Write(ToPcm(isMusic ? Halve(tape) : tape));
			encoder.WaitForExit();
			if (encoder.ExitCode != 0)
				throw new IOException($"{ENCODER} could not write {file}");
		}
		catch (Win32Exception)
		{
			throw new IOException($"The command '{ENCODER}' is missing (package vorbis-tools)");
		}
	}

	/// <summary>Was a file made from just this score?</summary>
	public static bool IsUpToDate(string file, string score) =>
		File.Exists(file) && File.ReadAllBytes(file).AsSpan().IndexOf(Encoding.ASCII.GetBytes(STAMP + Digest(score))) >= 0;

	/// <summary>Of a score, however its lines end.</summary>
	private static string Digest(string score) =>
		Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(score.ReplaceLineEndings("\n"))))[..16];

	/// <summary>Keeps every second sample of a loop, without what is too high for that.</summary>
	private static Tape Halve(Tape loop)
	{
		// Up to 31 samples away; of those at an even distance only the middle counts.
		const int REACH = 31;
		float[] weights = new float[REACH + 1];
		for (int i = 1; i <= REACH; i += 2)
			weights[i] = (float)(Math.Sin(i * Math.PI / 2) / (i * Math.PI) * (0.54 + 0.46 * Math.Cos(i * Math.PI / (REACH + 1))));
		Tape half = new(loop.Length / 2);
		foreach ((float[] from, float[] to) in loop.Channels.Zip(half.Channels))
		{
			for (int i = 0; i < to.Length; i++)
			{
				int middle = 2 * i;
				float sum = from[middle] / 2;
				for (int away = 1; away <= REACH; away += 2)
					sum += weights[away] * (from[(middle + away) % from.Length] + from[(middle - away + from.Length) % from.Length]);
				to[i] = sum;
			}
		}
		return half;
	}

	private static byte[] ToPcm(Tape tape)
	{
		byte[] bytes = new byte[tape.Length * 4];
		for (int i = 0; i < tape.Length; i++)
		{
			BinaryPrimitives.WriteInt16LittleEndian(bytes.AsSpan(i * 4), (short)MathF.Round(tape.Left[i] * short.MaxValue));
			BinaryPrimitives.WriteInt16LittleEndian(bytes.AsSpan(i * 4 + 2), (short)MathF.Round(tape.Right[i] * short.MaxValue));
		}
		return bytes;
	}
}
