using System;
using Host;
using zorva.common.cfg;
using zorva.vessa.native;

namespace zorva.vessa.ui;

// A packed image is put together from pieces of others while it is drawn.
public partial class Graphics
{
	private static bool imageClipWarning_;

	/// <summary>Draws all blocks of an image. One that isn't cut into blocks can't be drawn as a whole.</summary>
	private void DrawBlocks(Image image, float x, float y)
	{
		PackedBlocks packed = image.Optimize;
		int width = packed.BlockWidth;
		int height = packed.BlockHeight;
		for (int row = 0; row < packed.HeightNum; row++)
		{
			for (int column = 0; column < packed.WidthNum; column++)
			{
				_drawImage(
					image, x + column * width, y + row * height, width, height, column * width, row * height, width, height);
			}
		}
	}

	/// <summary>Draws the part of an image that lies in one block, or that has an entry of its own.</summary>
	private void DrawPacked(
		Image image, float dx, float dy, float width, float height, int sx, int sy, float swidth, float sheight)
	{
		PackedBlocks packed = image.Optimize;
		PackedBlocks.Piece[] pieces;
		int x = 0;
		int y = 0;
		if (packed.IsGrid)
		{
			(sx, swidth) = ToBlocks(sx, swidth, packed.BlockWidth * packed.WidthNum, image.standardWidth_);
			(sy, sheight) = ToBlocks(sy, sheight, packed.BlockHeight * packed.HeightNum, image.standardHeight_);
			(int column, x) = Math.DivRem(sx, Math.Max(1, packed.BlockWidth));
			(int row, y) = Math.DivRem(sy, Math.Max(1, packed.BlockHeight));
			pieces = packed.GetOptimize(column, row);
		}
		else
			pieces = packed.GetOptimizeSeb(new PixelRect(sx, sy, (int)swidth, (int)sheight));
		foreach (PackedBlocks.Piece piece in pieces)
		{
			Image source = piece.Ref < 0 ? image : packed.Images[piece.Ref];
			if (source == null)
				continue;
			source.CheckUse();
			Stretch across = Fit(width, swidth, x - piece.X, piece.SrcW);
			Stretch down = Fit(height, sheight, y - piece.Y, piece.SrcH);
			// Matrices act about the corner of the whole image, not about that of the piece.
			bool local = CheckLocalMatrix();
			if (local)
				PushMatrix(Matrix.TranslateTemporary(across.Start, down.Start));
			_drawBitmap(
				source, local ? dx : dx + across.Start, local ? dy : dy + down.Start, across.Size, down.Size,
				piece.SrcX + across.Source, piece.SrcY + down.Source, across.SourceSize, down.SourceSize);
			if (local)
				PopMatrix();
		}
	}

	/// <summary>Can the image clip cut this image? Not where there is an entry for each part that may be drawn.</summary>
	private bool CanCut(Image image)
	{
		if (image.Optimize is not { IsGrid: false })
			return true;
		if (!imageClipWarning_ && Config.PRINT && !float.IsNaN(imageClip_.X + imageClip_.Width))
		{
			imageClipWarning_ = true;
			ZorvaPlugin.ShowToast("sebを使って最適化した画像に ImageClip は使えません。", 0);
		}
		return false;
	}

	/// <summary>Takes a part of an image from the size that it was made for to that of its blocks.</summary>
	private static (int Start, float Size) ToBlocks(int start, float size, int blocks, int standard)
	{
		if (standard < 1)
			return (start, size);
		float ratio = (float)blocks / standard;
		return ((int)(start * ratio), (int)(size * ratio));
	}

	/// <summary>Finds what a piece gives to the part that is drawn, in one direction.</summary>
	/// <param name="size">Size in which the part is drawn.</param>
	/// <param name="sourceSize">Size of the part.</param>
	/// <param name="offset">Where in the piece the part begins.</param>
	/// <param name="limit">Size of the piece.</param>
	private static Stretch Fit(float size, float sourceSize, int offset, int limit)
	{
		float scale = size / sourceSize;
		int start = Math.Max(0, -offset);
		int source = Math.Max(0, offset);
		float left = Math.Min(sourceSize - start, limit - source);
		return new Stretch(start * scale, left * scale, source, left);
	}

	/// <summary>A stretch of what is drawn, and the stretch of the source that it shows.</summary>
	private readonly record struct Stretch(float Start, float Size, float Source, float SourceSize);
}
