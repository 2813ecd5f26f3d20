using zorva.vessa.type;

namespace zorva.framework.map;

/// <summary>The edges of a cell that are closed, as by fences. It keeps its upper two; the others are its neighbours'.</summary>
public partial class ZvMapChip
{
	/// <summary>Towards the column before.</summary>
	protected internal bool borderLeft_;

	/// <summary>Towards the row before.</summary>
	protected internal bool borderRight_;

	/// <summary>Is an edge closed? Those at the map's far ends never are.</summary>
	public bool GetBorder(int dir) => dir switch
	{
		Dir.UP => borderRight_,
		Dir.LEFT => borderLeft_,
		Dir.DOWN => GetNeighbor(dir)?.borderRight_ ?? false,
		Dir.RIGHT => GetNeighbor(dir)?.borderLeft_ ?? false,
		_ => false,
	};

	public void SetBorder(int dir, bool border)
	{
		ZvMapChip owner = dir is Dir.DOWN or Dir.RIGHT ? GetNeighbor(dir) : this;
		if (owner == null)
			return;
		if (dir is Dir.UP or Dir.DOWN)
			owner.borderRight_ = border;
		else if (dir is Dir.LEFT or Dir.RIGHT)
			owner.borderLeft_ = border;
	}

	/// <summary>Closes the edges that its models or its neighbours' close, and opens the others.</summary>
	internal void ResetBorder()
	{
		for (int dir = 0; dir < Dir.END; dir++)
			SetBorder(dir, Closes(dir) || GetNeighbor(dir) is { } neighbor && neighbor.Closes((dir + 2) % Dir.END));
	}

	/// <summary>Do the models that lie on the cell close one of its edges?</summary>
	private bool Closes(int dir)
	{
		// The edge lies at the top left corner of the cell, or at that of the next one.
		int x = dir == Dir.RIGHT ? 1 : 0;
		int y = dir == Dir.DOWN ? 1 : 0;
		int edge = dir is Dir.UP or Dir.DOWN ? 1 : 0;
		if (Building != null)
		{
			Location place = Place;
			if (GetFrameSet().Borders[place.Yi + y][place.Xi + x][edge])
				return true;
		}
		foreach (Layer layer in Layers)
		{
			if (layer.Core?.GetSize(layer.Frame) is { Width: 1, Height: 1 } && layer.GetFrameSet().Borders[y][x][edge])
				return true;
			if (!layer.IsSpace)
				return false;
		}
		return false;
	}
}
