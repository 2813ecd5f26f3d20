/*
 * Checks that a map of rectangles finds its objects by range, and that it follows them only when
 * told to.
 */
using System.Linq;
using Xunit;
using zorva.vessa.type;
using zorva.vessa.util;

namespace Library.Tests.Geometry;

public class BspMapTest
{
	private readonly BspMap<Box> map_ = new(10, 10);

	[Fact]
	public void FindsEachObjectOnceInOrder()
	{
		// This box crosses 10 on both axes, the size given to the map, and must still be found
		// only once.
		Box wide = Add(5, 5, 10, 10);
		Box far = Add(-25, 0, 1, 1);
		Box corner = Add(0, 0, 1, 1);
		Assert.Equal([wide, corner], map_.GetRange(0, 0, 20, 20));
		// The far box was added second but comes first, so the order is not simply that of adding.
		Assert.Equal([far, wide, corner], map_.GetRange(-100, -100, 300, 300));
		Assert.Equal([wide], map_.GetRange(10, 0, 5, 5));
		Assert.Empty(map_.GetRange(30, 0, 5, 5));
	}

	[Fact]
	public void FollowsObjectsThatMove()
	{
		Box box = Add(0, 0, 15, 5);
		box.Rect = new RectF(12, 0, 15, 5);
		// The map does not notice a new Rect by itself; the old place counts until Update.
		Assert.Equal([box], map_.GetRange(0, 0, 5, 5));
		map_.Update(box);
		Assert.Empty(map_.GetRange(0, 0, 5, 5));
		Assert.Equal([box], map_.GetRange(10, 0, 15, 5));
		Assert.Equal([box], map_.GetRange(25, 0, 1, 1));
	}

	[Fact]
	public void ForgetsRemovedObjects()
	{
		Box[] boxes = [Add(0, 0, 15, 15), Add(1, 1, 1, 1), Add(2, 2, 1, 1)];
		map_.Remove(boxes[0]);
		Assert.Equal(2, map_.Count);
		Assert.Equal(boxes.Skip(1), map_.GetRange(0, 0, 20, 20));
		// Update adds a box that is not in the map, here at the end.
		map_.Update(boxes[0]);
		Assert.Same(boxes[0], map_[2]);
		// An empty rectangle makes GetBspRect return false, and the box is not taken in.
		map_.Add(new Box());
		Assert.Equal(3, map_.Count);
	}

	private Box Add(float x, float y, float width, float height)
	{
		Box box = new() { Rect = new RectF(x, y, width, height) };
		map_.Add(box);
		return box;
	}

	private sealed class Box : IBspObject
	{
		private BspKey? key_;

		public RectF Rect { get; set; } = RectF.Null;

		public bool GetBspRect(out RectF rect)
		{
			rect = Rect;
			return !rect.IsEmpty;
		}

		public BspKey? GetBspKey() => key_;

		public void SetBspKey(BspKey? key) => key_ = key;
	}
}
