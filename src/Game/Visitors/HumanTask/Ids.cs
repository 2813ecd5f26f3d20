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

	// Leisure.
	public static readonly Id ID_CAMERA = Make(2);
	public static readonly Id ID_UTSUBUSE = Make(3);
	public static readonly Id ID_HORU = Make(24);
	public static readonly Id ID_MUSHITORI = Make(25);
	public static readonly Id ID_TSURI = Make(26);
	public static readonly Id ID_TENTAIKANSOKU = Make(27);
	public static readonly Id ID_SUWARU = Make(28);
	public static readonly Id ID_SYUUKAKU_ITEM = Make(32);
	public static readonly Id ID_SKETCH = Make(46);
	public static readonly Id ID_TAKOAGE = Make(47);
	public static readonly Id ID_UTAU = Make(48);
	public static readonly Id ID_OYOGU = Make(49);
	public static readonly Id ID_RAZICON = Make(50);
	public static readonly Id ID_BIRD_WATCHING = Make(51);
	public static readonly Id ID_NAWATOBI = Make(52);
	public static readonly Id ID_CATCHBOUL = Make(53);
	public static readonly Id ID_SUWATTE_NOMU = Make(54);
	public static readonly Id ID_SUWATTE_TABERU = Make(55);
	public static readonly Id ID_SUWATTE_TABERU_KATATE = Make(56);
	public static readonly Id ID_AOMUKE = Make(73);
	public static readonly Id ID_BOOM_WAIT = Make(77);
	public static readonly Id ID_KYOROKYORO = Make(84);

	// Animals, and people with them.
	public static readonly Id ID_ANIMAL_SLEEP = Make(33);
	public static readonly Id ID_ANIMAL_SYOKUZI = Make(34);
	public static readonly Id ID_DOUBUTSU_TALK = Make(39);

	// Nobody does these yet.
	public static readonly Id ID_HAPPY = Make(12);
	public static readonly Id ID_SURPRISED = Make(13);
	public static readonly Id ID_PET = Make(14);

	// They are never queued. The first two only say where a group stands for such an activity, the last one that there is none.
	public static readonly Id ID_KUDAMONO_SYUUKAKU = Make(72);
	public static readonly Id ID_RYOURI = Make(74);
	public static readonly Id ID_NONE = Make(85);

	private static Id Make(int value) => new(value, typeof(HumanTask));
}
