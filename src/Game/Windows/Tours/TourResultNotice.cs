/*
 * Shows how a tour went and then closes it. Init copies the guest's tour and satisfaction from the
 * map and picks a visited place with a memory of it. Update counts frame_, from which Draw works
 * out how far the text, the gauge and the stamp have come. Finish runs the scripts for success or
 * failure and clears the invitation on the map, so the result takes effect there and not when the
 * stamp is seen.
 */
using System;
using System.Collections.Generic;
using data;
using map;
using R;
using ui;
using ui.formula;
using zorva.framework.component;
using zorva.framework.script;
using zorva.framework.util;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;
using static form.MyFormBase;

namespace form;

/// <summary>What the guest of a tour remembers, and whether he liked it. If he did he will come again, and otherwise may be asked again.</summary>
internal sealed class TourResultNotice : GameWindow
{
	// When things happen, in frames.
	private const int TEXT = 10;
	private const int TEXT_TIME = 40;
	private const int GAUGE = 60;
	private const int STAMP = 90;
	/// <summary>
	/// From here on a key closes the window, although the stamp moves until frame 110. The text is
	/// out at 50 and the gauge full at 80.
	/// </summary>
	private const int END = 100;

	/// <summary>For how long the gauge fills, and the stamp comes down.</summary>
	private const int TIME = 20;

	/// <summary>How often a guest who wasn't happy has something to say about it, in percent.</summary>
	private const int COMPLAINTS = 70;

	private SyoutaiData tour_;
	private int satisfaction_;
	private ChipModel place_;
	private string memory_;
	private int frame_;

	private static GameMap Camp => apdat_.map_;

	/// <summary>
	/// Reaching the goal is enough: 30 of 30 is a success. It goes by the copy in satisfaction_, so
	/// the text, the stamp and Finish agree.
	/// </summary>
	private bool IsSuccess => satisfaction_ >= tour_.GetClearPoint();

	public override void Init()
	{
		(tour_, satisfaction_) = (Camp.syoutai_, Camp.syoutaiManzoku_);
		apdat_.PlaySe(Sound.SE_PINGPONG);
		// There must be at least one visited place, or the index fails.
		place_ = Camp.syoutaiChipModel_[ZvUtil.Random(Camp.syoutaiChipModel_.Count)];
		List<SyoutaiKekkaTextData> memories = place_.GetSyoutaiKekkaText();
		// A place without texts leaves null here, and the memory becomes an empty string.
		SyoutaiKekkaTextData memory = memories.Count > 0 ? memories[ZvUtil.Random(memories.Count)] : null;
		memory_ = (IsSuccess ? memory?.text_ : memory?.textShippai_) ?? "";
	}

	public override WindowUpdate Update()
	{
		frame_++;
		if (!canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
			return WindowUpdate.GoOn;
		// The first key skips ahead: pressed at frame 30, it jumps to 120, past all movement. The
		// next one closes the window.
		if (frame_ < END)
			frame_ = END + TIME;
		else
			Form.Pop();
		return WindowUpdate.Done;
	}

	/// <summary>The tour ends with the window, whoever closes it.</summary>
	public override void Finish()
	{
		CustomArgs guest = new() { TalkChara = tour_.chara_ };
		if (IsSuccess)
		{
			ScriptEngine.Execute(tour_.execsScript_, guest);
			// A cleared tour no longer appears in TourListWindow. After a failure the state isn't
			// changed here.
			tour_.ChangeState(SyoutaiData.STATE_CLEAR);
		}
		else if (!Complain())
		{
			// Animals get the first script, other guests either one with even chances. The number
			// is drawn for animals too, as it stands on the left.
			bool isFirst = AppData.Random(2) == 0 || tour_.Chara.type_ == Character.TYPE_ANIMAL;
			ScriptEngine.Execute(isFirst ? tour_.shippaiScript1_ : tour_.shippaiScript2_, guest);
		}
		// The map is cleared after the scripts, so they run while the invitation is still open.
		Camp.syoutaiManzoku_ = 0;
		Camp.EndInvitation();
	}

	public override void Draw(Graphics g)
	{
		WindowInfo window = DrawWindow(g, LT("キャンプ体験の思い出"), 8, 8, 8);
		WindowInfo.BoxInfo box = window.Box;
		Rect picture = AppDraw.DrawChipModelPanel(
			g, box.Left + 4, box.Top + 4, box.Width - 8, box.Height / 2 - 5, place_, tour_.Chara);
		g.SetColor(Paper.WORD);
		g.DrawString(tour_.Chara.name_, picture.Center.X, picture.Bottom + 7, Graphics.ANCHOR_CENTER);
		// Max holds the gauge at 0 until frame 60; it then fills up to the satisfaction by frame
		// 80.
		int shown = Graph.Easing(0, satisfaction_, TIME, Math.Max(frame_ - GAUGE, 0), 0);
		DrawGauge(g, window.Center, picture.Bottom + 24, shown);
		DrawMemory(g, new Rect(box.Left + 3, picture.Bottom + 37, box.Width - 6, 38));
		if (frame_ > STAMP)
			DrawStamp(g, picture);
		if (frame_ >= END)
			Com.Push.Draw(g, box.Right - 8, box.Bottom - 5);
		AddTouchAnywhere();
	}

	/// <summary>Once the player can change the land, a guest may say what he misses.</summary>
	/// <returns>Has he?</returns>
	private bool Complain()
	{
		if (!apdat_.IsEnableOkaKawa)
			return false;
		EventData complaint = EventData.data[tour_.Chara.type_ == Character.TYPE_ANIMAL
			? EventData.ID_MAIKAI_SYOUTAI_SHIPPAI_TSUIKA_DOUBUTSU
			: EventData.ID_MAIKAI_SYOUTAI_SHIPPAI_TSUIKA];
		// The first complaint is made without drawing a number. Later ones come for 0 to 69 and
		// fail for 70 to 99, and then Finish runs a failure script instead.
		if (complaint.executed_ && AppData.Random(100) >= COMPLAINTS)
			return false;
		complaint.Execute(tour_.chara_, null, null);
		return true;
	}

	private void DrawGauge(Graphics g, int center, int y, int shown)
	{
		int goal = tour_.GetClearPoint();
		// The face changes when the filling gauge reaches the goal, so it doesn't give the result
		// away before.
		Com.Face.Draw(g, center - 44, y, shown < goal ? 0 : 2, -1);
		AppDraw.DrawGaugeJoy(g, center - 30, y, 62, 12, shown, goal);
		int effect = frame_ - GAUGE;
		if (effect > 0 && effect < Com.Effect00.GetMaxFrame())
			Com.Effect00.Draw(g, center + 1, y + 6, effect, -1);
	}

	private void DrawMemory(Graphics g, Rect text)
	{
		// The clip grows from no height to all of it between frames 10 and 50, which uncovers the
		// text from the top.
		g.PushClip(text.X, text.Y, text.Width, Graph.Easing(0, text.Height, TEXT_TIME, Math.Max(frame_ - TEXT, 0), 0));
		TextLayout.Draw(g, memory_, text.X + 4, text.Y + 4, text.Width - 8, text.Height - 8, GUtil.COLOR_BLACK, 6, CENTERED);
		g.PopClip();
	}

	private void DrawStamp(Graphics g, Rect picture)
	{
		int since = frame_ - STAMP;
		int alpha = Graph.Easing(10, 255, TIME, since, 0);
		// Success rises from the middle of the picture, failure drops from half its height above.
		// With a top of 40 and a height of 60 they start at 70 and 10, and both end at 40.
		int y = IsSuccess
			? Graph.Easing(picture.Center.Y, picture.Y, TIME, since, 80)
			: Graph.Easing(picture.Y - picture.Height / 2, picture.Y, TIME, since, 50);
		g.PushRenderMode(Graphics.OP_ADD, alpha, 255 - alpha);
		AppDraw.DrawResult(g, picture.Center.X, y, IsSuccess);
		g.PopRenderMode();
	}
}
