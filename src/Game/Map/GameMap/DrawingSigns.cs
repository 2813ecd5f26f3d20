using data;
using form;
using ui;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace map;

// What shows over facilities: what they lack, what they hold, and when they are at their best.
public partial class GameMap
{
	/// <summary>How long a sign stays up or down.</summary>
	private const int BOB_TIME = 10;

	/// <summary>In front of all facilities.</summary>
	private const int SIGN_DEPTH = 2048;

	// Over a fire, how much it burns.
	private const int FEVER_DEPTH = 100;
	private const int FEVER_WIDTH = 36;
	private const int FEVER_HEIGHT = 6;
	private const int FEVER_LEFT = 26;

	/// <summary>Bushes are lower than other obstacles.</summary>
	private const int ID_YABU = 36;
	private const int YABU_Y = 6;

	// The shine around what is in season, by the sides of its cells.
	private const int SHINE_UPPER_LEFT = 0;
	private const int SHINE_UPPER_RIGHT = 1;
	private const int SHINE_LOWER_RIGHT = 2;
	private const int SHINE_LOWER_LEFT = 3;

	private static int Bob => AppData.DrawFrame / BOB_TIME % 2;

	/// <summary>Marks empty shelves, and what is in season.</summary>
	private void DrawMarks(Graphics g, MapChip chip, ChipModel model, int groundHeight, int floorHeight, Building building)
	{
		if (model.category_ == ChipModel.CATEGORY_03 && building.urimono_ == null)
		{
			g.SetDepth(GetDepth(chip) + SIGN_DEPTH);
			R.Com.IconBikkuri.Draw(
				g, chip.X + STEP_X, chip.Y - groundHeight - floorHeight - 2 * STEP_Y + STEP_Y / 2 + Bob, 1, ALL_LAYERS);
		}
		else if (building.IsInSeason)
			DrawShine(g, chip, building.GetSize(), groundHeight);
	}

	/// <summary>Lets the border of some cells shine: in the shop all round, on the camp only at the far sides.</summary>
	/// <param name="chip">The nearest of them.</param>
	private void DrawShine(Graphics g, MapChip chip, Size size, int groundHeight)
	{
		(int w, int h) = (size.Width, size.Height);
		int frame = AppData.DrawFrame % R.Game.Effect03C.GetMaxFrame();
		(int x, int y) = (chip.X, chip.Y - groundHeight);
		(int farX, int farY) = (x - STEP_X * (w - h), y - (w + h - 2) * STEP_Y);
		float depth = GetDepth(chip);
		float behind = depth - (IsShop ? STEP_Y : 0);
		for (int i = 0; i < h; i++)
			Draw(farX - i * STEP_X, farY + i * STEP_Y, SHINE_UPPER_LEFT, behind);
		for (int i = 0; i < w; i++)
			Draw(farX + i * STEP_X, farY + i * STEP_Y, SHINE_UPPER_RIGHT, behind);
		if (!IsShop)
			return;
		for (int i = 0; i < h; i++)
			Draw(x + i * STEP_X, y - i * STEP_Y, SHINE_LOWER_RIGHT, depth + BORDER_DEPTH);
		for (int i = 0; i < w; i++)
			Draw(x - i * STEP_X, y - i * STEP_Y, SHINE_LOWER_LEFT, depth + BORDER_DEPTH);

		void Draw(int left, int top, int side, float depth)
		{
			g.SetDepth(depth);
			R.Game.Effect03C.Draw(g, left, top, frame, side);
		}
	}

	private void DrawSigns(Graphics g, MapChip chip, ChipModel model, int height, Building building)
	{
		if (model.id_ == ChipModel.ID_CAMPFIRE)
			DrawFever(g, chip, height);
		else if (model.type_ == ChipModel.TYPE_JAMAMONO && !IsShop && apdat_.frmGame_.state_ == MapFormBase.STATE_DESTRUCT)
		{
			Point middle = chip.GetCenter();
			g.SetDepth(GetDepth(chip) + SIGN_DEPTH);
			R.Com.Lock.DrawAnchor(
				g, middle.X, middle.Y + (model.id_ == ID_YABU ? YABU_Y : 0) + Bob - height - SIZE_H, 0,
				Graphics.ANCHOR_CENTER | Graphics.ANCHOR_BOTTOM);
		}
		if (building.tipAmount_ > 0 && apdat_.frmShop_.state_ == MapFormBase.STATE_MAIN)
		{
			PointF pos = building.GetFukidashiPosition();
			g.SetDepth(GetDepthPosition(pos));
			R.Game.TipMoney.Draw(g, pos.X, pos.Y - pos.H - IApplication.TotalFrames / BOB_TIME % 2, building.tipAmount_ - 1, ALL_LAYERS);
		}
	}

	/// <summary>Shows how excited the camp is, or how long that lasts.</summary>
	private static void DrawFever(Graphics g, MapChip chip, int height)
	{
		Point middle = chip.GetCenter();
		g.SetDepth(GetDepth(chip) + FEVER_DEPTH);
		if (S.FeverFrameNokori > 0)
			AppDraw.DrawGaugeNanido(g, middle.X - FEVER_LEFT, middle.Y - height, S.FeverFrameNokori, AppData.FEVER_MAX);
		else
		{
			AppDraw.DrawGaugeBar(
				g, middle.X - FEVER_WIDTH / 2, middle.Y - height, FEVER_WIDTH, FEVER_HEIGHT, S.FeverValue, AppData.FEVER_MAX,
				Paper.FRAME, Paper.PLAIN, Paper.SKY);
		}
	}
}
