namespace zorva.framework.form;

/// <summary>A word for the soft keys. In a condition it tells whether a soft key with the word was just pressed.</summary>
/// <param name="id">Its number; -1 for none.</param>
/// <param name="name">In Japanese; null for no word.</param>
public class SoftButton(int id, string name)
{
	public int Id => id;
	public string Name => name;

	public static implicit operator string(SoftButton button) => button.Name;

	public static implicit operator int(SoftButton button) => button.Id;

	public static implicit operator bool(SoftButton button) => button.IsPush();

	/// <summary>Was a soft key with the word just pressed?</summary>
	public bool IsPush() => ZvSoftLabel.IsPushSoftLabel(Id, 0);

	/// <summary>Is the word on a soft key?</summary>
	public bool IsShow() => ZvSoftLabel.IsShowSoftLabel(Id);

	/// <summary>Presses the soft keys with the word.</summary>
	public void Push() => ZvSoftLabel.PushSoftLabel(Id);

	public override string ToString() => Name;
}
