namespace zorva.vessa.ui;

/// <summary>Size and style of letters. The letters themselves are the machine's.</summary>
public partial class Font
{
	public const int SIZE_SMALL = 0;
	public const int SIZE_MEDIUM = 1;
	public const int SIZE_LARGE = 2;

	public const int STYLE_PLAIN = 0;
	public const int STYLE_BOLD = 1;
	public const int STYLE_ITALIC = 2;

	public const int FACE_SYSTEM = 0;
	public const int FACE_MONOSPACE = 1;
	public const int FACE_PROPORTIONAL = 2;

	/// <summary>What the sizes up to <see cref="SIZE_LARGE"/> stand for.</summary>
	private static readonly int[] HEIGHT = [12, 24, 30];

	private static int requestFontScale_ = 100;
	private static float requestFontOffset_;

	public Font() => Init();

	public Font(Font font) => Copy(font);

	/// <summary>All that a copy takes over.</summary>
	/// <param name="UsePreset">May the size stand for one of <see cref="HEIGHT"/>?</param>
	/// <param name="Scale">Percent.</param>
	internal readonly record struct Looks(int Size, bool UsePreset, int Style, int Face, int Scale);

	internal Looks Look { get; set; } = new() { Scale = requestFontScale_ };

	/// <summary>Enlarges the letters of fonts that are made or drawn with from now on, for scripts that need it.</summary>
	/// <param name="scale">Percent.</param>
	public static void SetScale(int scale) => requestFontScale_ = scale;

	/// <inheritdoc cref="GetOffset"/>
	public static void SetOffset(float offset) => requestFontOffset_ = offset;

	/// <summary>How far down a script wants its letters, in parts of 12 of their height.</summary>
	public float GetOffset() => requestFontOffset_ * GetHeight() / 12;

	public void Init()
	{
		SetFace(FACE_PROPORTIONAL);
		SetSize(SIZE_SMALL, true);
		SetStyle(STYLE_PLAIN);
	}

	public void Copy(Font font) => Look = font.Look;

	/// <param name="size">Pixels, or one of <c>SIZE_*</c> where presets are allowed.</param>
	public void SetSize(int size, bool usePreset) => Look = Look with { Size = size, UsePreset = usePreset };

	/// <param name="style"><see cref="STYLE_BOLD"/>, <see cref="STYLE_ITALIC"/>, or both added.</param>
	public void SetStyle(int style) => Look = Look with { Style = style };

	/// <summary>Remembered for those who ask; there is one face.</summary>
	public void SetFace(int face) => Look = Look with { Face = face };

	public int GetSize() => Look.Size;

	public int GetStyle() => Look.Style;

	public int GetFace() => Look.Face;

	/// <summary>In pixels.</summary>
	public int GetHeight() =>
		(Look.UsePreset && Look.Size is >= SIZE_SMALL and <= SIZE_LARGE ? HEIGHT[Look.Size] : Look.Size) * Look.Scale / 100;

	/// <summary>About the width of a Latin letter.</summary>
	public float GetWidth() => GetHeight() * 0.5f;

	public bool Equals(Font font) => (GetFace(), GetSize(), GetStyle()) == (font.GetFace(), font.GetSize(), font.GetStyle());

	/// <summary>Draws a text with its left top corner at a point.</summary>
	public void Draw(Graphics g, string text, float x, float y)
	{
		g.PushFont(this);
		g.DrawString(text, x, y);
		g.PopFont();
	}

	/// <summary>Nothing happens: a font has nothing to free.</summary>
	public void Dispose()
	{
	}

	/// <summary>Takes over the scale that <see cref="SetScale"/> asked for.</summary>
	internal void UpdateFontScale() => Look = Look with { Scale = requestFontScale_ };

	/// <summary>How far letters that a script makes smaller move down, so that they stay in the middle of their line.</summary>
	internal int GetScaleOffset() => (GetHeight() * 100 / Look.Scale - GetHeight()) / 2;
}
