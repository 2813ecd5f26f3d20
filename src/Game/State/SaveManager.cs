using System;
using System.Globalization;
using java.io;
using main;
using ui;
using zorva.framework.savedata;
using zorva.vessa.system;
using zorva.vessa.util;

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

	protected override void OnLoadSystem() => AppData.GetInstance().hikitsugi_ = ReadCarryOver();

	protected override void OnSaveSystem()
	{
		if (!ZorvaBase.GetInstance().IsGamePlaying())
			return;
		using ByteArrayOutputStream stream = new();
		AppData.GetInstance().hikitsugi_.Serialize(stream);
		S.System.binHikitsugi = stream.ToByteArray();
	}

	protected override void OnInitGame()
	{
	}

	protected override void OnNewGame(object[] args)
	{
		S.NewsavedataVersion = SaveData.SAVEDATA_VERSION;
		S.strName = (string)args[0];
		if (HIKITSUGI)
			AppData.GetInstance().hikitsugi_.Apply();
		HIKITSUGI = false;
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

	/// <summary>An empty one when there is none or it is damaged: the saves and the scores are worth more.</summary>
	private static AppData.Hikitsugi ReadCarryOver()
	{
		AppData.Hikitsugi left = new();
		if (S.System.binHikitsugi is null or [])
			return left;
		try
		{
			using ByteArrayInputStream stream = new(S.System.binHikitsugi);
			left.Deserialize(stream);
			return left;
		}
		catch (Exception e)
		{
			Log.Error("SaveManager", e);
			return new AppData.Hikitsugi();
		}
	}
}
