/*
 * Shows the camp, its hills and the shop by pushing a Scene with a world, a location, a month and
 * an hour. The three helpers differ in world, location and last argument; the worlds are read from
 * AppData inside the lambdas, hence when a page opens and not when the list is made.
 */
using ui;
using zorva.vessa.type;

namespace Album;

/// <summary>The camp and the shop through the day and the year.</summary>
internal sealed class Land : Chapter
{
	protected override Page[] Pages =>
	[
		Camp("spring-morning", 4, 6),
		Camp("spring-day", 4, 12),
		Camp("spring-evening", 4, 17),
		Camp("spring-night", 4, 22),
		Camp("summer-day", 7, 12),
		Camp("autumn-day", 10, 12),
		Camp("autumn-evening", 10, 18),
		Camp("winter-day", 1, 12),
		Camp("winter-night", 1, 22),
		Hills("hills-spring", 4, 12),
		Hills("hills-winter", 1, 12),
		Hills("hills-night", 4, 22),
		Shop("shop-day", 12),
		Shop("shop-night", 23),
	];

	private static AppData Game => AppData.GetInstance();

	private static Page Camp(string name, int month, int hour) =>
		new(name, () => Game.Push(new Scene(Game.world_, new Location(31, 31, 0), month, hour, 100)));

	/// <summary>What the player will buy.</summary>
	private static Page Hills(string name, int month, int hour) =>
		new(name, () => Game.Push(new Scene(Game.world_, new Location(20, 20, 0), month, hour, 50)));

	/// <summary>
	/// The month stays 4, so that only the hour tells the shop pages apart.
	/// </summary>
	private static Page Shop(string name, int hour) =>
		new(name, () => Game.Push(new Scene(Game.worldShop_, new Location(20, 20, 0), 4, hour, 100)));
}
