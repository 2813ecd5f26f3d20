using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.render;

/// <summary>
/// A list of pictures that can be brought into the order of their depths. It draws nothing itself: worlds and maps give their
/// depths to <see cref="Graphics"/> instead.
/// </summary>
public class ZRender
{
	/// <summary>How many of <see cref="objects_"/> are in use.</summary>
	public int size_;
	public ZObject[] objects_ = [];

	/// <summary>Below 0 when x lies farther back.</summary>
	public static int Compare(ZObject x, ZObject y) => x.Depth - y.Depth;

	public void Clear() => size_ = 0;

	/// <summary>Brings what lies farther back to the front of the list.</summary>
	public void Zsort()
	{
		if (size_ > 0)
			ArrayUtil.QuickSort(objects_, 0, size_, static (x, y) => Compare(x, y));
	}

	public void Draw(int type, int id, float depth, int seb, int frame, int x, int y)
	{
	}

	public void Draw(int type, int id, float depth, int seb, int frame, int x, int y, bool dark)
	{
	}

	public void Draw(int type, int id, float depth, int seb, int frame, int x, int y, bool dark, int layer)
	{
	}

	public void DrawZSortObjects(Graphics g)
	{
	}

	public void DrawZSortObjects(Graphics g, int typeBits)
	{
	}
}
