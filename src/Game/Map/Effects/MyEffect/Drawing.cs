/*
 * Draws each frame of the camp's popups, choosing how by the popup's type. Pictures are worked out
 * afresh from the time passed in and from the option array that was filled when the popup was
 * made, so no drawing depends on the one before. Options from index 2 on belong to the type, in
 * the order in which its Add method passes them, and both sides must change together. The copy of
 * a touched visitor takes another path: OnDraw draws it after the base, by Frame, and may end the
 * popup.
 */
using data;
using form;
using game;
using R;
using ui;
using zorva.framework.component;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace map.effect;

// What the camp shows. Whatever flies to a visitor is in Flights.cs.
public partial class MyEffect
{
	private const int PURE_WHITE = -1;

	// Words over a picture of the same word, for languages other than those that it is painted in.
	private static readonly int DONE_OUTLINE = Graphics.GetColorOfRGB(209, 79, 0);
	private static readonly int CHECK_IN_COLOR = Graphics.GetColorOfRGB(60, 128, 26);
	private static readonly int CHECK_IN_OUTLINE = Graphics.GetColorOfRGB(250, 239, 212);

	public override void OnDraw(Graphics g)
	{
		base.OnDraw(g);
		// Asked only after the base has run, so that a popup that ended there draws no copy.
		if (Type != Types.Human || IsDisposed)
			return;
		if (Guest is { } guest)
			DrawCopy(g, guest);
		// Stands outside the test for a guest, so the popup also goes when there is none. Any
		// other form on top ends it, whatever time it has left.
		if (FormManagerBase.GetInstance().GetTopForm() != apdat_.frmGame_)
			Dispose();
	}

	protected override void Draw(Graphics g, int time)
	{
		base.Draw(g, time);
		switch (Type)
		{
			case Types.TentBuild:
				DrawHelp(g, time);
				break;
			case Types.GameAnime when MyFormBase.LanguageAddVersion():
				DrawWord(g, time);
				break;
			case Types.GameAnime2:
				// The time itself is the frame of the animation. AddGameAnime2 lets the popup last
				// for GetMaxFrame, which keeps the two in step.
				R.Game.seb[GetOption(2)].Draw(g, Position.X, Position.Y, time, GetOption(3));
				break;
			case Types.SyuukakuItem:
				DrawHarvest(g, time);
				break;
			case Types.ShinHakken:
				ZvFukidashi.Show(g, (int)Position.X, (int)(Position.Y - Position.H) - 20, 0, Fukidashi.SHINHAKKEN, time / 10 % 2, null);
				DrawSparkle(g, (int)Position.X, (int)(Position.Y - Position.H) - 30, time);
				break;
			case Types.KenkyuuPt:
				DrawPoints(g, time);
				break;
			// The condition holds for all six types: without a guest nothing more is drawn, and
			// DrawForGuest can rely on having one.
			case Types.ManzokuGetPre or Types.ManzokuGet2 or Types.SyokuziTsukuru3 or Types.GetKenkyuuPt or Types.CampFireMoney
				or Types.CampFireKennkyuuPt when Guest is { } guest:
				DrawForGuest(g, guest, time);
				break;
		}
	}

	/// <summary>A facility helps those who pitch a tent: its icon rises, waits, and goes over.</summary>
	private void DrawHelp(Graphics g, int time)
	{
		// Hides the constant of the same name in Flights.cs, so a change there doesn't reach this
		// one.
		const int RISING = 10;
		const int LEAVING = 30;
		const int WAY = 5;
		(float x, float y) = (Option[3], Option[4] - Option[5]);
		y -= Graph.Easing(0, 2 * GameMap.SIZE_H, RISING, time, 80);
		if (time >= LEAVING)
		{
			// At 30 it is still over the helper, at 32 two fifths of the way, at 35 on the target.
			// LEAVING and WAY together make ICON_TIME; a longer life would carry it past the
			// target, as nothing stops it here.
			x += (Position.X - x) * (time - LEAVING) / WAY;
			y += (Position.Y - Position.H - y) * (time - LEAVING) / WAY;
		}
		Com.IconParaKenchiku.DrawAnchor(g, (int)x, (int)y, GetOption(2), CENTER);
	}

	/// <summary>Only while the painted word is there.</summary>
	private void DrawWord(Graphics g, int time)
	{
		(float x, float y) = (Position.X, Position.Y);
		if (GetOption(2) == R.Game.STR_KANSEI && time is >= 8 and <= 49)
		{
			GUtil.DrawStringBold_NoneFukidasi(
				g, "完成", x - 24, y - (MyFormBase.Th() ? 23 : 21), 48, PURE_WHITE, DONE_OUTLINE, 14, CENTER, 1, 1);
		}
		else if (GetOption(2) == R.Game.CHECK_IN && time >= 6)
		{
			// Two lower at 6 and 7, one higher at 8 and 9, then at rest.
			int bounce = time <= 7 ? 2 : time <= 9 ? -1 : 0;
			GUtil.DrawStringBold_NoneFukidasi(
				g, "ﾁｪｯｸｲﾝ", x - 22, y - 1 + bounce, 43, CHECK_IN_COLOR, CHECK_IN_OUTLINE, 14, CENTER, 1, 1);
		}
	}

	/// <summary>Things rise one after the other, and the last one stays.</summary>
	private void DrawHarvest(Graphics g, int time)
	{
		const int SHOWN = 13;
		const int RISE = -20;
		const int RISING = 10;
		ItemData item = ItemData.data[GetOption(2)];
		int count = GetOption(3);
		for (int i = 0; i < count; i++)
		{
			int t = time - INTERVAL * i;
			// Of three things, which start at 0, 4 and 8, the first is gone at 14. The last has no
			// end of its own and stays as long as the popup.
			if (t >= 0 && (t <= SHOWN || i == count - 1))
				item.DrawBottomCenter(g, Position.X, Position.Y - Position.H + Graph.Easing(0, RISE, RISING, t, 50));
		}
	}

	/// <summary>Points for research appear, hop to where they belong, and are counted.</summary>
	private void DrawPoints(Graphics g, int time)
	{
		const int OPAQUE = 255;
		const int FAINT = 2;
		const int ARRIVAL = 2 * FLIGHT;
		PointF to = new(Option[2], Option[3], 0);
		int kind = GetOption(4);
		int left = time - ARRIVAL;
		// Has to come before the render mode is pushed, or returning here would skip the pop.
		if (left >= Com.Effect00.GetMaxFrame())
			return;
		int opacity = time < FLIGHT ? Graph.Easing(FAINT, OPAQUE, FLIGHT, time, 0) : Graph.Easing(OPAQUE, FAINT, FLIGHT, left, -50);
		g.PushRenderMode(Graphics.OP_ADD, opacity, OPAQUE - opacity);
		if (left < 0)
		{
			// With the same point at both ends it hops on the spot first, and only then goes over,
			// in a higher arc.
			PointF pos = time < FLIGHT
				? Fly(Position, Position, time, GameMap.SIZE_H)
				: Fly(Position, to, time - FLIGHT, 3 * GameMap.SIZE_H);
			Com.IconWork.DrawAnchor(g, pos.X, pos.Y, kind, BOTTOM);
		}
		else
		{
			float y = to.Y + Graph.Easing(0, -16, 8, left, 50);
			Com.Get.DrawAnchor(g, to.X, y - 16, kind, BOTTOM);
			Com.IconWork.DrawAnchor(g, to.X, y, kind, BOTTOM);
			DrawGain(g, Num.NumUpBlue2, GetOption(5), to.X + 8, y, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_BOTTOM);
			DrawSparkle(g, to.X, to.Y, left);
		}
		g.PopRenderMode();
	}

	/// <summary>A copy of somebody who was touched grows and fades.</summary>
	private void DrawCopy(Graphics g, Human guest)
	{
		const int HALF = 128;
		const int FADING = 15;
		const int MIDDLE = 4;
		// Falls from 128 at frame 0 to 8 at frame 8. At frame 9 it would be -7, so nothing is
		// drawn from there on.
		int opacity = HALF - FADING * Frame;
		if (opacity < 1)
			return;
		// The further the camera zooms in, the less is added: at a zoom of 100 the copy begins at
		// twice the size, at 200 at one and a half times.
		float scale = 1 + (1 + 0.3f * Frame) * 100 / World.Camera.Zoom;
		g.PushRenderMode(Graphics.OP_ADD, opacity, 2 * HALF - 1 - opacity);
		g.PushMatrix(Matrix.TranslateTemporary(0, -MIDDLE).PreScale(scale, scale, 0, 0).PreTranslate(0, MIDDLE));
		guest.DrawChara(g, guest.Foot.X, guest.Foot.Y);
		g.PopMatrix();
		g.PopRenderMode();
	}
}
