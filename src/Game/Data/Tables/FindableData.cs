using java.io;
using zorva.framework.data;
using zorva.vessa.util;

namespace data;

/// <summary>A row of something that the player has to find before he can have it.</summary>
/// <inheritdoc/>
public abstract class FindableData<T> : BaseData<T>
	where T : FindableData<T>, new()
{
	/// <summary>It is there from the start.</summary>
	public const int FLAG_INIT_FIND = 1;

	public const int STATE_UNFINDED = 0;
	public const int STATE_FINDED = 1;

	[PlayState]
	public int state_;

	/// <summary>What has just been found is marked as new.</summary>
	public virtual void ChangeState(int state)
	{
		if (state == STATE_FINDED && state_ != STATE_FINDED)
			new_ = true;
		state_ = state;
	}

	public override void OnNewGame()
	{
		if (Check(FLAG_INIT_FIND))
			ChangeState(STATE_FINDED);
	}

	public override void OnSerialize(OutputStream stream) => StreamUtil.WriteInt(stream, state_);

	public override void OnDeserialize(InputStream stream) => state_ = StreamUtil.ReadInt(stream);
}
