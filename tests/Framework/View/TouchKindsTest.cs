/*
 * Checks how a class of surfaces numbers its touch components and touch values, and how a value
 * packs its kind and its index into one int. The numbers are kept for the class and not for an
 * object, so the expected ones depend on the order of the calls and on Sheet being used by a
 * single test.
 */
using System;
using Xunit;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.ui;

namespace Framework.Tests;

public class TouchKindsTest
{
	[Fact]
	public void EachClassOfSurfacesHasItsOwnKinds()
	{
		foreach (int id in (int[])[0, 1, 3])
			Sheet.RegistTouchComponent(id, 0, 0, 0, 0, true, true, null);
		Exception error = Assert.ThrowsAny<Exception>(() => Sheet.RegistTouchComponent(3, 0, 0, 0, 0, true, true, null));
		Assert.Equal("タッチコンポーネントIDが重複しています:3", error.Message);
		// Free ids are filled from below: 2 is the gap, then 3 is taken, so 4 follows.
		Assert.Equal(2, Sheet.CreateTouchComponent(0, 0, 0, 0, true, true, null));
		Assert.Equal(4, Sheet.CreateTouchComponent(0, 0, 0, 0, true, true, null));
		Sheet.RegistTouchMethod(5, (_, _, _, _, _, _) => { });
		// A method registered for 5 doesn't use up the id.
		Assert.Equal(5, Sheet.CreateTouchComponent(0, 0, 0, 0, true, true, null));

		Assert.Equal(0, Sheet.CreateTouchValue("first"));
		Assert.Equal(1 << 16, Sheet.CreateTouchValue(null));
		Assert.Equal(2 << 16, Sheet.CreateTouchValue("third"));
		// The lower 16 bits don't matter for the name, and a kind without a name is called by its
		// number.
		Assert.Equal(("first", "1", "third"), (Sheet.GetValueName(0), Sheet.GetValueName(1 << 16), Sheet.GetValueName(2 << 16 | 7)));
		Assert.Equal("VALUE_DUMMY", ZvGameView.GetValueName(ZvGameView.VALUE_DUMMY));
	}

	/// <summary>
	/// The kind fills the upper 16 bits: 1 * 65536 + 3 = 65539. An index of -1 is cut to 0xFFFF, so
	/// that it can't change the kind.
	/// </summary>
	[Theory]
	[InlineData(ZvGameView.VALUE_SELECT, 3, 65_539)]
	[InlineData(1, 3, 65_539)]
	[InlineData(-1, 5, -65_531)]
	[InlineData(2, -1, 2 * 65_536 + 0xFFFF)]
	public void AValueJoinsItsKindAndItsIndex(int kind, int index, int value) => Assert.Equal(value, ZvGameView.Join(kind, index));

	private sealed class Sheet : ZvSurfaceBase<Sheet>
	{
		public override bool IsGameSurface() => false;

		public override void RotateClear()
		{
		}

		protected override void Draw(Graphics g)
		{
		}

		protected override void OnTouchEvent(TouchEvent evt)
		{
		}
	}
}
