using java.io;

namespace zorva.vessa.ui;

/// <summary>
/// A sprite: an animation of layers, each of which places a part of a picture, a shape or an unseen marker in every frame.
/// Frame numbers of <see cref="FLIP"/> and above mean the same frame turned round from left to right. Main thread only, once
/// it is loaded.
/// </summary>
public partial class Seb
{
	// What a record of a layer holds.
	public const int SP_FRAME_NO = 0;
	public const int SP_TEX_ID = 1;
	public const int SP_U = 2;
	public const int SP_V = 3;
	public const int SP_W = 4;
	public const int SP_H = 5;
	public const int SP_TRANS_X = 6;
	public const int SP_TRANS_Y = 7;
	public const int SP_REVERS_U = 8;
	public const int SP_REVERS_V = 9;
	public const int SP_BLEND = 10;
	public const int SP_COLOR = 11;
	public const int SP_END = 12;

	// What a layer shows instead of a picture: nothing, a filled rectangle, an outline, a line.
	public const int TEXID_NONE = -1;
	public const int TEXID_FRECT = -2;
	public const int TEXID_RECT = -3;
	public const int TEXID_LINE = -4;

	// Unseen: they tell how deep the layers after them lie.
	public const int TEXID_HIDELINE = -8;
	public const int TEXID_HIDERECT = -9;

	// How a layer mixes with what stands there, by the alpha of its colour.
	public const int BLEND_NONE = 0;
	public const int BLEND_TRANSLUCENT = 1;
	public const int BLEND_ADD = 2;
	public const int BLEND_SUB = 3;

	private const int FLIP = 10000;

	private string name_ = "";
	private bool flipHorizontal_;
	private bool flipVertical_;

	/// <summary>Was it said already that a picture is missing?</summary>
	private bool isBroken_;

	public Seb(byte[] data) => _load(data);

	public Seb(InputStream stream) => _load(stream);

	/// <summary>Another sprite of the same file, with a frame and a direction of its own.</summary>
	public Seb(Seb seb) => (Data, name_, Resource) = (seb.Data, seb.name_, seb.Resource);

	/// <summary>What its file holds.</summary>
	public SebData Data { get; private set; } = SebData.Empty;

	/// <summary>The package whose pictures it shows, or null.</summary>
	public ResourceManager Resource { get; set; }

	/// <summary>The package's pictures, or null without one.</summary>
	public Image[] img => Resource?.img;

	/// <summary>Number of frames.</summary>
	public int Length => Data.MaxFrame;

	public static bool IsFlipFrame(int frame) => frame >= FLIP;

	public static int GetRemoveFlipFrame(int frame) => frame % FLIP;

	public static int GetFlipFrame(int frame, bool flip) => frame % FLIP + (flip ? FLIP : 0);

	public void _load(byte[] data)
	{
		using ByteArrayInputStream stream = new(data);
		_load(stream);
	}

	/// <summary>Reads a sprite file. The stream stays open.</summary>
	public void _load(InputStream stream)
	{
		Dispose();
		Data = SebFormat.Read(stream);
	}

	/// <summary>From here on it has no frames and shows nothing.</summary>
	public void Dispose()
	{
		Data = SebData.Empty;
		currentFrame_ = 0;
		depthInfoList_ = null;
		works_ = localWorks_ = null;
		cache_ = null;
	}

	public int GetMaxFrame() => Length;

	public int GetLayersNum() => Data.Layers.Length;

	public string GetName() => name_;

	public void SetName(string name) => name_ = name;

	public ResourceManager GetManager() => Resource;

	/// <summary>Turns all frames round, from left to right and upside down.</summary>
	public void Reverse(bool u, bool v)
	{
		(flipHorizontal_, flipVertical_) = (u, v);
		ClearCache();
	}

	public bool IsFlipHorizontal() => flipHorizontal_;

	public bool IsFlipVertical() => flipVertical_;

	/// <summary>The package's picture of a number, or null without a package.</summary>
	public Image GetImage(int texId) => Resource?.GetImage(texId);

	public override string ToString() => $"[{name_}] {base.ToString()}";
}
