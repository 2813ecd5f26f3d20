namespace Content.Maps;

/// <summary>A model on a cell, by its number.</summary>
internal readonly record struct Layer(int Model, int Frame)
{
	/// <summary>The model's own, or one of those that it draws by lot.</summary>
	public const int ANY_FRAME = -1;

	public static Layer Take(Transfer file, Layer layer) => new(file.Short(layer.Model), file.Short(layer.Frame));
}
