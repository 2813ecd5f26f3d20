using System;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using zorva.framework.data;

namespace Game.Tests;

/// <summary>Remembers what all fields of some classes and objects hold that can change.</summary>
internal sealed class KeptFields
{
	private const BindingFlags ANY = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

	private readonly (FieldInfo Field, object? Owner, object? Value)[] fields_;

	/// <param name="classes">Their static fields, but for those with rows: they belong to the tables.</param>
	/// <param name="objects">Their own fields.</param>
	public KeptFields(IEnumerable<Type> classes, params object[] objects) => fields_ =
	[
		.. from type in classes
			where !type.ContainsGenericParameters
			from field in type.GetFields(ANY | BindingFlags.Static)
			where IsChangeable(field) && !field.FieldType.IsAssignableTo(typeof(BaseData[]))
			select (field, (object?)null, field.GetValue(null)),
		.. from owner in objects
			from type in GetBases(owner.GetType())
			from field in type.GetFields(ANY | BindingFlags.Instance)
			where IsChangeable(field)
			select (field, owner, field.GetValue(owner)),
	];

	public void PutBack()
	{
		foreach ((FieldInfo field, object? owner, object? value) in fields_)
			field.SetValue(owner, value);
	}

	private static IEnumerable<Type> GetBases(Type? type) => type == null ? [] : [type, .. GetBases(type.BaseType)];

	private static bool IsChangeable(FieldInfo field) => !field.IsLiteral && !field.IsInitOnly;
}
