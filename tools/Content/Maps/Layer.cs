namespace Content.Maps;

/// <summary>A model on a cell, by its number.</summary>
internal readonly record struct Layer(int Model, int Frame)
{
	public static Layer Take(Transfer file, Layer layer) => new(file.Short(layer.Model), file.Short(layer.Frame));
}
