namespace data;

/// <summary>Something that is drawn over a visitor.</summary>
/// <inheritdoc/>
public abstract class OutfitData<T> : FindableData<T>
	where T : OutfitData<T>, new()
{
	/// <summary>Its picture in the package; -1 for the row that stands for wearing none.</summary>
	public int imgId_;

	/// <summary>What is there from the start isn't new.</summary>
	public override void OnNewGame()
	{
		if (Check(FLAG_INIT_FIND))
			state_ = STATE_FINDED;
	}
}
