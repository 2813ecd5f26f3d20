using System.Collections.Generic;
using zorva.common.cfg;

namespace zorva.vessa.ui;

public partial class Graphics
{
	public const int FLIP_NONE = 0;
	public const int FLIP_HORIZONTAL = 1;
	public const int FLIP_VERTICAL = 2;

	/// <summary>Half a turn.</summary>
	public const int FLIP_ROTATE = 3;
	public const int FLIP_ROTATE_LEFT = 4;
	public const int FLIP_ROTATE_RIGHT = 5;

	public const float DefaultImageExpand = 0.24f;

	private static float imageExpand_ = DefaultImageExpand;

	private readonly Stack<float> imageExpandStack_ = new();
	internal int flipmode_;

	/// <summary>By how much images are drawn wider and higher, so that neighbours leave no gap.</summary>
	public static void SetImageExpand(float e) => imageExpand_ = e == DefaultImageExpand ? StandardImageExpand : e;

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
			SetImageExpand(expand);
	}

	/// <param name="mode">One of <c>FLIP_*</c>.</param>
	public void SetFlipMode(int mode) => flipmode_ = mode;

	/// <summary>Draws a whole image with its top left corner at a point.</summary>
	public void DrawImage(Image image, float x, float y)
	{
	}

	/// <summary>Draws a part of an image in its own size.</summary>
	public void DrawImage(Image image, float dx, float dy, int sx, int sy, int width, int height)
	{
	}

	/// <summary>Stretches a part of an image into a rectangle.</summary>
	public void DrawScaledImage(
		Image image, float dx, float dy, float width, float height, int sx, int sy, int swidth, int sheight)
	{
	}

	/// <summary>Loads an image that will be drawn soon.</summary>
	public void ImageCheckUse(Image image) => image?.CheckUse();

	private static float StandardImageExpand => Config.VESSA_EDITOR ? 0.2f : DefaultImageExpand;
}
