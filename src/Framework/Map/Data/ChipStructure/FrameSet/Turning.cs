using System;
using System.Linq;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.map.data;

public partial class ChipStructure
{
	/// <summary>
	/// How it looks where the model is turned: by quarter turns to the right, or over its diagonal, which mirrors it on the
	/// screen. Each form is made once.
	/// </summary>
	public partial class FrameSet
	{
		/// <summary>In place of a number of quarter turns.</summary>
		private const int FLIP = Dir.END;

		private readonly FrameSet[] turned_ = new FrameSet[FLIP + 1];

		/// <summary>A copy whose grids are those of another, turned.</summary>
		private FrameSet(FrameSet source, int turn)
		{
			parent_ = source.parent_;
			Frame = source.Frame;
			Route = TurnGrid(source.Route, turn, costs => TurnCosts(costs, turn));
			Height = TurnGrid(source.Height, turn, height => height);
			Groups = TurnGrid(source.Groups, turn, groups => groups);
			Obstacle = TurnGrid(source.Obstacle, turn, isBlocked => isBlocked);
			Borders = source.TurnBorders(turn);
			UsageNodes = source.TurnNodes(source.UsageNodes, turn);
			QueueNodes = source.TurnNodes(source.QueueNodes, turn);
			Queue = [.. source.Queue.Select(queue => queue.Clone())];
			// The parts have pictures for one direction and its mirror only.
			if (turn is 0 or FLIP)
				Objects = [.. source.Objects.Select(part => part.Clone())];
		}

		public FrameSet Clone() => new(this, 0);

		internal FrameSet GetFlipped() => turned_[FLIP] ??= new FrameSet(this, FLIP);

		/// <param name="turns">May be negative.</param>
		internal FrameSet GetRotated(int turns)
		{
			int turn = (turns + Dir.END) % Dir.END;
			return turn == 0 ? this : turned_[turn] ??= new FrameSet(this, turn);
		}

		/// <summary>Where a point of an area comes to lie when the area is turned.</summary>
		private static PointF Turn(float x, float y, int width, int height, int turn) => turn switch
		{
			1 => new PointF(height - y, x, 0),
			2 => new PointF(width - x, height - y, 0),
			3 => new PointF(y, width - x, 0),
			FLIP => new PointF(y, x, 0),
			_ => new PointF(x, y, 0),
		};

		/// <summary>Do width and height change places?</summary>
		private static bool IsAcross(int turn) => turn is 1 or 3 or FLIP;

		private static int TurnDir(int dir, int turn) => turn == FLIP ? Dir.END - 1 - dir : (dir + turn) % Dir.END;

		private static T[][] TurnGrid<T>(T[][] grid, int turn, Func<T, T> turnValue)
		{
			if (grid == null)
				return null;
			int height = grid.Length;
			int width = grid[0].Length;
			T[][] turned = MakeTurned<T[][]>(width, height, turn);
			for (int y = 0; y < height; y++)
			{
				for (int x = 0; x < width; x++)
				{
					PointF center = Turn(x + 0.5f, y + 0.5f, width, height, turn);
					turned[(int)center.Y][(int)center.X] = turnValue(grid[y][x]);
				}
			}
			return turned;
		}

		private static T MakeTurned<T>(int width, int height, int turn, params int[] inner)
			where T : class =>
			ArrayUtil.MakeArray<T>(IsAcross(turn) ? [width, height, .. inner] : [height, width, .. inner]);

		private static Cost[] TurnCosts(Cost[] costs, int turn)
		{
			Cost[] turned = new Cost[Dir.END];
			for (int dir = 0; dir < Dir.END; dir++)
				turned[TurnDir(dir, turn)] = costs[dir];
			return turned;
		}

		/// <summary>Turns the middles of the closed edges, which tell by their halves how the edge runs.</summary>
		private bool[][][] TurnBorders(int turn)
		{
			int height = Borders.Length - 1;
			int width = Borders[0].Length - 1;
			bool[][][] turned = MakeTurned<bool[][][]>(width + 1, height + 1, turn, 2);
			for (int y = 0; y <= height; y++)
			{
				for (int x = 0; x <= width; x++)
				{
					if (Borders[y][x][0] && y < height)
						Close(Turn(x, y + 0.5f, width, height, turn));
					if (Borders[y][x][1] && x < width)
						Close(Turn(x + 0.5f, y, width, height, turn));
				}
			}
			return turned;

			void Close(PointF middle) =>
				turned[(int)middle.Y][(int)middle.X][middle.X == (int)middle.X ? 0 : 1] = true;
		}

		private ChipNode[][] TurnNodes(ChipNode[][] groups, int turn) =>
			[.. groups.Select(nodes => nodes.Select(node => TurnNode(node, turn)).ToArray())];

		private ChipNode TurnNode(ChipNode node, int turn)
		{
			ChipNode turned = node.Clone();
			turned.Pos = TurnPosition(node.Pos, turn);
			turned.Dir = TurnDir(node.Dir, turn);
			return turned;
		}

		/// <summary>Turns a point of the screen by way of the ground. The anchor's back corner lies one step to its right.</summary>
		private Point TurnPosition(Point pos, int turn)
		{
			Point a = parent_.Setting.ViewMode.XStep;
			Point b = parent_.Setting.ViewMode.YStep;
			int height = Height.Length;
			int width = Height[0].Length;
			float scale = a.Cross(b);
			Point fromCorner = pos - new Point(a.X, 0, 0);
			PointF ground = Turn(
				fromCorner.Cross(b) / scale + width - 1, a.Cross(fromCorner) / scale + height - 1, width, height, turn);
			float xi = ground.X + 1 - (IsAcross(turn) ? height : width);
			float yi = ground.Y + 1 - (IsAcross(turn) ? width : height);
			return new Point(
				(int)MathF.Round(a.X + xi * a.X + yi * b.X), (int)MathF.Round(xi * a.Y + yi * b.Y), pos.H);
		}
	}
}
