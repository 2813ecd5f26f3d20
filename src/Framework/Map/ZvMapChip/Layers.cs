using System;
using System.Collections.Generic;
using java.io;
using zorva.framework.map.data;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.map;

/// <summary>
/// The models that lie on a cell, the top one first. A building that covers the cell lies on top of them. What lies under
/// the first that isn't a space doesn't count.
/// </summary>
public partial class ZvMapChip
{
	public Layer[] Layers { get; set; } = [];

	public int Length => Layers.Length;

	public Layer this[int index]
	{
		get => Layers[index];
		set => Layers[index] = value;
	}

	/// <summary>The topmost model's, -1 for none.</summary>
	public int ModelId => Building is { } b ? b.ModelId : Length > 0 ? Layers[0].ModelId : -1;

	/// <summary>The topmost model's, 0 for none.</summary>
	public int Frame => Building is { } b ? b.Frame : Length > 0 ? Layers[0].Frame : 0;

	/// <summary>The topmost model, or null.</summary>
	public ModelCore Core => Building is { } b ? b.Core : Length > 0 ? Layers[0].Core : null;

	/// <summary>Is it the anchor of its building?</summary>
	public bool IsSubstantialBuilding => Building is { } b && b.xi_ == Xi && b.yi_ == Yi;

	/// <summary>Its place among the cells of its building, counted from the top left one.</summary>
	private Location Place
	{
		get
		{
			Size size = Building.GetSize();
			return new Location(Xi - Building.xi_ + size.Width - 1, Yi - Building.yi_ + size.Height - 1, 0);
		}
	}

	public bool IsConstructing() => Building?.IsConstructing() ?? false;

	public void PushLayer(int modelId, int frame) => Layers = [new Layer(this, modelId, frame), .. Layers];

	public void PopLayer()
	{
		if (Length > 0)
			Layers = Layers[1..];
	}

	/// <summary>Replaces the top layer.</summary>
	public void SetModelId(int modelId, int frame)
	{
		if (Length > 0)
			Layers[0].SetModelId(modelId, frame);
		else
			PushLayer(modelId, frame);
	}

	public bool Check(ModelCore.Flags flag) => Core?.Check(flag) ?? false;

	/// <summary>Does the topmost model let what lies under it count?</summary>
	public bool CheckSpace() => Core.CheckSpace(Frame);

	/// <summary>The topmost model's; null without one.</summary>
	public ChipStructure.FrameSet GetFrameSet() => Core?.Structure?.GetFrameSet(Frame);

	/// <summary>The direction that the topmost model faces; -1 without one, or when it doesn't turn.</summary>
	public int GetRotation() => Core?.GetRotation(Frame) ?? -1;

	public int GetRotationBase() => Core?.GetRotationBase() ?? -1;

	/// <summary>The numbers and frames of the models that count, the top one first.</summary>
	public int[][] GetOverlapChips()
	{
		List<int[]> chips = [];
		if (Building is { } b)
		{
			chips.Add([b.ModelId, b.Frame]);
			if (!CheckSpace())
				return [.. chips];
		}
		foreach (Layer layer in Layers)
		{
			chips.Add([layer.ModelId, layer.Frame]);
			if (!layer.IsSpace)
				break;
		}
		return [.. chips];
	}

	private void WriteLayers(OutputStream stream)
	{
		if (Length > sbyte.MaxValue)
			throw new InvalidOperationException($"{this} has {Length} layers, more than a record can hold");
		StreamUtil.WriteByte(stream, (sbyte)Length);
		foreach (Layer layer in Layers)
		{
			StreamUtil.WriteShort(stream, (short)layer.ModelId);
			StreamUtil.WriteShort(stream, (short)layer.Frame);
		}
	}

	private void ReadLayers(InputStream stream)
	{
		Layer[] layers = new Layer[StreamUtil.ReadByte(stream)];
		for (int i = 0; i < layers.Length; i++)
		{
			int modelId = StreamUtil.ReadShort(stream);
			if (modelId != -1 && !Map.HasModel(modelId))
				modelId = Map.GetLostModel(modelId);
			layers[i] = new Layer(this, modelId, StreamUtil.ReadShort(stream));
		}
		Layers = layers;
	}
}
