using static Paint.Colour;

namespace Paint;

/// <summary>
/// How somebody looks, 15 wide and 22 high without a hat. Seen from the front people look to the lower left, from
/// behind to the upper left.
/// </summary>
internal sealed partial record Person
{
	public HairStyle Style { get; init; }
	public Tones Hair { get; init; } = HairColour.Brown;
	public Skin Skin { get; init; } = Skin.Light;
	public Tones Top { get; init; } = Cloth.Red;
	public Tones Bottom { get; init; } = Cloth.Navy;
	public Headgear Headgear { get; init; }
	public Tones HatCloth { get; init; } = Cloth.Khaki;

	/// <summary>The cloth of a bag.</summary>
	public Tones? Bag { get; init; }

	/// <summary>
	/// Children have a shorter body and a smaller head. They stand and walk, and have no other pose.
	/// </summary>
	public bool IsChild { get; init; }

	/// <summary>Then they hold their head ahead. Only a <see cref="Figure"/> shows it.</summary>
	public bool IsOld { get; init; }

	public Sprite Paint(Pose pose = Pose.Stand, bool fromBehind = false)
	{
		Sprite person = new(LAYER_WIDTH, LAYER_HEIGHT, (8, 26));
		person.Shadow.Ellipse(8, 26, 6, 2.5, Ink);
		person.Paste(PaintBody(pose), 0, 0);
		int y = IsChild ? 4 : 0;
		if (Bag is not null)
			person.Paste(PaintBag(Bag, fromBehind), 0, y);
		person.Paste(PaintPortrait(fromBehind), 0, y);
		return person;
	}
}
