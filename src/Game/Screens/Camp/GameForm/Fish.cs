using System;
using map;
using map.effect;
using zorva.vessa.type;

namespace form;

// Now and then a fish jumps.
public partial class GameForm
{
	private const int SHORTEST_CALM = 1250;
	private const int MORE_CALM = 2500;

	/// <summary>From this year on there is another one, which is rare.</summary>
	private const int RARE_FISH_YEAR = 11;

	/// <summary>Frames until the next one. The screen may close meanwhile.</summary>
	private static int sakanaInterval_ = 100;

	private static int nakigoeInterval_ = 1250;

	protected override ref int Silence => ref nakigoeInterval_;

	private void UpdateFish()
	{
		if (--sakanaInterval_ >= 0)
			return;
		sakanaInterval_ = SHORTEST_CALM + Random.Shared.Next(MORE_CALM);
		if (map_.kawa_.Count == 0)
			return;
		MapChip water = map_.kawa_[Random.Shared.Next(map_.kawa_.Count)];
		int kind = S.Year >= RARE_FISH_YEAR && Random.Shared.Next(100) < 10 ? R.Game.SAKANA01 : R.Game.SAKANA02;
		Point center = water.GetCenter();
		MyEffect.AddGameAnime(kind, center.X, center.Y - water.GetFloorHeight(), 0);
	}
}
