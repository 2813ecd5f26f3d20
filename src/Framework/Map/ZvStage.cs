using java.io;
using zorva.vessa.util;

namespace zorva.framework.map;

/// <summary>A preset of a map file: cells with the layers that they get.</summary>
public class ZvStage
{
	protected Chip[] chipList_ = [];

	public void Load(InputStream stream)
	{
		Chip[] chips = new Chip[StreamUtil.ReadInt(stream)];
		for (int i = 0; i < chips.Length; i++)
			chips[i] = new Chip(StreamUtil.ReadShort(stream), StreamUtil.ReadShort(stream), ReadLayers(stream));
		chipList_ = chips;
	}

	private static int[] ReadLayers(InputStream stream)
	{
		int[] layers = new int[2 * StreamUtil.ReadByte(stream)];
		for (int i = 0; i < layers.Length; i++)
			layers[i] = StreamUtil.ReadShort(stream);
		return layers;
	}

	/// <param name="Layers">The numbers and frames of the models in turn, the top one first.</param>
	public sealed record Chip(int Xi, int Yi, int[] Layers);
}
