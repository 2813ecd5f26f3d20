using data;

namespace game;

// Whether it can be seen, and what it wears.
public partial class Human
{
	/// <summary>The hat of guides.</summary>
	private const int GUIDE_BOUSHI = 27;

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
}
