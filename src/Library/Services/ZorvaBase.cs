using System;
using java.lang;
using zorva.vessa.util;

namespace zorva.vessa.system;

/// <summary>The maker's online services, which this game runs offline.</summary>
public class ZorvaBase
{
	internal static ZorvaBase instance_ = new();

	/// <summary>A save that was put off until a frame ends: 0 for none, 1 for one record, 2 for all.</summary>
	public int reserveSave;
	public bool reserveSaveEnable = true;

	private bool isPlaying_;

	/// <summary>Is there no service to connect to?</summary>
	public static bool OfflineMode { get; set; }

	/// <summary>Does the service tell which other games there are?</summary>
	public static bool IsUpdateAppList { get; set; } = true;
	public static bool IsUpdateLineup { get; set; } = true;

	public static ZorvaBase GetInstance() => instance_;

	/// <summary>A connection of the calling thread, to be disposed after its requests.</summary>
	public static ConnectObject ReadyConnection() => new();

	/// <summary>Sends the requests that were put off.</summary>
	public static void ExecuteAsyncConnects()
	{
	}

	public bool IsLogin() => false;

	/// <summary>How many requests were put off.</summary>
	public int GetAsyncConnectNum() => 0;

	/// <summary>Saves the service's own state.</summary>
	public virtual void Save()
	{
	}

	public virtual void SaveAll()
	{
	}

	/// <summary>Asks for a save at the end of the frame.</summary>
	public void SetReserveSave(bool all) => reserveSave = all ? 2 : Math.Max(reserveSave, 1);

	public void SetReserveSaveEnable(bool enable) => reserveSaveEnable = enable;

	/// <summary>Comes once in each frame.</summary>
	public virtual void Update()
	{
	}

	public void SetGameState(bool playing) => isPlaying_ = playing;

	public bool IsGamePlaying() => isPlaying_;

	/// <summary>The game is about to be saved.</summary>
	public virtual void OnSaveGameBegin()
	{
	}

	/// <summary>The save has ended, well or not.</summary>
	public virtual void OnSaveGameEnd()
	{
	}

	/// <summary>The application ends.</summary>
	public virtual void Finish()
	{
	}

	/// <summary>Sets the trusted clock.</summary>
	public void ConnectTime() => ClockTime.SetTime(JSystem.CurrentTimeMillis(), 10);

	public class ConnectObject : IDisposable
	{
		public void Dispose()
		{
		}
	}

	/// <summary>Does the maker want a template for language packs?</summary>
	/// <param name="hash">Of its text.</param>
	public bool ConnectLangPackCheck(string file, int ver, int hash) => false;

	/// <summary>Sends such a template.</summary>
	public void ConnectLangPackSet(string file, int ver, int hash, string data)
	{
	}

	/// <summary>Opens the page about such a template.</summary>
	/// <param name="copyFile">A second file that belongs to it, or null.</param>
	public void ConnectLangPackWeb(string file, string copyFile)
	{
	}
}
