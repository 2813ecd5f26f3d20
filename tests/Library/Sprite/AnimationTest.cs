using System.Collections.Generic;
using Xunit;
using zorva.vessa.ui;
using static Sprites;

public sealed class AnimationTest : ApplicationTest
{
	/// <summary>What a sprite of 3 frames shows in frames that draw it once, twice or not at all.</summary>
	[Theory]
	[InlineData(true, "1111", "0120")]
	[InlineData(true, "121", "0112")]
	[InlineData(true, "110110", "0101")]
	[InlineData(false, "1111", "0000")]
	public void ASpriteGoesOnWhileItIsDrawn(bool automatic, string draws, string expected)
	{
		Seb seb = Make(3, []);
		List<int> shown = [];
		int frame = 0;
		Seb.AutoAnimation = automatic;
		app_.Drawing = () =>
		{
			for (int i = 0; i < draws[frame] - '0'; i++)
			{
				seb.Draw(new Graphics(), 0, 0);
				shown.Add(seb.GetCurFrame());
			}
			frame++;
		};
		Start();
		machine_.Step(draws.Length);
		Seb.AutoAnimation = false;
		Assert.Equal(expected, string.Concat(shown));
	}
}
