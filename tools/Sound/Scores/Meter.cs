using System;

namespace Sound.Scores;

/// <summary>Tells the time of every step.</summary>
internal sealed record Meter
{
	/// <summary>Beats a minute.</summary>
	public double Tempo { get; init; } = 120;

	/// <summary>Of a bar.</summary>
	public int Beats { get; init; } = 4;
	public int Steps { get; init; } = 8;

	/// <summary>Where the second of two steps begins, in percent of both.</summary>
	public double Swing { get; init; } = 50;

	/// <param name="step">From the beginning of the score.</param>
	/// <returns>In seconds.</returns>
	public double GetTime(double step)
	{
		double pair = Math.Floor(step / 2);
		double part = step / 2 - pair;
		double swing = Swing / 100;
		double swung = part < 0.5 ? part * 2 * swing : swing + (part * 2 - 1) * (1 - swing);
		return (pair + swung) * 2 * Beats * 60 / (Tempo * Steps);
	}

	/// <summary>How strongly a step is played.</summary>
	public double GetStrength(int step) => step % Steps == 0 ? 1 : step * Beats % Steps == 0 ? 0.9 : 0.8;
}
