using System;
using java.io;
using zorva.vessa.io;
using zorva.vessa.ui;

namespace zorva.vessa.system;

/// <summary>
/// The game's side of the maker's online services: signs the player in and carries all requests. There is one, of the game's own
/// class. In <see cref="OfflineMode"/> it sends nothing by itself, and answers as a game without a network needs it.
/// </summary>
public abstract partial class ZorvaBase
{
	// How much a game depends on the network: a failing login doesn't matter, matters when there is a network, or always matters.
	public const int NETLEVEL_LOW = 0;
	public const int NETLEVEL_MIDDLE = 1;
	public const int NETLEVEL_HIGH = 2;

	/// <summary>Whoever derives from this class sets it.</summary>
	protected internal static ZorvaBase instance_;

	/// <summary>Stands in until there is one.</summary>
	private static ZorvaBase dummy_;

	/// <summary>A save that was put off until a frame ends: 0 for none, 1 for one record, 2 for all.</summary>
	public int reserveSave;
	public bool reserveSaveEnable = true;

	private int appliVersion_;

	/// <summary>0 until a server has told it.</summary>
	private int latestVersion_;

	/// <summary>Is there no service to connect to?</summary>
	public static bool OfflineMode { get; set; }

	/// <summary>Does the service tell which other games there are?</summary>
	public static bool IsUpdateAppList { get; set; } = true;
	public static bool IsUpdateLineup { get; set; } = true;

	/// <summary>Does the player want copies of his saves on the server?</summary>
	public bool IsAutoBackup
	{
		get => (bool)IApplication.GetCurrentApp().RunOnUiThread(() => PlayerPrefs.GetInt(BACKUP_AUTO_PREF, 1) == 1, true);
		set => IApplication.GetCurrentApp().RunOnUiThread(
			() =>
			{
				PlayerPrefs.SetInt(BACKUP_AUTO_PREF, value ? 1 : 0);
				PlayerPrefs.Save();
			},
			true);
	}

	/// <summary>Never null: before there is a service, one that does nothing takes its place.</summary>
	public static ZorvaBase GetInstance() => instance_ ?? (dummy_ ??= new ZorvaDummy());

	public void SetOfflineMode(bool offline)
	{
		OfflineMode = offline;
		IsUpdateAppList = IsUpdateLineup = !offline;
	}

	/// <summary>The version times 100.</summary>
	public int GetAppliVersion() => appliVersion_;

	/// <summary>The newest version that the servers know.</summary>
	public int GetLatestVersion() => latestVersion_ == 0 ? appliVersion_ : latestVersion_;

	/// <summary>Saves the service's own state.</summary>
	public abstract void Save();

	/// <summary>Saves the game, too.</summary>
	public abstract void SaveAll();

	/// <summary>Asks for a save at the end of the frame.</summary>
	public void SetReserveSave(bool all) => reserveSave = all ? 2 : Math.Max(reserveSave, 1);

	public void SetReserveSaveEnable(bool enable) => reserveSaveEnable = enable;

	/// <summary>Comes once in each frame.</summary>
	public virtual void Update() => UpdateBackupReserve();

	/// <summary>The service begins anew, or the application ends.</summary>
	public virtual void Finish() => start_ = false;

	/// <summary>Another program that the game had opened has ended.</summary>
	/// <returns>Was it meant for the service?</returns>
	public virtual bool HandleActivityResult(int requestCode, int resultCode, object data) => false;

	/// <summary>The game is about to be saved.</summary>
	public virtual void OnSaveGameBegin()
	{
	}

	/// <summary>The save has ended, well or not.</summary>
	public virtual void OnSaveGameEnd()
	{
	}

	/// <summary>Adds steps by <see cref="AddStartProcess(string)"/>, and prepares what <see cref="OnLoad"/> will fill.</summary>
	protected virtual void OnInit()
	{
	}

	/// <summary>The player is signed in.</summary>
	protected virtual void OnStart()
	{
	}

	/// <summary>Runs a step that <see cref="OnInit"/> has added.</summary>
	protected virtual void OnStart(string processName)
	{
	}

	/// <summary>Reads what <see cref="OnWrite"/> has written.</summary>
	protected virtual void OnLoad(InputStream stream)
	{
	}

	/// <summary>Adds to what the system's record keeps.</summary>
	protected virtual void OnWrite(OutputStream os)
	{
	}

	/// <param name="take">Does the new game take over something of the last?</param>
	protected virtual void OnNewGame(bool take)
	{
	}

	/// <summary>Reads what <see cref="OnWriteGame"/> has written.</summary>
	protected virtual void OnLoadGame(InputStream stream)
	{
	}

	/// <summary>Adds to what a saved game keeps.</summary>
	protected virtual void OnWriteGame(OutputStream os)
	{
	}

	private sealed class ZorvaDummy : ZorvaBase
	{
		public override void Save()
		{
		}

		public override void SaveAll()
		{
		}
	}
}
