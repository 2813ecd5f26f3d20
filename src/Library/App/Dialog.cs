using System;
using zorva.vessa.native;

namespace zorva.vessa.ui;

/// <summary>A message with buttons. Any thread may show one; the game stands still until the player answers.</summary>
public class Dialog
{
	public const int DIALOG_INFO = 0;
	public const int DIALOG_WARNING = 1;
	public const int DIALOG_ERROR = 2;
	public const int DIALOG_YESNO = 3;
	public const int DIALOG_YESNOCANCEL = 4;

	public const int BUTTON_OK = 1;
	public const int BUTTON_CANCEL = 2;
	public const int BUTTON_YES = 4;
	public const int BUTTON_NO = 8;

	private readonly int type_;
	private readonly string title_;
	private string msg_ = "";
	private string url_;
	private string[] cmds_;

	public Dialog(int type, string title)
	{
		type_ = type;
		title_ = Language.TranslateText(title, true);
	}

	/// <summary>Is "no" chosen at first, since something ends with "yes"?</summary>
	public bool Careful { get; set; }

	public delegate void OnFinishMethod(int result);

	/// <summary>Shows a message without a callback, a link or captions of its own.</summary>
	/// <returns>One of <c>BUTTON_*</c>.</returns>
	public static int Show(int type, string title, string msg)
	{
		Dialog dialog = new(type, title);
		dialog.SetText(msg);
		return dialog.Show();
	}

	/// <param name="msg">"&lt;br&gt;" breaks the line. A tab and an address may follow, which OK and yes open.</param>
	public void SetText(string msg)
	{
		string[] parts = msg.Split('\t', StringSplitOptions.TrimEntries);
		msg_ = Language.TranslateText(parts[0], true).Replace("<br>", "\n");
		url_ = parts.Length > 1 ? parts[1] : null;
	}

	/// <summary>Other captions for the kind's buttons, in their order.</summary>
	public void SetButtons(string[] buttons) => cmds_ = buttons;

	/// <returns>One of <c>BUTTON_*</c>.</returns>
	public int Show() => ShowSelection();

	/// <param name="onFinishMethod">Gets the answer; may be null.</param>
	public void Show(OnFinishMethod onFinishMethod)
	{
		int result = ShowSelection();
		onFinishMethod?.Invoke(result);
	}

	/// <returns>One of <c>BUTTON_*</c>.</returns>
	public int ShowSelection()
	{
		int result = ZorvaPlugin.ShowDialog(type_, title_, msg_, cmds_, Careful);
		if (url_ != null && result is BUTTON_YES or BUTTON_OK)
			Canvas.OpenBrowser(url_);
		Canvas.GetInstance().ClearKeyBuffer();
		return result;
	}

	/// <summary>Captions and answers of the kind's buttons, from left to right. The last one is what Escape presses.</summary>
	internal static (string Caption, int Result)[] GetButtons(int type) => type switch
	{
		DIALOG_YESNO => [("はい", BUTTON_YES), ("いいえ", BUTTON_NO)],
		DIALOG_YESNOCANCEL => [("はい", BUTTON_YES), ("いいえ", BUTTON_NO), ("中止", BUTTON_CANCEL)],
		_ => [("了解", BUTTON_OK)],
	};
}
