/*
 * Paints a card of text sizes, blends, clipping, stencil and an off-screen scene, and tries sound,
 * dialogs and full screen by keys. Update counts frames and handles the keys, and Repaint derives
 * all movement from that count, so the picture stands still while Update isn't called. Every
 * rectangle and letter goes through Fill, which reuses one vertex array and one mesh. Start loads
 * the clip that the S key plays.
 */
using System;
using System.Numerics;
using Host;

namespace Desktop;

/// <summary>Shows all that the machine can do, drawn by nothing but the machine.</summary>
internal sealed class TestCard(IMachine machine) : IProgram
{
	/// <summary>
	/// Alpha is the top byte. With alpha FF the number exceeds int.MaxValue, so the constant needs
	/// an unchecked cast; WHITE is the same form with all bits set, -1.
	/// </summary>
	private const int INK = unchecked((int)0xFF2A2138);
	private const int CREAM = unchecked((int)0xFFFFF2CF);
	private const int PAPER = unchecked((int)0xFFEED6A2);
	private const int GRASS = unchecked((int)0xFF83BD54);
	private const int WATER = unchecked((int)0xFF3D86BB);
	private const int RED = unchecked((int)0xFFC8424B);
	private const int YELLOW = unchecked((int)0xFFFFD25A);
	private const int WHITE = -1;
	private const int MARGIN = 16;
	private const int BALL = 48;
	private const int SCENE = 64;

	private static readonly int[] SIZES = [8, 10, 12, 14, 16, 18, 20, 22, 24, 28, 30, 32, 36];

	private static readonly (string Name, Blend Blend)[] BLENDS =
	[
		("Replace", Blend.Replace),
		("Normal", Blend.Normal),
		("Glow", Blend.Glow),
		("Subtract", new Blend(
			BlendFactor.SourceAlpha, BlendFactor.One, BlendFactor.SourceAlpha, BlendFactor.One, BlendEquation.ReverseSubtract)),
		("Shade", new Blend(
			BlendFactor.Zero, BlendFactor.OneMinusSourceAlpha, BlendFactor.One, BlendFactor.OneMinusSourceAlpha)),
	];

	private readonly Vertex[] vertices_ = new Vertex[4];
	private readonly IMesh mesh_ = machine.Drawing.CreateMesh();
	private readonly ITexture ball_ = machine.Drawing.CreateTexture(MakeBall());
	private readonly ITarget scene_ = machine.Drawing.CreateTarget(SCENE, SCENE);
	private readonly IVoice voice_ = machine.Sound.CreateVoice();
	private int frame_;
	/// <summary>
	/// The result of the last dialog, which Repaint appends to the line of keys.
	/// </summary>
	private string answer_ = "";

	public void Start()
	{
		using var file = typeof(TestCard).Assembly.GetManifestResourceStream("tone.ogg")!;
		var bytes = new byte[file.Length];
		file.ReadExactly(bytes);
		voice_.Clip = machine.Sound.Load(bytes);
	}

	public void Update()
	{
		frame_++;
		var input = machine.Input;
		if (input.IsPressed(Key.S))
			voice_.Play();
		if (input.IsPressed(Key.M))
			answer_ = "Button " + machine.Dialogs.Ask("テント", "新しいテントを買いますか？\nBuy a new tent?", ["はい", "いいえ"], 1);
		if (input.IsPressed(Key.T))
			answer_ = machine.Dialogs.EnterText("キャンプ場の名前", "森のキャンプ", "OK", "Cancel", 20) ?? "Cancelled";
		if (input.IsPressed(Key.F))
			machine.Window.Fullscreen = !machine.Window.Fullscreen;
	}

	public void Repaint()
	{
		// Comes first because the scene's texture is drawn further down, and because it leaves
		// Target null for the Clear that follows.
		PaintScene();
		machine.Drawing.Clear(Buffers.All, CREAM);
		var y = MARGIN;
		foreach (var size in SIZES)
		{
			Write($"{size} 森のキャンプ場へようこそ！ ﾃﾝﾄ３張 Camp fire $1,800", MARGIN, y, size);
			y += machine.Glyphs.LineHeight(size);
		}
		Write("S sound   M message   T text   F full screen   " + answer_, MARGIN, machine.Window.Height - 40, 24);

		// Five blends of 48 + 16 pixels take 320, and one more margin starts the column 336 pixels
		// from the right edge.
		var right = machine.Window.Width - (BLENDS.Length * (BALL + MARGIN)) - MARGIN;
		PaintBlends(right, MARGIN);
		PaintClips(right, 200);
		Fill(scene_.Texture, right, 360, SCENE * 2, SCENE * 2, WHITE, new DrawState());
		Fill(scene_.Texture, right + (SCENE * 2) + MARGIN, 360, SCENE, SCENE, WHITE, new DrawState());
		var pointer = machine.Input.Pointer;
		Fill(null, pointer.X - 2, pointer.Y - 2, 4, 4, machine.Input.AnyHeld ? RED : INK, new DrawState());
	}

	/// <summary>A house under the sun, upright wherever the target is drawn.</summary>
	private void PaintScene()
	{
		machine.Drawing.Target = scene_;
		machine.Drawing.Clear(Buffers.All, WATER);
		// The sun moves from x 4 to 43 and jumps back. With its 16 pixels it ends at 59, inside
		// the scene's 64.
		Fill(ball_, 4 + (frame_ % 40), 4, 16, 16, YELLOW, new DrawState());
		Fill(null, 0, 48, SCENE, 16, GRASS, new DrawState());
		Fill(null, 24, 32, 24, 20, RED, new DrawState());
		Fill(null, 32, 40, 8, 12, INK, new DrawState());
		machine.Drawing.Target = null;
	}

	private void PaintBlends(int x, int y)
	{
		foreach (var (name, blend) in BLENDS)
		{
			// Six stripes of 20 give a backdrop 120 pixels high, with light and dark to compare
			// each blend on.
			for (var row = 0; row < 6; row++)
				Fill(null, x, y + (row * 20), BALL, 20, row % 2 == 0 ? GRASS : PAPER, new DrawState());
			// Swing(72) goes from 72 down to 0 and up again in 144 frames. At 72 the ball of 48
			// just reaches the backdrop's lower end, 120.
			Fill(ball_, x, y + Swing(72), BALL, BALL, RED, new DrawState { Blend = blend });
			Write(name, x, y + 124, 16);
			x += BALL + MARGIN;
		}
	}

	private void PaintClips(int x, int y)
	{
		Fill(null, x, y, 140, 120, PAPER, new DrawState());
		// The text slides up to 60 pixels to the left while the clip stays, so letters are cut at
		// the left edge.
		Write("切り抜き Clip", x - Swing(60), y + 40, 36, new DrawState { Clip = new PixelRect(x, y, 140, 120) });

		x += 140 + MARGIN;
		// Colour is off, so the ball leaves only a mark in the stencil, and only where its alpha
		// is at least 0.5. That is 18 of its 24 pixels of radius, or about 45 when drawn 120 wide.
		var figure = new DrawState
		{
			ColourWrite = false, Stencil = StencilUse.Write, StencilValue = 1, AlphaTest = AlphaTest.AtLeast, AlphaLimit = 0.5f,
		};
		Fill(ball_, x, y, 120, 120, WHITE, figure);
		// Follows the figure, whose mark bounds the stripes. They shift by 0 to 19 pixels at a
		// spacing of 20, and stripe -1 fills the gap that this opens at the top.
		for (var stripe = -1; stripe < 8; stripe++)
			Fill(
				null, x, y + (stripe * 20) + (frame_ % 40 / 2), 120, 10, stripe % 2 == 0 ? WATER : RED,
				new DrawState { Stencil = StencilUse.Inside });
	}

	/// <summary>Goes to and fro between 0 and <paramref name="width"/>.</summary>
	private int Swing(int width) => Math.Abs((frame_ % (width * 2)) - width);

	private void Write(string text, float x, float y, int size, DrawState? state = null)
	{
		// Goes by runes, so that a character made of two chars asks for one glyph.
		foreach (var letter in text.EnumerateRunes())
		{
			var glyph = machine.Glyphs.Get(letter.Value, size);
			// A glyph without a page draws nothing but still moves x on.
			if (glyph.Page is { } page)
				Fill(page, x + glyph.X, y + glyph.Y, glyph.Area.Width, glyph.Area.Height, INK, state ?? new DrawState(), glyph.Area);
			x += glyph.Advance;
		}
	}

	/// <summary>
	/// Draws a rectangle, with x and y at its top left. Without a part it shows the whole texture;
	/// without a texture, a size of 1 by 1 keeps the division below from being by zero.
	/// </summary>
	private void Fill(
		ITexture? texture, float x, float y, float width, float height, int colour, in DrawState state, PixelRect? part = null)
	{
		var area = part ?? new PixelRect(0, 0, texture?.Width ?? 1, texture?.Height ?? 1);
		var whole = new Vector2(texture?.Width ?? 1, texture?.Height ?? 1);
		for (var i = 0; i < vertices_.Length; i++)
		{
			// For i from 0 to 3 this gives (0,0), (1,0), (1,1) and (0,1), once round the
			// rectangle, so that the triangles 0 1 2 and 0 2 3 share a diagonal.
			var corner = new Vector2(i is 1 or 2 ? 1 : 0, i / 2);
			// Texture coordinates are shares of the whole: a part at X 32, 16 wide, in a texture
			// 64 wide runs from 0.5 to 0.75.
			vertices_[i] = new Vertex(
				new Vector3(x + (corner.X * width), y + (corner.Y * height), 0),
				(new Vector2(area.X, area.Y) + (corner * new Vector2(area.Width, area.Height))) / whole, colour);
		}
		mesh_.Set(vertices_, [0, 1, 2, 0, 2, 3]);
		// Asked for at each call, as PaintScene switches between targets. Height as the bottom and
		// 0 as the top make y run downwards.
		var target = machine.Drawing.Viewport;
		machine.Drawing.Draw(
			mesh_, 0, -1, texture, Matrix4x4.CreateOrthographicOffCenter(0, target.Width, target.Height, 0, -1, 1), state);
	}

	/// <summary>White, and softer towards its edge.</summary>
	private static Picture MakeBall()
	{
		var picture = new Picture(BALL, BALL);
		for (var i = 0; i < picture.Pixels.Length; i++)
		{
			// Measures from the middle of the ball to the middle of the pixel: column 0 lies at
			// -23.5 and column 47 at 23.5.
			var place = new Vector2(i % BALL, i / BALL) + new Vector2(0.5f - (BALL / 2));
			// Solid up to 12 pixels from the middle, then fading to nothing at 24; at 18 it is (24
			// - 18) / 12 = 0.5.
			var alpha = Math.Clamp((BALL / 2f - place.Length()) / 12, 0, 1);
			picture.Pixels[i] = ((int)(alpha * 255) << 24) | 0xFFFFFF;
		}
		return picture;
	}

	public void FocusChanged(bool focused) => machine.Window.Title = focused ? "Happy Campground" : "Happy Campground (paused)";
	public void CloseRequested() => machine.Quit();

	public void Waiting()
	{
	}

	public void Ended() => voice_.Dispose();
}
