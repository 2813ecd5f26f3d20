/*
 * Fills in the hooks of the save manager with empty bodies, so that the game can run with no state
 * of its own; OnPack answers with an empty array and not with null.
 */
using zorva.framework.savedata;

namespace Proof;

/// <summary>There is nothing to save.</summary>
internal sealed class ProofSaves : ZvSaveManager<ZvSystemData, ZvSaveData>
{
	protected override void OnNewSystem() { }
	protected override void OnLoadSystem() { }
	protected override void OnSaveSystem() { }
	protected override void OnInitGame() { }
	protected override void OnNewGame(object[] args) { }
	protected override void OnLoadGame() { }
	protected override void OnPreSaveGame() { }
	protected override void OnPostSaveGame(bool saved) { }
	protected override void OnPrePack() { }
	protected override byte[] OnPack(int id) => [];
	protected override void OnPostPack(byte[][] bins) { }
}
