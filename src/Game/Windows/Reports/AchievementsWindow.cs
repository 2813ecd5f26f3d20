/*
 * Lists the completed achievements and pays out the rewards still waiting among them. Init picks
 * and sorts the rows once, and names_ shares their indices. A press while a reward waits sets
 * isTaken_ and starts the notice, but payment is made only in Finish. Until then the rows keep
 * their unpaid look, since Draw reads the same objects that Finish changes.
 */
using System;
using System.Linq;
using data;
using R;
using ui;
using zorva.framework.component;
using zorva.framework.script;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;
using static form.MyFormBase;

namespace form;

/// <summary>What the player has achieved. All rewards that wait for him are taken at once: those achievements come first.</summary>
internal sealed class AchievementsWindow : ListWindow
{
	/// <summary>How long the notice takes to come.</summary>
	private const int NOTICE_TIME = 10;

	private ZissekiData[] rows_;
	private string[] names_;

	/// <summary>The player has taken his rewards, and is told so.</summary>
	private bool isTaken_;
	/// <summary>
	/// Set back to 0 when the rewards are taken, so that DrawNotice can time its entrance by it.
	/// </summary>
	private int frame_;

	protected override int Count => rows_.Length;

	public override void Init()
	{
		// False sorts before true, so rows without uketori_ come first, and sort_ orders each
		// group. Null entries fail the comparison and drop out.
		rows_ =
		[
			.. ZissekiData.data.Where(static row => row?.state_ == ZissekiData.STATE_CLEAR)
				.OrderBy(static row => row.uketori_).ThenBy(static row => row.sort_),
		];
		names_ = Array.ConvertAll(rows_, static row => row.GetName());
		int waiting = rows_.Count(static row => row.HasReward);
		Form.Buttons = [waiting > 0 ? LT("報酬を受け取る <0>件", waiting) : LT("閉じる")];
	}

	public override WindowUpdate Update()
	{
		frame_++;
		// Once the notice shows, the list no longer scrolls, and select and back both leave.
		if (isTaken_)
		{
			if (!canvas_.CheckKeyPulse(Canvas.KEY_SELECT) && !IsBackPressed())
				return WindowUpdate.GoOn;
			Form.Pop();
			return WindowUpdate.Done;
		}
		Form.ScrollControl(Count, RowsInView, 1, Form.Buttons);
		if (!canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
			return WindowUpdate.GoOn;
		// A press takes all rewards, wherever the cursor is. With none waiting, only the place
		// after the last row closes the window: with 5 rows that is select_ 5, the button.
		if (Array.Exists(rows_, static row => row.HasReward))
		{
			(isTaken_, frame_) = (true, 0);
			apdat_.PlaySe(Sound.SE_01);
			EventData.data[EventData.ID_ZISSEKI_UKETORI].CheckAndExecute(null, null);
		}
		else if (Form.select_ >= Count)
			Form.Pop();
		return WindowUpdate.Done;
	}

	/// <summary>Once the player was told so he gets his rewards, however the window leaves.</summary>
	public override void Finish()
	{
		SubForm.UpdateZissekiDataNew();
		// Whoever leaves without taking them finds uketori_ unchanged in all rows.
		if (!isTaken_)
			return;
		foreach (ZissekiData row in rows_.Where(static row => row.HasReward))
		{
			Give(row);
			row.uketori_ = true;
		}
		EventData.data[EventData.ID_HAZIMETE_ZISSEKI_UKETORI_ATO].CheckAndExecute(null, null);
		apdat_.ForgetRewards();
	}

	public override void Draw(Graphics g)
	{
		WindowInfo window = DrawWindow(g, LT("実績"), 27);
		Rect row = GetFirstRow(window);
		DrawHead(g, window, "内容", row.X);
		DrawHead(g, window, "報酬", row.Right, Graphics.ANCHOR_RIGHT);
		if (Count == 0)
			DrawEmpty(g, window, "実績がありません。");
		DrawRows(g, window);
		// The button's touch value is Count, the index that Update takes for the button.
		Form.DrawSingleButton(g, window, !isTaken_, ZvGameView.VALUE_SELECT | Count);
		if (isTaken_)
			DrawNotice(g);
	}

	protected override void DrawRow(Graphics g, Rect row, int index)
	{
		ZissekiData achievement = rows_[index];
		g.PushFont(10);
		g.SetColor(GUtil.COLOR_BLACK);
		g.DrawString(names_[index], row.X + (achievement.uketori_ ? 2 : ICON), row.Center.Y, Graphics.ANCHOR_MIDDLE);
		g.PopFont();
		if (achievement.uketori_)
		{
			float left = GUtil.DrawNumConnmaImage(
				g, Num.NumYellow, GUtil.NUM_PLUS, achievement.ninnki_, "", row.Right - 4, row.Center.Y, 0, RIGHT_MIDDLE);
			Com.IconParaKenchiku.DrawAnchor(g, left - 2, row.Center.Y, ChipModel.ICON_NINNKI, RIGHT_MIDDLE);
			return;
		}
		DrawNew(g, row);
		DrawReward(g, row.Right - 2, row.Center.Y, achievement);
	}

	/// <summary>
	/// Shows one reward only, in the same precedence as Give: script, then money, then points.
	/// Change both together, or a row promises something other than what the player gets.
	/// </summary>
	private static void DrawReward(Graphics g, int right, int y, ZissekiData achievement)
	{
		if (!ScriptData.CheckEmpty(achievement.execsScript_))
		{
			Com.IconTakarabako.DrawAnchor(g, right, y, 0, RIGHT_MIDDLE);
			return;
		}
		achievement.GetKenkyuuPt(out int kind, out int points);
		if (achievement.money_ > 0)
			GUtil.DrawMoneyImage(g, achievement.money_, right, y, RIGHT_MIDDLE);
		else if (kind != -1)
			GUtil.DrawKenkyuuPtImage(g, Num.NumYellow, kind, points, right, y, RIGHT_MIDDLE);
	}

	private static void Give(ZissekiData achievement)
	{
		achievement.GetKenkyuuPt(out int kind, out int points);
		if (!ScriptData.CheckEmpty(achievement.execsScript_))
			ScriptEngine.Execute(achievement.execsScript_, null);
		else if (achievement.money_ > 0)
			apdat_.AddMoney(achievement.money_);
		else if (kind != -1)
			apdat_.AddKenkyuuPt(kind, points, false);
	}

	private void DrawNotice(Graphics g)
	{
		// Within 10 updates the notice rises from 10 below its place while alpha goes from 32 to
		// 255. What is behind it gets the rest, 255 - alpha, and so is covered at the end.
		int drop = Graph.Easing(10, 0, NOTICE_TIME, frame_, 80);
		int alpha = Graph.Easing(32, 255, NOTICE_TIME, frame_, 80);
		g.PushRenderMode(Graphics.OP_ADD, alpha, 255 - alpha);
		Rect notice = GUtil.FillRect3(
			g, (view_.GetGameWidth() - 200) / 2, drop + (view_.GetGameHeight() - 70) / 2, 200, 40, Paper.FRAME, Paper.CHOSEN,
			Paper.PLAIN);
		g.SetColor(GUtil.COLOR_BLACK);
		g.DrawString("報酬を受け取りました！！", notice.Center.X, notice.Center.Y, CENTERED);
		g.PopRenderMode();
		if (frame_ >= NOTICE_TIME)
			Com.Push.Draw(g, notice.Right - 10, notice.Bottom - 10);
		ZvGameView.AddTouch(ZvGameView.ID_DLGCMD, TouchOption.Create(TouchOption.FLAG_MAX_PRIORITY));
	}
}
