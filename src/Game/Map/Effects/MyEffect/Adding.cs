using data;
using game;

namespace map.effect;

// Each shows something after so many frames, and returns the frame in which it ends, for others to wait for. So far there is nothing
// to see, and nothing is gained by it.
public partial class MyEffect
{
	public static void AddSmoke(float x, float y, float h)
	{
	}

	public static int AddGameAnime(int sebId, float x, float y, int wait) => wait;

	public static int AddComAnime(int sebId, float x, float y, int wait) => wait;

	public static int AddGameAnime2(int sebId, float x, float y, int lay, int wait) => wait;

	public static void AddHuman(Human h)
	{
	}

	public static void AddSurplus(float x, float y, float h, long value, long bonus, int wait)
	{
	}

	public static void AddUriage(float x, float y, float h, long value, long bonus, int wait)
	{
	}

	public static int AddTentBuild(Building to, Building from, int num, int icon) => 0;

	public static int AddSeason(float sx, float sy, float tx, float ty, int para, int value, int wait) => wait;

	public static int AddBuildParaUp(float x, float y, int chiptype, int para, int value, int wait) => wait;

	public static int AddCombination(float x, float y, int chiptype, int para, int value, int wait) => wait;

	public static int AddSyuukakuItem(float x, float y, ItemData item, int num, int zisseki, int wait) => wait;

	public static int AddShinHakken(float x, float y, int wait) => wait;

	public static int AddManzokuGetPre(Human h, float sx, float sy, int num, int wait) => wait;

	public static int AddManzokuGet2(int offH, Human h, int num, int wait) => wait;

	public static int AddSyokuziTsukuru3(Human h, float sx, float sy, int num, int wait) => wait;

	public static int AddKenkyuuPt(float sx, float sy, float tx, float ty, int p, int value, int wait) => wait;

	public static int AddGetKenkyuuPt(Human h, int wadaitype, int num, int wait) => wait;

	/// <summary>Points that burn.</summary>
	public static int AddCampFire(Human h, Building building, int wadaitype, int num, int wait) => wait;

	/// <summary>Money that burns.</summary>
	public static int AddCampFire(Human h, Building building, int money, int wait) => wait;
}
