namespace zorva.vessa.ui;

// The words on the soft keys. Some of them mean back or menu, which the keyboard has keys for.
public partial class Canvas
{
	public const int SOFT_KEY_1 = 0;
	public const int SOFT_KEY_2 = 1;
	public const int SOFT_KEY_3 = 2;
	public const int SOFT_KEY_4 = 3;

	private readonly string[] softLabel_ = ["", "", null, null];
	private readonly string[] showSoftLabel_ = ["", "", null, null];

	/// <summary>Sets all labels; they show after <see cref="UpdateSoftLabel"/>.</summary>
	public void SetSoftLabel(string sk1, string sk2, string sk3, string sk4)
	{
		softLabel_[SOFT_KEY_1] = sk1;
		softLabel_[SOFT_KEY_2] = sk2;
		softLabel_[SOFT_KEY_3] = sk3;
		softLabel_[SOFT_KEY_4] = sk4;
	}

	/// <summary>Sets one label and shows all.</summary>
	/// <param name="type">One of <c>SOFT_KEY_*</c>.</param>
	public void SetSoftLabel(int type, string label)
	{
		softLabel_[type] = label;
		UpdateSoftLabel();
	}

	public void UpdateSoftLabel() => softLabel_.CopyTo(showSoftLabel_, 0);

	public string GetSoftLabelL() => showSoftLabel_[SOFT_KEY_1];

	public string GetSoftLabelR() => showSoftLabel_[SOFT_KEY_2];

	/// <param name="id">One of <c>SOFT_KEY_*</c>.</param>
	public string GetSoftLabel(int id) => showSoftLabel_[id];

	/// <summary>From now on this label means back.</summary>
	public void RegistBackSoftLabel(string label)
	{
	}

	public void UnregistBackSoftLabel(string label)
	{
	}

	/// <summary>From now on this label means menu.</summary>
	public void RegistMenuSoftLabel(string label)
	{
	}

	public void UnregistMenuSoftLabel(string label)
	{
	}

	/// <summary>The main soft key whose label means back, or -1.</summary>
	public int GetShowBackSoftKey() => -1;

	/// <summary>The main soft key whose label means menu, or -1.</summary>
	public int GetShowMenuSoftKey() => -1;
}
