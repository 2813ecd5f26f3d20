using System;
using System.Collections.Generic;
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
		where T : new()
	{
		types_[typeof(T).FullName] = typeof(T);
		factories_[typeof(T)] = () => new T();
	}

	public static Type Find(string fullName) =>
		types_.GetValueOrDefault(fullName) ?? throw new ArgumentException($"No type {fullName} is registered");

	public static Func<object> FactoryOf(Type type) =>
		factories_.GetValueOrDefault(type) ?? throw new ArgumentException($"The type {type.FullName} is not registered");
}
