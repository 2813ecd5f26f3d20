using game;
using ui;
using zorva.framework.data;
using zorva.framework.view;
using zorva.vessa.ui;
using Com = R.Com;
using People = R.Body;

namespace data;

// Its pictures. A hat or a bag of -1 is its own.
public partial class Character
{
	/// <summary>How far below its point a portrait stands.</summary>
	private const int PORTRAIT_Y = 12;

	/// <summary>How wide an animal's portrait is.</summary>
	private const int HEAD = 24;

	/// <summary>The secretary is seen with her cap.</summary>
	private const int CAP = 4;

	/// <param name="sebId">What it does.</param>
	public void Draw(Graphics g, int x, int y, int sebId, int frame, int boushi, int kaban)
	{
		if (talk_ != -1)
			DrawSpecial(g, x, y, Com.Assistant00L, frame);
		else if (type_ == TYPE_CHARACTER)
			DrawPerson(g, x, y, sebId, SebSet<BodySet>.GetFrame(sebId, frame, true), boushi, kaban);
		else if (type_ == TYPE_ANIMAL)
			AppDraw.DrawCharacter(g, this, x, y, sebId, SebSet<BodyAnimalSet>.GetFrame(sebId, frame, true));
		else
			R.Vehicle.seb[sebId].Draw(g, x, y, frame, -1);
	}

	/// <summary>Draws its portrait, which ends at y.</summary>
	public void DrawBustUp(Graphics g, int x, int y, int boushi, int kaban) =>
		DrawPortrait(g, x, y, boushi, kaban, People.WAIT_R, R.BodyAnimal.WAIT_R, Com.Assistant00R);

	/// <summary>Draws its portrait, looking left.</summary>
	/// <inheritdoc cref="DrawBustUp"/>
	public void DrawBustUpLeft(Graphics g, int x, int y, int boushi, int kaban) =>
		DrawPortrait(g, x, y, boushi, kaban, People.WAIT_D, R.BodyAnimal.WAIT_D, Com.Assistant00L);

	/// <param name="person">The animation of a person.</param>
	/// <param name="animal">That of an animal.</param>
	/// <param name="secretary">That of the secretary.</param>
	private void DrawPortrait(Graphics g, int x, int y, int boushi, int kaban, int person, int animal, Seb secretary)
	{
		// Of an animal there is room for the head.
		if (type_ == TYPE_ANIMAL)
			g.ClipRect(x - HEAD / 2, 0, HEAD, y, true);
		else
			g.ClipRect(0, 0, ZvGameView.GetInstance().GetGameWidth(), y, true);
		if (talk_ != -1)
			DrawSpecial(g, x, y + PORTRAIT_Y - (talk_ == 0 ? CAP : 0), secretary, 0);
		else if (type_ == TYPE_CHARACTER)
			DrawPerson(g, x, y + PORTRAIT_Y - atamaY_ + (atamaY_ > 0 ? 1 : 0), person, 0, boushi, kaban);
		else if (type_ == TYPE_ANIMAL)
			AppDraw.DrawCharacter(g, this, x - atamaX_, y - atamaY_ + PORTRAIT_Y, animal, 0);
		g.PopClip();
	}

	private void DrawPerson(Graphics g, int x, int y, int sebId, int frame, int boushi, int kaban) => AppDraw.DrawCharacter(
		g, this, x, y, sebId, frame, boushi == -1 ? boushi_?.id_ ?? -1 : boushi, kaban == -1 ? kaban_?.id_ ?? -1 : kaban);

	/// <summary>Draws the secretary, the mascot, or somebody else who only tells the story.</summary>
	private void DrawSpecial(Graphics g, int x, int y, Seb secretary, int frame)
	{
		if (talk_ == 1)
			Com.Chara0.Draw(g, x, y, 0, -1);
		else if (talk_ > 1)
			Com.IraiD.Draw(g, x, y, talk_, -1);
		else
			secretary.Draw(g, x, y, frame % secretary.GetMaxFrame(), -1);
	}
}
