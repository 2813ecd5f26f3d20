using System;
using System.IO;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Host.Raylib;

/// <summary>One stream of raylib's, which plays what the mixer adds up. Without a device the clips pass unheard.</summary>
internal sealed unsafe class RaylibSound : ISound, IDisposable
{
	/// <summary>The device's thread calls a function, not an object.</summary>
	private static Mixer? playing_;

	private readonly Mixer mixer_;
	private readonly AudioStream stream_;

	public RaylibSound(IClock clock)
	{
		mixer_ = new Mixer(clock);
		if (!HasDevice())
			return;
		InitAudioDevice();
		if (!IsAudioDeviceReady())
			return;
		playing_ = mixer_;
		stream_ = LoadAudioStream(Mixer.RATE, 32, 2);
		SetAudioStreamCallback(stream_, &Fill);
		PlayAudioStream(stream_);
	}

	public IClip Load(byte[] ogg) => new DecodedClip(ogg);
	public IVoice CreateVoice() => new MixedVoice(mixer_);

	public void Dispose()
	{
		if (!IsAudioDeviceReady())
			return;
		UnloadAudioStream(stream_);
		CloseAudioDevice();
		playing_ = null;
	}

	/// <summary>Spares a computer without sound the system library's page of complaints.</summary>
	private static bool HasDevice() =>
		!OperatingSystem.IsLinux()
		|| Directory.Exists("/dev/snd")
		|| Environment.GetEnvironmentVariable("PULSE_SERVER") != null
		|| File.Exists($"{Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR")}/pulse/native");

	[UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
	private static void Fill(void* buffer, uint frames) => playing_?.Mix(new Span<float>(buffer, (int)frames * 2));
}
