using data;
using form;
using form.engine;
using game;
using map;
using savedata;
using system;
using ui;
using ui.formula;
using zorva.framework.component;
using Frame = Framework.Registration;

namespace Game;

/// <summary>The game's types, in the order in which the framework shall find them.</summary>
public static class Registration
{
	/// <summary>Comes before the application is made.</summary>
	public static void Run()
	{
		// Their static fields number themselves.
		Frame.Force(typeof(Resource));
		Frame.Force(typeof(Soft));
		Frame.Force(typeof(GameView));
		Frame.Force(typeof(Fukidashi));

		Frame.Add<AppData>();
		Frame.Add<SaveManager>();
		Frame.Add<ZorvaService>();
		Frame.Add<MyNotify>();
		Frame.Add<GameView>();
		Frame.Add<GamePad>();
		Frame.Add<TouchEffect>();
		Frame.Add<Fukidashi>();
		Frame.Add<DataPack>();
		Frame.Add<PopupMessage>();
		Frame.Add(static () => new MenuComponent("sample", ZvMenuComponent.Styles.Classic));
		Frame.Add<TalkFormEngine>();
		Frame.Add<SpFormEngine>();

		Frame.Add<BoushiData>();
		Frame.Add<ChipModel>();
		Frame.Add<CombinationData>();
		Frame.Add<EventData>();
		Frame.Add<EventMessageData>();
		Frame.Add<ItemData>();
		Frame.Add<KabanData>();
		Frame.Add<KenkyuuData>();
		Frame.Add<KukakuData>();
		Frame.Add<KyakusouData>();
		Frame.Add<MachiData>();
		Frame.Add<ManualData>();
		Frame.Add<NenmatsuData>();
		Frame.Add<NewsData>();
		Frame.Add<SuuchiTableData>();
		Frame.Add<SyouhinData>();
		Frame.Add<SyoutaiData>();
		Frame.Add<SyoutaiKekkaTextData>();
		Frame.Add<SyoutaiSentakushiData>();
		Frame.Add<TalkData>();
		Frame.Add<UrimonoData>();
		Frame.Add<VehicleData>();
		Frame.Add<VisitAnimeData>();
		Frame.Add<YuudouTextData>();
		Frame.Add<ZissekiData>();
		// A game begins with the hats and bags that people bring along, so these come first.
		Frame.Add<Character>();

		Frame.Add<CustomFormula>();
		Frame.Add<CustomArgs>();

		// What the saved worlds of the camp and the shop may hold.
		Frame.AddObject(static _ => new GameMap());
		Frame.AddObject(static _ => new ItemObject());
		Frame.AddObject(static map => new Human((GameMap)map));
		Frame.AddObject(static map => new Human2((GameMap)map));
	}
}
