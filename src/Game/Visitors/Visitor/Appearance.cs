using System.Collections.Generic;
using data;
using ui;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace game;

/// <summary>How somebody on a map looks in a frame, and where. -1 is nothing of the kind.</summary>
public struct Appearance(PointF pos)
{
	private PointF pos_ = ToWholeUnits(pos);

	/// <summary>
	/// Where he is seen, and how high above the ground. Between whole units a picture would now and then show a row twice, the strips
	/// of a long one wouldn't fit together, and what is shown over him would tremble.
	/// </summary>
	public PointF Pos
	{
		readonly get => pos_;
		set => pos_ = ToWholeUnits(value);
	}

	/// <summary>What he does: an animation of people, animals or vehicles.</summary>
	public int Seb = NONE;
	public int Frame;
	public int Hat = NONE;
	public int Bag = NONE;

	/// <summary>The dish in his hands.</summary>
	public int Dish = NONE;

	/// <summary>The basket or the light on his arm.</summary>
	public int Basket = NONE;

	/// <summary>What somebody holds in his hands: a dish that he carries, or else what goes with what he does.</summary>
	public static int FindDish(List<Syouhin> goods, VisitAnimeData anime) =>
		goods is [{ state_: not Syouhin.STATE_WAIT } carried, ..] && carried.data_.GetRyouriIcon() is not NONE and var dish
			? dish
			: anime?.icon_ ?? NONE;

	public static PointF ToWholeUnits(PointF pos) => new(float.Round(pos.X), float.Round(pos.Y), float.Round(pos.H));

	/// <param name="seb">An animation of people.</param>
	/// <param name="time">Frames of the game since it began.</param>
	public void Pose(int seb, int time) => (Seb, Frame) = (seb, BodySet.GetFrame(seb, time, true));

	/// <summary>Looks as a task wants it.</summary>
	public void Obey(Task.PaintInfo paint)
	{
		if (paint == null)
			return;
		if (paint.Seb != NONE)
			(Seb, Frame) = (paint.Seb, 0);
		if (paint.Frame != NONE)
			Frame = paint.Frame;
		Pos += paint.Pos;
	}

	/// <param name="light">What has been pushed as the light of the place; -1 for none.</param>
	public readonly void Draw(Graphics g, Character character, float x, float y, float depth, int light) =>
		AppDraw.DrawCharacter(g, character, x, y, Seb, Frame, Hat, Bag, Dish, null, depth, Basket, light);
}
