using System;
using System.Linq;

namespace data;

/// <summary>Something that is drawn over a visitor.</summary>
/// <inheritdoc/>
public abstract class OutfitData<T> : FindableData<T>
	where T : OutfitData<T>, new()
{
	/// <summary>Its picture in the package; -1 for the row that stands for wearing none.</summary>
	public int imgId_;

	/// <summary>How many were found, without the row that stands for none.</summary>
	[Obsolete("Nothing in the game calls this.")]
	protected static int CountFound() => data.Count(static row => row is { state_: STATE_FINDED, imgId_: not -1 });

	/// <summary>What is there from the start isn't new.</summary>
	public override void OnNewGame()
	{
		if (Check(FLAG_INIT_FIND))
			state_ = STATE_FINDED;
	}
}
