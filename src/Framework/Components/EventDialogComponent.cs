using System;
using zorva.framework.view;
using zorva.vessa.type;
using zorva.vessa.ui;
using Art = R.Framework.Component;

namespace zorva.framework.component;

/// <summary>
/// A window that tells of an event: a picture, perhaps with people who rejoice over it, and below it a text in pages, which
/// "select" turns. Whoever shows it closes it when it is finished.
/// </summary>
public class EventDialogComponent : ComponentBase
{
	/// <summary>The size that the window is laid out for; it grows with a larger picture.</summary>
	private static readonly Size PICTURE_SIZE = new(180, 81);

	/// <summary>Pixels of the text that appear with every update.</summary>
	private const int WIPE_SPEED = 3;

	/// <summary>The update with which text and people have arrived.</summary>
	private const int END_FRAME = 100;

	/// <summary>How far below their place people are, every second update.</summary>
	private static readonly int[] CHARA_UP = [10, 9, 8, 7, 6, 5, 4, 3, 2, 1, 0, 0, 0, 0, 0, 0, 1, 2, 3, 4, 4, 3, 2, 1, 0];

	/// <inheritdoc cref="CHARA_UP"/>
	private static readonly int[] CHARA_DOWN = [0, 0, 1, 1, 2, 2, 3, 4, 4, 5, 5, 6, 6, 7, 7, 6, 5, 4, 3, 2, 1, 1, 1, 2, 3];

	/// <summary>Null for none.</summary>
	private Seb backgroundSeb_;
	private int backgroundFrame_;

	/// <summary>Played with the first update; null then.</summary>
	private SoundBase jingle_;

	/// <summary>Null for nobody.</summary>
	private Seb charaSeb_;
	private CharaStyles charaStyle_;

	/// <summary>How wide the picture's own border is, which people don't cover.</summary>
	private int padding_;

	/// <summary>The pages.</summary>
	private string[] textList_ = [];

	/// <summary>Updates since the event began.</summary>
	private int frame_;

	/// <summary>Is the page shown, so that it can be turned?</summary>
	private bool switch_;

	public EventDialogComponent(string name)
		: base(name)
	{
		Size = new SizeF(DefaultWindowSize.Width, DefaultWindowSize.Height);
		ForeColor = Graphics.GetColorOfRGB(37, 35, 54);
		DefaultLayer = -1;
	}

	/// <inheritdoc cref="Init"/>
	public EventDialogComponent(string name, Seb bg, int bgFrame, SoundBase jingle)
		: this(name) =>
		Init(bg, bgFrame, jingle);

	public enum CharaStyles
	{
		/// <summary>Each frame is a person. All jump up.</summary>
		LargeHappy = 0,

		/// <summary>Each frame is a person. All sink down.</summary>
		LargeSad = 1,

		/// <summary>The frames follow one another.</summary>
		Play = 2,
	}

	public static Size DefaultWindowSize { get; set; } = new(202, 163);

	public string Title { get; set; } = "イベント";

	/// <summary>The page that is shown.</summary>
	public string Text { get; set; } = "";

	/// <summary>The number of the page that is shown; that of the pages when all were read.</summary>
	public int TextIndex { get; set; }

	/// <summary>The room above the content's box.</summary>
	public int HeaderSize { get; set; } = 2;

	/// <summary>The room below it.</summary>
	public int FooterSize { get; set; } = 8;

	/// <summary>By how much the window is higher than usual.</summary>
	public int TextExpand { get; set; }

	public Padding TextPadding { get; set; } = new(5, 7, 5, 7);

	/// <summary>Moves the sign that the player can go on. Without a point there is none, and only the owner turns pages.</summary>
	public Point PushOffset { get; set; }

	/// <summary>Does it go on?</summary>
	public bool IsPlaying { get; set; } = true;

	/// <summary>The window as it was drawn last.</summary>
	public WindowInfo WindowInfo { get; set; }

	/// <summary>The picture without its border, as it was drawn last.</summary>
	public Rect BackGroundArea { get; set; }

	/// <summary>Where the text was drawn last.</summary>
	public Rect TextArea { get; set; }

	/// <summary>Begins an event.</summary>
	/// <param name="bg">Has the picture; null for none.</param>
	/// <param name="jingle">May be null.</param>
	public void Init(Seb bg, int bgFrame, SoundBase jingle)
	{
		(backgroundSeb_, backgroundFrame_, jingle_) = (bg, bgFrame, jingle);
		(charaSeb_, frame_, switch_) = (null, 0, false);
		padding_ = MeasureBorder(bg, bgFrame);
		KeyInputMode = KeyInputModes.Modal;
	}

	/// <inheritdoc cref="SetText(string[], int)"/>
	public void SetText(string text, int lines) => SetText([text], lines);

	/// <summary>Sets the pages.</summary>
	/// <param name="lines">Makes no difference: pages are as long as they are.</param>
	public void SetText(string[] textList, int lines)
	{
		textList_ = textList;
		TextIndex = 0;
		Text = textList is [string first, ..] ? first : "";
	}

	/// <summary>Shows people on the picture.</summary>
	/// <param name="seb">Null for nobody.</param>
	public void SetChara(Seb seb, CharaStyles style) => (charaSeb_, charaStyle_) = (seb, style);

	/// <summary>Were all pages read?</summary>
	public bool IsFinished() => TextIndex >= textList_.Length;

	/// <summary>Skips the beginning.</summary>
	public void Flush() => frame_ = Math.Max(frame_, 20);

	protected override void OnDraw(Graphics g, float x, float y, float width, float height)
	{
		Size size = PICTURE_SIZE;
		if (backgroundSeb_ != null)
		{
			Rect picture = backgroundSeb_.GetBRect(backgroundFrame_);
			size = new Size(picture.Width, picture.Height);
		}
		WindowInfo = Window.Draw(
			g, (int)width + Math.Max(size.Width - PICTURE_SIZE.Width, 0),
			(int)height + size.Height - PICTURE_SIZE.Height + HeaderSize + FooterSize + TextExpand - 10, Title, 8, HeaderSize, FooterSize);
		WindowInfo.BoxInfo box = WindowInfo.Box;
		Rect area = new(box.Left + box.Width / 2 - size.Width / 2, box.Top + 4, size.Width, size.Height);
		BackGroundArea = new Rect(area.X + padding_, area.Y + padding_, area.Width - 2 * padding_, area.Height - 2 * padding_);
		if (backgroundSeb_ != null)
		{
			g.FillRect(area.X - 1, area.Y - 1, area.Width + 2, area.Height + 2, Graphics.BLACK);
			backgroundSeb_.DrawAnchor(g, area.X, area.Y, backgroundFrame_, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP);
		}
		DrawText(g, box, area.Bottom + TextPadding.Top);
		if (charaSeb_?.GetMaxFrame() > 0)
			DrawPeople(g, area);
		if (PushOffset.IsEmpty)
			return;
		ZvGameView.AddTouch(ZvGameView.ID_DLGCMD);
		if (switch_)
			Art.Push.Draw(g, box.Right + PushOffset.X - 7, box.Bottom + PushOffset.Y - 4);
	}

	protected override void OnUpdate()
	{
		if (!IsPlaying)
			return;
		frame_++;
		if (jingle_ != null)
			SoundPlayer.GetInstance().PlayJingle(jingle_);
		jingle_ = null;
		if (PushOffset.IsEmpty || !Canvas.GetInstance().CheckKeyPulse(Canvas.KEY_SELECT))
			return;
		if (!switch_)
			(switch_, frame_) = (true, END_FRAME);
		else if (!IsFinished() && ++TextIndex < textList_.Length)
			Text = textList_[TextIndex];
	}

	/// <summary>Event pictures are large and seldom seen.</summary>
	protected override void OnDispose()
	{
		foreach (Image image in backgroundSeb_?.Resource?.img ?? [])
			image?.Unuse();
	}

	/// <summary>Counts the rings around a picture that have one colour each.</summary>
	private static int MeasureBorder(Seb art, int frame)
	{
		int layer = art == null ? -1 : Array.FindIndex(art[frame], static sprite => !sprite.IsEmpty && sprite.TexId >= 0);
		if (layer < 0)
			return 0;
		Sprite picture = art[frame, layer];
		int limit = Math.Min(picture.W, picture.H) / 2 - 1;
		int rings = 0;
		while (rings < limit && IsRing(art, frame, layer, picture.W - 1 - rings, picture.H - 1 - rings, rings))
			rings++;
		return rings;
	}

	/// <param name="right">Its last column, as <paramref name="bottom"/> is its last row.</param>
	/// <param name="start">Its first column and row.</param>
	private static bool IsRing(Seb art, int frame, int layer, int right, int bottom, int start)
	{
		int color = art.GetPixel(frame, layer, start, start);
		for (int x = start; x <= right; x++)
		{
			if (art.GetPixel(frame, layer, x, start) != color || art.GetPixel(frame, layer, x, bottom) != color)
				return false;
		}
		for (int y = start; y <= bottom; y++)
		{
			if (art.GetPixel(frame, layer, start, y) != color || art.GetPixel(frame, layer, right, y) != color)
				return false;
		}
		return true;
	}

	/// <summary>The text appears from its upper edge on.</summary>
	private void DrawText(Graphics g, in WindowInfo.BoxInfo box, int top)
	{
		TextArea = new Rect(
			box.Left + TextPadding.Left, top, box.Width - TextPadding.Left - TextPadding.Right, box.Bottom - top - TextPadding.Bottom);
		int shown = frame_ * WIPE_SPEED;
		bool whole = shown >= TextArea.Height;
		switch_ |= whole || Text == "";
		if (Text == "")
			return;
		if (!whole)
			g.PushClip(box.Left + 5, top, box.Width - 10, shown);
		TextLayout.Draw(
			g, Text, TextArea.X, TextArea.Y, TextArea.Width, TextArea.Height, ForeColor, 4,
			Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE);
		if (!whole)
			g.PopClip();
	}

	private void DrawPeople(Graphics g, Rect picture)
	{
		const int DISTANCE = 46;
		int count = charaSeb_.GetMaxFrame();
		if (charaStyle_ == CharaStyles.Play)
		{
			charaSeb_.Draw(g, picture.X, picture.Y, frame_ % count, -1);
			return;
		}
		int distance = DISTANCE;
		for (int i = 0; i < count; i++)
			distance = Math.Max(distance, charaSeb_.GetBRect(i).Width);
		int[] offsets = charaStyle_ == CharaStyles.LargeHappy ? CHARA_UP : CHARA_DOWN;
		int bottom = picture.Bottom + offsets[Math.Clamp(frame_ / 2, 0, offsets.Length - 1)];
		int left = picture.X + picture.Width / 2 - (count - 1) * distance / 2;
		g.PushClip(BackGroundArea.X, BackGroundArea.Y, BackGroundArea.Width, BackGroundArea.Height);
		for (int i = 0; i < count; i++)
			charaSeb_.Draw(g, left + i * distance, bottom, i, -1);
		g.PopClip();
	}
}
