/*
 * Shows people, animals and vehicles on the map, in two ways. The Play methods set them up by hand
 * on an empty Meadow and give them tasks that outlast the picture; the Watch methods run a
 * BusyCamp or BusyShop step by step until an hour comes or somebody does what is wanted. Both end
 * in Watch, which wraps an open action and a look function in a Stage. Open has to run first,
 * because look reads the map, camp or guest that it has left behind.
 */
using System;
using System.Linq;
using data;
using game;
using map;
using Tests.Visitors;
using ui;
using zorva.vessa.type;
using TaskId = zorva.vessa.ui.Id;

namespace Album;

/// <summary>What visitors do, seen from near.</summary>
internal sealed class Visitors : Chapter
{
	/// <summary>
	/// Given as the length of a task, so that nobody finishes while he is being shown.
	/// </summary>
	private const int LONG = 100_000;
	/// <summary>
	/// Facilities are cut into chunks of this size: 14 of them would make pages of 6, 6 and 2, each
	/// named after its ids.
	/// </summary>
	private const int ON_A_PAGE = 6;

	/// <summary>
	/// The name becomes that of the page, and the task is what WatchGuest waits for as a guest's
	/// first one. These are looked for in the ordinary camp, those of PASTIMES in a camp made with
	/// isMeadow.
	/// </summary>
	private static readonly (string Name, TaskId Task)[] MOMENTS =
	[
		("lines", HumanTask.ID_NARABU), ("pitching", HumanTask.ID_TENT_BUILD), ("striking", HumanTask.ID_TENT_REMOVE), ("lighting", HumanTask.ID_TAKIBI_BUILD),
		("unpacking", HumanTask.ID_TORIDASU), ("cooking", HumanTask.ID_SYOKUZI_TSUKURU),
		("eating", HumanTask.ID_SYOKUZI_TABERU), ("buying-food", HumanTask.ID_SYOKUZI_KAU), ("harvesting", HumanTask.ID_SYUUKAKU_ITEM),
		("stars", HumanTask.ID_YOZORAWO_MIAGERU),
	];

	private static readonly (string Name, TaskId Task)[] PASTIMES =
	[
		("photo", HumanTask.ID_CAMERA), ("nap", HumanTask.ID_UTSUBUSE), ("rest", HumanTask.ID_SUWARU),
		("kite", HumanTask.ID_TAKOAGE), ("song", HumanTask.ID_UTAU), ("birds", HumanTask.ID_BIRD_WATCHING),
		("toy-car", HumanTask.ID_RAZICON), ("sketch", HumanTask.ID_SKETCH), ("tea", HumanTask.ID_SUWATTE_NOMU),
		("swimming", HumanTask.ID_OYOGU), ("book-or-knife", HumanTask.ID_ANY),
	];

	protected override Page[] Pages =>
	[
		Play("leisure", PlayLeisure),
		Play("telescopes", PlayTelescopes),
		Play("making", PlayMaking),
		WatchCamp("morning", 4, 9),
		WatchCamp("noon", 4, 12),
		WatchCamp("evening", 4, 17),
		WatchCamp("night", 4, 20),
		WatchCamp("midnight", 4, 23),
		WatchCamp("summer", 7, 14),
		WatchCamp("autumn", 10, 11),
		WatchCamp("winter", 1, 13),
		WatchCamp("winter-evening", 1, 18),
		WatchCamp("fever", 5, 13, isFever: true),
		.. MOMENTS.Select(static moment => WatchGuest(moment.Name, human => human.Tasks.FirstId == moment.Task)),
		WatchGuest("notes", static human => human.Tasks.FirstId == HumanTask.ID_SYOKUZI_TSUKURU, since: 30),
		WatchGuest("glow", static human => human.IsAura, isMeadow: true, since: 40),
		WatchParty("breakfast", HumanTask.ID_TAKIBI_RANDOM, static () => StayTime.IsAsa),
		WatchParty("lunch", HumanTask.ID_SYOKUZI_TABERU, static () => StayTime.IsDaytime),
		WatchParty("fireside", HumanTask.ID_TAKIBI_RANDOM, static () => StayTime.IsNight),
		WatchGuest("fishing", static human => IsCatching(human, VisitAnimeData.ID_TSURI), isMeadow: true),
		WatchGuest("insects", static human => IsCatching(human, VisitAnimeData.ID_MUSHITORI), isMeadow: true),
		.. PASTIMES.Select(static pastime => WatchGuest(pastime.Name, human => human.Tasks.FirstId == pastime.Task, isMeadow: true)),
		WatchShop("shop", 100),
		WatchShop("shop-near", 200),
		Play("lights", PlayLights),
		Play("hill", PlayHill),
		Play("vehicles", PlayVehicles),
		Play("animals", PlayAnimals),
		.. Facilities.Chunk(ON_A_PAGE).Select(static models =>
			Play($"facilities-{string.Join('-', models.Select(static model => model.id_))}", map => PlayFacilities(map, models))),
	];

	/// <summary>All that guests use.</summary>
	private static ChipModel[] Facilities => [.. ChipModel.data.Where(static row => row is { category_: ChipModel.CATEGORY_01 or ChipModel.CATEGORY_02 } && row.IsVisit())];

	/// <summary>
	/// The meadow is made when the page opens, and look then takes the middle cell of the map that
	/// is current.
	/// </summary>
	private static Page Play(string name, Action<GameMap> play) => Watch(name, 100, () => play(new Meadow().Map), static () => AppData.GetInstance().map_.Mapchips[Meadow.MIDDLE][Meadow.MIDDLE]);

	/// <summary>A camp that has everything, where most people are.</summary>
	private static Page WatchCamp(string name, int month, int hour, bool isFever = false)
	{
		// Shared by the two lambdas: the first fills it, the second may only run afterwards.
		BusyCamp? camp = null;
		return Watch(name, 100, () =>
		{
			camp = new BusyCamp();
			// The clock starts at 7, before each of the hours that the pages ask for, so the camp
			// has time to fill up.
			S.Gametime = AppData.GetGameTime(3, month, 7, 0, 0, 0);
			Until(hour, camp.Step);
			// Set only after the steps, so that the fever has not run down when the picture is
			// taken.
			S.FeverFrameNokori = isFever ? AppData.FEVER_MAX : 0;
		}, () => (MapChip)camp!.Visitors.MaxBy(one => camp.Visitors.Count(other => other.Visible() && IsNear(one, other)))!.GetMapchip());
	}

	/// <summary>
	/// The box is wider than it is high. WatchCamp centres on the visitor with the most visible
	/// people in his box, himself included.
	/// </summary>
	private static bool IsNear(Human one, Human other) => Math.Abs(one.Position.X - other.Position.X) < 250 && Math.Abs(one.Position.Y - other.Position.Y) < 140;

	/// <summary>
	/// Without an item the left side is null and equals no animation.
	/// </summary>
	private static bool IsCatching(Human human, int anime) => human.Tasks.FirstId == HumanTask.ID_SYUUKAKU_ITEM && human.SyuukakuItem?.data_.VisitAmine.id_ == anime;

	/// <summary>
	/// The first guest in full view who does something. He has just begun, and is in the midst of it when the page rests. The far
	/// corner of the camp if nobody does.
	/// </summary>
	/// <param name="isMeadow">Has he to pass the time by himself?</param>
	/// <param name="since">For how many frames he has been at it.</param>
	private static Page WatchGuest(string name, Predicate<Human> does, bool isMeadow = false, int since = 5)
	{
		// Outlives the first lambda, so that the second can centre on him; null there means that
		// nobody was found.
		Human? guest = null;
		return Watch(name, 200, () =>
		{
			BusyCamp camp = new(isMeadow: isMeadow);
			// Gives up after twelve months of steps, so a rare task makes a page slow but cannot
			// hang it.
			for (int left = 12 * BusyCamp.MONTH; left > 0 && guest == null; left--)
			{
				camp.Step();
				// The frame must equal since exactly, which catches a guest once in each task.
				// Only the owner of a group counts. On a meadow one who is alone is refused for
				// about the first month, while left is still 11 months or more, and accepted later
				// rather than finding nobody.
				guest = Array.Find(camp.Visitors, human => does(human) && human.Tasks.First?.Frame == since && human.IsGroupOwner && IsSeen(human) && (!isMeadow || human.group_.Num > 1 || left < 11 * BusyCamp.MONTH));
			}
		}, () => (MapChip?)guest?.GetMapchip() ?? AppData.GetInstance().map_.Mapchips[0][0]);
	}

	/// <summary>Where nothing hides them: three at least who do the same.</summary>
	private static Page WatchParty(string name, TaskId task, Func<bool> isTime) => WatchGuest(name, human => isTime()
		&& human.group_.Num > 2 && human.group_.Humans.TrueForAll(other => other.Tasks.FirstId == task), isMeadow: true);

	/// <summary>Does nothing stand in front of somebody's feet and face?</summary>
	private static bool IsSeen(Human human)
	{
		// Tested at two heights over his position, 2 for the feet and 16 for the face; y grows
		// downwards, so the height is subtracted.
		GameMap map = AppData.GetInstance().map_;
		return human.Visible() && IsFree(2) && IsFree(16);

		bool IsFree(int height)
		{
			// Yields the depth of the foremost thing at that dot. The guest is free there only if
			// his own depth is greater; a tie counts as hidden.
			map.FindForemost(human.Position.X, human.Position.Y - height, out float depth);
			return map.GetDepthPosition(human.Position) > depth;
		}
	}

	private static Page WatchShop(string name, int zoom) => Watch(name, zoom, static () =>
	{
		// Runs until two in the afternoon, so that there are customers to be seen.
		BusyShop shop = new() { Room = 15 };
		Until(14, shop.Step);
	}, static () => AppData.GetInstance().mapShop_.Mapchips[17][18]);

	private static void Until(int hour, Action step)
	{
		// Steps at least once, even if the hour is already right. A step must not skip a whole
		// hour, or the loop would run on into the next day.
		do
			step();
		while (AppData.GetGameCalendar().Hour != hour);
	}

	/// <param name="open">Begins the game that is shown.</param>
	/// <param name="look">Tells what is in the middle of the view.</param>
	private static Page Watch(string name, int zoom, Action open, Func<MapChip> look) =>
		new(name, () => AppData.GetInstance().Push(new Stage(zoom, open, look)), IsScene: true);

	/// <summary>Each animation of the table of what guests do.</summary>
	private static void PlayLeisure(GameMap map)
	{
		// Several rows may share an animation; Distinct keeps one guest for each.
		int[] animations = [.. VisitAnimeData.data.Where(static row => row != null).Select(static row => row.sebChara_).Distinct()];
		for (int i = 0; i < animations.Length; i++)
		{
			// Eight to a row around the middle: guest 0 stands at -168, -96 and guest 9 at -120,
			// -48. The division of whole numbers gives the row.
			Human human = Enter(map, i, (i % 8 - 3.5) * 48, (i / 8 - 2) * 48);
			human.dir_ = i % Dir.END;
			human.Tasks.AddSuwaru(animations[i], LONG);
		}
	}

	/// <summary>Few own one, so nobody could wait for that.</summary>
	private static void PlayTelescopes(GameMap map)
	{
		// Rows that are null compare as unequal and are passed over.
		VisitAnimeData stars = VisitAnimeData.data.First(static row => row?.GetHumanTaskId() == HumanTask.ID_TENTAIKANSOKU);
		for (int i = 0; i < 3; i++)
			Enter(map, i, (i - 1) * 96, 0).Tasks.AddTentaikansou(stars, R.Body.TENTAI_KANSOKU_U, LONG);
	}

	/// <summary>Whatever guests make of what lies about, half done.</summary>
	private static void PlayMaking(GameMap map)
	{
		// Null rows fail the comparison with 0 too. Below, four stand in a row, 96 dots apart, and
		// i / 4 * 60 divides first: work 5 is 60 dots down.
		ChipModel[] works = [.. ChipModel.data.Where(static row => row?.seisakuAnime_ > 0)];
		for (int i = 0; i < works.Length; i++)
			Enter(map, i, (i % 4 - 1.5) * 96, i / 4 * 60).Tasks.AddBuildSeisakubutsu(works[i]);
	}

	/// <summary>Up and down two terraces.</summary>
	private static void PlayHill(GameMap map)
	{
		// Half the side of the lower terrace: level 0 covers 8 by 8 cells, level 1 the inner 4 by
		// 4. The lower one is laid in full before the upper one is set on it.
		const int SIZE = 4;
		for (int level = 0; level < 2; level++)
			for (int yi = Meadow.MIDDLE - SIZE + 2 * level; yi < Meadow.MIDDLE + SIZE - 2 * level; yi++)
				for (int xi = Meadow.MIDDLE - SIZE + 2 * level; xi < Meadow.MIDDLE + SIZE - 2 * level; xi++)
					map.Build(level == 0 ? ChipModel.ID_DANSA1 : ChipModel.ID_DANSA2, xi, yi, true);
		// Two lines of 11 cross the hill, one falling and one rising to the right. The first is
		// shifted 12 down, so that the two in the middle, 5 and 16, stand at 0, 12 and 0, 0 and
		// not on one spot.
		for (int i = 0; i < 22; i++)
		{
			Point across = map.Mapchips[Meadow.MIDDLE][Meadow.MIDDLE].GetCenter();
			Human human = Enter(map, i, 0, 0);
			// Enter can only place him on the centre of a cell, so the exact position is set
			// afterwards.
			human.Position = across + new Point((i % 11 - 5) * 20, (i < 11 ? 1 : -1) * (i % 11 - 5) * 10 + (i < 11 ? 12 : 0), 0);
			human.Tasks.AddWait(LONG);
		}
	}

	/// <summary>A lantern and a flashlight from all sides, on the way and at rest.</summary>
	private static void PlayLights(GameMap map)
	{
		// At nine in the evening, since by day the lights would hardly tell.
		S.Gametime = AppData.GetGameTime(1, 4, 21, 0, 0, 0);
		for (int i = 0; i < 4 * Dir.END; i++)
		{
			// A column for each direction. The 1.5 here and the 8 below count on Dir.END being 4.
			Human human = Enter(map, i, (i % Dir.END - 1.5) * 80, (i / Dir.END - 1.5) * 54);
			// Rows change between the two lights: 0 to 3 have a lantern, 4 to 7 a flashlight, and
			// again from 8 on.
			int light = i % 8 < Dir.END ? UrimonoData.FLAG_RANTAN : UrimonoData.FLAG_KAITYUUDENTOU;
			human.GetCharacter().syozi_ = [UrimonoData.data.First(goods => goods?.Check(light) == true)];
			human.dir_ = i % Dir.END;
			// The first two rows stand still, the others walk. A target is 400 across and 200 down
			// or up, the slope of the map's ways: UP leads to +400, -200.
			if (i < 8)
				human.Tasks.AddWait(LONG);
			else
				human.Tasks.AddMove(human.Position.X + 400 * (i % Dir.END is Dir.UP or Dir.RIGHT ? 1 : -1), human.Position.Y + 200 * (i % Dir.END is Dir.RIGHT or Dir.DOWN ? 1 : -1), 1);
		}
	}

	/// <summary>Each from all sides, and bicycles.</summary>
	private static void PlayVehicles(GameMap map)
	{
		Character[] vehicles = [.. Character.data.Where(static row => row is { type_: Character.TYPE_NORIMONO })];
		// One row for each vehicle and one column for each direction; i / Dir.END picks the
		// vehicle, i % Dir.END the side.
		for (int i = 0; i < vehicles.Length * Dir.END; i++)
		{
			// Enter makes a customer; type and character are overwritten at once, so index 0 has
			// no bearing on what is seen.
			Human human = Enter(map, 0, (i % Dir.END - 1.5) * 96, (i / Dir.END - 1.5) * 56);
			(human.type_, human.characterIndex_, human.dir_) = (Human.TYPE_NORIMONO, vehicles[i / Dir.END].id_, i % Dir.END);
		}
		for (int i = 0; i < Dir.END; i++)
		{
			// Here the person stays a customer and is given a vehicle to ride.
			Human human = Enter(map, i, (i - 1.5) * 96, 100);
			(human.vehicle_, human.dir_) = (VehicleData.data[VehicleData.ID_ZITENSYA], i);
			human.Tasks.AddWait(LONG);
		}
	}

	private static void PlayAnimals(GameMap map)
	{
		Character[] animals = [.. Character.data.Where(static row => row is { type_: Character.TYPE_ANIMAL })];
		for (int i = 0; i < animals.Length; i++)
		{
			// Made as a customer and turned into an animal, as with the vehicles. Sleeping, eating
			// and waiting take turns by i % 3.
			Human animal = Enter(map, 0, (i % 8 - 3.5) * 48, (i / 8 - 2) * 40);
			(animal.type_, animal.characterIndex_, animal.dir_) = (Human.TYPE_ANIMAL, animals[i].id_, i % Dir.END);
			if (i % 3 == 0)
				animal.Tasks.AddAnimalSleep(LONG);
			else if (i % 3 == 1)
				animal.Tasks.AddAnimalSyokuzi(LONG);
			else
				animal.Tasks.AddWait(LONG);
		}
	}

	/// <summary>Each with as many people as it has room for.</summary>
	private static void PlayFacilities(GameMap map, ChipModel[] models)
	{
		for (int i = 0; i < models.Length; i++)
		{
			// Three to a row, 144 dots apart; with six on a page the rows lie at -20 and 90. The
			// dots are turned into a cell, because Build wants its indexes.
			MapChip cell = GetCell(map, (i % 3 - 1) * 144, i / 3 * 110 - 20);
			map.Build(models[i].id_, cell.Xi, cell.Yi, 0, true);
			// Read back from the cell, so this must follow Build.
			var facility = (Building)cell.Building;
			// In dens, the other places are for animals.
			int groups = models[i].type_ == ChipModel.TYPE_DOUBUTSU_SUMIKA ? 1 : facility.GetNodeGroupNum();
			for (int seats = 0; seats < groups; seats++)
			{
				// Begins anew for each group of places, so that strangers do not become one party.
				// The group of the first guest takes in him and those who follow, at most four: of
				// 7 places 4 are filled.
				HumanGroup? party = null;
				for (int seat = 0; seat < Math.Min(facility.GetUsageNodeNum(seats), 4); seat++)
				{
					Human human = Use(map, facility, seats, seat);
					(party ??= human.group_).AddHuman(human);
				}
			}
		}
	}

	private static Human Use(GameMap map, Building facility, int seats, int seat)
	{
		// Within a facility the index differs from place to place, as seat stays below 4: group 1,
		// seat 2 adds 6. So neighbours are different people while the table has enough.
		Human human = Enter(map, facility.ModelId + 4 * seats + seat, 0, 0);
		// Gives the place and direction that belong to this seat, which replace the middle cell
		// where Enter has put him.
		Human.GetQueuePosition(facility, seats, seat, out Point place, out int dir);
		(human.Position, human.dir_) = (place, dir);
		(human.Visit, human.VisitGroupIndex, human.VisitNodeIndex) = (facility, seats, seat);
		// Facility, group and place are noted on him before the stay is added.
		human.Tasks.AddStay();
		return human;
	}

	/// <summary>The cell so many dots beside the middle of the view.</summary>
	private static MapChip GetCell(GameMap map, double right, double down)
	{
		// The offset is in dots, not cells, and the answer is whatever cell lies under that dot,
		// so nearby offsets can give the same one.
		Point middle = map.Mapchips[Meadow.MIDDLE][Meadow.MIDDLE].GetCenter();
		return map.GetMapChip(middle.X + (float)right, middle.Y + (float)down);
	}

	/// <inheritdoc cref="GetCell"/>
	private static Human Enter(GameMap map, int index, double right, double down)
	{
		// Rows with a talk of their own are left out. The remainder below starts over when index
		// exceeds the number of people, so any index from 0 up will do, as long as the list is not
		// empty.
		Character[] people = [.. Character.data.Where(static row => row is { type_: Character.TYPE_CHARACTER, talk_: -1 })];
		Human human = map.World.Add(new Human(map, Human.TYPE_CUSTOMER, people[index % people.Length].id_, false));
		human.Position = GetCell(map, right, down).GetCenter();
		// Every guest gets a group of his own; PlayFacilities later joins them into parties.
		map.CreateHumanGroup(human, HumanGroup.TYPE_SYUUDAN);
		return human;
	}
}
