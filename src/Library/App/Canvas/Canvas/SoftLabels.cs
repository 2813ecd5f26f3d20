using System;
using System.Collections.Generic;
using System.Linq;
using Host;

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

	// The first that is shown decides which soft key it is.
	private readonly List<string> backSoftLabels_ = ["戻る", "Back", "中止", "ｷｬﾝｾﾙ", "Cancel"];
	private readonly List<string> menuSoftLabels_ = ["メニュー", "ﾒﾆｭｰ", "Menu"];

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

	/// <summary>The key of the keyboard that presses a soft key, as it is written there.</summary>
	/// <param name="id">One of <c>SOFT_KEY_*</c>.</param>
	public string GetSoftKeyName(int id)
	{
		int key = KEY_SOFT1 << id;
		if (key == FindSoftKey(backSoftLabels_, SOFT_KEY_4))
			return "Esc";
		if (key == FindSoftKey(menuSoftLabels_, SOFT_KEY_4))
			return "M";
		return Array.Find(validKeys_, valid => 1 << valid.Id == key).Codes[^1] switch
		{
			Key.LeftShift => "Shift",
			Key.RightShift => "R Shift",
			Key.LeftControl => "Ctrl",
			Key.RightControl => "R Ctrl",
			var letter => letter.ToString(),
		};
	}

	/// <summary>From now on this label means back, whatever its case.</summary>
	public void RegistBackSoftLabel(string label) => Regist(backSoftLabels_, label);

	public void UnregistBackSoftLabel(string label) => Unregist(backSoftLabels_, label);

	/// <summary>From now on this label means menu, whatever its case.</summary>
	public void RegistMenuSoftLabel(string label) => Regist(menuSoftLabels_, label);

	public void UnregistMenuSoftLabel(string label) => Unregist(menuSoftLabels_, label);

	/// <summary>The main soft key whose label means back, or -1.</summary>
	public int GetShowBackSoftKey() => FindSoftKey(backSoftLabels_, SOFT_KEY_2);

	/// <summary>The main soft key whose label means menu, or -1.</summary>
	public int GetShowMenuSoftKey() => FindSoftKey(menuSoftLabels_, SOFT_KEY_2);

	/// <summary>
	/// The keyboard's back and menu keys press the soft key with such a label. Without one, the forms get the back key.
	/// </summary>
	private void ProcessBackKey(Key code)
	{
		IApplication app = IApplication.GetCurrentApp();
		if (code is not (Key.Escape or Key.Backspace or Key.M) || app.IsTermination())
			return;
		GetFocusKeypad().PressBack();
		int softKey = FindSoftKey(code == Key.M ? menuSoftLabels_ : backSoftLabels_, SOFT_KEY_4);
		if (softKey != -1)
			KeyDown(softKey, true);
		else if (!CheckInputGuard())
			app.GetFormManager()?.ProcessBackKey(code == Key.Escape);
	}

	/// <param name="last">The last soft key that counts.</param>
	private int FindSoftKey(List<string> labels, int last)
	{
		foreach (string label in labels)
		{
			for (int i = SOFT_KEY_1; i <= last; i++)
			{
				if (label.Equals(showSoftLabel_[i], StringComparison.OrdinalIgnoreCase))
					return KEY_SOFT1 << i;
			}
		}
		return -1;
	}

	private static void Regist(List<string> labels, string label)
	{
		if (!labels.Contains(label, StringComparer.OrdinalIgnoreCase))
			labels.Add(label);
	}

	private static void Unregist(List<string> labels, string label) =>
		labels.RemoveAll(l => l.Equals(label, StringComparison.OrdinalIgnoreCase));
}
