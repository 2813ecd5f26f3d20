using data;
using map;
using R;
using ui;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace game;

// People and animals on the camp, with what is drawn around them.
public partial class Human
{
	/// <summary>Frames that each picture of the sleep marks shows.</summary>
	private const int SLEEP_SPEED = 10;

	/// <summary>Among the dishes: the logs for a campfire.</summary>
	private const int LOGS = 30;

	/// <summary>Frames until a campfire burns.</summary>
	private const int TAKIBI_BUILD_TIME = 40;

	private void DrawPerson(Graphics g, in Appearance look, int lift, float depth, int light)
	{
		float x = look.Pos.X;
		float y = look.Pos.Y - look.Pos.H - lift;
		if (apdat_.IsFever() && !IsInvited || IsAura)
			DrawAura(g, x, y, depth - 2);
		look.Draw(g, GetCharacter(), x, y, depth, look.Basket == NONE ? NONE : light);
		if (IsLeaderAt(HumanTask.ID_TAKIBI_BUILD) && task_.First.Frame < TAKIBI_BUILD_TIME)
			Body.RyouriIcon000.Draw(g, x + 2, y - 8, LOGS, 0);
		if (look.Seb is >= Body.WALK_U and <= Body.WALK_L && FlagCheckOwner(FLAG_ASE))
		{
			int sweat = BodySet.GetSeb(Body.ASE_R, dir_);
			Body.seb[sweat].Draw(g, x, y, BodySet.GetFrame(sweat, frame_, true), -1);
		}
		DrawToyCar(g, look, y);
	}

	private void DrawAnimal(Graphics g, in Appearance look, int lift, float depth)
	{
		// In front of what it can be hired at.
		if (task_.FirstId == HumanTask.ID_STAY && Visit?.Model.type_ == ChipModel.TYPE_RENTAL_SHISETSU)
			depth += 2;
		look.Draw(g, GetCharacter(), look.Pos.X, look.Pos.Y - look.Pos.H - lift, depth, NONE);
		if (GetCharacter().Check(Character.FLAG_SHADOW) || task_.FirstId == HumanTask.ID_TOBU)
			Com.Shadow00.Draw(g, look.Pos.X, look.Pos.Y - lift, 0, -1);
	}

	/// <summary>Nobody looks into tents. Their roofs tell that somebody sleeps there, in the darkest night.</summary>
	private static void DrawSleep(Graphics g, in Appearance look, int lift, float depth, int light, Building bedroom)
	{
		bool isTent = bedroom.Model.type_ == ChipModel.TYPE_TENT;
		Point center = bedroom.GetCenter();
		g.SetDepth(depth + (isTent ? 3 : 4) * GameMap.SIZE_H);
		if (light != NONE)
			g.PopBlendMode();
		Body.Zzz.Draw(g, center.X, center.Y - look.Pos.H - lift - (isTent ? 17 : 32), AppData.DrawFrame / SLEEP_SPEED, -1);
		if (light != NONE)
			g.PushBlendMode(Graphics.BLEND_LIGHT, light);
	}

	/// <summary>The basket of the balloon in which it goes up, and the empty place on the ground.</summary>
	private void DrawBalloonBasket(Graphics g, in Appearance look, int lift, float depth)
	{
		if (task_.FirstId != HumanTask.ID_STAY || Visit?.ModelId != ChipModel.ID_KIKYUU)
			return;
		Point anchor = map_.GetCellPosition(Visit.xi_, Visit.yi_);
		Chip.Obj119A.RenderLayer(g, anchor.X, anchor.Y - lift, depth - 2, look.Frame, 1);
		Chip.Obj119A.RenderLayer(g, anchor.X, anchor.Y - look.Pos.H - lift + 8, depth - 2, look.Frame, 2);
	}

	/// <summary>Does it lead a group, and do this now?</summary>
	private bool IsLeaderAt(Id task) => task_.FirstId == task && IsGroupOwner;
}
