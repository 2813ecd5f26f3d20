using System.Collections.Generic;
using System.Linq;
using java.lang;
using zorva.vessa.util;

namespace zorva.vessa.system;

/// <summary>
/// A row of a server's table of players' data: whose it is, and columns of which some are to be written and others to be fetched.
/// A column may be both.
/// </summary>
public partial class GameDataRecord
{
	private int userId_ = -1;
	private int friendId_;
	private int number_;

	/// <summary>In the order in which they were added; of each name at most one to write and one to fetch.</summary>
	private List<Data> dataSet_ = [];

	/// <summary>Does the server have it?</summary>
	private bool exist_ = true;
	private readonly bool isInsert_;

	/// <summary>A new row of nobody's.</summary>
	public GameDataRecord()
		: this(-1, 0, true)
	{
	}

	/// <param name="friendId">Whose row it is.</param>
	/// <param name="number">Which one of his.</param>
	/// <param name="insert">Is it new? Otherwise it replaces another.</param>
	/// <param name="list">Its columns, as <see cref="AddList"/> reads them.</param>
	public GameDataRecord(int friendId, int number, bool insert, string list = null)
	{
		(friendId_, number_, isInsert_) = (friendId, number, insert);
		AddList(list);
	}

	/// <summary>One of the player's own rows.</summary>
	/// <inheritdoc cref="GameDataRecord(int, int, bool, string)"/>
	public GameDataRecord(int number, bool insert, string list = null)
		: this(ZorvaBase.GetInstance().GetFriendIdInt(), number, insert, list)
	{
	}

	/// <summary>Is it new for the server?</summary>
	internal bool IsInsert => isInsert_;

	internal bool HasColumns => dataSet_.Count > 0;

	public int GetUserId() => userId_;

	public int GetFriendId() => friendId_;

	public int GetNumber() => number_;

	/// <summary>After a request: did the server know the row?</summary>
	public bool Exist() => exist_;

	/// <summary>Asks for a column.</summary>
	public void Add(string name)
	{
		if (Find(name, false) == null)
			dataSet_.Add(new Data(name, null, false));
	}

	/// <summary>Gives a column a value, which may be null.</summary>
	public void Add(string name, byte[] data)
	{
		if (Find(name, true) is { } column)
			column.Value = data;
		else
			dataSet_.Add(new Data(name, data, true));
	}

	/// <inheritdoc cref="Add(string, byte[])"/>
	public void Add(string name, string value) => Add(name, value?.GetBytes());

	/// <inheritdoc cref="Add(string, byte[])"/>
	public void Add(string name, long value) => Add(name, value.ToString());

	/// <summary>Adds several columns: "name" asks for one, "name=text" gives it a value.</summary>
	/// <param name="list">With commas between them; may be null.</param>
	public void AddList(string list)
	{
		foreach (string item in StringUtil.Split(list, ","))
		{
			int sign = item.IndexOf('=');
			if (sign < 0)
				Add(item);
			else
				Add(item[..sign].Trim(), item[(sign + 1)..]);
		}
	}

	/// <summary>Takes the value of a column that was asked for. Others are none of ours.</summary>
	public void Acquire(string name, byte[] data)
	{
		if (Find(name, false) is { } column)
			(column.Value, column.Acquired) = (data, true);
	}

	/// <summary>Is there a column whose value is known?</summary>
	public bool Contains(string name) => Find(name) != null;

	/// <param name="def">For a column that isn't known, or has no value.</param>
	/// <inheritdoc cref="Contains"/>
	public bool TryGetData(string name, out byte[] to, byte[] def)
	{
		Data column = Find(name);
		to = column?.Value ?? def;
		return column != null;
	}

	/// <inheritdoc cref="TryGetData"/>
	public bool TryGetString(string name, out string to, string def)
	{
		to = GetString(name) ?? def;
		return Contains(name);
	}

	/// <inheritdoc cref="TryGetData"/>
	public bool TryGetInteger(string name, out int to, int def)
	{
		to = GetString(name) is { } text ? int.Parse(text) : def;
		return Contains(name);
	}

	/// <inheritdoc cref="TryGetData"/>
	public bool TryGetValue(string name, out long to, long def)
	{
		to = GetString(name) is { } text ? long.Parse(text) : def;
		return Contains(name);
	}

	/// <summary>Null for a column that isn't known, or has no value.</summary>
	public byte[] GetData(string name) => Find(name)?.Value;

	/// <inheritdoc cref="GetData"/>
	public string GetString(string name) => GetData(name) is { } data ? JString.New(data) : null;

	/// <summary>The lowest number for a column that isn't known, or has no value.</summary>
	public int GetInteger(string name) => TryGetInteger(name, out int value, int.MinValue) ? value : int.MinValue;

	/// <inheritdoc cref="GetInteger"/>
	public long GetValue(string name) => TryGetValue(name, out long value, long.MinValue) ? value : long.MinValue;

	public string[] GetNames() => [.. dataSet_.Select(column => column.Name).Distinct()];

	/// <summary>One that can be changed by itself.</summary>
	public GameDataRecord Clone() => Copy(userId_, dataSet_);

	/// <summary>What goes to the server: the columns to write, or those to fetch.</summary>
	/// <param name="to_set">Those to write? Columns of other tables, which have a dot in their names, can't be.</param>
	public GameDataRecord Copy(bool to_set) =>
		Copy(-1, dataSet_.Where(column => column.ToSet == to_set && !(to_set && column.Name.Contains('.'))));

	public override string ToString()
	{
		IEnumerable<string> columns = dataSet_.Select(column =>
			$"\n{(column.ToSet ? "set" : "get")}:{column.Name}:{(column.Value == null ? "null" : JString.New(column.Value))}");
		return $"userId [{userId_}] friendId [{friendId_}] number [{number_}]{string.Concat(columns)}";
	}

	/// <summary>The copy for an answer. It exists as soon as the server says so.</summary>
	internal GameDataRecord CloneForAnswer()
	{
		GameDataRecord copy = Clone();
		copy.exist_ = false;
		return copy;
	}

	private GameDataRecord Copy(int userId, IEnumerable<Data> columns) =>
		new(friendId_, number_, isInsert_) { userId_ = userId, dataSet_ = [.. columns.Select(column => column.Clone())] };

	/// <summary>What the server said goes before what it was told.</summary>
	private Data Find(string name) => Find(name, false) is { Acquired: true } column ? column : Find(name, true);

	private Data Find(string name, bool toSet) => dataSet_.Find(column => column.ToSet == toSet && column.Name == name);

	/// <summary>A column.</summary>
	/// <param name="toSet">Is its value for the server? Otherwise it comes from there.</param>
	private sealed class Data(string name, byte[] value, bool toSet)
	{
		public string Name => name;
		public byte[] Value { get; set; } = value;
		public bool ToSet => toSet;

		/// <summary>Has the value come?</summary>
		public bool Acquired { get; set; }

		public Data Clone() => new(name, (byte[])Value?.Clone(), toSet) { Acquired = Acquired };
	}
}
