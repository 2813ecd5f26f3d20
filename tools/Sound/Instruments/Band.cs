/*
 * Maps the instrument names to functions that play a note. Each entry builds one voice with its
 * settings and stores its bound Play method, so that one object serves all notes of that name, and
 * the pitch, length and strength come with each call. Names are matched with their case, and
 * looking up an unknown one with the indexer throws.
 */
using System.Collections.Generic;

namespace Sound.Instruments;

/// <summary>The instruments that scores can name.</summary>
internal static class Band
{
	/// <summary>
	/// The three numbers of a struck tone are its ratio to the note, its level and its decay at
	/// middle C. The marimba's second tone thus lies at 3.98 × 261.6, about 1041 Hz, and fades in
	/// 0.6 seconds; two octaves higher the decay halves to 0.3. Tones above 11000 Hz are left out,
	/// so the marimba loses its third one for notes above some 1122 Hz. Of the rustles, only air
	/// follows the length of the note: a shaker lasts 0.02 + 0.04 seconds however long it is
	/// written.
	/// </summary>
	public static readonly IReadOnlyDictionary<string, Instrument> Instruments = new Dictionary<string, Instrument>
	{
		["marimba"] = new Struck(new(1, 0.7, 1.4), new(3.98, 0.35, 0.6), new(9.8, 0.12, 0.15)) { Click = 0.25 }.Play,
		["kalimba"] = new Struck(new(1, 0.7, 1.7), new(2, 0.15, 0.9), new(5.3, 0.2, 0.3), new(6.4, 0.1, 0.2)) { Click = 0.2 }.Play,
		["vibraphone"] = new Struck(new(1, 0.7, 3), new(4, 0.12, 1.2)) { Click = 0.03 }.Play,
		["glockenspiel"] = new Struck(new(1, 0.6, 3), new(2.76, 0.14, 1.2), new(5.4, 0.05, 0.5)) { Click = 0.02 }.Play,
		["ukulele"] = new Plucked { Decay = 1.6, Softness = 0.25, Brightness = 1.1, Place = 0.14, Body = [420, 780, 1900] }.Play,
		["guitar"] = new Plucked { Decay = 3.2, Softness = 0.35, Brightness = 0.9, Place = 0.15, Body = [110, 220, 410] }.Play,
		["bass"] = new Struck(new(1, 0.7, 1.6), new(2, 0.4, 1.1), new(3, 0.2, 0.7), new(4, 0.07, 0.4)) { Click = 0.1, Damped = true }.Play,
		["flute"] = new Sung(1, 0.35, 0.12, 0.04) { Attack = 0.06, Release = 0.1, Breath = 0.12, Vibrato = 0.15 }.Play,
		["whistle"] = new Sung(1, 0.06, 0.02) { Attack = 0.05, Release = 0.08, Breath = 0.05, Vibrato = 0.25, Rate = 5.5 }.Play,
		["accordion"] = new Sung(1, 0.7, 0.5, 0.32, 0.22, 0.15, 0.1, 0.07) { Attack = 0.025, Release = 0.12, Detune = 0.09 }.Play,
		["choir"] = new Sung(1, 0.5, 0.2, 0.08) { Attack = 0.3, Release = 0.5, Detune = 0.12, Breath = 0.05 }.Play,
		["kick"] = new Struck(new Struck.Mode(0.25, 0.9, 0.35)) { Drop = 14, Click = 0.05 }.Play,
		["bongo"] = new Struck(new(1, 0.7, 0.22), new(1.6, 0.25, 0.12)) { Drop = 3, Click = 0.25 }.Play,
		["woodblock"] = new Struck(new(1, 0.6, 0.16), new(1.47, 0.3, 0.1), new(2.4, 0.12, 0.06)) { Click = 0.3 }.Play,
		["brush"] = new Rustle(3200, 0.6) { Attack = 0.008, Release = 0.11 }.Play,
		["shaker"] = new Rustle(5200, 1.0) { Attack = 0.02, Release = 0.04 }.Play,
		["crow"] = new Sung(0.35, 0.6, 1, 0.95, 0.6, 0.35, 0.25, 0.12) { Attack = 0.03, Release = 0.12, Breath = 0.5, Pulses = 74, Depth = 0.6 }.Play,
		["owl"] = new Sung(1, 0.12, 0.04) { Attack = 0.07, Release = 0.14, Breath = 0.06 }.Play,
		["bird"] = new Sung(1, 0.06) { Attack = 0.012, Release = 0.03, Breath = 0.03 }.Play,
		["cicada"] = new Sung(1, 0.15) { Attack = 0.06, Release = 0.12, Breath = 0.35, Pulses = 96, Depth = 0.7 }.Play,
		["cricket"] = new Sung(1, 0.05) { Attack = 0.03, Release = 0.04, Breath = 0.06, Pulses = 27, Depth = 1 }.Play,
		["katydid"] = new Sung(1, 0.05) { Attack = 0.2, Release = 0.05, Breath = 0.8, Pulses = 55, Depth = 0.8 }.Play,
		["bellcricket"] = new Sung(1, 0.05) { Attack = 0.12, Release = 0.25, Breath = 0.04, Pulses = 33, Depth = 0.75 }.Play,
		["air"] = new Rustle(1200, 1.2) { Held = true, Attack = 0.05, Release = 0.15 }.Play,
	};
}
