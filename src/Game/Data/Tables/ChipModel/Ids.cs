namespace data;

// The rows that the game knows by their numbers.
public partial class ChipModel
{
	// Ground, ways and water.
	public const int ID_MICHI = 1;
	public const int ID_MICHI2 = 39;
	public const int ID_GRASS = 13;
	public const int ID_DOURO = 15;
	public const int ID_DOURO_HODOU = 17;
	public const int ID_DOURO_YOKO_HODOU = 31;
	public const int ID_JARI = 22;
	public const int ID_TYUUSYA_SPACE = 9;
	public const int ID_KONTYUUSAISYUU_ZIMEN = 6;
	public const int ID_KUKAKU_SHIBAHU = 153;
	public const int ID_KAWA = 16;
	public const int ID_KAWA_RANGE = 5;
	public const int ID_MIZUUMI = 325;
	public const int ID_UMI = 28;
	public const int ID_NAMIUCHIGIWA = 32;
	public const int ID_TAKI00 = 3;
	public const int ID_TAKI01 = 4;
	public const int ID_IWA = 29;
	public const int ID_IWABA = 33;
	public const int ID_HASHI = 327;
	public const int ID_KAIDAN = 123;

	// The steps of terraces, from the lowest on.
	public const int ID_DANSA1 = 339;
	public const int ID_DANSA2 = 342;
	public const int ID_DANSA3 = 343;
	public const int ID_DANSA4 = 344;
	public const int ID_DANSA5 = 345;
	public const int ID_DANSA6 = 346;
	public const int ID_DANSA7 = 347;
	public const int ID_DANSA8 = 348;
	public const int ID_DANSA9 = 349;

	// Where visitors come in, and where vehicles come and go.
	public const int ID_DEIRIGUCHI = 100;
	public const int ID_NORIMONO_IRIGUCHI = 101;
	public const int ID_NORIMONO_DEGUCHI = 102;

	// What covers land that is still to be bought, and what lies around the map.
	public const int ID_SYOUGAIBUTSU = 146;
	public const int ID_SOTOGAWA = 269;

	// Facilities and what visitors bring.
	public const int ID_KANRIGOYA = 266;
	public const int ID_KANRIGOYA2 = 145;
	public const int ID_TREE = 79;
	public const int ID_CHECK_BUILD_ITEM_MODEL = 79;
	public const int ID_CAMP_KYOUSITSU = 20;
	public const int ID_EQUIPMENT00 = 44;
	public const int ID_MUSITORI = 18;
	public const int ID_IDOUHANBAISYA = 150;
	public const int ID_ICECREAM = 111;
	public const int ID_MAKIGOYA = 119;
	public const int ID_TAKIBI = 253;
	public const int ID_GRIRU = 88;
	public const int ID_CAMPFIRE = 117;
	public const int ID_ONSEN = 189;
	public const int ID_KIKYUU = 118;
	public const int ID_SUIZIBA = 78;
	public const int ID_DORAMUKAN_HURO = 173;
	public const int ID_HANABI = 83;
	public const int ID_TENT_SAMPLE = 212;

	// The shop.
	public const int ID_MISE_ZIMEN = 356;
	public const int ID_MISE_IRIGUCHI = 363;
	public const int ID_TENT_SHOP_ZIMEN = 364;
	public const int ID_REGI = 355;
	public const int ID_TENT_URIBA = 376;
	public const int ID_OTAMESHI = 378;
	public const int ID_ZAIKOOKIBA = 408;

	/// <summary>They take one group at a time.</summary>
	public static readonly int[] ONEVISIT_MODLES = [57, 180, 147, 52, 53];

	/// <summary>They are shaded at night.</summary>
	public static readonly int[] SHADE_MODELS = [38, 274, 153, 15, 17, 1, 39, 31, 13, 14, 27, 22, 28, 32, 16, 357, 358];
}
