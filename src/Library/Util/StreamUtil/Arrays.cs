using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using java.io;
using Library;
using zorva.vessa.type;

namespace zorva.vessa.util;

/// <summary>Arrays, and values of which only the declared type is known.</summary>
public static partial class StreamUtil
{
	private static readonly Dictionary<Type, Form> forms_ = new()
	{
		[typeof(bool)] = new Form<bool>(WriteBoolean, ReadBoolean),
		[typeof(byte)] = new Form<byte>(WriteByte, ReadUnsignedByte),
		[typeof(sbyte)] = new Form<sbyte>(WriteByte, ReadByte),
		[typeof(short)] = new Form<short>(WriteShort, ReadShort),
		[typeof(ushort)] = new Form<ushort>(WriteShort, ReadUnsignedShort),
		[typeof(int)] = new Form<int>(WriteInt, ReadInt),
		[typeof(uint)] = new Form<uint>(WriteInt, ReadUnsignedInt),
		[typeof(long)] = new Form<long>(WriteLong, ReadLong),
		[typeof(ulong)] = new Form<ulong>(WriteLong, ReadUnsignedLong),
		[typeof(float)] = new Form<float>(WriteFloat, ReadFloat),
		[typeof(double)] = new Form<double>(WriteDouble, ReadDouble),
		[typeof(string)] = new Form<string>(WriteString, ReadString),
		[typeof(FixedFloat)] = new Form<FixedFloat>(WriteFixedFloat, ReadFixedFloat),
	};

	/// <summary>
	/// Writes the length in 1, 2, 8 or else 4 bytes, -1 for no array, and then the elements. Inner arrays take the same
	/// form.
	/// </summary>
	public static void WriteArray(OutputStream os, Array array, int arrayLengthBytes)
	{
		WriteLength(os, array?.Length ?? -1, arrayLengthBytes);
		if (array != null)
			FormOf(array.GetType().GetElementType(), arrayLengthBytes, nameof(WriteArray)).WriteAll(os, array);
	}

	/// <summary>
	/// Reads an array of the given type, or null. A destination is filled as far as both reach, and returned; at the end
	/// of the data it is returned as it is.
	/// </summary>
	public static Array ReadArray(InputStream stream, Array dst, Type type, int arrayLengthBytes)
	{
		// Older records end before the arrays that were added since.
		if (stream.Available() <= 0)
			return dst;
		Array array = ReadPresentArray(stream, type, arrayLengthBytes);
		if (array == null || dst == null)
			return array;
		Array.Copy(array, dst, Math.Min(array.Length, dst.Length));
		return dst;
	}

	public static T ReadArray<T>(InputStream stream, int arrayLengthBytes)
		where T : class =>
		ReadArray(stream, typeof(T), arrayLengthBytes) as T;

	public static Array ReadArray(InputStream stream, Array array, int arrayLengthBytes) =>
		ReadArray(stream, array, array.GetType(), arrayLengthBytes);

	public static Array ReadArray(InputStream stream, Type type, int arrayLengthBytes) =>
		ReadArray(stream, null, type, arrayLengthBytes);

	/// <summary>Writes a value in the form of its declared type, and refuses what could not be read again.</summary>
	public static void WriteObject(OutputStream os, object obj, Type type)
	{
		Form form = FormOf(type, 4, nameof(WriteObject));
		if (type.IsArray)
			WriteBoolean(os, obj != null);
		if (obj != null || !type.IsArray)
			form.Write(os, obj);
	}

	public static object ReadObject(InputStream stream, Type type)
	{
		Form form = FormOf(type, 4, nameof(ReadArray));
		return type.IsArray && !ReadBoolean(stream) ? null : form.Read(stream);
	}

	/// <summary>Unlike everywhere else, the byte in front is 1 when there is no array.</summary>
	public static void WriteDoubleIntArray(OutputStream os, int[][] data)
	{
		WriteBoolean(os, data == null);
		if (data != null)
			WriteArray(os, data, 4);
	}

	/// <summary>Writes the name of an enumeration's value.</summary>
	public static void WriteEnum(OutputStream os, Enum data) => WriteString(os, data.ToString());

	private static void WriteLength(OutputStream os, int length, int arrayLengthBytes)
	{
		int limit = arrayLengthBytes switch { 1 => sbyte.MaxValue, 2 => short.MaxValue, _ => int.MaxValue };
		if (length >= limit)
			throw new ArgumentException($"StreamUtil.WriteArray : out of range {length} >= {limit}");
		if (arrayLengthBytes == 1)
			WriteByte(os, (sbyte)length);
		else if (arrayLengthBytes == 2)
			WriteShort(os, (short)length);
		else if (arrayLengthBytes == 8)
			WriteLong(os, (long)length);
		else
			WriteInt(os, length);
	}

	private static Array ReadPresentArray(InputStream stream, Type type, int arrayLengthBytes)
	{
		long length = arrayLengthBytes switch
		{
			1 => ReadByte(stream),
			2 => ReadShort(stream),
			8 => ReadLong(stream),
			_ => ReadInt(stream),
		};
		Type elementType = type.GetElementType();
		return length == -1
			? null
			: FormOf(elementType, arrayLengthBytes, nameof(ReadArray)).ReadAll(stream, elementType, length);
	}

	private static Form FormOf(Type type, int arrayLengthBytes, string caller)
	{
		if (type.IsArray)
			return new Form<Array>(
				(os, array) => WriteArray(os, array, arrayLengthBytes),
				stream => ReadPresentArray(stream, type, arrayLengthBytes));
		if (forms_.TryGetValue(type, out Form form))
			return form;
		if (type.IsEnum)
			return new Form<object>(
				(os, value) => WriteInt(os, Convert.ToInt32(value)),
				stream => Enum.ToObject(type, ReadInt(stream)));
		if (!typeof(ISerializable).IsAssignableFrom(type))
			throw new ArgumentException($"StreamUtil.{caller} : unsupported by {type.FullName}");
		Func<object> make = Registration.FactoryOf(type);
		return new Form<ISerializable>(WriteObject, stream => ReadObject(stream, type, make));
	}

	private static ISerializable ReadObject(InputStream stream, Type type, Func<object> make)
	{
		bool present = ReadBoolean(stream);
		if (!present && !type.IsValueType)
			return null;
		ISerializable obj = (ISerializable)make();
		if (present)
			obj.Deserialize(stream);
		return obj;
	}

	/// <summary>How the values of one type are written and read, alone and as the elements of an array.</summary>
	private abstract class Form
	{
		public abstract void Write(OutputStream os, object value);

		public abstract object Read(InputStream stream);

		public abstract void WriteAll(OutputStream os, Array array);

		public abstract Array ReadAll(InputStream stream, Type elementType, long length);
	}

	private sealed class Form<T>(Action<OutputStream, T> write, Func<InputStream, T> read) : Form
	{
		public override void Write(OutputStream os, object value) => write(os, (T)value);

		public override object Read(InputStream stream) => read(stream);

		public override void WriteAll(OutputStream os, Array array)
		{
			foreach (T item in array as IEnumerable<T> ?? array.Cast<T>())
				write(os, item);
		}

		public override Array ReadAll(InputStream stream, Type elementType, long length)
		{
			// The length may come from damaged data, so memory is only taken as elements really arrive.
			List<T> items = new(checked((int)Math.Min(length, 1024)));
			while (items.Count < length)
				items.Add(read(stream));
			Array array = Array.CreateInstance(elementType, items.Count);
			((ICollection)items).CopyTo(array, 0);
			return array;
		}
	}
}
