/*
 * Checks the mixer without a sound device: Hear asks for the sound in tenths of a second and moves
 * a headless clock along with it, so time passes just when a test says so. Pitch is judged by
 * counting upward crossings of zero, loudness by the peak, and clicks by the largest step between
 * two samples. The test framework makes a new instance for each test, so the voice, mixer and
 * clock start afresh.
 */
using System;
using System.IO;
using System.Linq;
using System.Threading;
using Host.Headless;
using Host.Raylib;
using Xunit;

namespace Tests;

/// <summary>Plays half a second of a tone of 440 Hz, whose end fits its start.</summary>
public sealed class MixerTest
{
	/// <summary>
	/// Samples of one channel in a tenth of a second.
	/// </summary>
	private const int TENTH = Mixer.RATE / 10;

	private readonly HeadlessClock clock_ = new();
	private readonly Mixer mixer_;
	private readonly MixedVoice voice_;

	public MixerTest()
	{
		mixer_ = new Mixer(clock_);
		DecodedClip clip = new(ReadTone());
		// The clip is decoded in the background and Pcm stays null until that is done. Waiting
		// here keeps the tests from depending on its speed.
		Assert.True(SpinWait.SpinUntil(() => clip.Pcm != null, TimeSpan.FromSeconds(30)));
		voice_ = new MixedVoice(mixer_) { Clip = clip };
	}

	private static byte[] ReadTone()
	{
		using Stream stream = typeof(MixerTest).Assembly.GetManifestResourceStream("tone.ogg")!;
		using MemoryStream bytes = new();
		stream.CopyTo(bytes);
		return bytes.ToArray();
	}

	/// <summary>The left channel of so many tenths of a second.</summary>
	private float[] Hear(int tenths)
	{
		float[] heard = new float[tenths * TENTH];
		float[] buffer = new float[TENTH * 2];
		for (int i = 0; i < tenths; i++)
		{
			// The buffer holds left and right in turn, hence twice TENTH and every second sample.
			// The clock must advance by the 100 ms just mixed, or the voice's time and the sound
			// would drift apart.
			mixer_.Mix(buffer);
			clock_.Advance(100);
			for (int sample = 0; sample < TENTH; sample++)
				heard[i * TENTH + sample] = buffer[sample * 2];
		}
		return heard;
	}

	private static int Crossings(float[] sound) => sound.Zip(sound.Skip(1)).Count(pair => pair.First < 0 && pair.Second >= 0);

	private static float LargestStep(float[] sound) => sound.Zip(sound.Skip(1)).Max(pair => Math.Abs(pair.Second - pair.First));

	[Fact]
	public void AClipIsHeardOnceAndEnds()
	{
		voice_.Play();
		// One crossing to a cycle: 440 Hz over 0.4 seconds is 176.
		Assert.InRange(Crossings(Hear(4)), 174, 177);
		Assert.True(voice_.IsPlaying);
		Assert.Equal(0.4f, voice_.Time, 0.001f);
		Hear(2);
		Assert.False(voice_.IsPlaying);
		Assert.Equal(0, Hear(1).Max());
	}

	[Fact]
	public void ALoopHasNoSeam()
	{
		voice_.Loop = true;
		voice_.Play();
		float[] sound = Hear(20);
		Assert.InRange(Crossings(sound), 878, 881);
		// A seam would be a jump above the upper bound; the lower one makes sure that there is a
		// sound at all.
		Assert.InRange(LargestStep(sound), 0.01f, 0.025f);
		Assert.True(voice_.IsPlaying);
	}

	[Fact]
	public void PitchVolumeAndPause()
	{
		voice_.Loop = true;
		voice_.Pitch = 2;
		voice_.Volume = 0.5f;
		voice_.Play();
		float[] sound = Hear(10);
		Assert.InRange(Crossings(sound), 878, 881);
		Assert.InRange(sound.Max(), 0.12f, 0.16f);
		voice_.Time = 0.1f;
		voice_.Pause();
		Assert.False(voice_.IsPlaying);
		// Pausing fades the sound out within this tenth instead of cutting it off, and the next
		// tenth is silent.
		Assert.InRange(LargestStep(Hear(1)), 0, 0.05f);
		Assert.Equal(0, Hear(1).Max());
		voice_.Play();
		Assert.Equal(0.1f, voice_.Time, 0.001f);
	}

	[Fact]
	public void ASoundThatStartsAgainAndAgainIsNoLouder()
	{
		voice_.Play();
		float alone = Hear(2).Max();
		for (int i = 0; i < 20; i++)
			voice_.Play();
		// Twenty starts must not add up to twenty voices. Up to twice the peak is allowed where
		// the old sound fades under the new.
		Assert.InRange(Hear(2).Max(Math.Abs), alone * 0.9f, alone * 2);
	}

	/// <summary>As after a jingle, or in the middle of a piece.</summary>
	[Theory]
	[InlineData(true)]
	[InlineData(false)]
	public void MusicGoesAtOnceAndComesBackSlowly(bool silenced)
	{
		voice_.Loop = true;
		voice_.Play();
		float loud = Hear(2).Max();
		if (silenced)
			voice_.Volume = 0;
		else
			voice_.Pause();
		Hear(1);
		Assert.Equal(0, Hear(1).Max());
		if (silenced)
			voice_.Volume = 1;
		else
			voice_.Play();
		// The sound returns over about half a second: a tenth after coming back it is at 10 to 30
		// percent, and after five tenths at full loudness.
		Assert.InRange(Hear(1).Max(), loud * 0.1f, loud * 0.3f);
		Hear(4);
		Assert.InRange(Hear(1).Max(), loud * 0.95f, loud * 1.05f);
	}

	[Fact]
	public void WithoutADeviceAClipEndsByTheClock()
	{
		voice_.Play();
		// Nothing calls Mix here, so the clock alone has to carry the half second to its end.
		clock_.Advance(400);
		Assert.True(voice_.IsPlaying);
		Assert.Equal(0.4f, voice_.Time, 0.001f);
		clock_.Advance(100);
		Assert.False(voice_.IsPlaying);
	}

	[Fact]
	public void ADeviceThatGoesAwayDoesNotHoldAClip()
	{
		voice_.Play();
		Hear(1);
		clock_.Advance(2000);
		Assert.False(voice_.IsPlaying);
	}

	[Fact]
	public void DisposingAClipStopsIt()
	{
		voice_.Play();
		voice_.Clip!.Dispose();
		Assert.False(voice_.IsPlaying);
		Assert.Equal(0, Hear(1).Max());
	}

	[Fact]
	public void WhatIsNoOggIsRefused()
	{
		byte[] tone = ReadTone();
		Assert.Throws<InvalidDataException>(() => new DecodedClip([]));
		Assert.Throws<InvalidDataException>(() => new DecodedClip("RIFF and some more bytes of a WAV"u8.ToArray()));
		// Cutting off the end is found out by the constructor, before any decoding.
		Assert.Throws<InvalidDataException>(() => new DecodedClip(tone[..^100]));
	}

	/// <summary>Its pages are whole, so that only the decoder finds out.</summary>
	[Fact]
	public void ADamagedClipIsAnErrorAndNoEndlessSilence()
	{
		byte[] tone = ReadTone();
		tone.AsSpan(300, 1000).Fill(0x55);
		using DecodedClip clip = new(tone);
		voice_.Clip = clip;
		voice_.Play();
		// The damage shows up during decoding, after the constructor has accepted the clip. From
		// then on both Play and IsPlaying throw.
		Assert.True(SpinWait.SpinUntil(() => clip.Damaged, TimeSpan.FromSeconds(30)));
		Assert.Throws<InvalidDataException>(voice_.Play);
		Assert.Throws<InvalidDataException>(() => voice_.IsPlaying);
	}
}
