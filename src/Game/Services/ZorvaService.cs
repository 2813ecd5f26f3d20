using java.io;
using system.friend;
using ui;
using zorva.framework.system;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace system;

/// <summary>The online service of the game. It saves its own parts in the place of the framework's.</summary>
public class ZorvaService : ZvZorvaService
{
	public static MyFriend friend_;
	public static MyLineup lineup_;
	public static MyNotify notify_;

	public ZorvaService() => IApplication.GetCurrentApp().RunOnUiThread(
		() =>
		{
			friend_ = MyFriend.GetInstance();
			lineup_ = MyLineup.GetInstance();
			notify_ = MyNotify.GetInstance();
		},
		true);

	/// <summary>It is made after the service, and starts the game then.</summary>
	private static AppData apdat_ => AppData.GetInstance();

	public static new ZorvaService GetInstance() => (ZorvaService)ZvZorvaService.GetInstance();

	/// <summary>Saves the game too, if there is one: now, and again with all that the running update changes.</summary>
	public override void SaveAll()
	{
		if (apdat_.save_ != null)
		{
			apdat_.SaveGame(true);
			apdat_.SaveGame(false);
		}
		apdat_.SaveSystem();
	}

	protected override void OnLoad(InputStream stream)
	{
		byte[] friends = StreamUtil.Read(stream, true);
		byte[] lineup = StreamUtil.Read(stream, true);
		friend_.Load(friends);
		lineup_.Load(lineup);
	}

	protected override void OnWrite(OutputStream os)
	{
		StreamUtil.Write(os, friend_.Write(), true);
		StreamUtil.Write(os, lineup_.Write(), true);
	}

	protected override void OnNewGame(bool take) => friend_.NewGame(take);

	protected override void OnLoadGame(InputStream stream)
	{
		// The first block is reserved.
		StreamUtil.Read(stream, true);
		friend_.LoadGame(StreamUtil.Read(stream, true));
	}

	protected override void OnWriteGame(OutputStream os)
	{
		StreamUtil.Write(os, [], true);
		StreamUtil.Write(os, friend_.WriteGame(), true);
	}

	protected override void OnPreConnection(ref string url, ref byte[] send)
	{
		if (url.Contains("login.php"))
			url += "&deviceid=" + IApplication.GetCurrentApp().GetAdvertisingId();
	}
}
