using map;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace data;

// Its picture, as it would stand.
public partial class KukakuData
{
	/// <summary>What stands on it lies in front of its ground.</summary>
	private const int DEPTH_UPRIGHT = 100;

	/// <summary>Records it among what is on the map.</summary>
	/// <param name="frame">Of its building.</param>
	/// <param name="ground_model">What lies under it; may be null.</param>
	/// <param name="sample_model">The tent on it; may be null.</param>
	public void Draw(Graphics g, int x, int y, int frame, GameMap map, ChipModel ground_model, ChipModel sample_model) =>
		DrawLayers(new Picture(g, x, y, map, true), frame, null, ground_model, sample_model);

	/// <summary>Draws it as a picture.</summary>
	/// <param name="scale">In percent.</param>
	/// <inheritdoc cref="Draw(Graphics, int, int, int, GameMap, ChipModel, ChipModel)"/>
	public void Draw(Graphics g, int x, int y, GameMap map, int scale, ChipModel ground_model, ChipModel sample_model)
	{
		ChipModel lawn = buildingModel_ == -1 ? ChipModel.data[ChipModel.ID_KUKAKU_SHIBAHU] : null;
		g.PushMatrix(Matrix.ScaleTemporary(scale / 100f, scale / 100f, 0, 0));
		g.BeginLocalCoordination(x, y);
		DrawLayers(new Picture(g, 0, 0, map, false), 0, lawn, ground_model, sample_model);
		g.EndLocalCoordination();
		g.PopMatrix();
	}

	/// <summary>Where its first cell goes if the middle of its ground is at a point.</summary>
	/// <param name="scale">In percent.</param>
	public Point GetFirstCell(Point center, int scale)
	{
		int x = (sizeHeight_ - sizeWidth_ + 2) * GameMap.STEP_X / 2;
		int y = (sizeHeight_ + sizeWidth_ - 4) * GameMap.STEP_Y / 2;
		return new Point(center.X - x * scale / 100, center.Y + y * scale / 100, 0);
	}

	/// <summary>Nearer cells come later.</summary>
	private void DrawLayers(in Picture picture, int buildingFrame, ChipModel lawn, ChipModel ground, ChipModel sample)
	{
		for (int yi = sizeHeight_ - 1; yi >= 0; yi--)
			for (int xi = sizeWidth_ - 1; xi >= 0; xi--)
			{
				picture.Add(lawn, xi, yi, 0);
				picture.Add(ground, xi, yi, 0);
				picture.Add(GroundModel, xi, yi, GetGroundFrame(xi, yi));
			}
		picture.Graphics.PushDepthOffset(DEPTH_UPRIGHT);
		for (int yi = sizeHeight_ - 1; yi >= 0; yi--)
			for (int xi = sizeWidth_ - 1; xi >= 0; xi--)
			{
				picture.Add(WallModel, xi, yi, GetWallFrame(xi, yi));
				if (GetBuildingFrame(xi, yi) != NONE)
					picture.Add(BuildingModel, xi, yi, buildingFrame);
				(picture with { IsRecorded = false }).Add(sample, xi, yi, GetSampleFrame(xi, yi));
			}
		picture.Graphics.PopDepthOffset();
	}

	/// <param name="X">Of its first cell.</param>
	/// <param name="Y">Of its first cell.</param>
	/// <param name="IsRecorded">Does it belong to the map?</param>
	private readonly record struct Picture(Graphics Graphics, int X, int Y, GameMap Map, bool IsRecorded)
	{
		/// <param name="model">Null for nothing.</param>
		/// <param name="frame">-1 for nothing.</param>
		public void Add(ChipModel model, int xi, int yi, int frame)
		{
			if (model == null || frame == NONE)
				return;
			int x = X + GameMap.STEP_X * (yi - xi);
			int y = Y - GameMap.STEP_Y * (yi + xi);
			if (IsRecorded)
				model.Render(Graphics, x, y, 0, frame, Map);
			else
				model.Draw(Graphics, x, y, 0, frame, Map, 0, null);
		}
	}
}
