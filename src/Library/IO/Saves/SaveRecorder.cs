using zorva.vessa.system;
using zorva.vessa.util;

namespace zorva.vessa.ui;

/// <summary>Saves a game that tells by methods how it is packed and written.</summary>
public abstract class SaveRecorder : SaveRecorderBase
{
	/// <summary>What was told last; a save that runs goes on with what it began with.</summary>
	private volatile SaveMethods next_;
	private SaveMethods current_;

	public delegate void PreSaveMethod();

	public delegate void PrePackMethod();

	/// <summary>Packs one block of the game.</summary>
	public delegate byte[] PackMethod(int id);

	/// <summary>Gets all blocks and may change them.</summary>
	public delegate void PostPackMethod(byte[][] data);

	/// <summary>Writes the packed game.</summary>
	public delegate void PostSaveMethod(byte[] save);

	protected sealed override PropertyBase SaveProperty => current_.Property;

	/// <param name="auto">Pack the game while it goes on?</param>
	/// <param name="immediate">Save now, or at the end of the loop's update?</param>
	public void SaveGame(bool auto, bool immediate) => RequestSave(auto, !immediate);

	/// <summary>Saves what belongs to no single game.</summary>
	public void SaveSystem() => IApplication.GetCurrentApp().RunOnUiThread(OnSaveSystem, true);

	protected abstract void OnSaveSystem();

	protected virtual void PreSaveGame()
	{
	}

	/// <summary>Follows each <see cref="PreSaveGame"/>, whether the game was saved or not.</summary>
	protected virtual void PostSaveGame()
	{
	}

	/// <summary>What <see cref="SaveRecorderBase.OnSaveGame"/> calls. All methods but the packing one may be null.</summary>
	/// <param name="auto">As <see cref="SaveRecorderBase.OnSaveGame"/> got it.</param>
	/// <param name="property">The game's values, with a place for each block.</param>
	/// <param name="packMethod">Packs a block.</param>
	/// <param name="preSaveMethod">Comes first.</param>
	/// <param name="postSaveMethod">Writes the game.</param>
	/// <param name="prePackMethod">Comes before the blocks are packed.</param>
	/// <param name="postPackMethod">Comes after it.</param>
	/// <param name="log">Show developers how an automatic save went?</param>
	protected void SaveGame(
		bool auto, PropertyBase property, PackMethod packMethod, PreSaveMethod preSaveMethod, PostSaveMethod postSaveMethod,
		PrePackMethod prePackMethod, PostPackMethod postPackMethod, bool log)
	{
		next_ = new SaveMethods(property, packMethod, preSaveMethod, postSaveMethod, prePackMethod, postPackMethod);
		StartSave(auto, log);
	}

	protected sealed override void BeginSave()
	{
		current_ = next_;
		ZorvaBase.GetInstance().OnSaveGameBegin();
		PreSaveGame();
		current_.PreSave?.Invoke();
	}

	protected sealed override void PrePack() => current_.PrePack?.Invoke();

	protected sealed override byte[] Pack(int id) => current_.Pack(id);

	protected sealed override void PostPack(byte[][] blocks) => current_.PostPack?.Invoke(blocks);

	protected sealed override void WriteSaveGame(byte[] data) => current_.PostSave?.Invoke(data);

	protected sealed override void EndSave(bool saved)
	{
		try
		{
			PostSaveGame();
		}
		finally
		{
			ZorvaBase.GetInstance().OnSaveGameEnd();
		}
	}

	private sealed record SaveMethods(
		PropertyBase Property, PackMethod Pack, PreSaveMethod PreSave, PostSaveMethod PostSave, PrePackMethod PrePack, PostPackMethod PostPack);
}
