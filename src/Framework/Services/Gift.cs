using System;
using System.Linq;
using System.Text.RegularExpressions;
using java.io;
using zorva.framework.script;
using zorva.vessa.util;

namespace zorva.framework.system;

/// <summary>Something that the service has for the player: an item to tell him of, or a call of the game's expression language.</summary>
public partial class Gift : ISerializable
{
	private const char SCRIPT = '@';

	public Gift()
	{
	}

	public Gift(Creators creator, string data) => (Creator, Data) = (creator, data);

	public enum Creators
	{
		/// <summary>It makes good for something.</summary>
		Compensation = 0,

		/// <summary>It came with a message.</summary>
		Push = 1,
	}

	public Creators Creator { get; set; }

	/// <summary>
	/// An item with "_" and its number behind. Or "@", the numbers of a property and its arguments, "|", texts, "|", and the
	/// numbers that the call reaches as $0, $1 and so on.
	/// </summary>
	public string Data { get; set; }

	internal bool IsScript => Data?.StartsWith(SCRIPT) == true;

	public void Serialize(OutputStream os)
	{
		StreamUtil.WriteInt(os, (int)Creator);
		StreamUtil.WriteString(os, Data);
	}

	public void Deserialize(InputStream stream)
	{
		Creator = (Creators)StreamUtil.ReadInt(stream);
		Data = StreamUtil.ReadString(stream);
	}

	/// <summary>The gift that a message brings; null for none. A call must be one that the game allows.</summary>
	internal static string FromMessage(string value)
	{
		if (Medal().IsMatch(value))
			return value;
		if (!Event().IsMatch(value))
			return null;
		string[] numbers = value.Split('_')[1..];
		return numbers.All(number => int.TryParse(number, out _)) && ScriptEngine.formula_.CheckGift(int.Parse(numbers[0]))
			? SCRIPT + string.Join(',', numbers)
			: null;
	}

	/// <summary>How many of an item there are.</summary>
	internal int GetCount()
	{
		string[] parts = (Data ?? "").Split('_');
		return parts.Length == 1 ? 1 : int.TryParse(parts[1], out int count) ? count : 0;
	}

	/// <summary>The property to call, with its arguments. It throws for what is no number.</summary>
	internal int[] GetCall() => GetNumbers(0);

	internal int[] GetArguments() => GetNumbers(2);

	private int[] GetNumbers(int section) =>
		Data[1..].Split('|').ElementAtOrDefault(section) is { Length: > 0 } text ? Array.ConvertAll(text.Split(','), int.Parse) : [];

	[GeneratedRegex(@"^medal_[0-9]{1,9}\z")]
	private static partial Regex Medal();

	[GeneratedRegex(@"^evt_[0-9_]+\z")]
	private static partial Regex Event();
}
