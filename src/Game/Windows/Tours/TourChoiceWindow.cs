using System;
using System.Collections.Generic;
using data;
using java.util;
using R;
using ui;
using zorva.framework.component;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;
using static data.SyoutaiSentakushiData;
using static form.MyFormBase;

namespace form;

/// <summary>
/// The player chooses what the guest of a tour will look forward to. Then he sees how the guest likes that, and goes on to the camp,
/// where he chooses the site.
/// </summary>
internal abstract class TourChoiceWindow : ListWindow
{
	// How long a choice falls onto the stage, and its mark rises.
	protected const int FALL = 20;
	private const int MARK_RISE = 10;

	/// <summary>From the stage's upper edge to the tip of the guest's balloon.</summary>
	private const int BALLOON = 10;

	protected readonly List<SyoutaiSentakushiData> chosen_ = [];
	protected SyoutaiData tour_;
	protected SyoutaiSentakushiData[] choices_;
	private readonly TextLayout reaction_ = new();
	private TourBalloon balloon_;

	/// <summary>Is all chosen but the site?</summary>
	private bool isReady_;

	public override bool ShowsResearchPoints => !IsShowing;

	protected override int Count => choices_.Length;

	protected override int RowHeight => 21;

	/// <summary>Does the guest see what was chosen?</summary>
	protected bool IsShowing { get; private set; }

	/// <summary>What he is looking at; null once he has seen all.</summary>
	protected static SyoutaiSentakushiData Shown => EFFECT[0][EFFECT_TYPE] == EFFECT_TYPE_NORMAL ? SyoutaiSentakushiData.data[EFFECT[0][EFFECT_VALUE]] : null;

	/// <summary>For how long he has been.</summary>
	protected static int ShownFrame => EFFECT[0][EFFECT_FRAME];

	/// <summary>What is said while he looks.</summary>
	protected abstract string Showing { get; }

	public override void Init()
	{
		tour_ = SyoutaiData.data[Form.value1_];
		choices_ = Array.FindAll(SyoutaiSentakushiData.data, row => row != null && row.kitaichi_[tour_.id_] != -1 && IsOffered(row));
		balloon_ = new TourBalloon(tour_);
		reaction_.SetSize(210, 48);
		reaction_.SetLineSpace(4);
		reaction_.SetSpeed(500);
		reaction_.SetColor(GUtil.COLOR_BLACK);
		reaction_.SetAnchor(CENTERED);
	}

	public override WindowUpdate Update()
	{
		if (isReady_)
		{
			GoToCamp();
			return WindowUpdate.Done;
		}
		if (!IsShowing)
		{
			if (base.Update() == WindowUpdate.Done)
				return WindowUpdate.Done;
			if (IsBackPressed())
				apdat_.RollbackKenkyuuPt();
			return WindowUpdate.GoOn;
		}
		SyoutaiSentakushiData.Update();
		if (Shown == null)
			reaction_.Frame();
		if (!canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
			return WindowUpdate.Done;
		if (Shown == null && reaction_.IsEnd())
			Leave();
		else
		{
			while (Shown != null)
				SyoutaiSentakushiData.Update();
			reaction_.Flush();
		}
		return WindowUpdate.Done;
	}

	/// <summary>Once the guest looks there is no way back.</summary>
	public override void UpdateSoftLabel(ref int left, ref int right) => right = IsShowing ? ZvSoftLabel.NONE.Id : right;

	public override void PressBack()
	{
		if (IsShowing)
			base.PressBack();
	}

	public override void Draw(Graphics g)
	{
		if (!IsShowing)
		{
			DrawChoosing(g);
			return;
		}
		WindowInfo window = DrawWindow(g, LT("確認"), 8, 8, 8);
		Rect stage = DrawStage(g, window);
		DrawScene(g, stage);
		balloon_.Satisfaction = EFFECT[^1][EFFECT_VALUE];
		balloon_.Draw(g, stage.Center.X, stage.Y + BALLOON);
		if (Shown != null && ShownFrame >= FALL)
			DrawMark(g, stage);
		Rect text = new(window.Box.Left + 6, stage.Bottom + 5, window.Box.Width - 12, 48);
		if (Shown == null)
			reaction_.Draw(g, text.X, text.Y);
		else
			TextLayout.Draw(g, Showing, text.X, text.Y, text.Width, text.Height, GUtil.COLOR_BLACK, 4, CENTERED);
		int width = g.StringWidth(Form.Buttons[0]) + 20;
		g.SetColor(Graphics.BLACK);
		window.DrawCommandBox(
			Form.Buttons[0], window.Center - width / 2, window.Bottom - 38, width, true, reaction_.IsEnd(), ZvGameView.VALUE_SELECT2);
		AddTouchAnywhere();
	}

	protected abstract bool IsOffered(SyoutaiSentakushiData choice);

	protected abstract void DrawChoosing(Graphics g);

	/// <summary>Draws the guest, and what he sees.</summary>
	protected abstract void DrawScene(Graphics g, Rect stage);

	/// <summary>Draws what the player may choose, without what stands in its cell for the name.</summary>
	protected abstract void DrawChoice(Graphics g, Rect name, SyoutaiSentakushiData choice);

	/// <summary>Draws how much the guest will like it, if the player knows that.</summary>
	protected abstract void DrawHope(Graphics g, Rect cell, SyoutaiSentakushiData choice, int index);

	/// <summary>Lets the guest see what was chosen.</summary>
	/// <param name="isLiked">Does he like it all together?</param>
	protected void Show(bool isLiked)
	{
		(IsShowing, Form.select_) = (true, 0);
		Vector choices = new();
		foreach (SyoutaiSentakushiData choice in chosen_)
			choices.AddElement(choice);
		InitEffect(tour_, choices);
		reaction_.SetText(isLiked ? tour_.seikouText_ : tour_.shippaiText_);
	}

	/// <summary>The player is told that he has to choose a site, and goes to the camp when he has read that.</summary>
	protected void Leave()
	{
		EventData.data[EventData.ID_MAIKAI_SYOUTAI_TENTSPACE_SENTAKU_MAE].Execute(null, null);
		isReady_ = true;
	}

	/// <summary>Until there is a site the tour can be called off.</summary>
	private void GoToCamp()
	{
		GameForm camp = apdat_.frmGame_;
		if (apdat_.ExistForm(camp))
		{
			if (camp.SyoutaiMode(tour_, chosen_))
				apdat_.RemoveAllSubForms();
			return;
		}
		(AppData.tmpSyoutaiData_, AppData.tmpSyoutaiSentakushi_, AppData.to_syoutai_sentaku_) = (tour_, [.. chosen_], true);
		apdat_.RemoveAllSubForms();
		FormManager.GetInstance().ChangeCurrentForm(camp, false);
	}

	/// <returns>Has the player paid for it?</returns>
	protected bool Take(SyoutaiSentakushiData choice)
	{
		if (choice.IsLock())
			Form.Push(LT("選択できません。"));
		else if (!TourPrice.CanPay(choice.GetCostKenkyuuPoint()))
			Form.Push(LT("研究ポイントが足りません。"));
		else
		{
			TourPrice.Pay(choice.GetCostKenkyuuPoint());
			chosen_.Add(choice);
			return true;
		}
		return false;
	}

	protected static Rect DrawStage(Graphics g, in WindowInfo window) =>
		GUtil.FillRect(g, window.Center - 90, window.Box.Top + 6, 180, 60, Paper.FRAME);

	protected sealed override void DrawRow(Graphics g, Rect row, int index)
	{
		const int NAME = 127;
		const int HOPE = 40;
		SyoutaiSentakushiData choice = choices_[index];
		bool isLocked = choice.IsLock();
		Rect name = row with { Width = isLocked ? row.Width : NAME };
		if (isLocked)
			Com.Lock.DrawAnchor(g, name.X + 2, name.Center.Y, 0, Graphics.ANCHOR_MIDDLE);
		DrawChoice(g, name, choice);
		if (isLocked)
			return;
		g.SetColor(GUtil.COLOR_BLACK);
		DrawHope(g, new Rect(name.Right, row.Y, HOPE, row.Height), choice, index);
		TourPrice.Draw(g, choice.GetCostKenkyuuPoint(), row.Right - 2, row.Center.Y, RIGHT_MIDDLE);
	}

	/// <summary>Draws how the guest likes what he sees: a mark that rises to his balloon.</summary>
	private void DrawMark(Graphics g, Rect stage)
	{
		int since = ShownFrame - FALL;
		Com.Compati.DrawAnchor(
			g, stage.Center.X, Graph.Easing(stage.Center.Y, stage.Y + BALLOON, MARK_RISE, since, 80), Shown.kitaichi_[tour_.id_],
			Graphics.ANCHOR_CENTER);
		if (since < Com.Effect00.GetMaxFrame())
			Com.Effect00.Draw(g, stage.Center.X, stage.Center.Y, since, -1);
	}
}
