using System.Globalization;
using main;
using ui;
using zorva.framework.savedata;

namespace savedata;

/// <summary>Decides what a saved game consists of, and keeps a summary of it for the list of slots.</summary>
public partial class SaveManager : ZvSaveManager<SystemData, SaveData>
{
	/// <summary>Does the next game begin with what a finished one left?</summary>
	public static bool HIKITSUGI;

	/// <summary>Is a game being saved right now?</summary>
	public static volatile bool isSerializeStart_;

	private static AppData Hub => AppData.GetInstance();

	public static new SaveManager GetInstance() => (SaveManager)ZvSaveManager.GetInstance();

	/// <summary>Chooses where the next saves go.</summary>
	public void ChangeSlot(int slot) => Slot = slot;

	protected override void OnInitGame()
	{
	}

	protected override void OnPreSaveGame() => isSerializeStart_ = true;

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
