using main;
using ui;

namespace Album;

/// <summary>A game in which much has been found, and much is going on.</summary>
internal static class RichGame
{
	public static void Begin()
	{
		AppData game = AppData.GetInstance();
		game.NewGame(0, ["森のキャンプ場\b"]);
		S.Gametime = new GameCalender(3, 5, 13, 40, 0, 0).time_;
		S.Money = 1_234_567;
		for (int kind = 0; kind < AppData.KENKYUU_PT_EMD; kind++)
			game.AddKenkyuuPt(kind, 7 * 12 * (kind * kind * kind + 1) * (kind + 1), false);
	}
}
