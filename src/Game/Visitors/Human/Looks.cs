using data;

namespace game;

// Whether it can be seen, and what it wears.
public partial class Human
{
	// What guides wear.
	private const int GUIDE_BOUSHI = 27;
	private const int GUIDE_KABAN = 1;

	public new bool Visible()
	{
		if (type_ == TYPE_NORIMONO)
			return visible_;
		if (type_ == TYPE_ANIMAL && rideTarget_ != null)
			return false;
		// Over the place where a group sleeps, its leader shows that it does.
		if (state_ == STATE_SLEEP && !IsGroupOwner && home_?.Building != null)
			return false;
		return visible_ && !(state_ == STATE_HOME && home_?.Model?.type_ == ChipModel.TYPE_SYUKUHAKU);
	}

	/// <summary>Chooses a hat and a bag among those of its character.</summary>
	public void UpdateBoushiKaban()
	{
		boushi_ = GetCharacter().GetRandomBoushiData();
		kaban_ = GetCharacter().GetRandomKabanData();
	}

	/// <summary>Chooses a hat, for somebody whom the camp has found.</summary>
	public void UpdateBoushi()
	{
		if (GetCharacter().state_ != Character.STATE_FINDED)
			return;
		boushi_ = characterIndex_ == Character.ID_GUIDE ? BoushiData.data[GUIDE_BOUSHI] : GetCharacter().GetRandomBoushiData();
	}

	/// <summary>Dresses somebody as for his arrival. Saves don't hold that.</summary>
	private void Dress()
	{
		boushi_ = BoushiData.data[0];
		kaban_ = KabanData.data[characterIndex_ == Character.ID_GUIDE ? GUIDE_KABAN : 0];
		if ((flag_ & FLAG_HIGAERI) != 0)
			UpdateBoushiKaban();
		else
			UpdateBoushi();
	}
}
