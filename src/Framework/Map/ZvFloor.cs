using java.io;
using zorva.vessa.util;

namespace zorva.framework.map;

/// <summary>A floor of a map.</summary>
public abstract class ZvFloor
{
	protected ZvMap map_;
	protected int rank_;

	/// <summary>Makes it so many cells wide and high, all of them missing yet.</summary>
	public abstract void Init(ZvMap map, int rank, int width, int height);

	public abstract void Serialize(OutputStream stream);

	public virtual void OnSerialize(OutputStream stream)
	{
	}

	/// <summary>Fills a floor that has its size.</summary>
	public abstract void Deserialize(InputStream stream);

	public virtual void OnDeserialize(InputStream stream)
	{
	}
}

/// <inheritdoc/>
public class ZvFloor<MapChip> : ZvFloor
	where MapChip : ZvMapChip, new()
{
	/// <summary>Which floor it is. Maps have the one floor 0.</summary>
	public int Rank => rank_;

	/// <summary>The cells by row and column.</summary>
	public MapChip[][] Mapchips { get; private set; } = [];

	public override void Init(ZvMap map, int rank, int width, int height)
	{
		(map_, rank_) = (map, rank);
		Mapchips = new MapChip[height][];
		for (int yi = 0; yi < height; yi++)
			Mapchips[yi] = new MapChip[width];
	}

	public override void Serialize(OutputStream stream)
	{
		foreach (MapChip[] row in Mapchips)
		{
			foreach (MapChip chip in row)
			{
				StreamUtil.WriteBoolean(stream, chip != null);
				chip?.Serialize(stream);
			}
		}
		OnSerialize(stream);
	}

	public override void Deserialize(InputStream stream)
	{
		for (int yi = 0; yi < Mapchips.Length; yi++)
		{
			for (int xi = 0; xi < Mapchips[yi].Length; xi++)
			{
				if (!StreamUtil.ReadBoolean(stream))
					continue;
				MapChip chip = new();
				chip.Init(map_, rank_, xi, yi);
				chip.Deserialize(stream);
				Mapchips[yi][xi] = chip;
			}
		}
		OnDeserialize(stream);
	}
}
