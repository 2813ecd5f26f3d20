using System;
using System.Globalization;
using main;
using zorva.vessa.io;
using zorva.vessa.util;

namespace savedata;

// What the list of slots says of each camp stands in the system's record. The camps themselves decide whether they are there.
public partial class SaveManager
{
	private const int SLOTS = SystemData.SAVESLOT_AUTO2 + 1;

	/// <summary>Stands in the place of the money of a camp that only its backup has.</summary>
	private const string BACKUP = "１つ前のデータ";

	private static Summary GetSummary(int slot) => new(
		S.System.ints[SystemData.SYSSAVEI_SAVE1_DATE + slot],
		S.System.strs[SystemData.SYSSAVES_SAVE1_MONEY + slot],
		S.System.strs[SystemData.SYSSAVES_SAVE1_NAME + slot]);

	private static void Describe(int slot, Summary camp)
	{
		S.System.ints[SystemData.SYSSAVEI_SAVE1_DATE + slot] = camp.Date;
		S.System.strs[SystemData.SYSSAVES_SAVE1_MONEY + slot] = camp.Money;
		S.System.strs[SystemData.SYSSAVES_SAVE1_NAME + slot] = camp.Name;
	}

	/// <summary>
	/// Finds what the camps are like by now. The system's record may not know: it was lost, is an older one, or couldn't be written
	/// after a camp was. A slot that wrongly showed as empty would be overwritten by the next game.
	/// </summary>
	private static void FindCamps()
	{
		for (int slot = 0; slot < SLOTS; slot++)
		{
			Summary before = GetSummary(slot);
			try
			{
				Describe(slot, FindCamp(slot, before));
			}
			catch (Exception e) when (Storage.IsRefused(e))
			{
				// Another program holds the file, so it is there.
				Log.Error("SaveManager", e);
				if (before.IsEmpty)
					Describe(slot, before with { Date = SystemData.DAMAGED });
			}
		}
	}

	private static Summary FindCamp(int slot, Summary before)
	{
		Summary camp = Read(slot, false);
		if (camp.IsWhole)
			return camp;
		Summary backup = Read(slot, true);
		return backup.IsWhole ? backup with { Money = BACKUP }
			: camp.IsEmpty && backup.IsEmpty ? camp
			: before with { Date = SystemData.DAMAGED };
	}

	private static Summary Read(int slot, bool backup)
	{
		byte[] data = null;
		try
		{
			data = RecordStore.Find(STORE, GetRecord(slot), backup);
			if (data is null or [])
				return new Summary(SystemData.EMPTY, "", "");
			SaveData game = new();
			game.LoadValues(data);
			return new Summary(game);
		}
		catch (Exception e) when (e is IllegalFileException || data != null)
		{
			Log.Error("SaveManager", e);
			return new Summary(SystemData.DAMAGED, "", "");
		}
	}

	/// <summary>What the list says of a camp.</summary>
	/// <param name="Money">In digits.</param>
	private readonly record struct Summary(int Date, string Money, string Name)
	{
		public Summary(SaveData game)
			: this(GetDate(game), game.lngs[SaveData.SAVEL_MONEY].ToString(CultureInfo.InvariantCulture), game.strs[SaveData.SAVES_NAME])
		{
		}

		public bool IsEmpty => Date == SystemData.EMPTY;
		public bool IsWhole => Date is not (SystemData.EMPTY or SystemData.DAMAGED);

		private static int GetDate(SaveData game)
		{
			GameCalender now = new(game.lngs[SaveData.SAVEL_GAMETIME]);
			return now.Year * 10_000 + now.Month * 100 + now.Hour;
		}
	}
}
