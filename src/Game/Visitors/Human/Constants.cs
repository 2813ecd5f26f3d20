namespace game;

public partial class Human
{
	// Beside people.
	public const int TYPE_ANIMAL = 1;
	public const int TYPE_NORIMONO = 2;

	public const int STATE_HOME = 1; // at its tent, lodging or den
	public const int STATE_SLEEP = 2;
	public const int STATE_CHECKIN = 6;

	public const int FLAG_NIGHTINTERST = 1 << 6;
	public const int FLAG_KANRIGOYA_FINISH = 1 << 8; // done with the reception
	public const int FLAG_TAKIBI = 1 << 13; // the campfire was lit

	// The meals of the day: lunch is over, the meal is cooked, it is being eaten, the food is taken out.
	public const int FLAG_HIRU_MESHI = 1 << 14;
	public const int FLAG_MESHI_TUKURU = 1 << 18;
	public const int FLAG_MESHI_TABERU = 1 << 19;
	public const int FLAG_TORIDASU = 1 << 20;

	public const int FLAG_ASA = 1 << 21; // a new morning
	public const int FLAG_HIGAERI = 1 << 22; // doesn't stay overnight
	public const int FLAG_PAY_MONEY = 1 << 23; // the lodging is paid
	public const int FLAG_AURA = 1 << 24; // glows for joy

	/// <summary>From the cell of a visitor to its neighbours, by directions.</summary>
	public static readonly int[][] DIRECT1 = [[0, -1], [1, 0], [0, 1], [-1, 0]];

	/// <summary>What somebody may make up his mind to do. Without an opportunity he passes his time somehow.</summary>
	public enum CustomerActionTypes
	{
		USE_NONE = 0,
		USE_BUILDING = 1,
		USE_EQUIPMENT = 2,
		USE_RENTAL_SHISETSU = 3,
		TALK_ANIMAL = 4,
		SEISAKUBUTSU = 5,
		TAKIBI_RANDOM = 6,
		YOZORA_MIAGERU = 7,
	}
}
