/*
 * Announces a new kind of guest, who walks in from the left, stops and greets. Update runs in two
 * stages: x_ and steps_ drive the walk, and base.Update takes over once he has arrived. Draw fades
 * him in on the way, and then goes by frame_ for the greeting, the clapping and the banner.
 */
using data;
using R;
using ui;
using zorva.framework.component;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;
using static form.MyFormBase;

namespace form;

/// <summary>Tells that a new kind of guest will come. He walks in, and greets.</summary>
internal sealed class NewGuestNotice : NoticeWindow
{
	/// <summary>Where he stops, and how far he comes with each frame.</summary>
	private const int PLACE = 80;
	private const int STEP = 3;

	private const int GREETING = 20;
	private const int BANNER = 38;

	private Character guest_;
	private string text_;
	/// <summary>
	/// From -10 to PLACE are 90 pixels, so the walk takes 30 updates with a STEP of 3.
	/// </summary>
	private int x_ = -10;
	private int steps_;

	private bool HasArrived => x_ == PLACE;

	public override void Init()
	{
		base.Init();
		guest_ = Character.data[Form.value1_];
		text_ = LT("<0>から\n<co=003CFF>『<1>』</co>が\n訪れるようになりました!!", $"{MachiData.Find(guest_.machi_)?.name_}\t{guest_.name_}");
	}

	public override WindowUpdate Update()
	{
		if (HasArrived)
			return base.Update();
		steps_++;
		// HasArrived tests for equality, so x_ must land on PLACE exactly, whatever STEP is.
		x_ = System.Math.Min(x_ + STEP, PLACE);
		if (!canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
			return WindowUpdate.GoOn;
		// Pressing select during the walk puts him in his place at once; the notice itself gets
		// its input from the next update on.
		x_ = PLACE;
		return WindowUpdate.Done;
	}

	public override void Draw(Graphics g)
	{
		WindowInfo window = DrawWindow(g, LT("新しいお客さん"), 11, 87, 5);
		Rect stage = DrawStage(g, window, Event.Bg11);
		DrawGuest(g, window.Left + x_, stage);
		bool isClapping = frame_ >= GREETING;
		// The clapping counts from 0 at GREETING; before that, the witnesses move along with his
		// steps.
		DrawWitnesses(g, stage, stage.Bottom - 5, isClapping, isClapping ? frame_ - GREETING : steps_);
		DrawText(g, window, text_);
	}

	private void DrawGuest(Graphics g, int x, Rect stage)
	{
		g.PushImageClip(stage.X + 1, stage.Y + 1, stage.Width - 2, stage.Height - 2);
		if (!HasArrived)
		{
			// Fades by distance instead of time, so he is solid just when he reaches PLACE.
			int hidden = Graph.Easing(255, 0, PLACE, x_, 0);
			g.PushRenderMode(Graphics.OP_ADD, 255 - hidden, hidden);
		}
		guest_.Draw(g, x, stage.Bottom - 5, HasArrived ? Body.WAIT_R : Body.WALK_R, HasArrived ? 0 : steps_, -1, -1);
		if (!HasArrived)
			g.PopRenderMode();
		g.PopImageClip();
		if (frame_ >= GREETING)
			ZvFukidashi.Show(g, x, stage.Bottom - 5, 30 + frame_ / 10 % 2, Fukidashi.YOROSHIKU, 0, null);
		if (frame_ >= BANNER)
			AppDraw.DrawNew3(g, stage.Center.X, stage.Y + 1, (frame_ - BANNER) % Com.New3.GetMaxFrame());
	}
}
