/*
 * Draws the hearts, notes, ideas and burning things that pass between a visitor and another point,
 * and the gauge over him. Draw calls DrawForGuest, which hands over by type. Where several things
 * follow each other, each takes its own delay off the common time, and DrawFlying turns the steps
 * that remain into a place on an arc. The visitor's end is looked up at each drawing, so flights
 * keep to him while he walks.
 */
using System;
using data;
using game;
using R;
using ui;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace map.effect;

// What flies to a visitor or from him, and what shows over him.
public partial class MyEffect
{
	private const int THROW_HEIGHT = 4;
	private const int RISING = 10;
	private const int EDGING = 80;

	/// <summary>Is there still something that will please the visitor?</summary>
	private bool IsMoreToCome => pause_ == 0 && Option[3] > 0;

	/// <summary>
	/// Y grows downwards, so this is 30 above his feet.
	/// </summary>
	private static PointF GetHead(Human guest) => guest.Foot - new Point(0, 30, 0);

	private void DrawForGuest(Graphics g, Human guest, int time)
	{
		switch (Type)
		{
			case Types.ManzokuGetPre:
				DrawHearts(g, guest, time);
				break;
			// Comes before the plain case of this type, which takes everybody else. An invited
			// guest gets only the number, not the gauge.
			case Types.ManzokuGet2 when apdat_.map_.IsInvited(guest):
				if (IsMoreToCome)
					DrawGain(g, Num.NumUpBlue2, GetOption(3), guest.Foot.X + 15, guest.GetSyoutaiManzokuY() - 4, Graphics.ANCHOR_LEFT);
				break;
			case Types.ManzokuGet2:
				if (guest.MyHome != null)
					DrawComfort(g, guest);
				break;
			case Types.SyokuziTsukuru3:
				DrawNote(g, guest, time);
				break;
			case Types.GetKenkyuuPt:
				DrawIdea(g, guest, time);
				break;
			case Types.CampFireMoney or Types.CampFireKennkyuuPt:
				DrawThrows(g, guest, time);
				break;
		}
	}

	/// <summary>Hearts rise, wait for each other, and fly over.</summary>
	private void DrawHearts(Graphics g, Human guest, int time)
	{
		const int HEART = 1;
		int count = GetOption(3);
		// Three hearts start at 0, 2 and 4 and are up by 14; the first leaves at 23. The last is
		// up at 2 * count + 8, so there are always nine frames in which all wait together.
		int leaving = 2 * count + 17;
		PointF top = new(Position.X, Position.Y - 2 * GameMap.SIZE_H, 0);
		for (int i = 0; i < count; i++)
		{
			int t = time - 2 * i;
			if (t < 0 || t >= leaving + FLIGHT)
				continue;
			if (time < leaving)
			{
				float y = Graph.Easing(Position.Y, top.Y, RISING, t, EDGING);
				Com.IconParaKenchiku.DrawAnchor(g, Position.X, y, HEART, CENTER);
				continue;
			}
			// Once the first has left, the others are still early: with three hearts at time 23,
			// the second has t = 21, and the 0 keeps it at the top until 25.
			int flight = Math.Max(t - leaving, 0);
			DrawFlying(g, Com.HeartMini, 0, top, GetHead(guest), flight);
			// One sparkle for all, timed by the first heart. It ends when that one arrives, as the
			// loop then skips it.
			if (i == 0)
				DrawSparkle(g, top.X, top.Y, flight);
		}
	}

	/// <summary>How content somebody is, and what is still to come.</summary>
	private void DrawComfort(Graphics g, Human guest)
	{
		const int FULL = 99;
		Character character = guest.GetCharacter();
		float y = guest.Foot.Y - Position.H - HEAD_HEIGHT - 10;
		// During the pause the gauge is drawn as 99 of 99, whatever the character holds, and
		// IsMoreToCome hides the number.
		bool isFull = pause_ > 0;
		int middle = AppDraw.DrawGaugeManzoku(
			g, guest.Foot.X, (int)y - 3, isFull ? FULL : character.manzoku_, isFull ? FULL : character.GetManzokuMax(), 0, false, false,
			false);
		if (IsMoreToCome)
			DrawGain(g, Num.NumUpBlue2, GetOption(3), middle, y - 4, BOTTOM);
	}

	private void DrawNote(Graphics g, Human guest, int time)
	{
		const int LEAVING = 15;
		PointF top = new(Position.X, Position.Y - GameMap.SIZE_H, 0);
		if (time < LEAVING)
		{
			// Up after 10 frames, it waits until 15 before it flies.
			Com.IconParaKenchiku.DrawAnchor(g, top.X, Position.Y - Graph.Easing(0, GameMap.SIZE_H, RISING, time, EDGING), 0, CENTER);
			return;
		}
		DrawFlying(g, Com.IconOnpu, 0, top, GetHead(guest), time - LEAVING);
		DrawSparkle(g, top.X, top.Y, time - LEAVING);
	}

	private void DrawIdea(Graphics g, Human guest, int time)
	{
		PointF head = GetHead(guest);
		(int kind, int count) = (GetOption(3), GetOption(4));
		float y = head.Y - 10;
		// A single point has no number beside its icon. From two on, the caption and the sparkle
		// move right, to stay over the middle of both.
		float x = head.X + (count >= 2 ? 8 : 0);
		AppDraw.DrawGet(g, x, y - 8);
		Com.IconWork.DrawAnchor(g, head.X, y, kind, CENTER);
		if (count >= 2)
			DrawGain(g, Num.Num14SmallYellow, count, head.X + 8, y, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_MIDDLE);
		DrawSparkle(g, x, y, time);
	}

	/// <summary>
	/// Both types keep the number of pieces in option 4 and the fire in 5 and 6. Option 3 differs:
	/// it is the kind of points, but for money the sum, which is no frame, so coins use 0.
	/// </summary>
	private void DrawThrows(Graphics g, Human guest, int time)
	{
		(Seb seb, int frame) = Type == Types.CampFireMoney ? (Com.CoinAnim, 0) : (Com.IconWork, GetOption(3));
		PointF fire = new(Option[5], Option[6], 0);
		for (int i = 0; i < GetOption(4); i++)
			if (time - BURNING_INTERVAL * i is >= 0 and < FLIGHT and var flight)
				DrawFlying(g, seb, frame, GetHead(guest), fire, flight);
	}

	/// <summary>
	/// Keeps nothing between calls. Hearts, notes and throws all come through here, so a change of
	/// the arc changes them all.
	/// </summary>
	private static void DrawFlying(Graphics g, Seb seb, int frame, PointF from, PointF to, int step)
	{
		PointF pos = Fly(from, to, step, THROW_HEIGHT * GameMap.STEP_Y);
		seb.DrawAnchor(g, pos.X, pos.Y, frame, CENTER);
	}
}
