using System.Collections.Generic;
using System.Linq;
using java.io;
using zorva.framework.data;
using zorva.framework.script;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.component;

/// <summary>
/// Short notices on bars at the lower edge. A notice may have a script, which runs when it appears; only those are saved. All
/// widgets of this kind show the same notices.
/// </summary>
public partial class ZvPopupMessageComponent : ComponentBase, ISerializable
{
	/// <summary>Updates between two notices that float.</summary>
	private const int WAIT = 3;

	internal static readonly List<Message> messages_ = [];

	/// <summary>The bars of the kinds of notices, by their frames.</summary>
	private static readonly List<int> settings_ = [];

	private readonly PopupStyles style_;

	/// <summary>The notices at the beginning of an update. Scripts may add and remove some.</summary>
	private readonly List<Message> present_ = [];

	/// <summary>Updates until the next notice.</summary>
	private int wait_;

	public ZvPopupMessageComponent(string name, PopupStyles type)
		: base(name)
	{
		style_ = type;
		Size = default;
		ForeColor = Graphics.BLACK;
	}

	public enum PopupStyles
	{
		/// <summary>One after the other, above those that stay.</summary>
		Float = 0,

		/// <summary>New ones rise from below and push the others up.</summary>
		BottomUp = 1,
	}

	/// <summary>Updates in which a notice comes, and in which it goes.</summary>
	public int MoveTime { get; set; } = 8;

	/// <summary>Updates in between.</summary>
	public int ShowTime { get; set; } = 44;

	// From below, no more come at once, nor stay. Others have to wait until those are gone; of those that stay, the older ones.
	public int MostPassing { get; set; } = int.MaxValue;
	public int MostFixed { get; set; } = int.MaxValue;

	/// <summary>How many there are that don't stay.</summary>
	public int Count => messages_.Count(message => !message.Fixed);

	/// <summary>Registers a kind of notices.</summary>
	/// <param name="image">The frame of its bar.</param>
	/// <returns>Its number.</returns>
	public static int Regist(int image)
	{
		settings_.Add(image);
		return settings_.Count - 1;
	}

	/// <summary>Adds a notice.</summary>
	/// <param name="id">Its kind; -1 for none.</param>
	/// <param name="text">Null for a script that shows nothing.</param>
	/// <param name="chara">Who is shown with it, or null.</param>
	/// <param name="script">Runs when it appears; null for none.</param>
	/// <param name="option">Whatever the game needs to draw it, or null.</param>
	/// <param name="key">By which it is found; may be null.</param>
	public Message Add(int id, string text, ZvDataPack chara, ScriptData script, int[] option, string key)
	{
		Message message = new()
		{
			Id = id,
			Image = settings_.ElementAtOrDefault(id),
			Chara = chara,
			Script = script,
			Text = text,
			Option = option,
			Key = key,
			Reserve = script != null,
		};
		// Those that stay are the lowest.
		int last = style_ == PopupStyles.BottomUp ? messages_.FindIndex(static other => other.Fixed) : -1;
		messages_.Insert(last < 0 ? messages_.Count : last, message);
		return message;
	}

	/// <inheritdoc cref="Add(int, string, ZvDataPack, ScriptData, int[], string)"/>
	public Message Add(string text, ZvDataPack chara, ScriptData script, int[] option, string key) =>
		Add(-1, text, chara, script, option, key);

	/// <summary>Runs a script when the present notices are gone.</summary>
	public Message Add(ScriptData script) => Add(null, null, script, null, null);

	/// <summary>Adds a notice that stays until it is removed.</summary>
	/// <inheritdoc cref="Add(int, string, ZvDataPack, ScriptData, int[], string)"/>
	public Message AddFixedMessage(int id, string text, ZvDataPack chara, ScriptData script, int[] option, string key)
	{
		Message message = Add(id, text, chara, script, option, key);
		message.Fixed = true;
		if (style_ == PopupStyles.Float)
		{
			messages_.Remove(message);
			messages_.Insert(0, message);
		}
		return message;
	}

	/// <inheritdoc cref="AddFixedMessage(int, string, ZvDataPack, ScriptData, int[], string)"/>
	public Message AddFixedMessage(string text, ZvDataPack chara, ScriptData script, int[] option, string key) =>
		AddFixedMessage(-1, text, chara, script, option, key);

	/// <summary>Removes all notices with a key.</summary>
	/// <param name="key">Null for those without one.</param>
	public void Remove(string key) => messages_.RemoveAll(message => message.Key == key);

	/// <summary>The first notice with a key, or null.</summary>
	/// <inheritdoc cref="Remove"/>
	public Message Get(string key)
	{
		foreach (Message message in messages_)
		{
			if (message.Key == key)
				return message;
		}
		return null;
	}

	/// <summary>Removes all but those with a script.</summary>
	public void Clear() => messages_.RemoveAll(static message => message.Script == null);

	/// <summary>Writes the notices with a script.</summary>
	public virtual void Serialize(OutputStream stream)
	{
		Message[] saved = [.. messages_.Where(static message => message.Script != null)];
		StreamUtil.WriteInt(stream, saved.Length);
		foreach (Message message in saved)
			message.Serialize(stream);
	}

	/// <summary>Replaces all notices by saved ones.</summary>
	public virtual void Deserialize(InputStream stream)
	{
		messages_.Clear();
		for (int count = StreamUtil.ReadInt(stream); count > 0; count--)
		{
			Message message = new();
			message.Deserialize(stream);
			messages_.Add(message);
		}
	}

	protected override void OnUpdate()
	{
		if (wait_ > 0)
		{
			wait_--;
			return;
		}
		present_.Clear();
		present_.AddRange(messages_);
		if (style_ == PopupStyles.BottomUp)
			Release();
		(int passing, int staying) = (0, 0);
		foreach (Message message in present_)
		{
			if (!messages_.Contains(message) || style_ == PopupStyles.BottomUp && Waits(message, ref passing, ref staying))
				continue;
			if (!Step(message))
			{
				messages_.Remove(message);
				wait_ = style_ == PopupStyles.Float ? WAIT : 0;
			}
			if (style_ == PopupStyles.Float && !message.Fixed)
				break;
		}
	}

	/// <summary>Lets the next notice with a script appear when no other is shown that will go.</summary>
	private static void Release()
	{
		if (!messages_.Exists(static message => !message.Fixed && !message.Reserve)
			&& messages_.Find(static message => message.Reserve) is { } next)
			next.Reserve = false;
	}

	/// <summary>Does a notice that comes from below have to wait for others?</summary>
	/// <param name="passing">How many before it come and go; this one is added.</param>
	/// <param name="staying">How many before it stay; this one is added.</param>
	private bool Waits(Message message, ref int passing, ref int staying) =>
		message.Reserve || (message.Fixed ? ++staying > MostFixed : ++passing > MostPassing);

	/// <returns>Does it go on?</returns>
	private bool Step(Message message)
	{
		// Counted first: a script that fails or saves the game must not run again.
		if (message.Frame++ == 0 && message.Script != null)
			ScriptEngine.Execute(message.Script);
		return message.Text != null && (message.Fixed || message.Frame <= ShowTime + 2 * MoveTime);
	}
}
