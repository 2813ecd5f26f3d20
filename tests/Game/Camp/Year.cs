using System;
using System.Globalization;

namespace Tests.Camp;

/// <summary>What somebody had at the end of a year, and what an average month of it has brought.</summary>
internal sealed record Year
{
	/// <summary>The names of <see cref="ToString"/>'s columns.</summary>
	public const string HEAD = "year\tfans\tguests\tuses\tincome\tcamp%\tnights%\tshop%\tupkeep\tpoints\tpieces\tmoney\tsites"
		+ "\tbuilt\tland\trank\tappeal\tscenery\tscore\tplaces\tfound\tquiet\trich";

	public int Number { get; init; }
	public int Fans { get; init; }
	public double Guests { get; init; }

	/// <summary>How many things guests have used.</summary>
	public double Uses { get; init; }
	public double Income { get; init; }
	public double Nights { get; init; }
	public double Shop { get; init; }
	public int Upkeep { get; init; }

	/// <summary>For research.</summary>
	public double Points { get; init; }

	/// <summary>What the shop has sold.</summary>
	public double Pieces { get; init; }
	public long Money { get; init; }
	public int Sites { get; init; }
	public int Facilities { get; init; }
	public int Land { get; init; }
	public int Rank { get; init; }

	public int Appeal { get; init; }
	public int Scenery { get; init; }

	/// <summary>What the ending would count.</summary>
	public int Score { get; init; }

	/// <summary>The best ever in the rankings of New Year.</summary>
	public string Places { get; init; } = "";

	/// <summary>Offers, guests, tours, towns and parts of the story, since the beginning.</summary>
	public int Found { get; init; }

	/// <summary>The most months without anything new.</summary>
	public int Quiet { get; init; }

	/// <summary>In how many months all could be paid that was on offer.</summary>
	public int Rich { get; init; }

	public override string ToString() => string.Join('\t', Array.ConvertAll<object, string>(
		[
			Number, Fans, Guests, Uses, Income, 100 - GetPercent(Nights) - GetPercent(Shop), GetPercent(Nights), GetPercent(Shop), Upkeep, Points,
			Pieces, Money, Sites, Facilities, Land, Rank, Appeal, Scenery, Score, Places, Found, Quiet, Rich,
		],
		static value => string.Create(CultureInfo.InvariantCulture, $"{value:0}")));

	private double GetPercent(double part) => Math.Round(100 * part / Math.Max(1, Income));
}
