/*
 * Registers the kinds of sub form, each as an Id that ties a window class to its two soft key
 * labels. The initializer of each Id field calls Add, which puts a maker for the window into
 * makers_ and returns the Id that it gets from Type<SubForm>. The rows run once, from top to
 * bottom, at the latest when a static field of SubForm is first used. No window is created then: a
 * maker builds one when it is called with the form that will hold it. An exception in one row
 * would make the whole class unusable.
 */
using System;
using System.Collections.Generic;
using zorva.framework.form;
using zorva.vessa.ui;

namespace form;

// All windows, with the words that they have on the left and on the right soft key. They are numbered in this order.
public partial class SubForm
{
	/// <summary>
	/// Must stay above the rows: static fields are initialized in the order in which they are
	/// written, so a row placed before it would call Add while this is still null. The place of a
	/// maker, counted from 0, is the place of its row.
	/// </summary>
	private static readonly List<Func<SubForm, GameWindow>> makers_ = [];

	/// <summary>
	/// Place 0. A row put between others moves all rows after it by one, so refer to a window by
	/// its field and not by a number.
	/// </summary>
	public static readonly Id TYPE_TALK = Add<TalkWindow>(ZvSoftLabel.NONE, ZvSoftLabel.NONE);
	public static readonly Id TYPE_DIALOG = Add<MessageWindow>(ZvSoftLabel.NONE, ZvSoftLabel.NONE);
	public static readonly Id TYPE_EVENT = Add<EventWindow>(ZvSoftLabel.NONE, ZvSoftLabel.NONE);
	/// <summary>
	/// The left label comes first, then the right one. Add takes both as int, so the compiler does
	/// not notice when they are swapped.
	/// </summary>
	public static readonly Id TYPE_MAIN_MENU = Add<MainMenuWindow>(ZvSoftLabel.SAVE, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_SAVESLOT_MENU = Add<SaveSlotMenuWindow>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	/// <summary>
	/// The form must bring the number of frames in value1_. With 3, WaitWindow counts to 2, 1 and 0
	/// and closes in its third update; with 1 or less it closes in the first.
	/// </summary>
	public static readonly Id TYPE_WAIT = Add<WaitWindow>(ZvSoftLabel.NONE, ZvSoftLabel.NONE);
	/// <summary>
	/// Going back is also what stores the settings: SettingsWindow writes them when back is
	/// pressed.
	/// </summary>
	public static readonly Id TYPE_CONFIG = Add<SettingsWindow>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_MANUAL = Add<ManualWindow>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_SAVE = Add<SaveWindow>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_NEWS = Add<NewsletterWindow>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_BUILD = Add<BuildWindow>(ZvSoftLabel.SYOUSAI, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_URIMONO_LEVELUP = Add<GoodsLevelUpNotice>(ZvSoftLabel.NONE, ZvSoftLabel.NONE);
	public static readonly Id TYPE_BUILD_LEVELUP2 = Add<FacilityLevelUpNotice>(ZvSoftLabel.NONE, ZvSoftLabel.NONE);
	public static readonly Id TYPE_BUILD_INFO = Add<FacilityInfoWindow>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_BUILD_CONFIRM = Add<FacilityConfirmWindow>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_BUILD_GROUP_LIST = Add<FacilityKindListWindow>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_BUILD_LIST = Add<FacilityListWindow>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	/// <summary>
	/// This label comes from Soft and not from ZvSoftLabel, but goes the same way, as an int.
	/// </summary>
	public static readonly Id TYPE_CUSTOMER_LIST = Add<GuestListWindow>(Soft.DOUBUTSU, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_CUSTOMER_INFO = Add<GuestInfoWindow>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_KENKYUU = Add<ResearchListWindow>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_KENKYUU_CONFIRM = Add<ResearchConfirmWindow>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_ZENTAI = Add<OverallReport>(ZvSoftLabel.KAIMEI, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_KUKAKU_LIST = Add<SiteListWindow>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_KUKAKU_INFO = Add<SiteInfoWindow>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_KUKAKU_CONFIRM = Add<SiteConfirmWindow>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_NEW_BUILDING = Add<NewFacilityNotice>(ZvSoftLabel.NONE, ZvSoftLabel.NONE);
	public static readonly Id TYPE_NEW_CUSTOMER = Add<NewGuestNotice>(ZvSoftLabel.NONE, ZvSoftLabel.NONE);
	public static readonly Id TYPE_NEW_KUKAKU = Add<NewSiteNotice>(ZvSoftLabel.NONE, ZvSoftLabel.NONE);
	public static readonly Id TYPE_GET_ITEM = Add<ItemNotice>(ZvSoftLabel.NONE, ZvSoftLabel.NONE);
	public static readonly Id TYPE_GET_MONEY = Add<MoneyNotice>(ZvSoftLabel.NONE, ZvSoftLabel.NONE);
	public static readonly Id TYPE_NEW_DOUBUTSU = Add<NewAnimalNotice>(ZvSoftLabel.NONE, ZvSoftLabel.NONE);
	public static readonly Id TYPE_NENMATSU = Add<YearEndReport>(ZvSoftLabel.NONE, ZvSoftLabel.NONE);
	public static readonly Id TYPE_ZISSEKI = Add<AchievementsWindow>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_ITEM_LIST = Add<ItemListWindow>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_BUILD_POWERUP = Add<FacilityPowerUpWindow>(ZvSoftLabel.NONE, ZvSoftLabel.NONE);
	/// <summary>
	/// The digits at the end of these names say nothing about the order. TYPE_BUILD_GROUP_LIST is
	/// at place 15, this one at 35 and the next at 36, and the class between the angle brackets
	/// alone decides what opens.
	/// </summary>
	public static readonly Id TYPE_BUILD_GROUP_LIST2 = Add<PowerUpListWindow>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_BUILD_GROUP_LIST3 = Add<StrengthenListWindow>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_SYOZIHIN_LIST = Add<BelongingsWindow>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_URIMONO_LIST = Add<GoodsListWindow>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_URIMONO_CONFIRM = Add<GoodsConfirmWindow>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_URIMONO_CONFIRM2 = Add<GoodsContentsWindow>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_URIMONO_INFO = Add<GoodsInfoWindow>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_NEW_URIMONO = Add<NewGoodsNotice>(ZvSoftLabel.NONE, ZvSoftLabel.NONE);
	public static readonly Id TYPE_MACHI_LIST = Add<TownListWindow>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_MACHI_CONFIRM = Add<TownConfirmWindow>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_MACHI_RANKUP = Add<TownRankUpNotice>(ZvSoftLabel.NONE, ZvSoftLabel.NONE);
	/// <summary>
	/// The only class named a notice that has a word on the right key.
	/// </summary>
	public static readonly Id TYPE_NINKI_KAKUDUKE_UP = Add<PopularityNotice>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_NEWS_LIST = Add<NewsletterListWindow>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_SYOUTAI_LIST = Add<TourListWindow>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	/// <summary>
	/// TourConfirmWindow takes value1_ of its form as the id of the tour to begin with, and begins
	/// with the first page if that tour is not on its list.
	/// </summary>
	public static readonly Id TYPE_SYOUTAI_CONFIRM = Add<TourConfirmWindow>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_SYOUTAI_SENTAKUSHI = Add<TourPresentsWindow>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_SYOUTAI_SENTAKUSHI_ANIMAL = Add<TourGuideWindow>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_SYOUTAI_FINISH = Add<TourResultNotice>(ZvSoftLabel.NONE, ZvSoftLabel.NONE);
	public static readonly Id TYPE_SHOP_GAMEN = Add<ShopSwitch>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_ZAIKO_LIST = Add<StockListWindow>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_KYOUKA_CONFIRM = Add<StrengthenConfirmWindow>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_GETSUMATSU_GAMEN = Add<MonthEndReport>(ZvSoftLabel.NONE, ZvSoftLabel.NONE);
	public static readonly Id TYPE_CLEAR_POINT = Add<EndingScore>(ZvSoftLabel.NONE, ZvSoftLabel.NONE);
	public static readonly Id TYPE_HIKITSUGI = Add<CarryOverWindow>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	public static readonly Id TYPE_DOUBUTSU_LIST = Add<AnimalListWindow>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);
	/// <summary>
	/// At place 60, the last of 61. A window added below it leaves the numbers of all the others as
	/// they are.
	/// </summary>
	public static readonly Id TYPE_METHOD_LOADER = Add<MethodLoader>(ZvSoftLabel.NONE, ZvSoftLabel.NONE);

	/// <summary>
	/// One maker and one call of Type for each row keep places and Ids in step. The maker creates a
	/// new window at each call; SaveWindow needs that, since its state_ has to begin at Announced.
	/// Form is set only after the constructor has run, so a window can use it in Init, but not in
	/// its constructor or field initializers.
	/// </summary>
	private static Id Add<TWindow>(int softL, int softR)
		where TWindow : GameWindow, new()
	{
		makers_.Add(static form => new TWindow { Form = form });
		return Type<SubForm>(softL, softR);
	}
}
