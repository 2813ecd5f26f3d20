using System;
using System.Threading.Tasks;
using Host;

namespace zorva.vessa.ui;

public partial class Image
{
	/// <summary>Scales a picture on all processors.</summary>
	/// <param name="useBilinear">Mix neighbouring pixels instead of taking the nearest.</param>
	public static Picture ThreadedScale(Picture picture, int newWidth, int newHeight, bool useBilinear)
	{
		Picture scaled = new(newWidth, newHeight);
		Parallel.For(0, newHeight, useBilinear ? ScaleBilinear : ScalePoint);
		return scaled;

		void ScalePoint(int y)
		{
			int row = (int)((long)y * picture.Height / newHeight) * picture.Width;
			for (int x = 0; x < newWidth; x++)
				scaled.Pixels[y * newWidth + x] = picture.Pixels[row + (int)((long)x * picture.Width / newWidth)];
		}

		void ScaleBilinear(int y)
		{
			float top = (float)y * (picture.Height - 1) / newHeight;
			for (int x = 0; x < newWidth; x++)
				scaled.Pixels[y * newWidth + x] = Mix(
					picture, new PixelRect(0, 0, picture.Width, picture.Height), (float)x * (picture.Width - 1) / newWidth, top);
		}
	}

	/// <summary>Scales the picture by so many percent.</summary>
	public void Resize(float scaleRatio) => Resize((int)(Width * scaleRatio / 100), (int)(Height * scaleRatio / 100));

	public void Resize(int width, int height) => Resize(width, height, 0, 0, Width, Height);

	/// <summary>Replaces the picture by a part of it, scaled to a new size.</summary>
	public void Resize(int width, int height, int srcX, int srcY, int srcWidth, int srcHeight)
	{
		if (atlasRegion_ != null)
			throw new InvalidOperationException("アトラス化されています");
		IApplication.OnUiThread(() =>
		{
			if (Picture is not { } picture)
				return;
			CheckInside(srcX, srcY, srcWidth, srcHeight, Width, Height);
			Picture scaled = new(width, height);
			for (int y = 0; y < height; y++)
			{
				// Each pixel is the lower left one of those that it stands for.
				int row = srcY + Math.Max(0, srcHeight * (y + 1) / height - 1);
				for (int x = 0; x < width; x++)
					scaled.Pixels[y * width + x] = picture.Pixels[row * picture.Width + srcX + x * srcWidth / width];
			}
			SetPicture(scaled);
		});
	}
}
