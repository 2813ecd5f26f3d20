using System.Collections.Generic;
using game;
using map;
using zorva.framework.map.objects;
using zorva.vessa.type;

namespace ui;

// Who comes to the camp and to the shop.
public partial class AppData
{
	/// <summary>Somebody may come every so many frames.</summary>
	private const int ARRIVAL_INTERVAL = 40;

	/// <summary>In percent.</summary>
	private const int GREETING = 10;

	private void Arrive(int frame)
	{
		if (IsOpenShop && frame % ARRIVAL_INTERVAL == 0)
			ArriveAtShop();
		if (IsCustomerAppear && !StayTime.IsNight && !StayTime.IsYuugata)
			ArriveAtCamp(frame);
	}

	/// <summary>Draws one of a list. Null when there is none.</summary>
	private static T Draw<T>(List<T> list)
		where T : class
	{
		int index = Random(list.Count);
		return list.Count > 0 ? list[index] : null;
	}

	private static void CountUp(ref int counter) => counter = (counter + 1) % int.MaxValue;

	/// <summary>Puts somebody into an entrance, from which he looks into the map.</summary>
	private void Enter(Human human, Building entrance)
	{
		bool atRightEdge = entrance.xi_ + 1 == map_.Lot.Range.Right;
		Place(human, entrance, atRightEdge ? Dir.LEFT : Dir.RIGHT);
		world_.Add(human);
		human.fade_ = 1;
	}

	/// <inheritdoc cref="Enter(Human, Building)"/>
	private void Enter(Human2 customer, Building entrance)
	{
		Place(customer, entrance, entrance.xi_ > mapShop_.Width / 2 ? Dir.DOWN : Dir.RIGHT);
		worldShop_.Add(customer);
		customer.fade_ = 1;
	}

	private static void Place(MapObject walker, Building entrance, int dir) =>
		(walker.Position, walker.dir_) = (entrance.GetCenter(), dir);

	private static void GreetSometimes(MapObject walker)
	{
		if (Random(100) < GREETING)
			Greet(walker);
	}

	private static void Greet(MapObject walker) => walker.SetFukidashi(Fukidashi.YAHHO, 40, 20, null);
}
