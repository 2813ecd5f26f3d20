using System;
using System.Buffers.Binary;
using System.Globalization;
using java.lang;
using zorva.common.cfg;
using zorva.framework.form;
using zorva.framework.savedata;
using zorva.framework.system;
using zorva.framework.view;
using zorva.vessa.io;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework;

// The way to the first form.
public partial class ZorvaEngine
{
	private const string KEY_FILE = "encrypt_key.inf";

	/// <summary>What a service that doesn't wait for the boot form takes for the game's version.</summary>
	private const int SERVICE_VERSION = 100;

	private const int KEY_REPEAT_INTERVAL = 10;
	private const int KEY_DOUBLE_INTERVAL = 4;

	/// <summary>Starts the game. Its forms must have been made.</summary>
	/// <param name="boot">The first form, which loads the game; null for none.</param>
	public void Start(ZvFormBase boot)
	{
		Config.FRAMEWORK = true;
		Config.ASIA_FONT_SCALE = true;
		Canvas canvas = Canvas.GetInstance();
		canvas.SetBackground(Graphics.GetColorOfRGB(0, 0, 0));
		LoadEncryptionKey();
		AssetReader.SetSecurity(true);
		CopyPresetSaves();
		RecordStore.OfferTestData();
		// The player may have to be told that the record is damaged.
		Language.LoadTranslateTable();
		LoadSystem();
		SurfaceManager.Setup();
		canvas.SetKeyRepeatInterval(KEY_REPEAT_INTERVAL);
		canvas.SetKeyDoubleInterval(KEY_DOUBLE_INTERVAL);
		bootForm_ = boot;
		if (boot != null)
		{
			boot.IsBootForm = true;
			app.GetFormManager().ChangeCurrentForm(boot, false);
		}
		ZvZorvaService service = ZvZorvaService.GetInstance();
		if (service.Enable)
			service.Init(SERVICE_VERSION, service.DevHost, service.PubHost, null, service.NetworkLevel);
		Graphics.SetAutoTextLayout(true);
	}

	/// <summary>The key that the packaged archives are mixed with: words of four bytes, the lowest byte first.</summary>
	private static void LoadEncryptionKey()
	{
		if (!Storage.Exists(Storage.MEDIA_RESOURCE, KEY_FILE))
			return;
		string[] words = JString.New(Storage.Read(Storage.MEDIA_RESOURCE, KEY_FILE)).Split(',');
		byte[] key = new byte[words.Length * sizeof(uint)];
		for (int i = 0; i < words.Length; i++)
			BinaryPrimitives.WriteUInt32LittleEndian(key.AsSpan(i * sizeof(uint)), uint.Parse(words[i], NumberStyles.HexNumber));
		Encrypter.SetEncryptionKey(key);
	}

	/// <summary>Gives the player the saves that come with the game, unless he has his own.</summary>
	private static void CopyPresetSaves()
	{
		for (int i = 0; Storage.Exists(Storage.MEDIA_RESOURCE, $"save/000{i}.dat"); i++)
		{
			string record = $"000{i}";
			if (!Storage.Exists(Storage.MEDIA_RECORDSTORE, record))
				ZvSaveManager.TryWrite(
					record, () => Storage.Write(Storage.MEDIA_RECORDSTORE, record, Storage.Read(Storage.MEDIA_RESOURCE, $"save/{record}.dat")));
		}
	}

	private static void LoadSystem()
	{
		ZvSaveManager saves = ZvSaveManager.GetInstance();
		if (saves.ExistsSystem())
			saves.LoadSystem();
		else
			saves.NewSystem();
	}
}
