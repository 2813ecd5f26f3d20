/*
 * Checks which chips a field draws in its still and its moving pass, in what order and at what
 * depth. The constructor builds the two cells, Set changes the flags of a model, and Draw runs one
 * pass and returns what the field noted in Drawn. Each entry gives the cell, the model, the
 * heights it spans and its depth offset.
 */
using Xunit;
using zorva.framework.map;
using zorva.framework.map.data;
using zorva.vessa.ui;

namespace Framework.Tests.Map;

/// <summary>A cell of grass, and another on which a carpet lies over a rug over grass.</summary>
public class RenderTest
{
	/// <summary>
	/// These numbers are the places of the models in the list that the field is made from, so both
	/// must change together.
	/// </summary>
	private const int GRASS = 0;
	private const int RUG = 1;
	private const int TENT = 2;
	private const string TENT_DRAWN = "(1,0) 2 0..10 -0.1";

	private readonly Field field_ = new(
		2, 1, new Model { Shapes = [new Shape(top: 4)] }, new Model(spaces: [0]) { Shapes = [new Shape(top: 1)] },
		new Model(2, spaces: [1]) { Shapes = [new Shape(2, top: 10)] });

	public RenderTest()
	{
		field_.Cover(GRASS);
		field_[1, 0].PushLayer(RUG, 0);
		field_[1, 0].PushLayer(RUG, 0);
	}

	[Fact]
	public void WhatCanBeSeenIsDrawn()
	{
		// Layers come from the top down, each 0.1 deeper. Carpet and rug are both model 1, one
		// high each, on grass that is 4 high.
		string[] all = ["(0,0) 0 0..4 -0.1", "(1,0) 1 5..6 -0.1", "(1,0) 1 4..5 -0.2", "(1,0) 0 0..4 -0.3"];
		Assert.Equal(all, Draw(true));
		Assert.Equal(all, Draw(false));
		Set(RUG, ModelCore.Flags.NonStatics);
		Set(GRASS, ModelCore.Flags.NonDynamics);
		Assert.Equal([all[0], all[3]], Draw(true));
		Assert.Equal([all[1], all[2]], Draw(false));
	}

	/// <param name="frame">The second one of the tent is a space.</param>
	/// <param name="build">Is it still being built?</param>
	[Theory]
	[InlineData(0, false, default(ModelCore.Flags), TENT_DRAWN, TENT_DRAWN)]
	[InlineData(0, false, ModelCore.Flags.NonStatics, "", TENT_DRAWN)]
	[InlineData(1, false, ModelCore.Flags.NonDynamics,
		"(0,0) 0 0..4 -0.2, (1,0) 2 6..16 -0.1, (1,0) 1 5..6 -0.2, (1,0) 1 4..5 -0.3, (1,0) 0 0..4 -0.4",
		"(0,0) 0 0..4 -0.2, (1,0) 1 5..6 -0.2, (1,0) 1 4..5 -0.3, (1,0) 0 0..4 -0.4")]
	[InlineData(0, true, default(ModelCore.Flags), "", TENT_DRAWN)]
	public void ABuildingIsDrawnOnce(int frame, bool build, ModelCore.Flags flags, string still, string moving)
	{
		Set(TENT, flags);
		ZvBuilding tent = field_.Place(TENT, 1, 0, frame);
		if (build)
			tent.StartWorking(ZvBuilding.WorkingModes.Build, 9, false);
		// In frame 0 the tent hides the ground of both cells, even in a pass that leaves out the
		// tent itself. In frame 1 the ground shows in both passes, and keeps its -0.2 where the
		// tent isn't drawn.
		Assert.Equal((still, moving), (string.Join(", ", Draw(true)), string.Join(", ", Draw(false))));
	}

	private void Set(int model, ModelCore.Flags flags)
	{
		field_.Models[model].SetFlag(flags, true);
		// Has to follow the flags, as a test may already have drawn with the old ones.
		field_.ClearRenderChips();
	}

	private string[] Draw(bool statics)
	{
		field_.Drawn.Clear();
		Graphics g = new();
		if (statics)
			field_.OnStaticRender(g);
		else
			field_.OnDynamicRender(g);
		// A pass must take back the offsets it sets, or whatever is drawn next would be shifted.
		Assert.Equal(0, g.GetDepthOffset());
		return [.. field_.Drawn];
	}
}
