namespace zorva.framework.system;

/// <summary>A part of the online service with a state of its own.</summary>
public interface IZorvaServiceData
{
	/// <summary>Names the part in what is saved.</summary>
	string TAG { get; }

	/// <summary>Begins without any state.</summary>
	void Init();

	/// <summary>The application ends.</summary>
	void Finish();

	/// <summary>Takes over what <see cref="WriteSystem"/> returned.</summary>
	void LoadSystem(byte[] data);

	/// <summary>What the system's record keeps.</summary>
	byte[] WriteSystem();

	/// <param name="take">Does the new game take over something of the last?</param>
	void NewGame(bool take);

	/// <summary>Takes over what <see cref="WriteGame"/> returned.</summary>
	void LoadGame(byte[] data);

	/// <summary>What a saved game keeps.</summary>
	byte[] WriteGame();
}
