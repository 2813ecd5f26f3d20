/*
 * Checks a Keypad by itself, without an application. KeyDown and KeyClick put keys in,
 * DecideKeyState makes the next frame of them, and then the questions are asked. Patterns have one
 * sign per frame, for the keys pressed as well as for the answers, where x means yes.
 */
using System.Linq;
using Xunit;
using zorva.vessa.ui;

public sealed class KeypadTest
{
	private const int KEY = Canvas.KEY_RIGHT;
	private readonly Keypad keypad_ = new();

	[Fact]
	public void APressPulsesOnceForTheFirstWhoAsks()
	{
		keypad_.KeyDown(KEY, true, true);
		keypad_.DecideKeyState();
		Assert.True(keypad_.GetKeyPulse(KEY));
		// GetKeyPulse just looks, while CheckKeyPulse uses the pulse up, so the next one to ask
		// gets false.
		Assert.True(keypad_.CheckKeyPulse(KEY));
		Assert.False(keypad_.CheckKeyPulse(KEY));
		Assert.True(keypad_.PhysicalInput);

		keypad_.DecideKeyState();
		Assert.True(keypad_.CheckKeyState(KEY));
		Assert.False(keypad_.GetKeyPulse(KEY));
	}

	[Theory]
	[InlineData(KEY, true, "xx")]
	[InlineData(KEY, false, "xx")]
	[InlineData(Canvas.KEY_SOFT1, true, "x.")]
	[InlineData(Canvas.KEY_SOFT2, true, "x.")]
	[InlineData(Canvas.KEY_SOFT3, true, "xx")]
	public void OnlyTheMainSoftKeysDontStayHeld(int key, bool pulse, string held)
	{
		// No release follows, so other keys stay held, but the first two soft keys are gone after
		// one frame. The second argument decides whether there is a pulse.
		keypad_.KeyDown(key, pulse, false);
		keypad_.DecideKeyState();
		Assert.Equal(held[0] == 'x', keypad_.CheckKeyState(key));
		Assert.Equal(pulse, keypad_.CheckKeyPulse(key));
		keypad_.DecideKeyState();
		Assert.Equal(held[1] == 'x', keypad_.CheckKeyState(key));
	}

	/// <param name="keys">The keys of each frame: the key, another, both, or none.</param>
	/// <param name="repeats">When the key is told to repeat.</param>
	[Theory]
	[InlineData("kkkkkkkkkkkkk", "x.........xxx")]
	[InlineData("kkkkkkkbkkkkk", "x............")]
	[InlineData("ookk.kkk", "..x..x..")]
	public void AKeyThatIsHeldAloneRepeats(string keys, string repeats) =>
		Assert.Equal(repeats, Ask(keys, () => keypad_.CheckKeyRepeat(KEY, 10)));

	/// <summary>
	/// The time counts from the release. In both long rows the second press is in the seventh
	/// frame, but four empty frames before it are within the limit of 4 and five are not. Another
	/// key in between also prevents a double.
	/// </summary>
	[Theory]
	[InlineData("k.k", "..x")]
	[InlineData("kk....k", "......x")]
	[InlineData("k.....k", ".......")]
	[InlineData("k.o.k", ".....")]
	[InlineData("kk", "..")]
	public void TwoPressesSoonAfterOneAnotherAreDouble(string keys, string doubles) =>
		Assert.Equal(doubles, Ask(keys, () => keypad_.CheckKeyDouble(KEY, 4)));

	[Fact]
	public void TheWheelRepeatsInEveryFrame()
	{
		// The flag is static and has to be reset for other tests. Without it a held key repeats in
		// its first frame and then from the eleventh on.
		Keypad.InvalidKeyRepeat = true;
		Assert.Equal("xxx.", Ask("kkk.", () => keypad_.CheckKeyRepeat(KEY, 10)));
		Keypad.InvalidKeyRepeat = false;
	}

	private string Ask(string keys, System.Func<bool> question) => string.Concat(keys.Select(frame =>
	{
		int pressed = frame switch { 'k' => KEY, 'o' => Canvas.KEY_5, 'b' => KEY | Canvas.KEY_5, _ => 0 };
		// A click lasts one frame, so clicking again in the next one makes a key that is held.
		keypad_.KeyClick(pressed, false);
		keypad_.DecideKeyState();
		return question() ? 'x' : '.';
	}));
}
