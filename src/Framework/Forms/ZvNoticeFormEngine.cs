using System;
using zorva.framework.component;
using zorva.framework.savedata;
using zorva.framework.script;
using zorva.framework.system;
using zorva.framework.view;
using zorva.vessa.ui;
using zorva.vessa.util;
using Art = R.Framework.Component;

namespace zorva.framework.form;

/// <summary>
/// Hands the player what the online service has for him, one gift after the other. Items are shown until he confirms; calls run
/// without a word.
/// </summary>
public class ZvNoticeFormEngine : FormEngine
{
	/// <summary>The text appears from then on.</summary>
	private const int MAKET_ITEM_GET_END_FRAME = 25;

	/// <summary>All is shown, and can be confirmed.</summary>
	private const int MAKET_ITEM_GET_END_FRAME2 = 50;

	/// <summary>Where an item enters that follows another.</summary>
	private const int NEXT_ITEM_FRAME = 12;

	private static readonly int NAME_COLOR = Graphics.GetColorOfRGB(0, 128, 255);
	private static readonly int TEXT_COLOR = Graphics.GetColorOfRGB(55, 55, 55);

	/// <summary>Why the item comes.</summary>
	private Modes displayMode_;

	/// <summary>Empty while nothing is shown.</summary>
	private string item_ = "";
	private string name_;
	private string text_;

	/// <summary>Is it time for the next gift?</summary>
	private bool next_;

	/// <summary>Was the last gift an item, too?</summary>
	private bool continuous_;

	public enum Modes
	{
		Push = 1,
		Compensation = 2,

		/// <summary>All gifts of the service, whatever each is for.</summary>
		Gift = 3,
	}

	public Modes Mode { get; set; }

	/// <summary>Opens the dialog above all others, on the engine of the game's own class.</summary>
	internal static void ShowGifts()
	{
		ZvNoticeFormEngine engine = (ZvNoticeFormEngine)ZorvaEngine.Types.FormEngine.Notice.Create();
		engine.Mode = Modes.Gift;
		engine.ShowForm(FormStyles.Dialog);
	}

	public override void PostInit()
	{
		next_ = Mode == Modes.Gift;
		displayMode_ = Mode;
	}

	public override bool PreUpdate()
	{
		if (!next_)
		{
			if (!Canvas.GetInstance().CheckKeyPulse(Canvas.KEY_SELECT))
				return true;
			if (Frame < MAKET_ITEM_GET_END_FRAME2)
			{
				Frame = MAKET_ITEM_GET_END_FRAME2;
				return true;
			}
			next_ = true;
		}
		if (Mode == Modes.Gift)
		{
			if (ZvZorvaService.GetInstance().TakeGift() is { } gift)
			{
				Deliver(gift);
				return true;
			}
			ZvSaveManager saves = ZvSaveManager.GetInstance();
			if (saves.IsInitialized)
				saves.AutoSave();
		}
		Form.Pop();
		return false;
	}

	public override bool PreDraw(Graphics g)
	{
		if (item_ == "")
			return true;
		WindowInfo window = Window.Draw(g, 220, 112, "報告", 8, 8, 8);
		WindowInfo.BoxInfo box = window.Box;
		Art.NoticeBg.Draw(g, box.Left + 4, box.Top + 6, 0, -1);
		DrawChara(g, box.Left + 46, box.Top + 70, Frame < 20 ? 0 : Frame);
		(int iconX, int iconY) = (box.Left + 31, box.Top + 22);
		DrawIcon(g, iconX, iconY, item_);
		Art.Get.Draw(g, box.Left + 44, box.Top + 18);
		if (Frame is >= 4 and < 20)
			Art.NoticeEffect.DrawAnchor(g, iconX, iconY, (Frame - 4) / 4, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE);
		if (Frame == 4)
			PlaySe();

		int left = box.Left + Art.NoticeBg.GetBRect(0).Width + 12;
		int width = box.Right - 6 - left;
		g.SetColor(NAME_COLOR);
		g.DrawText(name_, left + Graph.Easing(-80, 0, 10, Frame, -80), box.Top + 16, width, Graphics.ANCHOR_CENTER);
		if (Frame > MAKET_ITEM_GET_END_FRAME)
			DrawText(g, left, box.Top + 41, width);
		if (Frame >= MAKET_ITEM_GET_END_FRAME2)
			Art.Push.Draw(g, window.Right - 17, window.Bottom - 14);
		ZvGameView.AddTouch(ZvGameView.ID_DLGCMD);
		return true;
	}

	public override void PostDraw(Graphics g)
	{
	}

	/// <summary>Draws somebody who jumps for joy, again and again.</summary>
	/// <param name="x">Where the feet are.</param>
	protected virtual void DrawChara(Graphics g, int x, int y, int frame)
	{
		const int STANDING = 10;
		const int JUMPING = 11;
		int step = frame % 39;
		int height = step switch
		{
			< 10 => (int)(Graph.Easing(0f, 8, 9, step, 80) + 0.5f),
			< 20 => (int)(Graph.Easing(8f, 0, 9, step - 10, -80) + 0.5f),
			_ => 0,
		};
		if (height > 0)
			Art.CharaShadow.Draw(g, x, y);
		Art.Chara1.Draw(g, x, y - height, height > 0 ? JUMPING : STANDING, -1);
	}

	/// <summary>Draws an item about a point. Only the game knows how.</summary>
	protected virtual void DrawIcon(Graphics g, int x, int y, string item)
	{
	}

	/// <summary>An item is there.</summary>
	protected virtual void PlaySe()
	{
	}

	protected virtual string GetItemName(string item, int count) => count < 2 ? item : $"{item} x {count}";

	/// <summary>What is said of an item that came without a message.</summary>
	protected virtual string GetText(string item, int count) => Language.LT("アイテムが無事に\n届きました");

	private void Deliver(Gift gift)
	{
		if (gift.IsScript)
		{
			Execute(gift);
			(item_, continuous_) = ("", false);
			return;
		}
		if (string.IsNullOrEmpty(gift.Data))
			return;
		displayMode_ = gift.Creator == Gift.Creators.Push ? Modes.Push : Modes.Compensation;
		item_ = gift.Data;
		int count = gift.GetCount();
		name_ = GetItemName(item_, count);
		text_ = displayMode_ == Modes.Push ? Language.LT("ﾌﾟｯｼｭ通知により\nﾎﾞｰﾅｽが届きました") : GetText(item_, count);
		if (continuous_)
			Frame = NEXT_ITEM_FRAME;
		(continuous_, next_) = (true, false);
	}

	/// <summary>A gift comes from outside. One that makes no sense is no reason to stop the game.</summary>
	private static void Execute(Gift gift)
	{
		try
		{
			ScriptEngine.Execute(gift.GetCall(), null, gift.GetArguments());
		}
		catch (Exception e)
		{
			Log.Info("ZvNoticeFormEngine", e);
		}
	}

	/// <summary>One row of pixels more appears with every update.</summary>
	private void DrawText(Graphics g, int x, int y, int width)
	{
		g.PushClip(x, y, width, Frame - MAKET_ITEM_GET_END_FRAME);
		TextLayout.Draw(g, text_, x, y, width, 30, TEXT_COLOR, 4, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP);
		g.PopClip();
	}
}
