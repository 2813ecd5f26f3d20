namespace Paint;

/// <summary>
/// A picture with a place on the map. It is painted looking left; looking right it is <see cref="Mirrored"/>.
/// </summary>
/// <param name="width">In pixels.</param>
/// <param name="height">In pixels.</param>
/// <param name="anchor">The point, between pixels, that comes on the spot where the thing stands.</param>
internal sealed class Sprite(int width, int height, (int X, int Y) anchor) : Picture(width, height)
{
	public (int X, int Y) Anchor { get; } = anchor;

	/// <summary>Where the ground is darker. The colour doesn't matter.</summary>
	public Picture Shadow { get; private init; } = new(width, height);

	/// <summary>How it looks in winter. Without that, snow lies along its upper edge.</summary>
	public Sprite? Snowed { get; set; }

	public override Sprite Mirrored()
	{
		Sprite sprite = new(Width, Height, (Width - Anchor.X, Anchor.Y)) { Shadow = Shadow.Mirrored() };
		sprite.PasteMirrored(this);
		return sprite;
	}
}
