using System;
using System.Collections.Generic;
using System.Linq;
using Host;
using R.Library;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Proof;

/// <summary>Every frame of every sprite of the packs, in the size that its art has on the screen.</summary>
internal static class Gallery
{
	/// <summary>Its ground has hundreds of frames; the first of each sprite will do.</summary>
	private const string CHIP = "chip";

	private const int GAP = 4;
	private const int NUMBER = 9;
	private const int GRASS = unchecked((int)0xFF83BD54);

	/// <summary>The side of the square that the game always shows.</summary>
	private const int VIEW = 240;

	/// <summary>Draws page after page.</summary>
	/// <returns>Their names.</returns>
	public static IEnumerable<string> Draw(IMachine machine)
	{
		(string, ResourceManager)[] packs =
		[
			("zorvalib", Zorvalib.resource), ("component", R.Framework.Component.resource), ("system", R.Framework.System.resource),
			.. Packs.Names.Select(name => (name, Scenes.Packs[name])),
			(CHIP, Scenes.Packs.GetChips(1)),
		];
		foreach ((string name, ResourceManager pack) in packs)
		{
			(Seb Sprite, int Number, int Frame)[] frames =
			[
				.. from entry in pack.seb.Index()
					where entry.Item != null
					from frame in Enumerable.Range(0, entry.Item.Length)
					where frame == 0 || name != CHIP && !IsSame(entry.Item, frame)
					select (entry.Item, entry.Index, frame),
			];
			for (int page = 0, drawn = 0; drawn < frames.Length; page++)
			{
				drawn += DrawPage(machine, frames.AsSpan(drawn));
				yield return $"{name}-{page}";
			}
		}
	}

	/// <returns>How many frames found room.</returns>
	private static int DrawPage(IMachine machine, ReadOnlySpan<(Seb Sprite, int Number, int Frame)> frames)
	{
		float unit = Math.Min(machine.Window.Width, machine.Window.Height) / (float)VIEW;
		machine.Drawing.Clear(Buffers.All, GRASS);
		Graphics g = new();
		g.Scale(100 * unit);
		g.PushFont(NUMBER - 1);
		(float x, float y, float rowHeight) = (GAP, GAP, 0);
		int drawn = 0;
		foreach ((Seb sprite, int number, int frame) in frames)
		{
			Rect rect = sprite.GetBRect(frame);
			float scale = GetScale(sprite, frame);
			float width = Math.Max(rect.Width * scale, NUMBER);
			float height = rect.Height * scale + NUMBER;
			if (x + width > machine.Window.Width / unit && x > GAP)
				(x, y, rowHeight) = (GAP, y + rowHeight + GAP, 0);
			if (y + height > machine.Window.Height / unit && y > GAP)
				break;
			g.SetColor(Graphics.BLACK);
			g.DrawString(frame == 0 ? $"{number}" : "", x, y);
			g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
			sprite.Draw(g, x - rect.X * scale, y + NUMBER - rect.Y * scale, frame, -1);
			g.PopMatrix();
			x += width + GAP;
			rowHeight = Math.Max(rowHeight, height);
			drawn++;
		}
		g.EndGLRender(true);
		return drawn;
	}

	/// <summary>Does a frame show what the one before it shows?</summary>
	private static bool IsSame(Seb sprite, int frame)
	{
		for (int layer = 0; layer < sprite.GetLayersNum(); layer++)
		{
			// The same record is used again for the next frame. What differs always is the frame's number.
			int[] before = [.. (sprite.GetSprite(frame - 1, layer) ?? []).Skip(1)];
			if (!before.SequenceEqual((sprite.GetSprite(frame, layer) ?? []).Skip(1)))
				return false;
		}
		return true;
	}

	/// <summary>At which a pixel of the art isn't larger than one of the game.</summary>
	private static float GetScale(Seb sprite, int frame)
	{
		foreach (Sprite layer in sprite[frame])
			if (!layer.IsEmpty && layer.TexId >= 0 && sprite.Resource.img[layer.TexId] is { standardWidth_: > 0 } image)
				return Math.Min(1, (float)image.GetWidth() / image.standardWidth_);
		return 1;
	}
}
