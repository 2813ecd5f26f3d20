/*
 * Checks that a picture refuses pixels whose count is not width times height: 2 x 2 needs 4 and
 * gets 3.
 */
using System;
using Host;
using Xunit;

namespace Tests;

public class PictureTest
{
	[Fact]
	public void RefusesPixelsThatDoNotFillIt() =>
		Assert.Throws<ArgumentException>(() => new Picture(2, 2, new int[3]));
}
