using System;
using data;
using java.io;
using savedata;
using ui;
using zorva.framework.component;
using zorva.framework.data;
using zorva.framework.savedata;
using zorva.vessa.util;

namespace Tests.Visitors;

/// <summary>A new game on a morning in April, with nothing in the camp and the shop yet. All is as before after the test.</summary>
internal abstract class NewGame : IDisposable
{
	private readonly (WorldComponent Camp, WorldComponent Shop, ZvSaveData? Save) before_ = (Hub.world_, Hub.worldShop_, ZvSaveData.Current);

	protected NewGame(int year, int hour)
	{
		ZvSaveData.Current = new SaveData();
		DataManager.NewGame();
		S.NewsavedataVersion = S.SavedataVersion = SaveData.SAVEDATA_VERSION;
		S.Gametime = AppData.GetGameTime(year, 4, hour, 0, 0, 0);
		AppData.Frame = 0;
		(Hub.world_, Hub.worldShop_) = (new WorldComponent("camp"), new WorldComponent("shop"));
	}

	protected static AppData Hub => AppData.GetInstance();

	public virtual void Dispose()
	{
		(Hub.world_, Hub.worldShop_, ZvSaveData.Current) = before_;
		DataManager.NewGame();
	}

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
