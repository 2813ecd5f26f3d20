/*
 * Announces a found animal and plays out the rise in popularity that it brings. Init looks it up
 * by Form.value1_ and runs the events for its flags; Finish runs those that follow and raises the
 * fever. In between, Draw takes its timing from frame_: the animal fades in, the banner appears at
 * BANNER, and the number jumps at RISE.
 */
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

/// <summary>Tells that an animal was found. It makes the camp more popular, and everybody eager to come.</summary>
internal sealed class NewAnimalNotice : NoticeWindow
{
	/// <summary>When the camp's popularity rises.</summary>
	private const int RISE = 80;

	/// <summary>
	/// The frame in which the banner for something new starts.
	/// </summary>
	private const int BANNER = 38;

	/// <summary>More than any fever can have.</summary>
	private const int FEVER = 9999;

	private Character animal_;
	private string text_;

	protected override int End => 100;

	public override void Init()
	{
		base.Init();
		animal_ = Character.data[Form.value1_];
		text_ = LT("<co=25,85,255>『<0>』</co>を\n発見しました!!", animal_.name_);
		if (animal_.Check(Character.FLAG_KANKYOU_HAKKEN))
			EventData.data[EventData.ID_KANKYOU_DOUBUTSU].Execute(null, null);
		if (animal_.Check(Character.FLAG_NINKI_HAKKEN))
			EventData.data[EventData.ID_NINKI_DOUBUTSU].Execute(null, null);
	}

	/// <summary>What follows comes once, however the window leaves.</summary>
	public override void Finish()
	{
		if (animal_.Check(Character.FLAG_KANKYOU_HAKKEN | Character.FLAG_NINKI_HAKKEN))
			EventData.data[EventData.ID_KANKYOU_DOUBUTSU_NINKI_DOUBUTSU_ATO].Execute(animal_.id_, null, null);
		// Has to be asked before the fever is raised below, as that may change the answer.
		if (!apdat_.IsFever())
			EventData.data[EventData.ID_DOUBUTSU_HAKKEN_CAMP_FEVER].Execute(animal_.id_, null, null);
		apdat_.AddFeverValue(FEVER, true);
	}

	public override void Draw(Graphics g)
	{
		WindowInfo window = DrawWindow(g, LT("新しい動物"), 11, 87, 31);
		WindowInfo.BoxInfo box = window.Box;
		Rect stage = DrawStage(g, window, Event.Bg, 1);
		// Falls from 255 to 0 over 40 frames, starting at frame 10. The animal is drawn with the
		// rest of 255, so it is unseen at first and solid at the end.
		int hidden = Graph.Easing(255, 0, 40, System.Math.Max(frame_ - 10, 0), 0);
		g.PushRenderMode(Graphics.OP_ADD, 255 - hidden, hidden);
		animal_.Draw(g, stage.Center.X, stage.Bottom - 15, BodyAnimal.WALK_D, 0, -1, -1);
		g.PopRenderMode();
		if (frame_ >= BANNER)
			AppDraw.DrawNew3(g, stage.Center.X, stage.Y + 1, (frame_ - BANNER) % Com.New3.GetMaxFrame());
		DrawText(g, window, text_);
		DrawPopularity(g, Paper.DrawCell(g, new Rect(box.Left, box.Bottom + 2, box.Width, 24)));
	}

	private void DrawPopularity(Graphics g, Rect band)
	{
		int y = band.Center.Y;
		int since = frame_ - RISE;
		Com.IconParaKenchiku.DrawAnchor(g, band.X + 40, y, ChipModel.ICON_NINNKI, Graphics.ANCHOR_MIDDLE);
		g.SetColor(Paper.WORD);
		g.DrawString(ChipModel.PARAM_NAME[ChipModel.PARAM0], band.X + 58, y, LEFT_MIDDLE);
		int gain = animal_.GetNinkiUpValue();
		// The map's number is treated as already holding the gain, which is taken off until RISE:
		// with 120 and a gain of 5, it shows 115 and then 120. For the first five frames after
		// that, the number hops up by a pixel.
		GUtil.DrawNumConnmaImage(
			g, Num.Num06A, apdat_.map_.GetNinnki() - (since < 0 ? gain : 0), band.Right - 60, y - (since is >= 0 and < 5 ? 1 : 0), 0,
			RIGHT_MIDDLE);
		if (since < 0)
			return;
		// The gain floats up by 30 pixels and fades out over the same 60 frames.
		int alpha = Graph.Easing(255, 0, 60, since, 0);
		g.PushRenderMode(Graphics.OP_ADD, alpha, 255 - alpha);
		GraphicsUtil.DrawNumImage(
			g, Num.NumUpBlue, GUtil.NUM_PLUS, gain, "", band.Right - 60, y + Graph.Easing(0, -30, 60, since, 80) - 4, 0, RIGHT_MIDDLE);
		g.PopRenderMode();
		// Unlike the banner, which starts over, this effect plays once.
		if (since < Com.Effect00.GetMaxFrame())
			Com.Effect00.Draw(g, band.Right - 60, y, since, -1);
		AppDraw.DrawUpDown(g, band.Right - 58, y, 0, Graphics.ANCHOR_MIDDLE);
	}
}
