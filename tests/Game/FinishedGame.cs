using System;
using data;
using java.io;
using savedata;
using ui;

namespace Game.Tests;

/// <summary>Gives the running game the system's record of a player who has seen the ending, until it is disposed of.</summary>
public sealed class FinishedGame : IDisposable
{
	public const int SCORE = 500;

	private readonly byte[] systemBefore_;

	public FinishedGame()
	{
		_ = RunningGame.Instance;
		systemBefore_ = S.System.Current.Save();

		S.System.OpenHighspeed = 1;
		S.System.Highscore = SCORE;
		// Nothing has the number 999.
		Leave(Pack(new AppData.Hikitsugi
		{
			customers_ = [[999, 1, 0, 0], [Character.ID_MANEKIN, 1, 3, 40]],
			customersSyozihin_ = [[1], [0, 999, 2]],
			chips_ =
			[
				[999, 1, 1, 1, 0, 0, 0, 0], [ChipModel.ID_CAMPFIRE, 1, 2, 4, 5, 6, 700, 0], [133, 1, 7, 0, 0, 0, 0, 0],
				[134, 1, 1200, 1, 0, 0, 0, 0], [135, 1, 0, 1, 0, 0, 0, 0], [136, 1, 3, 1, 0, 0, 0, 0],
			],
			urimono_ = [[999, 1, 2, 0], [1, 1, 6, 30], [2, 0, 0, 0]],
		}));
	}

	public static byte[] Pack(AppData.Hikitsugi package)
	{
		using ByteArrayOutputStream stream = new();
		package.Serialize(stream);
		return stream.ToByteArray();
	}

	/// <summary>Writes the record with another package, and reads it as at the start of the program.</summary>
	public static void Leave(byte[] package)
	{
		S.System.binHikitsugi = package;
		Load(S.System.Current.Save());
	}

	public void Dispose()
	{
		SaveManager.HIKITSUGI = false;
		Load(systemBefore_);
	}

	/// <summary>Puts a system's record in the place of the present one.</summary>
	public static void Load(byte[] system)
	{
		zorva.vessa.io.RecordStore.WriteRecord(AppData.RS_SYSTEM, AppData.RSSYS_SYSSAVE, system);
		SaveManager.GetInstance().LoadSystem();
	}
}
