using ui;
using zorva.framework.savedata;

namespace savedata;

/// <summary>Decides what a saved game consists of, and keeps a summary of it for the list of slots.</summary>
public partial class SaveManager : ZvSaveManager<SystemData, SaveData>
{
	/// <summary>Does the next game begin with what a finished one left?</summary>
	public static bool HIKITSUGI;

	/// <summary>Is a game being saved right now?</summary>
	public static bool isSerializeStart_;

	/// <summary>What the game was like when it was packed. It goes on while it is written.</summary>
	private Summary saved_;

	private static AppData Hub => AppData.GetInstance();

	public static new SaveManager GetInstance() => (SaveManager)ZvSaveManager.GetInstance();

	/// <summary>Chooses where the next saves go.</summary>
	public void ChangeSlot(int slot) => Slot = slot;

	protected override void OnInitGame()
	{
	}

	protected override void OnPreSaveGame()
	{
		isSerializeStart_ = true;
		saved_ = new Summary(Save);
	}

	protected override void OnPostSaveGame(bool saved)
	{
		isSerializeStart_ = false;
		if (saved)
			Describe(Slot, saved_);
	}
}
