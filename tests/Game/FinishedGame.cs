using data;
using java.io;
using savedata;
using ui;
using zorva.vessa.io;

namespace Game.Tests;

/// <summary>What somebody has who has seen the ending.</summary>
public static class FinishedGame
{
	public const int SCORE = 500;

	/// <summary>Gives the running game his record of the system.</summary>
	public static void Leave()
	{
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

	/// <summary>Writes the record with another package, and reads it as at the start of the program.</summary>
	public static void Leave(byte[] package)
	{
		S.System.binHikitsugi = package;
		RecordStore.WriteRecord(AppData.RS_SYSTEM, AppData.RSSYS_SYSSAVE, S.System.Current.Save());
		SaveManager.GetInstance().LoadSystem();
	}

	public static byte[] Pack(AppData.Hikitsugi package)
	{
		using ByteArrayOutputStream stream = new();
		package.Serialize(stream);
		return stream.ToByteArray();
	}
}
