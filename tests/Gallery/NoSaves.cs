/*
 * Gives the save manager hooks that do nothing, so a program can run on it without keeping any
 * state. The two data classes add nothing of their own and only fill its type parameters.
 */
using zorva.framework.savedata;

namespace Gallery;

/// <summary>The saves of a program that has nothing to save.</summary>
internal sealed class NoSaves : ZvSaveManager<NoSaves.SystemData, NoSaves.SaveData>
{
	protected override void OnNewSystem()
	{
	}

	protected override void OnLoadSystem()
	{
	}

	protected override void OnSaveSystem()
	{
	}

	protected override void OnInitGame()
	{
	}

	protected override void OnNewGame(object[] args)
	{
	}

	protected override void OnLoadGame()
	{
	}

	protected override void OnPreSaveGame()
	{
	}

	protected override void OnPostSaveGame(bool saved)
	{
	}

	protected override void OnPrePack()
	{
	}

	/// <summary>
	/// Every id packs to an empty array, not to null.
	/// </summary>
	protected override byte[] OnPack(int id) => [];

	protected override void OnPostPack(byte[][] bins)
	{
	}

	protected override SaveSlotInfo[]? GetSaveSlotInfo() => null;

	public sealed class SystemData : ZvSystemData;

	public sealed class SaveData : ZvSaveData;
}
