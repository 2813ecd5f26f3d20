/*
 * Checks that a recorded run can be played again with the same motions on the same saves, and that
 * the player's own saves come back afterwards. Preferences choose between recording and playing,
 * and Config.VESSA_EDITOR has to be on for it. Play runs one application from start to end and
 * gives the motions its surface got, so two runs can be compared as text.
 */
using System;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.ui;

public sealed class ActionReplayTest : ApplicationTest
{
	private const string SAVE = "rs/0001";

	/// <summary>
	/// The base class has noted the old settings before this runs, and puts them back in Dispose.
	/// </summary>
	public ActionReplayTest() => Config.VESSA_EDITOR = true;

	[Fact]
	public void AReplayDoesTheSameToTheSameSaves()
	{
		machine_.Files.Write(SAVE, [1]);
		machine_.Preferences.Set("DEVCMD_REPLAY_RECORD", "on");
		string recorded = Play(() => machine_.Input.Click(30, 40), 3);
		Assert.Contains("0 0@30,40; 1 0@30,40", recorded);

		// Another run has other saves and another player.
		machine_.Files.Write(SAVE, [2]);
		machine_.Files.Write("rs/0002", [3]);
		machine_.Preferences.Set("DEVCMD_REPLAY_PLAY", "default");
		string played = Play(
			() =>
			{
				// The replay sees the saves of the recording: 1 instead of 2, and no second file,
				// as there was none then.
				Assert.Equal([1], machine_.Files.Read(SAVE));
				Assert.False(machine_.Files.Exists("rs/0002"));
				// A click of the player during a replay must not reach the surface, or the motions
				// would differ from the recorded ones.
				machine_.Input.Click(90, 90);
			},
			10);
		Assert.Equal(recorded, played);
		Assert.True(app_.IsTermination());
		Assert.Equal([2], machine_.Files.Read(SAVE));
		Assert.Equal([3], machine_.Files.Read("rs/0002"));
	}

	[Fact]
	public void TheSavesComeBackEvenAfterARunThatBrokeDown()
	{
		machine_.Files.Write(SAVE, [2]);
		machine_.Preferences.Set("DEVCMD_REPLAY_RECORD", "on");
		Start();
		machine_.Files.Write(SAVE, [4]);
		machine_.Preferences.Delete("DEVCMD_REPLAY_RECORD");
		// The first run was never ended, so its change to 4 is still there. The next start puts
		// the 2 back, though recording is switched off by then.
		Start();
		Assert.Equal([2], machine_.Files.Read(SAVE));
	}

	[Fact]
	public void PlayersAreNeverRecorded()
	{
		Config.VESSA_EDITOR = false;
		machine_.Preferences.Set("DEVCMD_REPLAY_RECORD", "on");
		Assert.Equal(ActionReplay.Modes.None, ActionReplay.Mode);
	}

	/// <summary>Runs the application.</summary>
	/// <returns>The motions that a surface got.</returns>
	private string Play(Action begun, int frames)
	{
		NotingSurface surface = new();
		Canvas.GetInstance().SetSurfaceManager(new SingleSurface(surface));
		Start();
		ActionReplay.Start();
		// The deed comes after the replay has begun and before the frames of Step, so it finds the
		// saves already exchanged.
		begun();
		machine_.Step(frames);
		machine_.End();
		return string.Join("; ", surface.Motions);
	}
}
