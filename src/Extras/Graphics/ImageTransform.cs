using zorva.vessa.m3d4.util3d;

namespace zorva.vessa.ui;

/// <summary>Places, scales and turns a picture, as a matrix of whole numbers in which 4096 is 1.</summary>
public class ImageTransform
{
	private const int ONE = 4096;

	private static readonly int[] getPoint_result = new int[2];
	private static readonly ImageTransform getPoint_transform = new();

	public int x;
	public int y;
	public float scaleX;
	public float scaleY;

	/// <summary>Degrees.</summary>
	public float rotate;

	/// <summary>An offset within the scaled and turned picture.</summary>
	public int localX;
	public int localY;

	/// <summary>A second offset of that kind.</summary>
	public int imageTransX_;
	public int imageTransY_;

	/// <summary>Scales the picture, but none of the offsets.</summary>
	public float imageScaleX_;
	public float imageScaleY_;

	/// <summary>What <see cref="GetTransform(bool)"/> found: two rows of three, with the translation last.</summary>
	public readonly int[] transform = new int[6];

	public ImageTransform() => Init();

	/// <summary>Where the offset lands. The array is shared: it is good until the next call.</summary>
	public static int[] GetPoint(int x, int y, float scaleX, float scaleY, float rotate, int localX, int localY)
	{
		getPoint_transform.Set(x, y, scaleX, scaleY, rotate, localX, localY);
		return getPoint_transform.GetPoint();
	}

	public void Init() => Set(0, 0, 1, 1, 0);

	public void Copy(ImageTransform from) =>
		Set(
			from.x, from.y, from.scaleX, from.scaleY, from.rotate, from.localX, from.localY,
			from.imageTransX_, from.imageTransY_, from.imageScaleX_, from.imageScaleY_);

	public void Set(
		int x, int y, float scaleX, float scaleY, float rotate, int localX = 0, int localY = 0,
		int imageTransX = 0, int imageTransY = 0, float imageScaleX = 1, float imageScaleY = 1)
	{
		SetPosition(x, y);
		SetScale(scaleX, scaleY);
		SetRotate(rotate);
		SetLocalOffset(localX, localY);
		(imageTransX_, imageTransY_) = (imageTransX, imageTransY);
		(imageScaleX_, imageScaleY_) = (imageScaleX, imageScaleY);
	}

	public void SetPosition(int x, int y) => (this.x, this.y) = (x, y);

	public void SetScale(float scale) => SetScale(scale, scale);

	public void SetScale(float sx, float sy) => (scaleX, scaleY) = (sx, sy);

	public void SetRotate(float angle) => rotate = angle;

	public void SetLocalOffset(int x, int y) => (localX, localY) = (x, y);

	public int[] GetTransform() => GetTransform(false);

	/// <param name="translate">Work out the translation only, and keep the rest as it was.</param>
	public int[] GetTransform(bool translate)
	{
		float sin = FastMath.Sin(rotate);
		float cos = FastMath.Cos(rotate);
		if (!translate)
		{
			transform[0] = (int)(cos * scaleX * imageScaleX_ * ONE);
			transform[1] = (int)(sin * scaleY * imageScaleY_ * -ONE);
			transform[3] = (int)(sin * scaleX * imageScaleX_ * ONE);
			transform[4] = (int)(cos * scaleY * imageScaleY_ * ONE);
		}
		float u = scaleX * (imageTransX_ + localX);
		float v = scaleY * (imageTransY_ + localY);
		transform[2] = (int)((cos * u - sin * v + x) * ONE);
		transform[5] = (int)((sin * u + cos * v + y) * ONE);
		return transform;
	}

	/// <inheritdoc cref="GetPoint(int, int, float, float, float, int, int)"/>
	public int[] GetPoint()
	{
		GetTransform(true);
		getPoint_result[0] = transform[2] / ONE;
		getPoint_result[1] = transform[5] / ONE;
		return getPoint_result;
	}
}
