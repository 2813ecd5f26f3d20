using System.Collections.Generic;
using System.Linq;
using data;
using game;
using map;
using ui;
using zorva.vessa.ui;

namespace form;

// The windows that are about something, and what each has to know. They still have to be pushed. Lists are pages to turn.
public partial class SubForm
{
	/// <summary>What stands on a cell.</summary>
	public static SubForm MakeFacilityInfo(MapChip cell) => new(TYPE_BUILD_INFO) { mapchip_ = cell };

	public static SubForm MakeFacilityConfirm(IEnumerable<ChipModel> models, int page = 0) => Make(TYPE_BUILD_CONFIRM, models, page);

	public static SubForm MakeFacilityList(ChipModel model) => new(TYPE_BUILD_LIST) { chipModel_ = model };

	public static SubForm MakeFacilityPowerUp(ChipModel model, ItemData item) =>
		new(TYPE_BUILD_POWERUP) { chipModel_ = model, value1_ = item.id_ };

	public static SubForm MakePowerUpList(ItemData item) => new(TYPE_BUILD_GROUP_LIST2) { value1_ = item.id_ };

	/// <param name="cell">That of the one whose numbers are shown; null for those of the kind.</param>
	public static SubForm MakeStrengthenConfirm(ChipModel model, MapChip cell = null) =>
		new(TYPE_KYOUKA_CONFIRM) { chipModel_ = model, mapchip_ = cell };

	public static SubForm MakeStrengthenConfirm(IEnumerable<ChipModel> models, int page) => Make(TYPE_KYOUKA_CONFIRM, models, page);

	public static SubForm MakeFacilityLevelUp(ChipModel model) => new(TYPE_BUILD_LEVELUP2) { chipModel_ = model };

	/// <param name="number">How many more there can be; 0 for what has only been seen.</param>
	public static SubForm MakeNewFacility(ChipModel model, int number) => new(TYPE_NEW_BUILDING) { value1_ = model.id_, value2_ = number };

	public static SubForm MakeSiteInfo(Kukaku site) => new(TYPE_KUKAKU_INFO) { value1_ = apdat_.map_.KukakuList.IndexOf(site) };

	public static SubForm MakeSiteConfirm(IEnumerable<KukakuData> kinds, int page = 0) => Make(TYPE_KUKAKU_CONFIRM, kinds, page);

	/// <param name="kind">Null for all sites.</param>
	public static SubForm MakeSiteList(KukakuData kind) => new(TYPE_KUKAKU_LIST) { value1_ = kind?.id_ ?? -1 };

	/// <inheritdoc cref="MakeNewFacility"/>
	public static SubForm MakeNewSite(KukakuData kind, int number) => new(TYPE_NEW_KUKAKU) { value1_ = kind.id_, value2_ = number };

	public static SubForm MakeGuestInfo(IEnumerable<Character> guests, int page = 0) => Make(TYPE_CUSTOMER_INFO, guests, page);

	public static SubForm MakeBelongings(IEnumerable<Character> guests, int page = 0) => Make(TYPE_SYOZIHIN_LIST, guests, page);

	/// <param name="guest">A person or an animal.</param>
	public static SubForm MakeNewGuest(Character guest) =>
		new(guest.type_ == Character.TYPE_ANIMAL ? TYPE_NEW_DOUBUTSU : TYPE_NEW_CUSTOMER) { value1_ = guest.id_ };

	public static SubForm MakeResearchConfirm(IEnumerable<KenkyuuData> offers, int page = 0) => Make(TYPE_KENKYUU_CONFIRM, offers, page);

	/// <summary>Only tells of them: whoever opens it gives them to the player.</summary>
	public static SubForm MakeItem(ItemData item, int number) => new(TYPE_GET_ITEM) { value1_ = item.id_, value2_ = number };

	/// <summary>The player gets the money when he has read of it.</summary>
	public static SubForm MakeMoney(int amount) => new(TYPE_GET_MONEY) { value1_ = amount };

	/// <param name="shelf">Where the player chooses what it sells; null for all goods that he knows.</param>
	public static SubForm MakeGoodsList(MapChip shelf = null) => new(TYPE_URIMONO_LIST) { mapchip_ = shelf, chipModel_ = shelf?.Model };

	public static SubForm MakeGoodsInfo(IEnumerable<UrimonoData> goods, int page = 0) => Make(TYPE_URIMONO_INFO, goods, page);

	/// <param name="shelf">What shall sell them.</param>
	public static SubForm MakeGoodsConfirm(MapChip shelf, IEnumerable<UrimonoData> goods, int page = 0)
	{
		SubForm window = Make(TYPE_URIMONO_CONFIRM, goods, page);
		(window.mapchip_, window.chipModel_) = (shelf, shelf.Model);
		return window;
	}

	/// <param name="shelf">The kind of shelf.</param>
	public static SubForm MakeGoodsContents(UrimonoData goods, ChipModel shelf) =>
		new(TYPE_URIMONO_CONFIRM2) { value1_ = goods.id_, chipModel_ = shelf };

	public static SubForm MakeGoodsLevelUp(UrimonoData goods) => new(TYPE_URIMONO_LEVELUP) { value1_ = goods.id_ };

	public static SubForm MakeNewGoods(UrimonoData goods) => new(TYPE_NEW_URIMONO) { value1_ = goods.id_ };

	public static SubForm MakeTownConfirm(IEnumerable<MachiData> towns, int page = 0) => Make(TYPE_MACHI_CONFIRM, towns, page);

	public static SubForm MakeTownRankUp(MachiData town) => new(TYPE_MACHI_RANKUP) { value1_ = town.id_ };

	/// <param name="grade">The new one; 0 for the best so far.</param>
	public static SubForm MakePopularity(int grade) => new(TYPE_NINKI_KAKUDUKE_UP) { value2_ = grade };

	public static SubForm MakeTourConfirm(SyoutaiData tour) => new(TYPE_SYOUTAI_CONFIRM) { value1_ = tour.id_ };

	/// <summary>Presents for a person, or a guide for an animal.</summary>
	public static SubForm MakeTourChoice(SyoutaiData tour) =>
		new(tour.Chara.type_ == Character.TYPE_CHARACTER ? TYPE_SYOUTAI_SENTAKUSHI : TYPE_SYOUTAI_SENTAKUSHI_ANIMAL) { value1_ = tour.id_ };

	private static SubForm Make<T>(Id type, IEnumerable<T> rows, int page) =>
		new(type) { dataList_ = DataList.Of(rows.ToArray()), page_ = page };
}
