using System;
using game;

namespace map.effect;

// Each shows something after so many frames, and returns the frame in which it ends, for others to wait for.
public partial class MyEffectShop
{
	public static void AddSmoke(float x, float y, float h) => throw new NotImplementedException();

	public static int AddGameAnime(int sebId, float x, float y, int wait) => throw new NotImplementedException();

	public static int AddComAnime(int sebId, float x, float y, int wait) => throw new NotImplementedException();

	public static void AddSurplus(float x, float y, float h, long value, int wait) => throw new NotImplementedException();

	public static void AddUriage(float x, float y, float h, long value, long bonus, int wait) => throw new NotImplementedException();

	/// <summary>A customer pays for what is in his basket, one thing after the other.</summary>
	public static void AddSurplus2(float x, float y, float h, Human2 from, int wait) => throw new NotImplementedException();

	public static void AddKagoniIreru(float x, float y, float h, int value, int seb, int urimono, int wait) => throw new NotImplementedException();

	public static void AddExp(float x, float y, float h, int urimono, int exp, int wait) => throw new NotImplementedException();

	public static int AddSeason(float sx, float sy, float tx, float ty, int para, int value, int wait) => throw new NotImplementedException();

	public static int AddBuildParaUp(float x, float y, int chiptype, int para, int value, int wait) => throw new NotImplementedException();

	public static int AddCombination(float x, float y, int chiptype, int para, int value, int wait) => throw new NotImplementedException();
}
