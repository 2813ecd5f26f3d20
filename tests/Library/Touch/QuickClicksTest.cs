using System.Linq;
using Host;
using Xunit;

/// <summary>Somebody clicks in one place, where each time there is something: the same, another thing, only more to read (r), or nothing (.).</summary>
public sealed class QuickClicksTest : CanvasTest
{
	[Theory]
	[InlineData("AA", 100, "xx")]
	[InlineData("AB", 100, "x-")]
	[InlineData("AB", 350, "x-")]
	[InlineData("AB", 400, "xx")]
	[InlineData("ABBB", 200, "x-xx")]
	[InlineData("ABA", 300, "x-x")]
	[InlineData("A.B", 150, "xx-")]
	[InlineData("rrrr", 200, "xxxx")]
	[InlineData("rrrr", 150, "x-x-")]
	[InlineData("rrAA", 200, "xx-x")]
	[InlineData("Arrr", 200, "x-xx")]
	public void TheyMeanWhatTheFirstOneWasOn(string things, int pause, string heard) =>
		Assert.Equal(heard, string.Concat(things.Select(thing => Click(thing, 100, pause))));

	/// <summary>The next row of a list is 18 pixels away, but nobody hits the middle of both.</summary>
	[Fact]
	public void ClicksElsewhereAreNewOnes() => Assert.Equal("xx", Click('A', 100, 100) + Click('B', 112, 100));

	/// <summary>What the first click opens may take its time to appear.</summary>
	[Fact]
	public void ASlowFrameIsNoPause()
	{
		Click('A', 100, 100);
		machine_.Clock.Advance(900);
		Assert.Equal("-", Click('B', 100, 100));
	}

	/// <summary>Whoever drags a list again and again gets hold of another row each time.</summary>
	[Fact]
	public void ADragIsNoClick()
	{
		for (int row = 0; row < 3; row++)
		{
			Show((char)('A' + row));
			machine_.Input.Move(100, 100);
			machine_.Input.Press(PointerButton.Left);
			Assert.Equal("0 0@100,100", Frame());
			machine_.Input.Move(100, 40);
			Assert.Equal("2 0@100,40", Frame());
			machine_.Input.Release(PointerButton.Left);
			Frame();
		}
	}

	/// <summary>Whoever drags what has just appeared means that.</summary>
	[Fact]
	public void ADragCountsAtOnce()
	{
		Click('A', 100, 100);
		Show('B');
		machine_.Input.Press(PointerButton.Left);
		Assert.Equal("", Frame());
		machine_.Input.Move(100, 40);
		Assert.Equal("0 0@100,100", Frame());
		machine_.Input.Move(100, 30);
		Assert.Equal("2 0@100,30", Frame());
		machine_.Input.Release(PointerButton.Left);
		Assert.Equal("1 0@100,30", Frame());
	}

	/// <summary>The second click isn't quite where the first one was, and the mouse moves a little during it.</summary>
	[Fact]
	public void AShakyDoubleClickIsNoDrag()
	{
		Click('A', 100, 100);
		Show('B');
		machine_.Input.Move(107, 100);
		machine_.Input.Press(PointerButton.Left);
		string motions = Frame();
		machine_.Input.Move(117, 100);
		motions += Frame();
		machine_.Input.Release(PointerButton.Left);
		Assert.Equal("", motions + Frame());
	}

	private void Show(char thing)
	{
		surface_.ClearTouchComponent();
		surface_.SetTouchRegistEnable(true);
		surface_.IsRead = thing == 'r';
		if (thing != '.')
			surface_.AddTouchComponent(thing, 0, 0, 200, 200, 0, null);
	}

	/// <returns>Did the surface hear of it?</returns>
	private string Click(char thing, int x, int pause)
	{
		Show(thing);
		machine_.Input.Click(x, 100);
		string motions = Frame() + Frame();
		for (int frame = 2; frame < pause / 50; frame++)
			Frame();
		return motions == "" ? "-" : "x";
	}
}
