using data;
using savedata;
using system;
using ui;
using Frame = Framework.Registration;

namespace Game;

/// <summary>The game's types, in the order in which the framework shall find them.</summary>
public static class Registration
{
	/// <summary>Comes before the application is made.</summary>
	public static void Run()
	{
		// The numbers of the packages follow from the order of the fields.
		Frame.Force(typeof(Resource));

		Frame.Add<AppData>();
		Frame.Add<SaveManager>();
		Frame.Add<ZorvaService>();
		Frame.Add<GameView>();
		Frame.Add<GamePad>();
	}
}
