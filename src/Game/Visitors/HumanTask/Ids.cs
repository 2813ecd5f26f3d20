using zorva.vessa.ui;

namespace game;

// The kinds of tasks. Saves and the table of what visitors do hold their numbers, so those never change.
public partial class HumanTask
{
	public static readonly Id ID_STATE = Make(0);
	public static new readonly Id ID_FUKIDASHI = Make(1);
	public static readonly Id ID_VISIBLE = Make(4);
	public static readonly Id ID_IDLE = Make(6);
	public static readonly Id ID_POSITION = Make(7);

	// Coming, going and waiting for one another.
	public static readonly Id ID_APPEAR = Make(15);
	public static readonly Id ID_ENTER = Make(86);
	public static readonly Id ID_GROUP_WAIT = Make(22);
	public static readonly Id ID_GROUP_REACH_OFF = Make(23);
	public static readonly Id ID_SYUUGOU = Make(75);
	public static readonly Id ID_NORIMONO_NORU = Make(37);
	public static readonly Id ID_NORIMONO_ORIRU = Make(38);
	public static readonly Id ID_DOUBUTSU_NORU = Make(40);
	public static readonly Id ID_DOUBUTSU_ORIRU = Make(41);
	public static readonly Id ID_KURUMA_ORIRU = Make(42);
	public static readonly Id ID_KURUMA_HASSYA = Make(43);
	public static readonly Id ID_TOBU = Make(45);

	// At a facility.
	public static readonly Id ID_NARABU = Make(65);
	public static readonly Id ID_STAY = Make(9);
	public static readonly Id ID_SYOKUZI_KAU = Make(76);
	public static readonly Id ID_REZI_CUSTOMER = Make(81);
	public static readonly Id ID_SC_CUSTOMER = Make(83);

	// At the site.
	public static readonly Id ID_TENT_BUILD = Make(17);
	public static readonly Id ID_TENT_REMOVE = Make(18);
	public static readonly Id ID_TAKIBI_BUILD = Make(21);
	public static readonly Id ID_TAKIBI_RANDOM = Make(69);
	public static readonly Id ID_YOZORAWO_MIAGERU = Make(70);
	public static readonly Id ID_TORIDASU = Make(68);
	public static readonly Id ID_SYOKUZI_TSUKURU = Make(66);
	public static readonly Id ID_SYOKUZI_TABERU = Make(67);
	public static readonly Id ID_BUILD_SEISAKUBUTSU = Make(87);
	public static readonly Id ID_REMOVE_SEISAKUBUTSU = Make(88);

	// On the grass. What else visitors do there are pastimes.
	public static readonly Id ID_SYUUKAKU_ITEM = Make(32);

	// Animals, and people with them.
	public static readonly Id ID_ANIMAL_SLEEP = Make(33);
	public static readonly Id ID_ANIMAL_SYOKUZI = Make(34);
	public static readonly Id ID_DOUBUTSU_TALK = Make(39);

	// Nobody does these yet.
	public static readonly Id ID_HAPPY = Make(12);
	public static readonly Id ID_SURPRISED = Make(13);
	public static readonly Id ID_PET = Make(14);

	// Is never queued: a group that goes somewhere does nothing there.
	public static readonly Id ID_NONE = Make(85);

	private static Id Make(int value) => new(value, typeof(HumanTask));
}
