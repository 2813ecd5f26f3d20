/*
 * Fills a page of the debug form with buttons that each open one window of the game above the
 * form. DrawWindows hands AddWindow a function for each, so rows are looked up and the game is
 * changed only when it runs. Tour results take another way: AddTourResult lets a place be chosen,
 * writes a finished tour into the map and then opens the window.
 */
using System;
using data;
using zorva.vessa.ui;

namespace form;

// The second page: windows that tell of something, as if it had just happened.
public partial class DebugForm
{
	private void DrawWindows(Graphics g)
	{
		const int MODEL = 33;
		const int ANIMAL_TOUR = 15;
		AddWindow("クリアポイント", static () => new SubForm(SubForm.TYPE_CLEAR_POINT));
		AddWindow("月末", static () => new SubForm(SubForm.TYPE_GETSUMATSU_GAMEN));
		AddWindow("施設ﾍﾞﾙｱｯﾌﾟ", static () =>
		{
			// The level rises in the running game too, not only in the window.
			ChipModel model = ChipModel.Find(MODEL);
			model?.AddLevel(1);
			return model == null ? null : SubForm.MakeFacilityLevelUp(model);
		});
		AddWindow("商品棚ﾚﾍﾞﾙｱｯﾌﾟ", static () =>
		{
			UrimonoData goods = UrimonoData.Find(0);
			goods?.AddLv(1);
			return goods == null ? null : SubForm.MakeGoodsLevelUp(goods);
		});
		AddWindow("新しい商品", static () => SubForm.MakeNewGoods(UrimonoData.data[0]));
		AddWindow("新しい施設", static () => SubForm.MakeNewFacility(ChipModel.data[119], 2));
		AddWindow("新しいお客さん", static () => SubForm.MakeNewGuest(Character.data[1]));
		AddWindow("新しい動物", static () => SubForm.MakeNewGuest(Character.data[200]));
		AddWindow("アイテムGET", static () => SubForm.MakeItem(ItemData.data[0], 2));
		AddWindow("お金GET", static () => SubForm.MakeMoney(100_000));
		AddWindow("新しい区画", static () => SubForm.MakeNewSite(KukakuData.data[0], 0));
		AddWindow("年末", static () =>
		{
			// Overwrites the kept shop sales with the current ones before the window is made, and
			// they stay so afterwards.
			S.NennkanUriageShopPre = S.NennkanUriageShop;
			return new SubForm(SubForm.TYPE_NENMATSU);
		});
		AddWindow("格付け", static () => SubForm.MakePopularity(0));
		AddWindow("町ランクアップ", static () => SubForm.MakeTownRankUp(MachiData.data[0]));
		// Unlike the rows above, the tour is looked up as the button is added; a missing one only
		// shows in that choosing a place does nothing.
		AddTourResult("招待成功", SyoutaiData.Find(0), true);
		AddTourResult("招待失敗", SyoutaiData.Find(0), false);
		AddTourResult("招待失敗動物", SyoutaiData.Find(ANIMAL_TOUR), false);
		AddWindow("引継ぎ", static () => new SubForm(SubForm.TYPE_HIKITSUGI));
	}

	/// <param name="make">Null when there is nothing to show.</param>
	private void AddWindow(string name, Func<SubForm> make) => engine_.AddButton(name, () =>
	{
		if (make() is { } window)
			Push(window);
	});

	/// <summary>Adds the end of a tour at any place.</summary>
	/// <param name="pleased">Is the guest as pleased as he has to be?</param>
	private void AddTourResult(string name, SyoutaiData tour, bool pleased) =>
		AddChoice(name, SyoutaiKekkaTextData.data, static row => $"{row.id_}", row =>
		{
			if (tour == null || ChipModel.Find(row.chipModel_) is not { } place)
				return;
			map.GameMap camp = apdat_.map_;
			camp.syoutaiManth_ = 0;
			// Exactly the points the tour asks for, or none at all.
			camp.syoutaiManzoku_ = pleased ? tour.GetClearPoint() : 0;
			camp.syoutai_ = tour;
			camp.syoutaiKukaku_ = null;
			camp.syoutaiHuman_ = null;
			camp.syoutaiSentakushi_ = [];
			camp.syoutaiChipModel_ = [place];
			// The window is given only its type, so the tour has to stand in the map before this.
			Push(new SubForm(SubForm.TYPE_SYOUTAI_FINISH));
		});
}
