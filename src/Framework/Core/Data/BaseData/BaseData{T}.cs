using java.io;
using zorva.vessa.util;

namespace zorva.framework.data;

/// <summary>A row and, in its static members, the table of all such rows.</summary>
/// <typeparam name="T">The row class itself.</typeparam>
public abstract class BaseData<T> : BaseData
	where T : BaseData<T>, new()
{
	private static readonly DataTable table_ = new RowTable();
	private static T[] data_ = [];

	/// <summary>The rows by id. Null where there is none.</summary>
	public static T[] data
	{
		get => data_;
		set => data_ = value ?? [];
	}

	internal sealed override DataTable Table => table_;

	/// <summary>The row that a column names, or a saved game. Null for -1, and for one that the table doesn't have.</summary>
	public static T Find(int id) => (uint)id < (uint)data_.Length ? data_[id] : null;

	public static T[] LoadAll(JarInflater jar, string file)
	{
		table_.LoadAll(jar, file);
		return data_;
	}

	/// <param name="text">The whole table; null for an empty one.</param>
	public static T[] LoadAll(string text)
	{
		table_.LoadAll(text);
		return data_;
	}

	/// <summary>Finds out again which fields a new game resets, now that other tables may have changed the rows.</summary>
	public static void UpdateInitialValues() => table_.UpdateInitialValues();

	public static byte[] SerializeAll() => table_.SerializeAll();

	public static void SerializeAll(OutputStream stream) => table_.SerializeAll(stream);

	public static void DeserializeAll(byte[] data) => table_.DeserializeAll(data);

	public static void DeserializeAll(InputStream stream) => table_.DeserializeAll(stream);

	/// <summary>The id of the first row with that name; an error without any.</summary>
	public static int GetId(string name) => table_.GetId(name);

	/// <param name="name">Empty for the default.</param>
	/// <param name="defaultId">What an empty name stands for.</param>
	public static int GetId(string name, int defaultId) => string.IsNullOrEmpty(name) ? defaultId : GetId(name);

	public static bool TryGetId(string name, out int id) => (id = SearchID(name)) >= 0;

	/// <summary>The id of the first row with that name, or -1.</summary>
	public static int SearchID(string name) => table_.SearchID(name);

	private sealed class RowTable : DataTable
	{
		public RowTable()
			: base(typeof(T))
		{
		}

		public override BaseData[] Rows => data_;

		internal override BaseData Create() => new T();

		internal override void Resize(int length) => System.Array.Resize(ref data_, length);
	}
}
