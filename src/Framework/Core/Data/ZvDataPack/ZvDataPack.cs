using System;
using System.Runtime.CompilerServices;

namespace zorva.framework.data;

/// <summary>
/// One thing that the game shows or hands around, with how many there are of it: a row of a data table, a number or any other
/// object.
/// </summary>
public abstract partial class ZvDataPack
{
	/// <summary>Where a character looks.</summary>
	public enum Directions
	{
		Left = 0,
		Front = 1,
		Right = 2,
	}

	/// <summary>Null for an empty pack.</summary>
	public Type Type { get; set; }

	/// <summary>It isn't the pack's own: others may have the same.</summary>
	public object Data { get; set; }

	public virtual int Num { get; set; }

	public int[] Argi { get; set; }

	public string[] Args { get; set; }

	/// <summary>Its place in a sorted list. It isn't saved.</summary>
	public long Sort { get; set; }

	/// <summary>What the player sees.</summary>
	public abstract string Name { get; }

	/// <summary>Is it this number?</summary>
	public static bool operator ==(ZvDataPack a, int b) => a is not null && a.Type == typeof(int) && (int)a.Data == b;

	public static bool operator !=(ZvDataPack a, int b) => !(a == b);

	public static bool operator ==(int a, ZvDataPack b) => b == a;

	public static bool operator !=(int a, ZvDataPack b) => !(b == a);

	/// <summary>One of a row, in a pack of the game's class.</summary>
	public static implicit operator ZvDataPack(BaseData d)
	{
		if (d == null)
			return null;
		ZvDataPack pack = (ZvDataPack)ZorvaEngine.Types.DataPack.Create();
		pack.Init(d.GetType(), d, 1, null, null, 0);
		return pack;
	}

	public void Init<T>(T data, int num, int[] argi, string[] args, long sort) => Init(typeof(T), data, num, argi, args, sort);

	public virtual void Init(Type type, object data, int num, int[] argi, string[] args, long sort) =>
		(Type, Data, Num, Argi, Args, Sort) = (type, data, num, argi, args, sort);

	/// <summary>The thing, if it is of this type.</summary>
	public T Get<T>() => Data is T data ? data : default;

	/// <summary>A pack with the same thing.</summary>
	public abstract ZvDataPack Clone();

	public override bool Equals(object obj) => ReferenceEquals(this, obj) || obj is int number && this == number;

	public override int GetHashCode() => RuntimeHelpers.GetHashCode(this);

	/// <summary>A number by which <see cref="DataFromId"/> finds an object that is no row; -1 if it has none.</summary>
	protected abstract int DataToId(Type type, object data);

	protected abstract object DataFromId(Type type, int id);
}
