using System;
using java.io;
using ui;
using zorva.vessa.system;
using zorva.vessa.util;

namespace savedata;

// The system's record holds what the last finished game has left.
public partial class SaveManager
{
	protected override void OnNewSystem() => FindCamps();

	protected override void OnLoadSystem()
	{
		Hub.hikitsugi_ = ReadCarryOver();
		FindCamps();
	}

	protected override void OnSaveSystem()
	{
		if (!ZorvaBase.GetInstance().IsGamePlaying())
			return;
		using ByteArrayOutputStream stream = new();
		Hub.hikitsugi_.Serialize(stream);
		S.System.binHikitsugi = stream.ToByteArray();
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
