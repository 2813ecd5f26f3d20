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
			ChipModel model = ChipModel.Find(MODEL);
			model?.AddLevel(1);
			return model == null ? null : new SubForm(SubForm.TYPE_BUILD_LEVELUP2) { chipModel_ = model };
		});
		AddWindow("商品棚ﾚﾍﾞﾙｱｯﾌﾟ", static () =>
		{
			UrimonoData goods = UrimonoData.Find(0);
			goods?.AddLv(1);
			return goods == null
				? null
				: new SubForm(SubForm.TYPE_URIMONO_LEVELUP) { chipModel_ = ChipModel.Find(goods.targetModel_), value1_ = goods.id_ };
		});
		AddWindow("新しい商品", static () => new SubForm(SubForm.TYPE_NEW_URIMONO) { value1_ = 0 });
		AddWindow("新しい施設", static () => new SubForm(SubForm.TYPE_NEW_BUILDING) { value1_ = 119, value2_ = 2 });
		AddWindow("新しいお客さん", static () => new SubForm(SubForm.TYPE_NEW_CUSTOMER) { value1_ = 1 });
		AddWindow("新しい動物", static () => new SubForm(SubForm.TYPE_NEW_DOUBUTSU) { value1_ = 200 });
		AddWindow("アイテムGET", static () => new SubForm(SubForm.TYPE_GET_ITEM) { value1_ = 0, value2_ = 2 });
		AddWindow("お金GET", static () => new SubForm(SubForm.TYPE_GET_MONEY) { value1_ = 100_000 });
		AddWindow("新しい区画", static () => new SubForm(SubForm.TYPE_NEW_KUKAKU) { value1_ = 0 });
		AddWindow("年末", static () =>
		{
			S.NennkanUriageShopPre = S.NennkanUriageShop;
			return new SubForm(SubForm.TYPE_NENMATSU);
		});
		AddWindow("格付け", static () => new SubForm(SubForm.TYPE_NINKI_KAKUDUKE_UP));
		AddWindow("町ランクアップ", static () => new SubForm(SubForm.TYPE_MACHI_RANKUP));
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
			camp.syoutaiManzoku_ = pleased ? tour.GetClearPoint() : 0;
			camp.syoutai_ = tour;
			camp.syoutaiKukaku_ = null;
			camp.syoutaiHuman_ = null;
			camp.syoutaiSentakushi_ = [];
			camp.syoutaiChipModel_ = [place];
			Push(new SubForm(SubForm.TYPE_SYOUTAI_FINISH));
		});
}
