using System;
using data;
using R;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace ui;

// People and animals, wherever they are seen.
public static partial class AppDraw
{
	/// <summary>Draws somebody with all that he wears and holds. -1 or null is nothing of the kind.</summary>
	/// <param name="g">Where to draw.</param>
	/// <param name="chara">Who it is.</param>
	/// <param name="x">Where he stands.</param>
	/// <param name="y">Where he stands.</param>
	/// <param name="sebId">What he does: an animation as a grown-up has it.</param>
	/// <param name="frame">Of that animation.</param>
	/// <param name="boushiId">His hat.</param>
	/// <param name="kabanId">His bag.</param>
	/// <param name="iconFrame">The dish in his hands.</param>
	/// <param name="item">What he carries instead.</param>
	/// <param name="depth">Of his hindmost layer; NaN leaves the depth as it is.</param>
	/// <param name="kagoseb">The animation of the basket or the light on his arm.</param>
	/// <param name="alpha">The light that the caller has pushed as a blend mode. It doesn't fall on what is on his arm.</param>
	public static void DrawCharacter(
		Graphics g, Character chara, float x, float y, int sebId, int frame, int boushiId = -1, int kabanId = -1, int iconFrame = -1,
		ItemData item = null, float depth = float.NaN, int kagoseb = -1, int alpha = -1)
	{
		if (chara.talk_ is 0 or 1)
		{
			Com.seb[sebId].Draw(g, x, y, frame, -1);
			return;
		}
		try
		{
			new Figure(g, new Pose(chara, chara.ConvSeb(sebId), frame), x, y)
			{
				Hat = BoushiData.Find(boushiId),
				Bag = KabanData.Find(kabanId),
				Dish = iconFrame,
				Item = item,
				Depth = depth,
				Basket = kagoseb,
				Light = alpha,
			}.Draw();
		}
		catch (Exception)
		{
			Log.Info($"DrawChara:{chara.name_} {sebId}");
			throw;
		}
	}
}
