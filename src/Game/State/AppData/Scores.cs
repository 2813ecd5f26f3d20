namespace ui;

// The records of all games.
public partial class AppData
{
	/// <summary>The best score at the end of a game.</summary>
	public long GetHighScore() => S.System.Highscore;

	/// <summary>The most money that anybody ever had before the end of a game.</summary>
	public long GetMoneyHighScore() => S.System.MoneyHighscore;
}
