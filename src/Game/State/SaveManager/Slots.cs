using System;
using System.Globalization;
using System.IO;
using main;
using zorva.vessa.io;
using zorva.vessa.util;

namespace savedata;

// What the list of slots says of each camp stands in the system's record. The camps themselves decide whether they are there.
public partial class SaveManager
{
	private const int SLOTS = SystemData.SAVESLOT_AUTO2 + 1;

	private static void Describe(int slot, SaveData game)
	{
		GameCalender now = new(game.lngs[SaveData.SAVEL_GAMETIME]);
		S.System.ints[SystemData.SYSSAVEI_SAVE1_DATE + slot] = now.Year * 10_000 + now.Month * 100 + now.Hour;
		S.System.strs[SystemData.SYSSAVES_SAVE1_MONEY + slot] = game.lngs[SaveData.SAVEL_MONEY].ToString(CultureInfo.InvariantCulture);
		S.System.strs[SystemData.SYSSAVES_SAVE1_NAME + slot] = game.strs[SaveData.SAVES_NAME];
	}

	/// <summary>
	/// Finds what the camps are like by now. The system's record may not know: it was lost, is an older one, or couldn't be written
	/// after a camp was. A camp of which it had never heard would show as an empty slot, and the next game would overwrite it.
	/// </summary>
	private static void FindCamps()
	{
		RecordStore records = RecordStore.OpenRecordStore(STORE);
		for (int slot = 0; slot < SLOTS; slot++)
		{
			if (records.GetRecordSize(GetRecord(slot)) <= 0)
				S.System.ints[SystemData.SYSSAVEI_SAVE1_DATE + slot] = -1;
			else if (ReadValues(slot) is { } game)
				Describe(slot, game);
		}
	}

	/// <summary>The values of a saved game; null when it is damaged.</summary>
	private static SaveData ReadValues(int slot)
	{
		try
		{
			SaveData game = new();
			game.LoadValues(RecordStore.ReadRecord(STORE, GetRecord(slot)));
			return game;
		}
		catch (Exception e) when (e is IllegalFileException or IOException or ArgumentException)
		{
			Log.Error("SaveManager", e);
			return null;
		}
	}
}
