using System.Collections.Generic;
using zorva.common.cfg;
using zorva.vessa.math;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.vessa.ui;

// An image is drawn without the state's colour. On its way, what lies outside of the culling rectangle and the image clip is
// left out, and the flip mode turns it about its middle.
public partial class Graphics
{
	public const int FLIP_NONE = 0;
	public const int FLIP_HORIZONTAL = 1;
	public const int FLIP_VERTICAL = 2;

	/// <summary>Half a turn.</summary>
	public const int FLIP_ROTATE = 3;

	// Both turn to the left.
	public const int FLIP_ROTATE_LEFT = 4;
	public const int FLIP_ROTATE_RIGHT = 5;

	public const float DefaultImageExpand = 0.24f;

	private static float imageExpand_ = DefaultImageExpand;

	private readonly Stack<float> imageExpandStack_ = new();
	private int flipmode_;

	/// <summary>By how much images are drawn wider and higher, so that neighbours leave no gap.</summary>
	public static void SetImageExpand(float e) =>
		imageExpand_ = e == DefaultImageExpand && Config.VESSA_EDITOR ? 0.2f : e;

	public static float GetImageExpand() => imageExpand_;

	public void PushImageExpand() => imageExpandStack_.Push(imageExpand_);

	public void PushImageExpand(float e)
	{
		PushImageExpand();
		imageExpand_ = e;
	}

	public void PopImageExpand()
	{
		if (imageExpandStack_.TryPop(out float expand))
			imageExpand_ = expand;
	}

	/// <param name="mode">One of <c>FLIP_*</c>.</param>
	public void SetFlipMode(int mode) => flipmode_ = mode;

	/// <summary>Draws a whole image with its top left corner at a point, in the size that it was made for.</summary>
	public void DrawImage(Image image, float x, float y)
	{
		if (!CheckImage(image))
			return;
		image.CheckUse();
		if (image.Optimize != null)
		{
			DrawBlocks(image, x, y);
			return;
		}
		int width = image.standardWidth_ < 1 ? image.GetWidth() : image.standardWidth_;
		int height = image.standardHeight_ < 1 ? image.GetHeight() : image.standardHeight_;
		_drawImage(image, x, y, width, height, 0, 0, width, height);
	}

	/// <summary>Draws a part of an image in its own size.</summary>
	public void DrawImage(Image image, float dx, float dy, int sx, int sy, int width, int height) =>
		DrawScaledImage(image, dx, dy, width, height, sx, sy, width, height);

	/// <summary>Stretches a part of an image into a rectangle.</summary>
	public void DrawScaledImage(
		Image image, float dx, float dy, float width, float height, int sx, int sy, int swidth, int sheight)
	{
		if (CheckImage(image))
			_drawImage(image, dx, dy, width, height, sx, sy, swidth, sheight);
	}

	/// <summary>Loads an image that will be drawn soon.</summary>
	public void ImageCheckUse(Image image) => image?.CheckUse();

	private static bool CheckImage(Image image)
	{
		if (image == null && Config.PRINT)
			Log.Info("[drawImage] image=null", null);
		return image != null;
	}

	private void _drawImage(
		Image image, float dx, float dy, float width, float height, int sx, int sy, float swidth, float sheight)
	{
		if (!culling_.IsEmpty && !CheckLocalMatrix() && !ZorvaMath.CheckHitRect(new RectF(dx, dy, width, height), culling_))
			return;
		using Profiler.Controller sample = new() { Enabled = Profiler.BeginSample("DrawImage") };
		image.CheckUse();
		bool cut = CanCut(image);
		cutsCorners_ = cut && CheckLocalMatrix();
		if (cut && !cutsCorners_ && !Cut(ref dx, ref dy, ref width, ref height, ref sx, ref sy, ref swidth, ref sheight))
			return;
		if (flipmode_ != FLIP_NONE)
			PushMatrix(GetFlip(swidth * 0.5f, sheight * 0.5f));
		if (image.Optimize == null)
			_drawBitmap(image, dx, dy, width, height, sx, sy, swidth, sheight);
		else
			DrawPacked(image, dx, dy, width, height, sx, sy, swidth, sheight);
		if (flipmode_ != FLIP_NONE)
			PopMatrix();
	}

	private Matrix GetFlip(float px, float py) => flipmode_ is FLIP_ROTATE_LEFT or FLIP_ROTATE_RIGHT
		? Matrix.RotateTemporary(-90, px, py)
		: Matrix.ScaleTemporary((flipmode_ & 1) != 0 ? -1 : 1, (flipmode_ & 2) != 0 ? -1 : 1, px, py);
}
