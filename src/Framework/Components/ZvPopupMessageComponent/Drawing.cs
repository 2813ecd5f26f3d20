using zorva.framework.data;
using zorva.framework.view;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;
using Art = R.Framework.Component;

namespace zorva.framework.component;

// Bars have three parts: two ends, and a middle that grows. Each kind has a second picture, for bars that rise from below.
public partial class ZvPopupMessageComponent
{
	/// <summary>The size that bars are drawn in.</summary>
	internal const float BAR_SCALE = 0.6f;

	/// <summary>From a kind's first picture to its second.</summary>
	private const int BOTTOM_UP_FRAMES = 10;

	private const int FONT_SIZE = 10;

	/// <summary>From a bar's right edge to who is shown with it.</summary>
	private const int CHARA_MARGIN = 12;

	/// <summary>The position of a notice that isn't shown.</summary>
	private const int HIDDEN = int.MinValue;

	private static readonly int TEXT_COLOR = Graphics.GetColorOfRGB(30, 30, 30);

	/// <summary>A widget of the game's own class, for <see cref="Show"/>.</summary>
	private static ZvPopupMessageComponent sample_;

	/// <summary>The upper edges of the notices.</summary>
	private int[] popupPositions_ = [];

	/// <summary>Draws a bar that isn't one of the notices.</summary>
	/// <param name="bottom">Its lower edge.</param>
	/// <param name="image">The frame of the bar.</param>
	/// <param name="chara">Who is shown with it, or null.</param>
	public static void Show(Graphics g, int x, int bottom, int width, PopupStyles style, int image, string text, ZvDataPack chara)
	{
		sample_ ??= (ZvPopupMessageComponent)ZorvaEngine.Types.PopupMessageComponent.Create();
		ZvGameView.GetInstance().AdjustBottomSize(ref x, ref width);
		int top = bottom - GetBarHeight(image, style);
		DrawPopupBar(g, x, top, width, style, BAR_SCALE, image);
		if (chara != null)
			sample_.DrawChara(g, x + width - CHARA_MARGIN, GetCharaBottom(bottom, style), chara, null);
		Rect area = GetTextArea(x, top, width, style, image);
		g.PushFont(FONT_SIZE);
		TextLayout.Draw(g, text, area.X, area.Y, area.Width, area.Height, TEXT_COLOR, 0, 0);
		g.PopFont();
	}

	/// <param name="image">The frame of the bar.</param>
	public static void DrawPopupBar(Graphics g, int x, int y, int width, PopupStyles type, float scale, int image)
	{
		g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
		Art.PopupMsg.DrawHorizontalLayer(g, x, y, (int)(width / scale), GetFrame(image, type), 0);
		g.PopMatrix();
	}

	/// <summary>Draws who is shown with a notice.</summary>
	/// <param name="y">Where he stands.</param>
	/// <param name="message">Null for a bar that isn't one of the notices.</param>
	protected virtual void DrawChara(Graphics g, int x, int y, ZvDataPack chara, Message message)
	{
	}

	protected virtual void DrawText(Graphics g, string text, Rect textArea, Message message) =>
		g.DrawText(text, textArea.X, textArea.Y + textArea.Height / 2, textArea.Width, Graphics.ANCHOR_MIDDLE);

	protected override void OnDraw(Graphics g, float x, float y, float width, float height)
	{
		if (messages_.Count == 0)
			return;
		ZvGameView.GetInstance().AdjustBottomSize(ref x, ref width);
		if (width <= 0)
			return;
		if (style_ == PopupStyles.Float)
			DrawFloating(g, (int)x, (int)(y + height), (int)width);
		else
			DrawRising(g, (int)x, (int)(y + height), (int)width);
	}

	private static int GetFrame(int image, PopupStyles style) => style == PopupStyles.BottomUp ? image + BOTTOM_UP_FRAMES : image;

	private static int GetBarHeight(int image, PopupStyles style) =>
		(int)(BAR_SCALE * Art.PopupMsg.GetBRect(GetFrame(image, style)).Height);

	private static int GetCharaBottom(int bottom, PopupStyles style) => style == PopupStyles.BottomUp ? bottom : bottom - 3;

	private static Rect GetTextArea(int x, int top, int width, PopupStyles style, int image)
	{
		int frame = GetFrame(image, style);
		int left = Art.PopupMsg.GetBRect(frame, 0).Width;
		int right = Art.PopupMsg.GetBRect(frame, 2).Width;
		return new Rect(
			x + (int)(BAR_SCALE * left), top + (style == PopupStyles.BottomUp ? 7 : 5), width - (int)(BAR_SCALE * (left + right)),
			FONT_SIZE);
	}

	/// <summary>Draws those that stay, and above them the one whose turn it is.</summary>
	private void DrawFloating(Graphics g, int x, int bottom, int width)
	{
		const int DISTANCE = 2;
		foreach (Message message in messages_)
		{
			int alpha = message.Fixed ? 255 : GetVisible(message, 255);
			if (message.Frame < 1 || alpha < 1)
				return;
			int top = bottom - GetBarHeight(message.Image, style_);
			if (alpha < 255)
				g.PushRenderMode(Graphics.OP_ADD, alpha, 255 - alpha);
			DrawMessage(g, x, top, bottom, width, message);
			if (alpha < 255)
				g.PopRenderMode();
			if (!message.Fixed)
				return;
			bottom = top - DISTANCE;
		}
	}

	private void DrawRising(Graphics g, int x, int bottom, int width)
	{
		const int OVERLAP = 2;
		if (popupPositions_.Length < messages_.Count)
			popupPositions_ = new int[messages_.Count * 2];
		(int passing, int staying) = (0, 0);
		for (int i = 0; i < messages_.Count; i++)
			popupPositions_[i] = Waits(messages_[i], ref passing, ref staying) ? HIDDEN : 0;
		for (int i = messages_.Count - 1; i >= 0; i--)
		{
			Message message = messages_[i];
			if (popupPositions_[i] == HIDDEN)
				continue;
			int height = GetBarHeight(message.Image, style_);
			popupPositions_[i] = bottom - (message.Fixed ? height : GetVisible(message, height));
			bottom = popupPositions_[i] + OVERLAP;
		}
		for (int i = 0; i < messages_.Count; i++)
		{
			int top = popupPositions_[i];
			if (top != HIDDEN)
				DrawMessage(g, x, top, top + GetBarHeight(messages_[i].Image, style_), width, messages_[i]);
		}
	}

	private void DrawMessage(Graphics g, int x, int top, int bottom, int width, Message message)
	{
		DrawPopupBar(g, x, top, width, style_, BAR_SCALE, message.Image);
		if (message.Chara != null)
			DrawChara(g, x + width - CHARA_MARGIN, GetCharaBottom(bottom, style_), message.Chara, message);
		g.SetColor(TEXT_COLOR);
		g.PushFont(FONT_SIZE);
		DrawText(g, message.Text, GetTextArea(x, top, width, style_, message.Image), message);
		g.PopFont();
	}

	/// <summary>How much of something is seen of a notice that comes and goes.</summary>
	private int GetVisible(Message message, int whole)
	{
		int leaving = message.Frame - MoveTime - ShowTime;
		return leaving < 0 ? Graph.Easing(0, whole, MoveTime, message.Frame, 0) : Graph.Easing(whole, 0, MoveTime, leaving, 0);
	}
}
