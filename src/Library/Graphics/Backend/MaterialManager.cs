namespace zorva.vessa.graphics;

/// <summary>Keeps one material for each image and way of drawing it.</summary>
public sealed class MaterialManager
{
	private static readonly MaterialManager instance_ = new();

	public static MaterialManager GetInstance() => instance_;
}
