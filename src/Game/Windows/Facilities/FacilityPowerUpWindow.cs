/*
 * Spends one item on a kind of facility and plays out what it gains. Init takes the item from the
 * stock, rolls its values and works out the gains; Update counts frame_ and picks the gains to be
 * seen; Draw only reads what those two have left. The bonuses are added in Finish, so the model
 * keeps its old numbers while all this runs. The opener must have set chipModel_ and, in value1_,
 * the item's index.
 */
using System;
using System.Collections.Generic;
using data;
using R;
using ui;
using zorva.framework.component;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;
using static form.MyFormBase;

namespace form;

/// <summary>An item is used on a kind of facility, whose numbers rise one after the other.</summary>
internal sealed class FacilityPowerUpWindow : GameWindow
{
	// When things happen, in frames.
	private const int EFFECT = 20;
	private const int FIRST_RISE = 30;
	private const int NEXT_RISE = 10;
	private const int RESULT = 60;
	private const int BUTTON = 80;
	/// <summary>
	/// A press before this frame only jumps here, and from here on a press closes the window.
	/// </summary>
	private const int END = 100;

	/// <summary>For how long a new number is higher than the others.</summary>
	private const int LIFT_TIME = 4;

	private const int MARGIN = 4;

	/// <summary>
	/// Holds only gains above 0, and is filled once in Init. If it stays empty, the sound is left
	/// out, and the effect and the last line tell that nothing came of it.
	/// </summary>
	private readonly List<InfoPanel.Rise> gains_ = [];
	private InfoPanel panel_;
	private ItemData item_;
	private InfoPanel.Rise[] rises_ = [];
	private int frame_;

	/// <summary>The item is used up at once, so that nobody can try again for a better result.</summary>
	public override void Init()
	{
		panel_ = new InfoPanel(Form);
		panel_.Show(Form.chipModel_, apdat_.map_.GetOnlyBuilding(Form.chipModel_));
		Form.Buttons = ["OK"];
		Form.jingle_ = Sound.SE_SHUWAWAWAAAAN01;
		item_ = ItemData.data[Form.value1_];
		item_.TakeOne();
		// The roll has to come before AddGain, which reads the item's values. Finish reads them
		// again, so nothing may roll in between.
		item_.Randomize();
		foreach (int parameter in (ReadOnlySpan<int>)[ChipModel.PARAM0, ChipModel.PARAM1, ChipModel.PARAM2])
			AddGain(parameter);
	}

	public override WindowUpdate Update()
	{
		frame_++;
		if (frame_ == FIRST_RISE && gains_.Count > 0)
			apdat_.PlaySe(Sound.SE_01);
		if (frame_ >= FIRST_RISE)
			rises_ = [.. GetRises()];
		if (!canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
			return WindowUpdate.GoOn;
		if (frame_ < END)
			frame_ = END;
		else
			Form.Pop();
		return WindowUpdate.Done;
	}

	/// <summary>The item works, however the window leaves.</summary>
	public override void Finish()
	{
		// Values below 0 count as 0, so the item takes nothing away. The map's cache is cleared
		// after the loop, once the new bonuses are in.
		for (int parameter = ChipModel.PARAM0; parameter <= ChipModel.PARAM2; parameter++)
			panel_.Model.AddItemBonusParam(parameter, Math.Max(item_.GetPowerUpValue(parameter), 0));
		apdat_.map_.ClearCacheValue();
	}

	public override void Draw(Graphics g)
	{
		WindowInfo window = DrawWindow(g, LT("パワーアップ"), 27);
		panel_.DrawHead(g, window);
		Rect picture = panel_.DrawPicture(g, window, panel_.Model, rises_);
		DrawResult(g, GUtil.ContractRect(InfoPanel.DrawLowerBox(g, window, picture), MARGIN));
		DrawItem(g, picture);
		DrawEffect(g, picture);
		Form.DrawSingleButton(g, window, frame_ >= BUTTON);
		AddTouchAnywhere();
	}

	/// <summary>No number rises above its highest, nor by more than items can add.</summary>
	private void AddGain(int parameter)
	{
		ChipModel model = panel_.Model;
		if (parameter == ChipModel.PARAM2 && model.GetRyoukin() < 1)
			return;
		// The lesser of two limits counts. With a bonus of 45 out of 50 and a number of 98 out of
		// 100, the room is 2, and an item worth 10 gains 2.
		int room = Math.Min(
			model.GetItemBonusParamMax(parameter) - model.GetItemBonusParam(parameter),
			model.GetMaxParamValue(parameter) - model.GetParam(parameter));
		int gain = Math.Min(item_.GetPowerUpValue(parameter), room);
		int own = model.GetParam(parameter);
		if (gain > 0)
			gains_.Add(new InfoPanel.Rise(parameter, panel_.Raise(parameter, own + gain) - panel_.Raise(parameter, own), 0));
	}

	private IEnumerable<InfoPanel.Rise> GetRises()
	{
		for (int i = 0; i < gains_.Count; i++)
		{
			// At frame 42 the first gain is 12 frames old and rests, the second is 2 old and
			// lifted, and the third, at -8, is still to come.
			int since = frame_ - FIRST_RISE - NEXT_RISE * i;
			if (since >= 0)
				yield return gains_[i] with { Lift = since < LIFT_TIME ? 1 : 0 };
		}
	}

	/// <summary>Draws what happens, which gives way to what has come of it.</summary>
	private void DrawResult(Graphics g, Rect box)
	{
		// Both lines stand one box height apart and move up together from frame 60 to 80, so the
		// second takes the place of the first within the clip.
		int scroll = frame_ <= RESULT ? 0 : Graph.Easing(0, box.Height, BUTTON - RESULT, frame_ - RESULT, 0);
		Rect clip = GUtil.ContractRect(box, 2);
		g.PushClip(clip.X, clip.Y, clip.Width, clip.Height);
		DrawLine("パワーアップ中・・・", box.Y - scroll, GUtil.COLOR_BLACK);
		if (gains_.Count > 0)
			DrawLine("パワーアップが完了しました", box.Y + box.Height - scroll, GUtil.COLOR_BLACK);
		else
			DrawLine("効果がありませんでした・・・", box.Y + box.Height - scroll, Paper.WARNING);
		g.PopClip();

		void DrawLine(string text, int y, int color) => TextLayout.Draw(
			g, text, box.X, y, box.Width, box.Height, color, 0, CENTERED);
	}

	/// <summary>Draws the item, which falls onto the picture and fades.</summary>
	private void DrawItem(Graphics g, Rect picture)
	{
		int alpha = Graph.Easing(255, 0, EFFECT, frame_, 0);
		if (alpha < 1)
			return;
		int x = picture.Center.X - (g.StringWidth(item_.name_) + 20) / 2;
		int y = Graph.Easing(picture.Y - 16, picture.Center.Y, EFFECT, frame_, 50);
		g.PushRenderMode(Graphics.OP_ADD, alpha, 255 - alpha);
		Com.IconZisseki.Draw(g, x, y, 1, -1);
		g.SetColor(GUtil.COLOR_WHITE);
		g.DrawStringBold(item_.name_, x + 16, y + 8, Paper.WORD, Graphics.ANCHOR_MIDDLE);
		g.PopRenderMode();
	}

	private void DrawEffect(Graphics g, Rect picture)
	{
		int frame = frame_ - EFFECT;
		if (frame < 0)
			return;
		Seb effect = gains_.Count > 0 ? Com.Effect00 : Com.Doron;
		if (frame < effect.GetMaxFrame())
			effect.Draw(g, picture.Center.X, gains_.Count > 0 ? picture.Center.Y : picture.Bottom - 10, frame, -1);
		// The words for a great success need a gain as well, and stay after the effect has ended.
		if (gains_.Count == 0 || !item_.IsDaiseikou())
			return;
		GUtil.DrawPaleStrip(g, new Rect(picture.X + 3, picture.Y + 3, picture.Width - 6, 17));
		g.PushFont(14);
		g.SetColor(Paper.WORD);
		g.DrawStringBold("大成功", picture.Center.X, picture.Y + Form.draw_ / 10 % 2 + 3, GUtil.COLOR_WHITE, Graphics.ANCHOR_CENTER);
		g.PopFont();
	}
}
