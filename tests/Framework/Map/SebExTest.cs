/*
 * Checks that a place and a frame are mirrored along with a building in its second direction, and
 * stay as they are in its first.
 */
using Xunit;
using zorva.framework.map;
using zorva.framework.map.data;
using zorva.framework.util;

namespace Framework.Tests.Map;

public class SebExTest
{
	[Theory]
	[InlineData(0, 3, 10, 3)]
	[InlineData(4, 3, 74, 10003)]
	[InlineData(4, 10003, 74, 3)]
	public void WhatBelongsToATurnedBuildingIsMirrored(int buildingFrame, int frame, float x, int mirrored)
	{
		// Frame 4 begins the mirrored direction. There 10 becomes 74, and the 10000 that marks a
		// mirrored frame is added or, if already there, taken away.
		Field field = new(2, 2, new Model(rotation: new ChipRotation { Frames = [0, 4, -1, -1] }));
		ZvBuilding building = field.Place(0, 1, 1, buildingFrame);
		float place = 10;
		SebEx.Rotate(building, ref place, ref frame);
		Assert.Equal((x, mirrored), (place, frame));
	}
}
