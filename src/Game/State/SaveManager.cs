using System.Globalization;
using main;
using ui;
using zorva.framework.savedata;

namespace savedata;

/// <summary>Decides what a saved game consists of, and keeps a summary of it for the list of slots.</summary>
public class SaveManager : ZvSaveManager<SystemData, SaveData>
{
	/// <summary>Does the next game begin with what a finished one left?</summary>
	public static bool HIKITSUGI;

	/// <summary>Is a game being saved right now?</summary>
	public static volatile bool isSerializeStart_;

	public static new SaveManager GetInstance() => (SaveManager)ZvSaveManager.GetInstance();

	/// <summary>Chooses where the next saves go.</summary>
	public void ChangeSlot(int slot) => Slot = slot;

	protected override void OnNewSystem()
	{
	}

	protected override void OnLoadSystem()
	{
	}

	protected override void OnSaveSystem()
	{
	}

	protected override void OnInitGame()
	{
	}

	protected override void OnNewGame(object[] args)
	{
		S.NewsavedataVersion = SaveData.SAVEDATA_VERSION;
		S.strName = (string)args[0];
	}

	protected override void OnLoadGame()
	{
	}

	protected override void OnPreSaveGame() => isSerializeStart_ = true;

	protected override void OnPrePack() => S.SavedataVersion = SaveData.SAVEDATA_VERSION;

	protected override byte[] OnPack(int id) => [];

	protected override void OnPostPack(byte[][] bins)
	{
	}

	protected override void OnPostSaveGame(bool saved)
	{
		isSerializeStart_ = false;
		if (!saved)
			return;
		GameCalender now = AppData.GetGameCalendar();
		S.System.ints[SystemData.SYSSAVEI_SAVE1_DATE + Slot] = now.Year * 10_000 + now.Month * 100 + now.Hour;
		S.System.strs[SystemData.SYSSAVES_SAVE1_MONEY + Slot] = S.Money.ToString(CultureInfo.InvariantCulture);
		S.System.strs[SystemData.SYSSAVES_SAVE1_NAME + Slot] = S.strName;
	}
}
