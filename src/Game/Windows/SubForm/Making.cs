using System;
using data;
using ui.formula;
using zorva.framework.component;
using zorva.vessa.ui;

namespace form;

// Ready-made windows. They still have to be pushed.
public partial class SubForm
{
	public const string BUTTONSTR_HAI_IIE = "はい\tいいえ";

	/// <summary>The kind of event over which everybody is happy.</summary>
	public const int EVENT_HAPPY = 0;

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
	/// <param name="arg">What takes the place of the placeholders, with tabs between; null or empty for the speaker's name.</param>
	[Obsolete("Nothing in the game calls this. Whatever people say is a row of TalkData.")]
	public static SubForm MakeTalkForm(int charaId, string text, string arg) => MakeTalkForm(charaId, [text], arg);

	/// <param name="textList">One text a page.</param>
	/// <inheritdoc cref="MakeTalkForm(int, string, string)"/>
	[Obsolete("Nothing in the game calls this. Whatever people say is a row of TalkData.")]
	public static SubForm MakeTalkForm(int charaId, string[] textList, string arg) =>
		MakeTalkForm(new TalkData { chara_ = charaId, next_ = -1, text_ = textList }, arg, null);

	/// <param name="talk">Who says what.</param>
	/// <param name="args">Says who speaks where the line doesn't; null if nobody knows.</param>
	/// <inheritdoc cref="MakeTalkForm(int, string, string)"/>
	public static SubForm MakeTalkForm(TalkData talk, string arg, CustomArgs args)
	{
		TextLayout.SetReplaceWord("<name>", S.strName);
		TextLayout.SetReplaceWord("<hisyoname>", LT(Character.data[Character.ID_HISYOKO].name_));
		int charaId = talk.chara_ == -1 && args != null ? args.TalkChara : talk.chara_;
		Character speaker = Character.data[Math.Max(charaId, 0)];
		return new SubForm(TYPE_TALK)
		{
			talk_ = talk,
			talkArg_ = string.IsNullOrEmpty(arg) ? speaker.name_ : arg,
			chara_ = speaker,
		};
	}

	/// <summary>A picture, with a text below it.</summary>
	/// <param name="type">The kind of event.</param>
	[Obsolete("Nothing in the game calls this.")]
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
	public static SubForm MakeEvent(EventMessageData evt, string arg) => MakeEvent(evt.type_, evt.text_, arg);

	/// <summary>An issue of the newsletter.</summary>
	/// <param name="id">Its row.</param>
	/// <inheritdoc cref="MakeEvent(int[], string[], string)"/>
	public static SubForm MakeNews(int id, string arg) => new(TYPE_NEWS)
	{
		text_ = LT(NewsData.data[id].text_, arg),
		name_ = NewsData.data[id].title_,
	};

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
