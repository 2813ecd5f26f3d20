using ui;
using zorva.framework.system;

namespace system;

/// <summary>The online service of the game.</summary>
public class ZorvaService : ZvZorvaService
{
	public static new ZorvaService GetInstance() => (ZorvaService)ZvZorvaService.GetInstance();

	public override void Save() => AppData.GetInstance().SaveSystem();

	/// <summary>Saves the game too, if there is one.</summary>
	public override void SaveAll()
	{
		AppData game = AppData.GetInstance();
		if (game.save_ != null)
			game.SaveGame(false);
		game.SaveSystem();
	}
}
