using data;
using form;
using game;
using R;
using zorva.framework.map.data;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace ui;

// A framed picture of a facility, with somebody who uses it.
public static partial class AppDraw
{
	/// <summary>What water looks like when it isn't part of a river.</summary>
	private const int WATER = 8;

	/// <summary>So far a model may stick out of its panel.</summary>
	private const int OVERHANG = 8;

	/// <param name="chara">Who uses it.</param>
	/// <returns>The panel.</returns>
	public static Rect DrawChipModelPanel(Graphics g, int x, int y, int w, int h, ChipModel model, Character chara)
	{
		model = model.type_ == ChipModel.TYPE_MIZU ? ChipModel.data[WATER] : GetShownModel(model);
		Rect inside = DrawPanel(g, new Rect(x, y, w, h));
		int frame = model.type_ == ChipModel.TYPE_CAMP_YOUHIN ? 0 : model.frame_;
		int drop = GetModelDrop(model);
		int height = -model.Core.GetSeb()?.GetBRect(frame).Y ?? 0;
		// What is high may rise above the panel, but not to the window's title.
		int room = h / 2 + drop + OVERHANG;
		float scale = height <= room ? 1 : height * 2 / 3 <= room ? 2 / 3f : 0.5f;
		g.PushClip(inside.X, 0, inside.Width, inside.Bottom);
		g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
		g.BeginLocalCoordination(x + w / 2, y + h / 2 + drop);
		DrawModel(g, model, frame, 0, 0);
		if (model.GetAnimal() is { } animal)
			ChipModelDraw(g, model, frame, 0, 0, animal, true);
		ChipModelDraw(g, model, frame, 0, 0, chara, false);
		g.EndLocalCoordination();
		g.PopMatrix();
		g.PopClip();
		return new Rect(x, y, w, h);
	}

	/// <summary>Draws the frame and the background of a picture.</summary>
	/// <returns>The background.</returns>
	public static Rect DrawPanel(Graphics g, Rect panel)
	{
		GUtil.FillRect3(g, panel.X, panel.Y, panel.Width, panel.Height, Paper.FRAME, Paper.LABEL, Paper.LABEL);
		Rect inside = GUtil.ContractRect(panel, 3);
		GUtil.DrawGradation(g, inside, Paper.SKY_LIGHT, Paper.MEADOW);
		return inside;
	}

	/// <summary>Draws somebody where he uses a facility.</summary>
	/// <param name="frame">Of the facility.</param>
	/// <param name="x">The middle of its last cell, as the next one.</param>
	/// <param name="doubutsu">Does he live there?</param>
	public static void ChipModelDraw(Graphics g, ChipModel chipmodel, int frame, int x, int y, Character chara, bool doubutsu)
	{
		if (chipmodel.Structure?.GetFrameSet(frame) is not { } structure || GetPlace(structure, doubutsu) is not { } place)
			return;
		Seb.DepthMethod = null;
		Size size = chipmodel.GetSize(frame);
		x += place.Pos.X - map.GameMap.STEP_X + (size.Width == size.Height ? 0 : 12);
		y += place.Pos.Y - place.Pos.H - GetFloor(structure, place, size);
		int animation = BodyAnimalSet.GetSeb(BodyAnimal.WALK_U, place.Dir);
		if (!doubutsu)
		{
			SyoutaiKekkaTextData shift = SyoutaiKekkaTextData.GetData(chipmodel);
			(x, y) = (x + (shift?.offX_ ?? 0), y + (shift?.offY_ ?? 0));
			int dir = SyoutaiKekkaTextData.GetDir(chipmodel, chara);
			animation = GetUse(chipmodel, chara.type_ == Character.TYPE_ANIMAL, dir == -1 ? place.Dir : dir);
		}
		chara.Draw(g, x, y, animation, 0, -1, -1);
	}

	/// <summary>Guests take the first place, and who lives there the last. Null for none.</summary>
	private static ChipStructure.ChipNode GetPlace(ChipStructure.FrameSet structure, bool resident) => structure.UsageNodes switch
	{
		[.., [.., var last]] when resident => last,
		[[var first, ..], ..] when !resident => first,
		_ => null,
	};

	/// <summary>How high the floor is at a place.</summary>
	internal static int GetFloor(ChipStructure.FrameSet structure, ChipStructure.ChipNode place, Size size)
	{
		Location cell = AppData.GetInstance().map_.GetCellLocation(place.Pos.X, place.Pos.Y);
		(int row, int column) = (cell.Yi + size.Height - 1, cell.Xi + size.Width - 1);
		return row >= 0 && row < structure.Height.Length && column >= 0 && column < structure.Height[row].Length
			? structure.Height[row][column]
			: 0;
	}

	/// <summary>What somebody does there.</summary>
	internal static int GetUse(ChipModel model, bool animal, int dir)
	{
		bool known = model.visitAnime_ is [[_, ..], ..];
		if (animal)
			return BodyAnimalSet.GetSeb(known ? BodyAnimal.WALK_U : BodyAnimal.WAIT_U, dir);
		return BodySet.GetSeb(known ? VisitAnimeData.data[model.visitAnime_[0][0]].sebChara_ : Body.WAIT_U, dir);
	}
}
