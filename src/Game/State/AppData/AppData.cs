using System;
using System.Collections.Generic;
using data;
using form;
using game;
using map;
using savedata;
using zorva.common.cfg;
using zorva.framework;
using zorva.framework.component;
using zorva.vessa.ui;

namespace ui;

/// <summary>The centre of the game: its main forms, its two worlds, and the way to all that is saved.</summary>
public partial class AppData : ZvAppData
{
	/// <summary>The record store of the saves, and that of the packages.</summary>
	public const int RS_SYSTEM = 0;
	public const int RS_RESOURCE = 1;

	// The records of the system and of the four slots.
	public const int RSSYS_SYSSAVE = 0;
	public const int RSSYS_SAVE1 = 1;
	public const int RSSYS_SAVE2 = 2;
	public const int RSSYS_AUTO1 = 3;
	public const int RSSYS_AUTO2 = 4;

	/// <summary>The year in which the game ends.</summary>
	public const int ENDING_YEAR = 16;

	/// <summary>The page of the save slots that the player chose, from 0.</summary>
	public static int savePage_;

	/// <summary>What he chose there: 0 is the automatic save, 1 his own.</summary>
	public static int saveSelect_;

	private static AppData instance_;

	public BootForm frmBoot_;
	public GameForm frmGame_;
	public ShopForm frmShop_;
	public TitleForm frmTitle_;

	/// <summary>The camp. Null without a game, as the shop.</summary>
	public WorldComponent world_;
	public WorldComponent worldShop_;

	/// <summary>The notices at the lower edge.</summary>
	public PopupMessage popup_;

	/// <summary>Guests who have just got something that they wished for; the screens tell of the first.</summary>
	public List<Character> effCharacter_ = [];

	/// <summary>Who has booked a stay this month, and who is to come next.</summary>
	public List<Character> yoyakuKyaku_ = [];
	public List<Character> yoyakuKyakuQueue_ = [];

	/// <summary>The sales of this year by the numbers of the months.</summary>
	public long[] monthlySales_ = new long[13];

	/// <summary>Scripts that an older game had wait. They are only kept.</summary>
	public List<DelayEvent> delayEvents_ = [];

	public AppData()
	{
		instance_ = this;
		Init();
	}

	/// <summary>The slot of the player's own saves, and that of the automatic ones.</summary>
	public static int CurrentSaveSlot => savePage_;
	public static int CurrentAutoSaveSlot => savePage_ + SystemData.SAVESLOT_AUTO1;

	/// <summary>Counts the steps of the game.</summary>
	public static int Frame { get; set; }

	/// <summary>Counts what the screens of the camp and the shop have drawn.</summary>
	public static int DrawFrame { get; set; }

	public GameMap map_ => world_?.GetObject<GameMap>();

	public GameMap mapShop_ => worldShop_?.GetObject<GameMap>();

	/// <summary>What is saved beside the games.</summary>
	[Obsolete("Nothing in the game calls this. S.System.Current has it.")]
	public SystemData sysSave_ => S.System.Current;

	/// <summary>The game that is being played; null without one.</summary>
	public SaveData save_ => S.Current;

	public static new AppData GetInstance() => instance_;

	public override int GetAppliVersion() => Config.APPLI_VERSION;

	private void Init()
	{
		Config.Init(IApplication.GetProperty("MIDlet-Jar-URL"));
		frmBoot_ = new BootForm();
		frmGame_ = new GameForm();
		frmShop_ = new ShopForm();
		frmTitle_ = new TitleForm();
		Paper.ColourTexts();
		Window.DefaultFooter++;
		Window.ScrollExpand = 2;
		Window.ScrollOffset = -1;
		ZorvaEngine.GetInstance().Start(frmBoot_);
	}
}
