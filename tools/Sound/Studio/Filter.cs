using System;

namespace Sound.Studio;

/// <summary>A filter of two poles.</summary>
internal sealed class Filter
{
	private readonly Kind kind_;
	private double b0_, b1_, b2_, a1_, a2_;
	private double x1_, x2_, y1_, y2_;

	private Filter(Kind kind, double frequency, double width)
	{
		kind_ = kind;
		Tune(frequency, width);
	}

	private enum Kind
	{
		LowPass,
		HighPass,
		BandPass,
		HighShelf,
	}

	public static Filter LowPass(double frequency, double width) => new(Kind.LowPass, frequency, width);

	public static Filter HighPass(double frequency, double width) => new(Kind.HighPass, frequency, width);

	/// <summary>Lets the middle of the band pass as it is.</summary>
	public static Filter BandPass(double frequency, double width) => new(Kind.BandPass, frequency, width);

	/// <summary>Makes all that is higher louder by 4 dB.</summary>
	public static Filter HighShelf(double frequency) => new(Kind.HighShelf, frequency, 0.707);

	/// <param name="frequency">In hertz.</param>
	/// <param name="width">The higher, the narrower; 0.7 is without a peak.</param>
	public void Tune(double frequency, double width)
	{
		// The root of the factor by which a shelf is louder.
		const double SHELF = 1.2589;
		double angle = 2 * Math.PI * Math.Min(frequency, Tape.RATE * 0.45) / Tape.RATE;
		double alpha = Math.Sin(angle) / (2 * width);
		double cos = Math.Cos(angle);
		double slope = 2 * Math.Sqrt(SHELF) * alpha;
		(double a0, a1_, a2_) = kind_ == Kind.HighShelf
			? (SHELF + 1 - (SHELF - 1) * cos + slope, 2 * (SHELF - 1 - (SHELF + 1) * cos), SHELF + 1 - (SHELF - 1) * cos - slope)
			: (1 + alpha, -2 * cos, 1 - alpha);
		(b0_, b1_, b2_) = kind_ switch
		{
			Kind.LowPass => ((1 - cos) / 2, 1 - cos, (1 - cos) / 2),
			Kind.HighPass => ((1 + cos) / 2, -1 - cos, (1 + cos) / 2),
			Kind.BandPass => (alpha, 0, -alpha),
			_ => (
				SHELF * (SHELF + 1 + (SHELF - 1) * cos + slope), -2 * SHELF * (SHELF - 1 + (SHELF + 1) * cos),
				SHELF * (SHELF + 1 + (SHELF - 1) * cos - slope)),
		};
		(b0_, b1_, b2_, a1_, a2_) = (b0_ / a0, b1_ / a0, b2_ / a0, a1_ / a0, a2_ / a0);
	}

	public double Pass(double x)
	{
		double y = b0_ * x + b1_ * x1_ + b2_ * x2_ - a1_ * y1_ - a2_ * y2_;
		(x2_, x1_, y2_, y1_) = (x1_, x, y1_, y);
		return y;
	}
}
