using System;

namespace game;

// What a guest does next.
public partial class Human
{
	/// <summary>Plans one activity. So far guests only know facilities.</summary>
	public void Action()
	{
		actionNum_++;
		if (!MakeUseBuildingCommand(false))
			Tasks.AddIdle(REST_TIME);
	}

	/// <summary>Where the campfire is in <see cref="soubi_"/>; behind its end for none.</summary>
	public int GetTakibiIndex(bool force) => throw new NotImplementedException();

	/// <summary>An animal to talk to, or null.</summary>
	/// <param name="charaId">-1 for any.</param>
	public Human GetRandomDoubutsu(int charaId) => throw new NotImplementedException();
}
