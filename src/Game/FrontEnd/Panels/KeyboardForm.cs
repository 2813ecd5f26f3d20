using System;
using form;
using panel;
using zorva.framework.form;

namespace system.form;

/// <summary>Asks the player for a text, and closes with it.</summary>
[Obsolete("Nothing in the game calls this. MainPanel asks for names.")]
public class KeyboardForm() : MyFormBase(FormStyles.Dialog)
{
	public const int FORMID_KEYBOARD = 910;

	/// <summary>Whatever number the opener gives it.</summary>
	public int inputID_ = -1;

	/// <summary>Says what the player is to type.</summary>
	public string title_;

	/// <summary>What stands there at first.</summary>
	public string text_;

	/// <summary>In letters of half the usual width.</summary>
	public int maxLength_;

	/// <summary>The player's text, or <see cref="text_"/> if he went back; null before.</summary>
	public string resultText_;

	/// <summary>Did the player enter a text?</summary>
	public bool isChange_;

	private bool open_;

	/// <inheritdoc cref="KeyboardForm"/>
	public static KeyboardForm MakeKeyboardForm(int inputID, string title, string text, int maxLength) =>
		new() { inputID_ = inputID, title_ = title, text_ = text, maxLength_ = maxLength };

	public override bool Init()
	{
		base.Init();
		open_ = false;
		return true;
	}

	public override bool Update()
	{
		base.Update();
		if (open_)
			return true;
		open_ = true;
		new MainPanel(title_, text_, maxLength_).Show(canvas_, text =>
		{
			isChange_ = text != null;
			resultText_ = text ?? text_;
			Pop();
		});
		return true;
	}

	public override string ToString() => nameof(KeyboardForm);
}
