/*
 * Notes the state of the machine and the game when it is constructed, and puts it back later, so
 * that tests can share one process. The constructor keeps fields, files, content and the service's
 * bytes, and NoteContent keeps the packages and table rows. When the game has loaded these anew,
 * IsOver becomes true until NoteContent is called again. PutBackMachine and PutBackGame then
 * restore their own halves, each without calling the other.
 */
using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;
using System.Linq;
using data;
using form;
using Host.Headless;
using savedata;
using system;
using ui;
using zorva.common.cfg;
using zorva.framework;
using zorva.framework.component;
using zorva.framework.data;
using zorva.framework.savedata;
using zorva.framework.system;
using zorva.framework.util;
using zorva.vessa.system;
using zorva.vessa.ui;

namespace Game.Tests;

/// <summary>All that a test may change, as it was when the title first came.</summary>
internal sealed class Beginning
{
	private readonly HeadlessMachine machine_;
	private readonly KeptFields settings_;
	private readonly KeptFields game_;
	private readonly (string Name, byte[] Bytes)[] files_;
	private readonly KeyValuePair<string, byte[]>[] content_;
	/// <summary>
	/// Taken by a field initializer, thus before the constructor's body runs. Init gets these bytes
	/// back in PutBackSaves.
	/// </summary>
	private readonly byte[] service_ = ZorvaService.GetInstance().Write();
	private ResourceManager packages_;
	private (DataTable Table, BaseData[] Rows)[] tables_;

	public Beginning(HeadlessMachine machine)
	{
		machine_ = machine;
		settings_ = new KeptFields(
			[typeof(Config), typeof(ZorvaBase), typeof(ZvZorvaService), typeof(ZvMenuComponent)],
			machine, machine.Window, machine.Drawing, machine.Files, machine.Surroundings);
		// Resource and the types in namespace R are left out. IsOver relies on Resource.com to
		// show a new load.
		game_ = new KeptFields(
			typeof(AppData).Assembly.GetTypes().Where(static type => type.Namespace != nameof(R) && type != typeof(Resource)),
			Hub, Hub.frmTitle_, SaveManager.GetInstance());
		files_ = [.. machine.Files.List("").Select(name => (name, machine.Files.Read(name)!))];
		content_ = [.. machine.Files.Content];
		NoteContent();
	}

	/// <summary>Has the game loaded everything anew since?</summary>
	public bool IsOver => packages_ != Resource.com;

	private static AppData Hub => AppData.GetInstance();

	/// <summary>Each start of the game loads its packages and tables.</summary>
	[MemberNotNull(nameof(packages_), nameof(tables_))]
	public void NoteContent() =>
		(packages_, tables_) = (Resource.com, [.. DataManager.Tables.Select(static table => (table, (BaseData[])[.. table.Rows]))]);

	/// <summary>
	/// Content returns by name: changed or removed entries are restored, but added ones stay.
	/// </summary>
	public void PutBackMachine()
	{
		settings_.PutBack();
		machine_.Dialogs.Forget();
		machine_.Surroundings.Opened.Clear();
		machine_.Preferences.DeleteAll();
		foreach ((string name, byte[] bytes) in content_)
			machine_.Files.Content[name] = bytes;
		if (Language.GetLanguagePackFile() != Language.ZORVA_JAPANESE)
			Language.SetLanguagePack(Language.ZORVA_JAPANESE, null, true);
	}

	/// <summary>There is no game any more, and nothing of one.</summary>
	public void PutBackGame()
	{
		// Fields come first, since the new forms set after it would otherwise be overwritten by
		// the old ones.
		game_.PutBack();
		(Hub.frmGame_, Hub.frmShop_) = (new GameForm(), new ShopForm());
		PutBackSaves();
		foreach ((DataTable table, BaseData[] rows) in tables_)
		{
			// A test may have changed the number of rows, so the table gets its old length before
			// the same row objects are copied in.
			table.Resize(rows.Length);
			rows.CopyTo(table.Rows, 0);
		}
		// A save is current only while the engine and the save manager begin a new game.
		// Afterwards there is none, as on the title.
		ZvSaveData.Current = new SaveData();
		ZorvaEngine.GetInstance().NewGame();
		SaveManager.GetInstance().InitGame();
		ZvSaveData.Current = null;
		// Comes last, so whatever the steps above draw at random doesn't shift the numbers that a
		// test gets.
		ZvUtil.SetRandomSeed(0);
	}

	private void PutBackSaves()
	{
		// All files go first, so those that a test has added don't outlive it.
		foreach (string name in machine_.Files.List(""))
			machine_.Files.Delete(name);
		foreach ((string name, byte[] bytes) in files_)
			machine_.Files.Write(name, bytes);
		SaveManager.GetInstance().LoadSystem();
		ZorvaService service = ZorvaService.GetInstance();
		service.Reboot();
		service.Init(Config.APPLI_VERSION, "", "", service_, ZorvaBase.NETLEVEL_HIGH);
	}
}
