using System;
using data;
using ui.formula;
using zorva.framework.component;

namespace form;

// Ready-made windows. They still have to be pushed.
public partial class SubForm
{
	public const string BUTTONSTR_HAI_IIE = "はい\tいいえ";

	/// <summary>A message, or a question. The answer is the number of the button, and -1 when the player went back.</summary>
	/// <param name="buttons">
	/// The labels of the buttons with tabs between them. Without any, there is one that says that the message was read.
	/// </param>
	/// <param name="defaultSelect">The button that the cursor begins on: one that does no harm.</param>
	public static SubForm MakeDialog(string text, string buttons = "", int defaultSelect = 0)
	{
		SubForm dialog = new(TYPE_DIALOG);
		dialog.SetDialog(text, buttons);
		dialog.GetComponent<MessageDialogComponent>().SelectionIndex = defaultSelect;
		return dialog;
	}

	/// <summary>Somebody speaks.</summary>
	/// <param name="charaId">Who.</param>
	/// <param name="arg">The name that is shown; null or empty for the speaker's own.</param>
	public static SubForm MakeTalkForm(int charaId, string text, string arg) => MakeTalkForm(charaId, [text], arg);

	/// <param name="textList">One text a page.</param>
	/// <inheritdoc cref="MakeTalkForm(int, string, string)"/>
	public static SubForm MakeTalkForm(int charaId, string[] textList, string arg) => throw new NotImplementedException();

	/// <param name="talk">Who says what.</param>
	/// <param name="args">Says who speaks where the line doesn't; null if nobody knows.</param>
	/// <inheritdoc cref="MakeTalkForm(int, string, string)"/>
	public static SubForm MakeTalkForm(TalkData talk, string arg, CustomArgs args) => throw new NotImplementedException();

	/// <summary>A picture, with a text below it.</summary>
	/// <param name="type">One of the events of <see cref="EventWindow"/>.</param>
	public static SubForm MakeEvent(int type, string text) => MakeEvent([type], [text], null);

	/// <summary>Several events, one after the other.</summary>
	/// <param name="arg">What takes the place of the placeholders, with tabs between them; may be null.</param>
	/// <inheritdoc cref="MakeEvent(int, string)"/>
	public static SubForm MakeEvent(int[] types, string[] textList, string arg) => new(TYPE_EVENT)
	{
		eventTypes_ = types,
		eventTexts_ = Array.ConvertAll(textList, text => Replace(text, arg)),
	};

	/// <inheritdoc cref="MakeEvent(int[], string[], string)"/>
	public static SubForm MakeEvent(EventMessageData evt, string arg) => throw new NotImplementedException();

	/// <summary>An issue of the newsletter.</summary>
	/// <param name="id">Its row.</param>
	/// <inheritdoc cref="MakeEvent(int[], string[], string)"/>
	public static SubForm MakeNews(int id, string arg) => throw new NotImplementedException();

	/// <summary>Puts a message into the window.</summary>
	/// <inheritdoc cref="MakeDialog"/>
	public void SetDialog(string text, string buttons = "")
	{
		string[] labels = string.IsNullOrEmpty(buttons) ? [LT("了解")] : buttons.Split('\t');
		MessageDialogComponent message = GetComponent<MessageDialogComponent>();
		if (message == null)
			AddComponent(message = new MessageDialogComponent("msg"));
		message.SetText(text, labels, 0);
	}
}
