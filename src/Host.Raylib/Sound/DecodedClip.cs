using System;
using System.IO;
using System.Threading.Tasks;
using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Host.Raylib;

/// <summary>
/// A clip that is decoded beside the game when it is first played: a minute of music takes longer than a frame. It also takes
/// 10 MB, so music is left as it is where there is no sound device.
/// </summary>
internal sealed unsafe class DecodedClip : IClip
{
	/// <summary>Seconds; what is shorter has to be ready at once.</summary>
	private const float SHORT = 10;

	private readonly Lazy<Task<Pcm>> decoding_;

	public DecodedClip(byte[] ogg)
	{
		Length = Ogg.ReadLength(ogg);
		decoding_ = new Lazy<Task<Pcm>>(() => Task.Run(() => Decode(ogg)));
	}

	public float Length { get; }
	public bool Disposed { get; private set; }

	/// <summary>Null until it is decoded, which begins when it is first asked for.</summary>
	public Pcm? Pcm => decoding_.Value is { IsCompletedSuccessfully: true } decoded ? decoded.Result : null;
	public bool Damaged => decoding_ is { IsValueCreated: true, Value.IsFaulted: true };

	public void Dispose() => Disposed = true;

	/// <summary>It will be played.</summary>
	public void Prepare()
	{
		if (Length < SHORT)
			_ = decoding_.Value;
	}

	/// <summary>Throws what went wrong while decoding, if anything did so far.</summary>
	public void Check()
	{
		if (Damaged)
			decoding_.Value.GetAwaiter().GetResult();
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
