using System;
using System.Linq;
using Host;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Proof;

/// <summary>Every frame of every sprite of a pack, in the size that its art has on the screen.</summary>
internal static class Gallery
{
	private const int GAP = 4;

	public static void Draw(IMachine machine, string file, ResourceManager pack)
	{
		int number = 0;
		int frame = 0;
		for (int page = 0; number < pack.seb.Length; page++)
			Paper.Draw(machine, $"{file}-{page}.png", g => DrawPage(g, machine.Window, pack, ref number, ref frame));
	}

	private static void DrawPage(Graphics g, IWindow window, ResourceManager pack, ref int number, ref int frame)
	{
		float unit = Math.Min(window.Width, window.Height) / 240f;
		(float x, float y, float rowHeight) = (GAP, GAP, 0);
		g.PushFont(8);
		for (; number < pack.seb.Length; number++, frame = 0)
		{
			Seb seb = pack.seb[number];
			for (; seb != null && frame < seb.Length; frame++)
			{
				if (frame > 0 && IsSame(seb, frame))
					continue;
				Rect rect = seb.GetBRect(frame);
				float scale = GetScale(seb, frame);
				float width = Math.Max(rect.Width * scale, 8);
				float height = rect.Height * scale + 9;
				if (x + width > window.Width / unit && x > GAP)
					(x, y, rowHeight) = (GAP, y + rowHeight + GAP, 0);
				if (y + height > window.Height / unit && y > GAP)
					return;
				g.SetColor(Graphics.BLACK);
				g.DrawString(frame == 0 ? $"{number}" : "", x, y);
				g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
				seb.Draw(g, x - rect.X * scale, y + 9 - rect.Y * scale, frame, -1);
				g.PopMatrix();
				x += width + GAP;
				rowHeight = Math.Max(rowHeight, height);
			}
		}
	}

	/// <summary>Does a frame show what the one before it shows?</summary>
	private static bool IsSame(Seb seb, int frame)
	{
		for (int layer = 0; layer < seb.GetLayersNum(); layer++)
		{
			// The same record is used again for the next frame. What differs always is the frame's number.
			int[] before = [.. (seb.GetSprite(frame - 1, layer) ?? []).Skip(1)];
			if (!before.SequenceEqual((seb.GetSprite(frame, layer) ?? []).Skip(1)))
				return false;
		}
		return true;
	}

	/// <summary>At which a pixel of the art isn't larger than one of the game.</summary>
	private static float GetScale(Seb seb, int frame)
	{
		foreach (Sprite sprite in seb[frame])
			if (!sprite.IsEmpty && sprite.TexId >= 0 && seb.Resource.img[sprite.TexId] is { standardWidth_: > 0 } image)
				return Math.Min(1, (float)image.GetWidth() / image.standardWidth_);
		return 1;
	}
}
