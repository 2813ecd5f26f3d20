/*
 * Lets the player pick who guides the animal, then shows the two together. While he chooses,
 * DrawChoosing puts the animal among drifting question marks, above the rows that DrawChoice and
 * DrawHope fill. Choose takes a guide, brings in the button and calls Show with whether the animal
 * likes him. DrawScene then draws the meeting and needs that guide at the head of chosen_.
 */
using System;
using data;
using R;
using ui;
using zorva.framework.component;
using zorva.framework.util;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;
using static form.MyFormBase;

namespace form;

/// <summary>Somebody who shows an animal around on its tour.</summary>
internal sealed class TourGuideWindow : TourChoiceWindow
{
	/// <summary>From this level on, the animal likes him.</summary>
	private const int LIKED = 2;

	protected override string Showing => "自己紹介中・・・";

	/// <summary>The animal stands above them.</summary>
	protected override int RowsInView => 4;

	public override void Init()
	{
		base.Init();
		// It is there once the animal has met the guide.
		Form.Buttons = [];
	}

	/// <summary>
	/// Choices with a character are guides; TourPresentsWindow offers those without one.
	/// </summary>
	protected override bool IsOffered(SyoutaiSentakushiData choice) => choice.Chara != null;

	protected override void Choose(int index)
	{
		SyoutaiSentakushiData choice = choices_[index];
		// A refusal by Take ends it here, so neither the button nor the meeting appears.
		if (!Take(choice))
			return;
		Form.Buttons = [LT("次へ")];
		Show(choice.kitaichi_[tour_.id_] >= LIKED);
	}

	protected override void DrawChoosing(Graphics g)
	{
		WindowInfo window = DrawWindow(g, LT("だれに案内してもらいますか？"), 8, 8, 8);
		Rect stage = DrawStage(g, window);
		Rect sky = GUtil.ContractRect(stage, 2);
		GUtil.DrawGradation(g, sky, Paper.SKY_LIGHT, Paper.SKY);
		g.PushClip(sky.X, sky.Y, sky.Width, sky.Height);
		DrawQuestions(g, stage);
		g.PopClip();
		tour_.Chara.Draw(g, stage.Center.X, stage.Bottom - 4, BodyAnimal.WAIT_D, 0, -1, -1);
		// The rows stand below the stage.
		window.Box.Top = stage.Bottom - 3;
		DrawRows(g, window);
	}

	protected override void DrawChoice(Graphics g, Rect name, SyoutaiSentakushiData choice)
	{
		bool isLocked = choice.IsLock();
		if (!isLocked)
			choice.Chara.DrawBustUp(g, name.X + 10, name.Bottom, -1, -1);
		TextLayout.Draw(
			g, isLocked ? "？？？？？" : choice.GetName(), name.X + 22, name.Y, name.Width - 24, name.Height, GUtil.COLOR_BLACK, 0,
			LEFT_MIDDLE);
	}

	protected override void DrawHope(Graphics g, Rect cell, SyoutaiSentakushiData choice, int index)
	{
		// Nobody knows beforehand how the first one does.
		if (index == 0 || !choice.selected_)
			g.DrawString("？？？", cell.Center.X, cell.Center.Y, CENTERED);
		else
			GraphicsUtil.DrawNumImage(
				g, Num.NumBlue2, GUtil.NUM_PLUS, choice.GetKitaichiPercent(tour_), GUtil.NUM_PERCENT, cell.Right - 2, cell.Center.Y, 0,
				RIGHT_MIDDLE);
	}

	protected override void DrawScene(Graphics g, Rect stage)
	{
		Rect inside = GUtil.ContractRect(stage, 2);
		g.PushClip(inside.X, inside.Y, inside.Width, inside.Height);
		Event.Bg11.DrawAnchor(g, inside.Center.X, inside.Bottom + 1, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_BOTTOM);
		tour_.Chara.Draw(g, stage.Center.X + 20, stage.Bottom - 4, BodyAnimal.WAIT_D, 0, -1, -1);
		// The guide fades in over FALL frames while he is being shown, and is opaque when Shown is
		// null. The two weights below add up to 255: 100 for him leaves 155 for the picture
		// behind.
		int alpha = Shown == null ? 255 : Graph.Easing(0, 255, FALL, ShownFrame, 0);
		g.PushRenderMode(Graphics.OP_ADD, alpha, 255 - alpha);
		chosen_[0].Chara.Draw(g, stage.Center.X - 20, stage.Bottom - 4, Body.WAIT_R, 0, -1, -1);
		g.PopRenderMode();
		g.PopClip();
	}

	/// <summary>Draws how the animal wonders: question marks that sway and rise.</summary>
	private static void DrawQuestions(Graphics g, Rect stage)
	{
		// Draws nothing unless there are exactly six arrays. Positions and speeds are in
		// hundredths of a pixel and are written back, so each call moves the marks on by one step.
		if (SyoutaiSentakushiData.EFFECT_DATA is not [var x, var y, var speedX, var speedY, var sway, var time])
			return;
		for (int i = 0; i < x.Length; i++)
		{
			Com.QuestionMark.Draw(g, stage.X + x[i] / 100, stage.Y + y[i] / 100, 0, -1);
			x[i] += sway[i] < 1 ? -speedX[i] : speedX[i];
			y[i] -= speedY[i];
			// While sway counts down to 1 the mark goes right; then it jumps to minus time and
			// counts up to -1 while the mark goes left. A time of 30 gives 30 steps each way.
			if (sway[i] < 0)
				sway[i] = sway[i] == -1 ? Math.Abs(time[i]) : sway[i] + 1;
			else
				sway[i] = sway[i] <= 1 ? -Math.Abs(time[i]) : sway[i] - 1;
			// More than 14 pixels above the stage, a mark starts again below: a random 5 gives
			// 7500, which is 75 pixels down.
			if (y[i] < -1400)
				y[i] = 8000 - 100 * ZvUtil.Random(20);
		}
	}
}
