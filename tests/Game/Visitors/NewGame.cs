using data;
using java.io;
using savedata;
using ui;
using zorva.framework.component;
using zorva.framework.savedata;
using zorva.vessa.util;

namespace Tests.Visitors;

/// <summary>A new game on a morning in April, with nothing in the camp and the shop yet.</summary>
internal abstract class NewGame
{
	protected NewGame(int year, int hour)
	{
		ZvSaveData.Current = new SaveData();
		SaveManager.GetInstance().InitGame();
		S.NewsavedataVersion = S.SavedataVersion = SaveData.SAVEDATA_VERSION;
		S.Gametime = AppData.GetGameTime(year, 4, hour, 0, 0, 0);
		AppData.Frame = 0;
		Hub.ResetGame();
	}

	protected static AppData Hub => AppData.GetInstance();

	/// <summary>Nobody is there who could read what the story tells.</summary>
	protected static void EndStory()
	{
		foreach (EventData story in EventData.data)
			story?.executed_ = true;
	}

	protected static void Step(WorldComponent world)
	{
		world.Update(true);
		S.Gametime += AppData.FRAME_TIME;
		AppData.Frame++;
	}

	/// <summary>Saves a world and loads it. All that a test holds of it is outdated then.</summary>
	protected static void Reload(ref WorldComponent world)
	{
		using ByteArrayOutputStream stream = new();
		world.Serialize(stream);
		world = new WorldComponent(world.Name);
		world.Deserialize(new ByteArrayInputStream(stream.ToByteArray()));
		StreamUtil.ExecuteFinalDeserialize();
	}
}
