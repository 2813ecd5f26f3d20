/*
 * Plays an intact and a damaged copy of one sound together and checks that the damage ends only
 * the damaged one, even when that is played again.
 */
using System;
using System.IO;
using System.Threading;
using Xunit;
using zorva.vessa.ui;

namespace Tests;

public class SoundTest(Desktop desktop)
{
	/// <summary>It is decoded while it plays.</summary>
	[Fact]
	public void ADamagedSoundFallsSilentAndTheOthersPlayOn() => desktop.Do(machine =>
	{
		Host.Machine.Current = machine;
		using Stream stream = typeof(SoundTest).Assembly.GetManifestResourceStream("tone.ogg")!;
		byte[] tone = new byte[stream.Length];
		stream.ReadExactly(tone);
		// Gets a copy of its own, because the next line overwrites 1000 bytes of the array.
		SoundBase whole = SoundOGG.Load([.. tone]);
		tone.AsSpan(300, 1000).Fill(0x55);
		SoundBase damaged = SoundOGG.Load(tone);
		whole.SetLoop(SoundPlayer.LOOP_INFINITY);
		damaged.SetLoop(SoundPlayer.LOOP_INFINITY);

		SoundPlayer.GetInstance().Play(damaged);
		SoundPlayer.GetInstance().Play(whole);
		// The damage shows only when decoding reaches it, hence the wait.
		Assert.True(SpinWait.SpinUntil(() => damaged.GetState() == SoundBase.NO_DATA, TimeSpan.FromSeconds(30)));
		SoundPlayer.GetInstance().Play(damaged);
		Assert.Equal(SoundBase.PLAYING, whole.GetState());
		SoundPlayer.GetInstance().Dispose();
		Assert.Equal(SoundBase.PAUSED, whole.GetState());
	});
}
