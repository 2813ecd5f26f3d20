/*
 * Supplies the terrain and buildings that the camp's map is made of, in the form that the map
 * framework expects. MakeAll creates the things for one package, MakeCore turns each into a
 * ModelCore, and Draw and Render later go back to that core through ModelCore.GetCore. The
 * pictures come from the shared Sprites, whichever package a thing belongs to, so they have to be
 * loaded before anything is drawn.
 */
using zorva.framework.data;
using zorva.framework.map;
using zorva.framework.map.data;
using zorva.vessa.ui;

namespace Tests.Camp;

/// <summary>What can stand in the camp. The sprite of each has its number.</summary>
internal sealed class Thing(
	string package, int id, string name, ModelCore.Flags flags, int width = 1, int height = 1, int[]? spaces = null)
	: IChipModel
{
	private const ModelCore.Flags GROUND =
		ModelCore.Flags.Lowest | ModelCore.Flags.Underlayer | ModelCore.Flags.NonDynamics;

	private const ModelCore.Flags BUILDING = ModelCore.Flags.Building | ModelCore.Flags.NonStatics;

	/// <summary>The loaded sprites.</summary>
	public static ResourceManager Sprites { get; } = new();

	/// <summary>All things in the order of their numbers.</summary>
	/// <param name="package">The package of maps that they are for.</param>
	public static Thing[] MakeAll(string package) =>
	[
		new(package, 0, "meadow", GROUND),
		new(package, 1, "path", GROUND, spaces: [-1]),
		new(package, 2, "water", GROUND, spaces: [-1]),
		new(package, 3, "hill", GROUND),
		new(package, 4, "tree", ModelCore.Flags.NonStatics, spaces: [-1]),
		new(package, 5, "tent", BUILDING, spaces: [-1]),
		new(package, 6, "hut", BUILDING, 2, 2, [-1]),
		new(package, 7, "yard", BUILDING, 3, 3, [-1]),
		new(package, 8, "lodge", BUILDING, 2, 2, [-1]),
		new(package, 9, "bridge", ModelCore.Flags.NonStatics, spaces: [-1]),
		new(package, 10, "bench", BUILDING, spaces: [-1]),
		new(package, 11, "peak", GROUND),
	];

	public int id_ { get; set; } = id;
	public int sort_ { get; set; }
	public string name_ { get; set; } = name;
	/// <summary>
	/// Starts at 0, since the constructor's flags aren't stored here but given to the core in
	/// MakeCore.
	/// </summary>
	public long flag_ { get; set; }
	public bool new_ { get; set; }
	public bool read_ { get; set; }

	public bool Check(long bit) => (flag_ & bit) != 0;

	/// <summary>
	/// Reads id_ and not the constructor's parameter, so a number changed before this call is the
	/// one the core gets. Things made without spaces, such as the meadow, pass null on.
	/// </summary>
	public ModelCore MakeCore()
	{
		ModelCore core = new(package, this, 0, id_, [0], width, height, spaces, null);
		core.SetRoute([], 1, 50);
		core.SetFlag(flags, true);
		return core;
	}

	public ResourceManager GetResource(int seb) => Sprites;

	/// <summary>
	/// The ground arrives as a model too, so it needs a core of its own that GetCore can find.
	/// </summary>
	public void Draw(Graphics g, int x, int y, int h, int frame, ZvMap map, int anchor, IChipModel ground) =>
		ModelCore.GetCore(this).Draw(g, x, y, h, frame, map, anchor, ModelCore.GetCore(ground), true);

	public void Render(Graphics g, int x, int y, int h, int frame, ZvMap map) =>
		ModelCore.GetCore(this).Render(g, x, y, h, frame, map);
}
