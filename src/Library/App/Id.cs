using System;
using System.Collections.Generic;
using System.Reflection;
using java.io;
using zorva.vessa.util;

namespace zorva.vessa.ui;

/// <summary>A named number: what was touched, which kind of task runs, which state a soft key has.</summary>
public class Id : ISerializable
{
	/// <summary>Keeps one instance of each text, however often ids are read from saves.</summary>
	private static readonly HashSet<string> cache_ = [];

	public static readonly Id Empty = new();

	private readonly Type type_;
	private string name_;

	public Id()
		: this(-1)
	{
	}

	/// <param name="id">-1 stands for none.</param>
	/// <param name="type">The class that the number belongs to; the name is that of its static field with this id.</param>
	public Id(int id, Type type = null)
	{
		type_ = type;
		Value = id;
		Type = type?.FullName ?? "";
		Key = id == -1 ? "" : Regist(type == null ? id.ToString() : $"{Type}.{id}");
	}

	public int Value { get; set; }

	/// <summary>Full name of the class that the number belongs to, or "".</summary>
	public string Type { get; set; }
	public string Key { get; set; }
	public string Name => name_ ??= FindName();

	public static implicit operator int(Id id) => id.Value;

	public static bool operator ==(Id a, Id b) => a is null ? b is null : b is not null && a.Value == b.Value;

	public static bool operator !=(Id a, Id b) => !(a == b);

	public static bool operator ==(Id a, int b) => a is not null && a.Value == b;

	public static bool operator !=(Id a, int b) => !(a == b);

	/// <summary>The one instance that stands for all texts equal to this one.</summary>
	public static string Regist(string s)
	{
		if (s == null)
			return null;
		lock (cache_)
		{
			if (cache_.TryGetValue(s, out string known))
				return known;
			cache_.Add(s);
			return s;
		}
	}

	public override bool Equals(object obj) => obj is Id id && id.Value == Value || obj is int value && value == Value;

	public override int GetHashCode() => Value;

	public override string ToString()
	{
		int dot = Type.LastIndexOf('.');
		return $"{(dot < 0 ? "" : Type[(dot + 1)..] + ".")}{Name}({Value})";
	}

	public void Serialize(OutputStream os)
	{
		StreamUtil.WriteString(os, Name);
		StreamUtil.WriteString(os, Type);
		StreamUtil.WriteString(os, Key);
		StreamUtil.WriteInt(os, Value);
	}

	public void Deserialize(InputStream stream)
	{
		name_ = Regist(StreamUtil.ReadString(stream));
		Type = Regist(StreamUtil.ReadString(stream));
		Key = Regist(StreamUtil.ReadString(stream));
		Value = StreamUtil.ReadInt(stream);
	}

	private string FindName()
	{
		const BindingFlags OWN = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
		string name = "Unknown";
		foreach (FieldInfo field in type_?.GetFields(OWN) ?? [])
		{
			if (ReferenceEquals(field.GetValue(null), this))
				name = field.Name;
		}
		return name;
	}
}
