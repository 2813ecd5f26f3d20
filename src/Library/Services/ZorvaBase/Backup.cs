using System;
using System.Linq;
using System.Threading;
using Host;
using java.lang;
using java.util;
using zorva.common.cfg;
using zorva.vessa.io;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.vessa.system;

// Copies of the player's saves on a server. A game that wants them says what there is to copy.
public abstract partial class ZorvaBase
{
	// Preferences. Times are seconds since 1970-01-01 UTC by the trusted clock.

	/// <summary>Does the player want such copies?</summary>
	private const string BACKUP_AUTO_PREF = "BACKUP_AUTO";

	/// <summary>Seconds from one copy to the next, as they were at an earlier start.</summary>
	private const string BACKUP_INTERVAL_PREF = "BACKUP_INTERVAL";

	/// <summary>When that time began.</summary>
	private const string BACKUP_LASTTIME_PREF = "BACKUP_LASTTIME";

	/// <summary>1 when it is time for a copy.</summary>
	private const string BACKUP_RESERVE_PREF = "BACKUP_RESERVE";

	/// <summary>When the last copy got there.</summary>
	private const string BACKUP_LASTDATE_PREF = "BACKUP_LASTDATE";

	/// <summary>Stands before data that is compressed.</summary>
	private static readonly byte[] COMPRESSED = "ZIP"u8.ToArray();

	/// <summary>Pauses after failures, in minutes. The last one repeats.</summary>
	private static readonly int[] RETRY_MINUTES = [5, 10, 30, 60];

	private static readonly TimeSpan PAUSE = TimeSpan.FromMinutes(3);

	/// <summary>The pause if there was nothing to copy.</summary>
	private static readonly TimeSpan PAUSE_EMPTY = TimeSpan.FromSeconds(30);

	/// <summary>Null for a game without copies.</summary>
	private BackupDelegate backupMethod_;

	/// <summary>Milliseconds; 0 for copies only when the game asks.</summary>
	private long autoBackupInterval_;

	/// <summary>Null while no copy is on its way.</summary>
	private volatile JThread thBackupThread_;

	/// <summary>The clock's monotonic time before which there is no other copy.</summary>
	private double backupPauseEnd_;

	/// <summary>Since the last copy that got there.</summary>
	private int failedBackupCount_;

	/// <summary>Packs what is to be copied, on a thread beside the main one.</summary>
	/// <returns>Null for nothing.</returns>
	public delegate byte[] BackupDelegate();

	/// <summary>Is a copy on its way?</summary>
	internal bool IsMakingBackup => thBackupThread_ is not null;

	private static int Now => (int)(ClockTime.GetTime() / 1000);

	/// <summary>Has copies made every three to seven days.</summary>
	public void SetBackupMethod(BackupDelegate method)
	{
		const int SHORTEST = 3 * 24 * 60 * 60 * 1000;
		const int RANGE = 4 * 24 * 60 * 60 * 1000;
		SetBackupMethod(method, SHORTEST + new JRandom(JSystem.CurrentTimeMillis()).NextInt(RANGE));
	}

	/// <param name="method">Null for no copies.</param>
	/// <param name="autoBackupInterval">Milliseconds; 0 for copies only when the game asks.</param>
	public void SetBackupMethod(BackupDelegate method, long autoBackupInterval)
	{
		(backupMethod_, autoBackupInterval_) = (method, autoBackupInterval);
		if (autoBackupInterval <= 0 || PlayerPrefs.HasKey(BACKUP_INTERVAL_PREF))
			return;
		PlayerPrefs.SetInt(BACKUP_INTERVAL_PREF, (int)(autoBackupInterval / 1000));
		PlayerPrefs.Save();
	}

	/// <summary>Asks for a copy as soon as possible.</summary>
	public void BackupUploadReserve() => OnMainThread(() =>
	{
		PlayerPrefs.SetInt(BACKUP_RESERVE_PREF, 1);
		PlayerPrefs.Save();
	});

	/// <summary>When the last copy got there, in milliseconds since 1970-01-01 UTC; 0 for never.</summary>
	public long GetLastBackupTime()
	{
		int seconds = 0;
		OnMainThread(() => seconds = PlayerPrefs.GetInt(BACKUP_LASTDATE_PREF));
		return (uint)seconds * 1000L;
	}

	/// <summary>Makes a copy now, and waits for the servers.</summary>
	/// <returns>False if there was nothing to copy.</returns>
	public bool BackupUpload()
	{
		if (PackBackup() is not { } data)
			return false;
		ConnectSaveSet(data);
		OnMainThread(() =>
		{
			PlayerPrefs.SetInt(BACKUP_LASTDATE_PREF, Now);
			PlayerPrefs.SetInt(BACKUP_LASTTIME_PREF, Now);
			PlayerPrefs.DeleteKey(BACKUP_RESERVE_PREF);
			PlayerPrefs.Save();
		});
		Save();
		return true;
	}

	/// <summary>Sends a copy to the server that the first one names.</summary>
	public void ConnectSaveSet(byte[] data)
	{
		byte[] body = Compress(data, true);
		string host = ConnectSaveServer();
		Connect(
			(host == "" ? Config.SAVE_PUB : $"https://{CheckSaveHost(host)}/") + "cgi/savedata.php" + MakeQuery("mode", "set")
				+ MakeQuery("pkg", IApplication.GetCurrentApp().GetPackageName()) + MakeQuery("userid", userId_),
			body);
	}

	/// <summary>Asks which server keeps the player's saves.</summary>
	/// <returns>Its host; empty for the one that was asked.</returns>
	public string ConnectSaveServer() => JString.New(Connect(
		Http.CheckUrl(Config.SAVE_PUB + "cgi/server.php") + MakeQuery("pid", Config.PID) + MakeQuery("userid", userId_)));

	/// <summary>Makes data smaller, if it can be.</summary>
	/// <param name="verify">Make sure that it can be restored?</param>
	public static byte[] Compress(byte[] data, bool verify)
	{
		if (data is null or [])
			return data;
		try
		{
			byte[] packed = Compressor.Compress(data);
			return packed.Length < data.Length && (!verify || Compressor.Expand(packed).SequenceEqual(data)) ? [.. COMPRESSED, .. packed] : data;
		}
		catch (Exception e)
		{
			Log.Info("Compress", e);
			return data;
		}
	}

	/// <summary>Begins a copy when it is time for one. Comes with every frame.</summary>
	private void UpdateBackupReserve()
	{
		if (backupMethod_ == null || !start_ || OfflineMode || Config.SAVE_PUB == "" || IsMakingBackup
			|| Machine.Current.Clock.Monotonic < backupPauseEnd_)
			return;
		if (autoBackupInterval_ > 0 && PlayerPrefs.GetInt(BACKUP_AUTO_PREF, 1) == 1)
			CheckInterval();
		if (PlayerPrefs.GetInt(BACKUP_RESERVE_PREF) != 1)
			return;
		thBackupThread_ = new JThread(MakeBackup);
		thBackupThread_.Start();
	}

	private void CheckInterval()
	{
		int now = Now;
		int elapsed = now - PlayerPrefs.GetInt(BACKUP_LASTTIME_PREF, now);
		bool due = elapsed > PlayerPrefs.GetInt(BACKUP_INTERVAL_PREF, (int)(autoBackupInterval_ / 1000));
		// Somebody may have set the clock back.
		if (!due && elapsed >= 0 && PlayerPrefs.HasKey(BACKUP_LASTTIME_PREF))
			return;
		PlayerPrefs.SetInt(BACKUP_LASTTIME_PREF, now);
		if (due)
		{
			PlayerPrefs.SetInt(BACKUP_RESERVE_PREF, 1);
			PlayerPrefs.DeleteKey(BACKUP_INTERVAL_PREF);
		}
		PlayerPrefs.Save();
	}

	private void MakeBackup()
	{
		TimeSpan pause = PAUSE;
		bool made = false;
		try
		{
			// Whoever asks for another copy from now on gets one.
			OnMainThread(() => PlayerPrefs.DeleteKey(BACKUP_RESERVE_PREF));
			made = BackupUpload();
			if (made)
				failedBackupCount_ = 0;
			else
				pause = PAUSE_EMPTY;
		}
		catch (Exception e) when (e is not OperationCanceledException)
		{
			Log.Info("BackupUpload", e);
			pause = TimeSpan.FromMinutes(RETRY_MINUTES[Math.Min(failedBackupCount_++, RETRY_MINUTES.Length - 1)]);
		}
		if (!made)
			OnMainThread(() => PlayerPrefs.SetInt(BACKUP_RESERVE_PREF, 1));
		backupPauseEnd_ = Machine.Current.Clock.Monotonic + pause.TotalMilliseconds;
		thBackupThread_ = null;
	}

	private byte[] PackBackup()
	{
		try
		{
			return backupMethod_?.Invoke();
		}
		catch (Exception e)
		{
			Log.Info("BackupDelegate", e);
			return null;
		}
	}

	/// <summary>The save goes to a host only if that is one of ours.</summary>
	private static string CheckSaveHost(string host) =>
		Uri.CheckHostName(host) == UriHostNameType.Dns && Config.SAVE_DOMAIN != "" && host.EndsWith("." + Config.SAVE_DOMAIN, StringComparison.OrdinalIgnoreCase)
			? host
			: throw new ZorvaException($"No saves are sent to \"{host}\"", null, null);

	private static void OnMainThread(ThreadStart work) => IApplication.GetCurrentApp().RunOnUiThread(work, true);
}
