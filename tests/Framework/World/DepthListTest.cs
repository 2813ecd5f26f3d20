/*
 * Checks that sorting by depth touches only the first size_ entries, and that alpha values are
 * limited to 255.
 */
using System.Linq;
using Xunit;
using zorva.framework.render;

namespace Framework.Tests.World;

public class DepthListTest
{
	[Fact]
	public void OnlyWhatIsInUseIsSorted()
	{
		ZRender list = new() { size_ = 4, objects_ = [.. new[] { 5, -3, 9, 0, -99 }.Select(depth => new ZObject { Depth = depth })] };
		list.Zsort();
		Assert.Equal([-3, 0, 5, 9, -99], list.objects_.Select(item => item.Depth));
		list.Clear();
		// Nothing is in use now, so the old order stays.
		list.Zsort();
		Assert.Equal(-3, list.objects_[0].Depth);
		Assert.Equal((255, 128), (new ZObject.AlphaInfo(0, 300, 128).srcAlpha_, new ZObject.AlphaInfo(0, 300, 128).dstAlpha_));
	}
}
