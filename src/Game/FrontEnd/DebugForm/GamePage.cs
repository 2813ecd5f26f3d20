/*
 * Builds the menu's first page, where a developer opens messages, unlocks content, changes amounts
 * and the clock, and tries out sounds. DrawGame adds the rows anew at each draw; the changes
 * themselves wait in delegates that engine_ gets with the rows, and these write to the tables, to
 * the shared state S or through apdat_. AddTime needs calendar_, which Draw sets before it calls
 * the page. ResetTours and BuyLand each serve two buttons.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using data;
using main;
using ui;
using zorva.framework.component;
using zorva.framework.script;
using zorva.vessa.ui;

namespace form;

// The first page: what people say, and what the player has.
public partial class DebugForm
{
	/// <summary>
	/// A row's name is also the key to its number in engine_, so the text must be the same wherever
	/// the row is read.
	/// </summary>
	private const string BALLOON = "フキダシ";
	private const string MUSIC = "BGM";

	private static readonly int[] BGM =
	[
		R.Sound.TITLE_INTRO, R.Sound.TITLE_LOOP, R.Sound.CAMP_MAIN_NORMAL, R.Sound.CAMP_MAIN_FEVER, R.Sound.CAMP_JINGLE_FANFARE_MAE,
		R.Sound.CAMP_JINGLE_FANFARE_USHIRO, R.Sound.CAMP_JINGLE_HAPPY, R.Sound.CAMP_JINGLE_POWERUP,
	];

	private static readonly int[] SE =
	[
		R.Sound.SE_SHUWAWAWAAAAN01, R.Sound.SECCHI, R.Sound.TEKKYO, R.Sound.SE_01, R.Sound.SE_02, R.Sound.SE_PINGPONG,
		R.Sound.SE_04_NYUKIN, R.Sound.SE_05_SHUKKIN, R.Sound.SLIDE,
	];

	/// <summary>Achievements of many kinds, with people and without.</summary>
	private static IEnumerable<ZissekiData> SampleAchievements =>
		new[] { 11, 32, 53, 219, 110, 127, 185, 921, 405, 582 }.Select(ZissekiData.Find).Where(static row => row != null);

	/// <summary>
	/// The balloon shows only while its row is the current one, and on this page frame_ counts only
	/// then.
	/// </summary>
	private void DrawGame(Graphics g)
	{
		AddWords();
		AddUnlocking();
		AddAmounts();
		AddSounds();
		AddActions();
		if (engine_.Current == BALLOON)
			ZvFukidashi.Show(g, view_.GetGameWidth() / 2, view_.GetGameHeight(), 6, engine_[BALLOON], frame_++, null);
	}

	private void AddWords()
	{
		// The callback sets frame_ back, so a newly chosen balloon starts its animation from the
		// beginning.
		engine_.AddIndex(BALLOON, ZvFukidashi.GetText(engine_[BALLOON]), ZvFukidashi.GetSize(), _ => frame_ = 0);
		// These three rows take the tables with their gaps, so a row's number is the position in
		// the table.
		AddChoice("会話", TalkData.data, static row => $"{row.id_}", row => Push(SubForm.MakeTalkForm(row, null, null)));
		AddChoice("ｲﾍﾞﾝﾄMSG", EventMessageData.data, static row => $"{row.id_}", row => Push(SubForm.MakeEvent(row, "")));
		AddChoice("新聞", NewsData.data, static _ => "", row => apdat_.Push(SubForm.MakeNews(row.id_, null)));
	}

	private void AddUnlocking()
	{
		engine_.AddButton("ｲﾍﾞﾝﾄALLｵﾌ", static () =>
		{
			Finish([.. Rows<EventData>().Select(static row => row.id_)]);
			KenchikuAll();
			CharacterAll();
			ItemAll();
			KenkyuuAll();
			MachiAll();
		});
		engine_.AddButton("建物ALL", static () =>
		{
			KenchikuAll();
			Finish(EventData.ID_CAMPJYOU_OPEN, EventData.ID_SHOP_KAITEN, EventData.ID_KENKYUU_OPEN, EventData.ID_SYOUTAI_OPEN);
		});
		engine_.AddButton("ｷｬﾗｸﾀALL", CharacterAll);
		engine_.AddButton("ｱｲﾃﾑALL", ItemAll);
		engine_.AddButton("研究ALL", static () =>
		{
			KenkyuuAll();
			Finish(EventData.ID_KENKYUU_OPEN);
		});
		engine_.AddButton("町ALL", MachiAll);
		engine_.AddButton("所持品ALL", static () =>
		{
			// Adds only what the guest lacks: with 3 of 50 goods, the other 47. A second press
			// therefore adds nothing. ToArray completes the difference before the list grows.
			foreach (Character guest in Rows<Character>().Where(static row => row.IsCustomer()))
				guest.syozi_.AddRange(Rows<UrimonoData>().Except(guest.syozi_).ToArray());
		});
		engine_.AddButton("体験ﾂｱｰALL", () => ResetTours(static _ => true));
		engine_.AddButton("実績ALL", static () =>
		{
			ZissekiAll();
			Finish(EventData.ID_ZISSEKI_DOUNYUU);
		});
		engine_.AddButton("ﾚﾍﾞﾙMAX", RaiseLevels);
	}

	private static void RaiseLevels()
	{
		const int FANS = 2_000;
		foreach (ChipModel model in Rows<ChipModel>())
		{
			// Models of other categories keep their level.
			if (model.category_ is ChipModel.CATEGORY_01 or ChipModel.CATEGORY_02)
				model.Level = model.GetLevelMax();
		}
		foreach (UrimonoData goods in Rows<UrimonoData>())
			goods.Level = goods.GetLevelMax();
		foreach (MachiData town in Rows<MachiData>())
		{
			town.Level = town.GetLevelMax();
			// Levels are set, but fans are added, so each press asks for another 2,000.
			town.AddFun(FANS);
		}
	}

	/// <summary>Offers tours anew, for guests who are strangers again.</summary>
	private void ResetTours(Func<SyoutaiData, bool> match)
	{
		// The filter runs along with the loop, so a tour is tested before its own state changes.
		foreach (SyoutaiData tour in Rows<SyoutaiData>().Where(match))
		{
			tour.num_ = 0;
			tour.ChangeState(SyoutaiData.STATE_FINDED);
			tour.Chara?.ChangeState(Character.STATE_UNFINDED);
		}
		Finish(EventData.ID_SYOUTAI_OPEN);
		// Tells the developer to skip at least two months before running the tours.
		Push("2カ月以上ｽｷｯﾌﾟで飛ばしてから操作してから体験ツアーを実行してください");
	}

	private void AddAmounts()
	{
		engine_.AddValue("資金", YEN(S.Money), 0, long.MaxValue, 1_000_000, static () => S.Money, static value => S.Money = value);
		// Shows the first kind but sets all four alike: 50, 20, 30 and 10 all become 150 after one
		// step up.
		engine_.AddValue(
			"研究Pt", FIXED(S.KenkyuuPt0), 0, int.MaxValue, 100, static () => S.KenkyuuPt0,
			static value => S.KenkyuuPt0 = S.KenkyuuPt1 = S.KenkyuuPt2 = S.KenkyuuPt3 = (int)value);
		AddTime("年", 1, GameCalender.TIME_YEAR, static time => time.Year);
		AddTime("月", 1, GameCalender.TIME_MONTH, static time => time.Month);
		AddTime("時間", 0, GameCalender.TIME_HOUR, static time => time.Hour);
	}

	/// <summary>Adds a row that moves the clock by a unit. It goes on into the next larger one, but not back.</summary>
	private void AddTime(string name, int first, long unit, Func<GameCalender, int> read)
	{
		int shown = read(calendar_);
		// Only the direction of a change counts, not its size. In December a step up asks for 13,
		// which isn't below 12, so one month is added and the calendar goes on to January. In
		// January the lower limit of 1 prevents a step back.
		engine_.AddValue(
			name, FIXED(shown), first, long.MaxValue, 1, () => read(AppData.GetGameCalendar()),
			value => S.Gametime += value >= shown ? unit : -unit);
	}

	private void AddSounds()
	{
		engine_.AddIndexButton(
			MUSIC, GetSoundName(BGM[engine_[MUSIC]]), BGM.Length, null, null, index => apdat_.PlayBgm(BGM[index], true));
		engine_.AddIndexButton("SE", GetSoundName(SE[engine_["SE"]]), SE.Length, null, null, index =>
		{
			// Stops the piece that the music row stands on, so the effect is heard without it.
			R.Sound.sound[BGM[engine_[MUSIC]]].Stop();
			apdat_.PlaySe(SE[index]);
		});
	}

	private static string GetSoundName(int sound) => R.Sound.sound[sound].GetName();

	private void AddActions()
	{
		// The shop's land has research numbers 10 above the camp's: after 2 purchased lots, the
		// shop's button looks for 12 and the camp's for 2.
		const int SHOP_LAND = 10;
		engine_.AddButton("体験初期化", () => ResetTours(static tour => tour.state_ == SyoutaiData.STATE_CLEAR));
		engine_.AddButton("フィーバー", static () => (S.FeverValue, S.FeverFrameNokori) = (0, 5_000));
		engine_.AddButton("お店ﾏｯﾌﾟ拡張", () => BuyLand(apdat_.mapShop_.PurchaseLotCount + SHOP_LAND));
		engine_.AddButton("ﾏｯﾌﾟ拡張", () => BuyLand(apdat_.map_.PurchaseLotCount));
		engine_.AddButton("実績ﾎﾟｯﾌﾟｱｯﾌﾟ", () =>
		{
			// Time stands still under the menu, so it closes before the announcements are made.
			Pop();
			foreach (ZissekiData row in SampleAchievements)
				Announce(row);
		});
	}

	/// <param name="research">That brings the next piece of land.</param>
	private void BuyLand(int research)
	{
		Pop();
		// If there is no such research, Execute receives null as the script.
		ScriptEngine.Execute(KenkyuuData.Find(research)?.execScript_);
	}
}
