/*
 * Lists the tours that aren't cleared yet and opens the confirmation of one that can be held. Init
 * fills tours_ and terms_ side by side, so one index serves the rows, the choice and the terms.
 * Draw puts something about the selected tour below the rows: its terms while it isn't found, and
 * otherwise a speaker with an offer. Choose follows the same state, with a confirmation or a red
 * toast.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using data;
using R;
using ui;
using ui.formula;
using zorva.framework.component;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>Who would like to try camping. Of those who don't come yet it is told what they wait for.</summary>
internal sealed class TourListWindow : ListWindow
{
	/// <summary>There is only room for so many.</summary>
	private const int TERMS_IN_VIEW = 2;

	/// <summary>The room of a guest's picture before his name.</summary>
	private const int PORTRAIT = 25;

	private SyoutaiData[] tours_;

	/// <summary>By the tours: what they wait for, and whether that is so.</summary>
	private (string Text, bool IsMet)[][] terms_;

	protected override int Count => tours_.Length;

	protected override int RowsInView => 5;

	public override bool ShowsResearchPoints => true;

	public override void Init()
	{
		// Tours whose guest is known already are cleared first, because the filter below goes by
		// state_ and would list them otherwise. Empty places in the data are skipped.
		foreach (SyoutaiData tour in SyoutaiData.data)
		{
			if (tour?.Chara is { state_: Character.STATE_FINDED })
				tour.ChangeState(SyoutaiData.STATE_CLEAR);
		}
		tours_ =
		[
			.. SyoutaiData.data.Where(static tour => tour != null && tour.state_ != SyoutaiData.STATE_CLEAR)
				.OrderByDescending(static tour => tour.state_).ThenBy(static tour => tour.sort_),
		];
		// FindTerms yields one term at a time, so Take stops it after the second. ToArray settles
		// the answers here, and whether a term is met isn't asked again while the window is open.
		terms_ = Array.ConvertAll(tours_, static tour => FindTerms(tour).Take(TERMS_IN_VIEW).ToArray());
	}

	/// <summary>The player has seen what is new.</summary>
	public override void Finish() => SubForm.UpdateSyoutaiDataNew();

	public override void Draw(Graphics g)
	{
		WindowInfo window = DrawWindow(g, LT("体験ツアー希望者"), 45);
		Rect row = GetFirstRow(window);
		DrawHead(g, window, "名前", row.X);
		DrawHead(g, window, "費用", row.Right - 2, Graphics.ANCHOR_RIGHT);
		DrawRows(g, window);
		// The empty list has to be ruled out first, since the other cases look at
		// tours_[Form.select_].
		if (Count == 0)
			DrawEmpty(g, window, "現在体験希望のお客さんはいません。");
		else if (tours_[Form.select_].state_ != SyoutaiData.STATE_FINDED)
			DrawTerms(g, window, terms_[Form.select_]);
		else if (tours_[Form.select_].Chara.type_ == Character.TYPE_ANIMAL)
			DrawOffer(g, window, Character.data[Character.ID_HISYOKO], Body.KYORO_D, "ツアーを開催しますか？");
		else
			DrawOffer(g, window, Character.data[Character.ID_GUIDE], Body.WALK_R, "私がツアーガイドします");
	}

	protected override void Choose(int index)
	{
		if (tours_[index].state_ == SyoutaiData.STATE_FINDED)
			Form.Push(SubForm.MakeTourConfirm(tours_[index]));
		else
			ToastComponent.Add(Form, LT("条件を満たしてません"), unchecked((int)ToastComponent.Colors.Red));
	}

	protected override void ChooseNothing() => Form.Pop();

	protected override void DrawRow(Graphics g, Rect row, int index)
	{
		SyoutaiData tour = tours_[index];
		bool isFound = tour.state_ == SyoutaiData.STATE_FINDED;
		int y = row.Center.Y;
		// The blend is meant for the portrait alone. It is popped under the same condition, or it
		// would colour what is drawn next.
		if (!isFound)
			g.PushBlendMode(Graphics.BLEND_COLOR, Paper.FRAME);
		tour.Chara.DrawBustUp(g, row.X + 12, row.Bottom, -1, -1);
		if (!isFound)
			g.PopBlendMode();
		DrawName(g, row, isFound ? tour.Chara.name_ : "？？？？？", icon: PORTRAIT);
		// The running tour has a label where other found tours have their price.
		if (tour == apdat_.map_.syoutai_)
		{
			g.SetColor(GUtil.COLOR_WHITE);
			g.DrawStringBold("実施中", row.Right - 2, y, Paper.WORD, RIGHT_MIDDLE);
		}
		else if (isFound)
		{
			// The room right of the name decides how TourPrice draws. In a row from 10 to 210 with
			// a name 60 wide it is 206 - 10 - 25 - 60 = 111, just enough for three kinds at 37
			// each.
			int right = row.Right - 4;
			TourPrice.Draw(
				g, tour.GetCostKenkyuuPoint(), right, y, RIGHT_MIDDLE, right - row.X - PORTRAIT - g.StringWidth(tour.Chara.name_));
		}
		if (isFound && tour.new_)
			DrawNew(g, row);
	}

	/// <summary>Reads the terms of which a player can be told.</summary>
	private static IEnumerable<(string Text, bool IsMet)> FindTerms(SyoutaiData tour)
	{
		// A tour without a script has no terms. Calls that fit no case, or have too few arguments,
		// are passed over, so the player isn't told of them.
		foreach (int[] call in tour.termsScript_?.GetProperties(-1) ?? [])
		{
			switch (call)
			{
				case [CustomFormula.NINNKI_KAKUDUKE, var grade, ..]:
					yield return (LT("ランク：<co=25,85,255><0></co>以上", AppData.RANK_NAME[grade]), S.NinkiKakudukeSaikou >= grade);
					break;
				case [CustomFormula.NENMATSU_RANKING, ..]:
					yield return (LT("年末ランキング4種1位獲得"), false);
					break;
				case [CustomFormula.FIND_CHARACTER, var guest, ..]:
					yield return (
						LT("お客さん：<co=25,85,255><0></co>を発見", Character.data[guest].name_),
						Character.data[guest].state_ == Character.STATE_FINDED);
					break;
				case [CustomFormula.FAN_LV, var town, var level, ..]:
					// Both values go into one string with a tab between them, the first for <0>
					// and the second for <1>.
					yield return (
						LT("町：<co=25,85,255><0></co>の親密度<co=25,85,255><1></co>以上", $"{MachiData.data[town].name_}\t{level}"),
						MachiData.data[town].Level >= level);
					break;
			}
		}
	}

	private static void DrawTerms(Graphics g, in WindowInfo window, (string Text, bool IsMet)[] terms)
	{
		int y = window.Footer.Y;
		foreach ((string text, bool isMet) in terms)
		{
			Com.IconCheckBox.Draw(g, window.Box.Left, y, isMet ? 1 : 0, -1);
			TextLayout.Draw(g, text, window.Box.Left + 16, y, window.Box.Width - 16, 12, GUtil.COLOR_BLACK, 4, Graphics.ANCHOR_LEFT);
			y += SubForm.DEFAULT_LIST_HEIGHT;
		}
	}

	private static void DrawOffer(Graphics g, in WindowInfo window, Character speaker, int motion, string text)
	{
		const int WIDTH = 170;
		AppDraw.DrawCharacter(g, speaker, window.Box.Left + 15, window.Bottom - 8, motion, 0, speaker.initBoushi_, speaker.initKaban_);
		g.SetColor(GUtil.COLOR_BLACK);
		// The bubble is as wide as its text, up to 170, plus 10: a text of 100 gives 110, one of
		// 200 gives 180.
		ZvFukidashi.ShowSideFukidashi(
			g, window.Box.Left + 26, window.Bottom - 30, Math.Min(g.StringWidth(text), WIDTH) + 10, text);
	}
}
