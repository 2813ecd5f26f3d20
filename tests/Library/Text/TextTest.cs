using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Host.Headless;
using java.io;
using zorva.common.cfg;
using zorva.vessa.ui;

namespace Library.Tests.Text;

/// <summary>
/// Looks at the letters that are drawn. Here, they fill their squares, or half of them if they are Latin, and a pixel of the
/// screen is one of the game's.
/// </summary>
public abstract class TextTest : ApplicationTest
{
	private protected const int INK = unchecked((int)0xFF2A2138);
	private protected const int CENTER = Graphics.ANCHOR_CENTER | Graphics.ANCHOR_TOP;
	private protected const int RIGHT = Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_TOP;

	private protected TextTest()
	{
		app_.SetScaleRatio(100);
		DrawPlainly();
	}

	/// <summary>A letter, or "" for an outline or a picture, by its left top corner.</summary>
	private protected readonly record struct Drawn(string Text, int X, int Y, int Width, int Height, int Color);

	public override void Dispose()
	{
		DrawPlainly();
		foreach (Image image in Image.All)
			image.Dispose();
		base.Dispose();
	}

	private protected static void SpeakJapanese() => Speak(0);

	private protected static void SpeakEnglish() => Speak(1);

	/// <summary>What one paint on the screen draws, in its order.</summary>
	private protected Drawn[] Draw(Action<Graphics> paint)
	{
		machine_.Drawing.Forget();
		Graphics g = new();
		g.SetColor(INK);
		paint(g);
		g.EndGLRender(true);
		return [.. machine_.Drawing.Draws.SelectMany(Read)];
	}

	/// <summary>The lines of a text, each with the place of its first letter.</summary>
	private protected static string ToLines(IEnumerable<Drawn> letters) => string.Join(
		' ',
		letters.GroupBy(letter => letter.Y).Select(line => $"{line.First().X},{line.Key}:{string.Concat(line.Select(letter => letter.Text))}"));

	/// <summary>A sprite whose frames are pictures of these sizes.</summary>
	private protected static Seb MakeSeb(params (int Width, int Height)[] frames)
	{
		int[][] keys = [.. frames.Select((size, frame) => new[] { frame, 0, 0, 0, size.Width, size.Height, 0, 0, 0, 0, 0, -1 })];
		ByteArrayOutputStream file = new();
		SebFormat.Write(file, new SebData(frames.Length, [keys], null));
		return new Seb(file.ToByteArray())
		{
			Resource = new ResourceManager { img = [Image.CreateImage(64, 64, Image.Format.ARGB32, Image.Filter.Point)] },
		};
	}

	/// <summary>Undoes what this test, or any game before it, has set for all texts.</summary>
	private static void DrawPlainly()
	{
		Font.SetScale(100);
		Font.SetOffset(0);
		Font.ClearLocalizeSettings();
		Graphics.SetOutlineWidth(1);
		Graphics.SetOutlineQuality(0);
		Graphics.SetLineSpace(0);
		Graphics.SetAutoTextLayout(false);
		TextLayout.ClearPictographs();
		SpeakJapanese();
	}

	private static void Speak(int language)
	{
		Config.LANGUAGE = language;
		Language.InitStaticFields();
		TextLayout.ClearCache();
	}

	private IEnumerable<Drawn> Read(RecordedDraw draw)
	{
		for (int i = 0; i < draw.Corners.Count; i += 6)
		{
			RecordedDraw quad = draw with { Corners = [.. draw.Corners.Skip(i).Take(6)] };
			Vector3 start = quad.Place(0);
			Vector3 end = quad.Place(2);
			yield return new Drawn(
				machine_.Glyphs.Read([quad]).FirstOrDefault().Text ?? "", Round(start.X), Round(start.Y), Round(end.X - start.X),
				Round(end.Y - start.Y), quad.Corners[0].Colour);
		}

		static int Round(float value) => (int)MathF.Round(value);
	}
}
