using System;
using System.Collections.Generic;
using System.Reflection;
using System.Runtime.ExceptionServices;
using zorva.vessa.m3d4.util3d;
using zorva.vessa.type;

namespace Library;

/// <summary>
/// The types that can be made by the full name that a save or a table gives, or from a declared type. No other type is
/// ever made that way. The rooms above add their own at start.
/// </summary>
public static class Registration
{
	private static readonly Dictionary<string, Type> types_ = [];
	private static readonly Dictionary<Type, Func<object>> factories_ = [];

	static Registration()
	{
		Add<bool>();
		Add<byte>();
		Add<sbyte>();
		Add<short>();
		Add<ushort>();
		Add<int>();
		Add<uint>();
		Add<long>();
		Add<ulong>();
		Add<float>();
		Add<double>();
		Add(typeof(string), () => "");
		Add<Point>();
		Add<PointF>();
		Add<Location>();
		Add<Size>();
		Add<SizeF>();
		Add<Rect>();
		Add<RectF>();
		Add<Circle>();
		Add<CircleF>();
		Add<Cylinder>();
		Add<CylinderF>();
		Add<Padding>();
		Add<PaddingF>();
		Add<Color>();
		Add<FixedFloat>();
		Add<Vector3D>();
	}

	public static void Add<T>()
		where T : new() =>
		Add(typeof(T), () => Make<T>());

	/// <param name="type">What is made.</param>
	/// <param name="make">Makes one.</param>
	public static void Add(Type type, Func<object> make)
	{
		types_[type.FullName] = type;
		factories_[type] = make;
	}

	/// <summary>Makes one. An error in its constructor comes as it is, for the player may get to read it.</summary>
	public static T Make<T>()
		where T : new()
	{
		try
		{
			return new T();
		}
		catch (TargetInvocationException e)
		{
			ExceptionDispatchInfo.Throw(e.InnerException);
			throw;
		}
	}

	public static Type Find(string fullName) =>
		FindOrNull(fullName) ?? throw new ArgumentException($"No type {fullName} is registered");

	/// <summary>Null for an unknown name. That of an array is the name of its elements with "[]" behind it.</summary>
	public static Type FindOrNull(string fullName) => fullName.EndsWith("[]", StringComparison.Ordinal)
		? FindOrNull(fullName[..^2])?.MakeArrayType()
		: types_.GetValueOrDefault(fullName);

	public static Func<object> FactoryOf(Type type) =>
		factories_.GetValueOrDefault(type) ?? throw new ArgumentException($"The type {type.FullName} is not registered");
}
