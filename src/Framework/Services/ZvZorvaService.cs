using System;
using System.Collections.Generic;
using System.Linq;
using java.io;
using zorva.framework.form;
using zorva.framework.savedata;
using zorva.framework.system.coin;
using zorva.vessa.system;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.system;

/// <summary>The online service of games. It has parts, each of which saves what it needs.</summary>
public class ZvZorvaService : ZorvaBase
{
	private const int VERSION = 0;
	private const string STEP_VERSION = "version";

	public readonly ZvCoin coin;
	public readonly ZvNotify notify;
	private readonly IZorvaServiceData[] data_;

	/// <summary>What the player hasn't been told of yet, the oldest first.</summary>
	private List<Gift> gifts_ = [];

	public ZvZorvaService()
	{
		// The parts, and those of a derived class, may ask for the service.
		instance_ = this;
		// They may read preferences.
		coin = (ZvCoin)ZorvaEngine.app.RunOnUiThread(ZorvaEngine.Types.Coin.Create, true);
		notify = (ZvNotify)ZorvaEngine.app.RunOnUiThread(ZorvaEngine.Types.Notify.Create, true);
		data_ = [coin, notify];
	}

	// What the boot form sets the service up with.
	public static string DefaultDevHost { get; set; } = "";
	public static string DefaultPubHost { get; set; } = "";
	public static NetworkLevels DefaultNetworkLevel { get; set; }

	/// <summary>Does the boot form start the service?</summary>
	public static bool AutoConnect { get; set; }

	/// <summary>Is the service set up before the first form, with the settings below?</summary>
	public bool Enable { get; set; }
	public string DevHost { get; set; } = "";
	public string PubHost { get; set; } = "";
	public int NetworkLevel { get; set; }

	/// <summary>Is there something that the player hasn't been told of?</summary>
	internal bool HasGifts => gifts_.Count > 0;

	/// <summary>The service of the game's own class, which the first call makes.</summary>
	public static new ZvZorvaService GetInstance()
	{
		if (instance_ == null)
			CreateInstance();
		return (ZvZorvaService)instance_;
	}

	/// <summary>Puts a new service in the place of the present one.</summary>
	public static void CreateInstance() => ZorvaEngine.Types.ZorvaService.Create();

	/// <summary>The game can do without what the service counts.</summary>
	public override void Save() => ZvSaveManager.TryWrite(nameof(ZvZorvaService), ZvSaveManager.GetInstance().SaveSystem);

	/// <summary>Saves the game with the system's record, or only that when no game is being played.</summary>
	public override void SaveAll()
	{
		ZvSaveManager saves = ZvSaveManager.GetInstance();
		if (saves.IsInitialized)
			saves.SaveGame(false);
		else
			saves.SaveSystem();
	}

	public override void Finish()
	{
		base.Finish();
		foreach (IZorvaServiceData part in data_)
			part.Finish();
	}

	/// <summary>Hands something to the player as soon as his game can be interrupted.</summary>
	/// <param name="data">As <see cref="Gift.Data"/>.</param>
	public void AddGift(Gift.Creators creator, params string[] data)
	{
		gifts_.AddRange(data.Select(gift => new Gift(creator, gift)));
		if (HasGifts)
			ZvNoticeFormEngine.ShowGifts();
	}

	/// <summary>The next gift, which is the player's now; null if there is none.</summary>
	internal Gift TakeGift()
	{
		Gift gift = gifts_.FirstOrDefault();
		gifts_.Remove(gift);
		return gift;
	}

	protected override void OnInit()
	{
		AddStartProcess(STEP_VERSION);
		foreach (IZorvaServiceData part in data_)
			part.Init();
	}

	protected override void OnStart(string processName)
	{
		if (processName == STEP_VERSION && GetAppliVersion() < GetLatestVersion())
			IApplication.GetCurrentApp().RunOnUiThread(ShowStore, true);
	}

	protected override void OnNewGame(bool take)
	{
		foreach (IZorvaServiceData part in data_)
			part.NewGame(take);
	}

	protected override void OnWrite(OutputStream os) => WriteParts(os, part => part.WriteSystem());

	protected override void OnLoad(InputStream stream) => ReadParts(stream, (part, data) => part.LoadSystem(data));

	protected override void OnWriteGame(OutputStream os)
	{
		WriteParts(os, part => part.WriteGame());
		StreamUtil.WriteArray(os, gifts_.ToArray(), 4);
	}

	protected override void OnLoadGame(InputStream stream)
	{
		ReadParts(stream, (part, data) => part.LoadGame(data));
		gifts_ = [.. StreamUtil.ReadArray<Gift[]>(stream, 4) ?? []];
	}

	private void WriteParts(OutputStream os, Func<IZorvaServiceData, byte[]> write)
	{
		StreamUtil.WriteVersion(os, VERSION);
		StreamUtil.WriteInt(os, data_.Length);
		foreach (IZorvaServiceData part in data_)
		{
			StreamUtil.WriteString(os, part.TAG);
			StreamUtil.Write(os, write(part), true);
		}
	}

	/// <summary>Parts that weren't saved stay as they are, and those that there no longer are don't matter.</summary>
	private void ReadParts(InputStream stream, Action<IZorvaServiceData, byte[]> read)
	{
		using StreamUtil.VersionObject _ = StreamUtil.ReadVersion(stream);
		for (int count = StreamUtil.ReadInt(stream); count > 0; count--)
		{
			string tag = StreamUtil.ReadString(stream);
			byte[] data = StreamUtil.Read(stream, true);
			if (Array.Find(data_, part => part.TAG == tag) is { } part)
				read(part, data);
		}
	}

	/// <summary>
	/// An old version can't talk to the servers any more: shows where the new one is, and ends the game. Where no store can be shown, it goes
	/// on.
	/// </summary>
	private void ShowStore()
	{
		string title = $"{ToText(GetAppliVersion())} => {ToText(GetLatestVersion())}";
		Dialog.Show(Dialog.DIALOG_WARNING, title, "ｱﾌﾟﾘのﾊﾞｰｼﾞｮﾝｱｯﾌﾟを行います");
		if (Canvas.OpenBrowser("market://details?id=" + IApplication.GetCurrentApp().GetPackageName()))
			FormManager.GetInstance().RemoveAllForms();

		static string ToText(int version) => $"{version / 100}.{version % 100}";
	}
}
