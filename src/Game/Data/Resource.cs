/*
 * Registers the packages with the record store by name and holds one shared slot for the loaded
 * manager of each. The static initializers run once, from top to bottom, and each keeps the number
 * that its CreateResource call returns. The manager fields start as null and nothing in this class
 * fills them, so whoever reads one must run after the code that assigns it.
 */
using zorva.vessa.io;
using zorva.vessa.ui;

namespace data;

/// <summary>The packages of the game: their numbers in the record store, and what is loaded of them.</summary>
public static class Resource
{
	// In this order, since the numbers follow from it.
	public static readonly int RSRES_XLS = RecordStore.CreateResource("xls");
	/// <summary>
	/// The number comes from a call at run time, so unlike a const it can't serve as a case label
	/// or an attribute argument.
	/// </summary>
	public static readonly int RSRES_COM = RecordStore.CreateResource("com");
	public static readonly int RSRES_SOUND = RecordStore.CreateResource("sound");
	public static readonly int RSRES_BOOT = RecordStore.CreateResource("boot");
	public static readonly int RSRES_CHIP = RecordStore.CreateResource("chip");
	public static readonly int RSRES_MAP = RecordStore.CreateResource("map");
	public static readonly int RSRES_NUM = RecordStore.CreateResource("num");
	public static readonly int RSRES_TITLE = RecordStore.CreateResource("title");
	public static readonly int RSRES_GAME = RecordStore.CreateResource("game");
	public static readonly int RSRES_UIF = RecordStore.CreateResource("uif");
	public static readonly int RSRES_BODY_ANIMAL = RecordStore.CreateResource("body_animal");
	public static readonly int RSRES_VEHICLE = RecordStore.CreateResource("vehicle");
	public static readonly int RSRES_BODY = RecordStore.CreateResource("body");
	public static readonly int RSRES_EVENT = RecordStore.CreateResource("event");
	public static readonly int RSRES_BODY_BOUSHI = RecordStore.CreateResource("body_boushi");
	public static readonly int RSRES_BODY_KABAN = RecordStore.CreateResource("body_kaban");
	public static readonly int RSRES_CHIP_TENT = RecordStore.CreateResource("chip_tent");
	public static readonly int RSRES_SCHIP = RecordStore.CreateResource("schip");
	/// <summary>
	/// A package added after this one leaves the order of those above as it is.
	/// </summary>
	public static readonly int RSRES_ATLAS = RecordStore.CreateResource("atlas");

	public static ResourceManager com;
	public static ResourceManager sound;
	public static ResourceManager boot;
	public static ResourceManager chip;
	public static ResourceManager map;
	public static ResourceManager num;
	/// <summary>
	/// Seventh here but first among the numbers above, so match managers and numbers by name, not
	/// by position.
	/// </summary>
	public static ResourceManager xls;
	public static ResourceManager title;
	public static ResourceManager game;
	public static ResourceManager uif;
	public static ResourceManager bodyAnimal;
	public static ResourceManager vehicle;
	public static ResourceManager body;
	/// <summary>
	/// The @ only lets a C# keyword serve as a name; the field is called event.
	/// </summary>
	public static ResourceManager @event;
	public static ResourceManager bodyBoushi;
	public static ResourceManager bodyKaban;
	public static ResourceManager chipTent;
	public static ResourceManager schip;
	public static ResourceManager atlas;

	/// <summary>The season whose pictures the chip package has now; -1 before any.</summary>
	public static int loadedChipResourceSeason_ = -1;
}
