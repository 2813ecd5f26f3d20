using System;
using System.IO;
using System.Threading.Tasks;
using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Host.Raylib;

/// <summary>A clip that is decoded beside the game: a minute of music takes longer than a frame.</summary>
internal sealed unsafe class DecodedClip : IClip
{
	private readonly Task<Pcm> decoding_;

	public DecodedClip(byte[] ogg)
	{
		Length = Ogg.ReadLength(ogg);
		decoding_ = Task.Run(() => Decode(ogg));
	}

	public float Length { get; }
	public bool Disposed { get; private set; }

	/// <summary>Null until it is decoded.</summary>
	public Pcm? Pcm => decoding_.IsCompletedSuccessfully ? decoding_.Result : null;
	public bool Damaged => decoding_.IsFaulted;

	public void Dispose() => Disposed = true;

	/// <summary>Throws what went wrong while decoding, if anything did so far.</summary>
	public void Check()
	{
		if (Damaged)
			decoding_.GetAwaiter().GetResult();
	}

	private static Pcm Decode(byte[] ogg)
	{
		Wave wave = LoadWaveFromMemory(".ogg", ogg);
		try
		{
			if (!IsWaveValid(wave) || wave.SampleSize != 16)
				throw new InvalidDataException("The OGG file cannot be decoded");
			ReadOnlySpan<short> samples = new(wave.Data, checked((int)(wave.SampleCount * wave.Channels)));
			return new Pcm(samples.ToArray(), (int)wave.Channels, (int)wave.SampleRate);
		}
		finally
		{
			UnloadWave(wave);
		}
	}
}
