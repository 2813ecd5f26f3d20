using R;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace game;

// A customer of the shop on the screen.
public partial class Human2
{
	/// <summary>The frame in which he puts his basket on the counter.</summary>
	private const int COUNTER_FRAME = 5;

	// Where it stands then.
	private const int COUNTER_X = 5;
	private const int COUNTER_HEIGHT = 8;

	public override void OnDynamicRender(Graphics g)
	{
		if (visible_ && IsInView())
			Render(g, GetAppearance(), Cell?.GetFloorHeight() ?? 0, Cell?.GetSurfaceColor(0) ?? NONE);
	}

	protected override void DrawLook(Graphics g, in Appearance look, int lift, int light)
	{
		float depth = GetDepth();
		float y = look.Pos.Y - look.Pos.H - lift;
		if (apdat_.IsFever())
			DrawAura(g, look.Pos.X, y, depth - 2.2f);
		int basket = GetBasket();
		bool isOnCounter = basket != NONE && look.Basket == NONE;
		if (isOnCounter)
		{
			g.SetDepth(depth - 2);
			Body.seb[basket].Draw(g, look.Pos.X + (dir_ == Dir.UP ? COUNTER_X : -COUNTER_X), y - COUNTER_HEIGHT, 0, -1);
		}
		look.Draw(g, GetCharacter(), look.Pos.X, y, depth, NONE);
		DrawToyCar(g, look, y);
	}

	private Appearance GetAppearance()
	{
		Appearance look = new(Position)
		{
			Hat = GetCharacter().boushi_?.id_ ?? NONE,
			Bag = GetCharacter().kaban_?.id_ ?? NONE,
			Dish = Appearance.FindDish(syouhin_, VisitAnime),
			Basket = task_.FirstId == HumanTask.ID_REZI_CUSTOMER && task_.First.Frame >= COUNTER_FRAME ? NONE : GetBasket(),
		};
		bool carries = look.Dish != NONE;
		if (IsMoving)
			look.Pose(dir_ + (carries ? Body.WALK2_U : Body.WALK_U), moveFrame_);
		else
			look.Pose(dir_ + (carries ? Body.WAIT2_U : Body.WAIT_U), frame_);
		look.Obey(task_.First?.Paint);
		return look;
	}

	/// <summary>Has he paid, and not got his bag yet?</summary>
	private bool IsPacking => task_.FirstId == HumanTask.ID_REZI_CUSTOMER && task_.First.Frame < PaidFrame + 20;

	/// <summary>What he carries on his arm: his basket, or when he has paid, a bag.</summary>
	private int GetBasket() =>
		!IsCustomer() ? NONE
		: (flag_ & FLAG_REZI_FINISH) != 0 && !IsPacking ? dir_ + Body.BAG01_U
		: kago_.Count > 0 ? dir_ + Body.BAG00_U
		: NONE;
}
