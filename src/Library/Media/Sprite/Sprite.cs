namespace zorva.vessa.ui;

/// <summary>What a layer of a <see cref="Seb"/> shows in a frame: the record by names. It stays good as long as the record.</summary>
/// <param name="value_">Null when the layer shows nothing.</param>
public readonly record struct Sprite(int[] value_)
{
	public bool IsEmpty => value_ == null;
	public int FrameNo => value_[Seb.SP_FRAME_NO];

	/// <summary>Number of the picture, or one of <see cref="Seb"/>'s <c>TEXID_*</c>.</summary>
	public int TexId => value_[Seb.SP_TEX_ID];
	public int U => value_[Seb.SP_U];
	public int V => value_[Seb.SP_V];
	public int W => value_[Seb.SP_W];
	public int H => value_[Seb.SP_H];
	public int X => value_[Seb.SP_TRANS_X];
	public int Y => value_[Seb.SP_TRANS_Y];
	public int TransX => X;
	public int TransY => Y;
	public int ReverseU => value_[Seb.SP_REVERS_U];
	public int ReverseV => value_[Seb.SP_REVERS_V];
	public int Blend => value_[Seb.SP_BLEND];
	public int Color => value_[Seb.SP_COLOR];

	public int this[int index]
	{
		get => value_[index];
		set => value_[index] = value;
	}

	public static implicit operator Sprite(int[] sp) => new(sp);

	public static implicit operator int[](Sprite sprite) => sprite.value_;

	public static bool operator true(Sprite sprite) => !sprite.IsEmpty;

	public static bool operator false(Sprite sprite) => sprite.IsEmpty;
}
