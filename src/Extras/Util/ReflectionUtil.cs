using System;
using System.IO;
using System.Linq;
using System.Reflection;
using System.Text.RegularExpressions;

namespace zorva.vessa.util;

/// <summary>
/// Reaches types and their public members by name. A type is named in full, with its assembly in front when that isn't
/// the name's first part: "[System.Runtime] System.String".
/// </summary>
public static partial class ReflectionUtil
{
	public static Assembly GetAssembly(string typeFullName)
	{
		Match match = InAssembly().Match(typeFullName);
		string name = match.Success ? match.Groups[1].Value : typeFullName[..typeFullName.IndexOf('.')];
		try
		{
			return Assembly.Load(name);
		}
		catch (IOException e)
		{
			throw new Exception("DLLが見つかりません:" + name, e);
		}
	}

	/// <summary>Finds a nested type also when its name has a point before the inner name.</summary>
	public static Type GetType(string typeFullName)
	{
		Assembly assembly = GetAssembly(typeFullName);
		Match match = InAssembly().Match(typeFullName);
		string name = match.Success ? match.Groups[2].Value : typeFullName;
		while (true)
		{
			Type type = assembly.GetType(name);
			if (type != null)
				return type;
			int point = name.LastIndexOf('.');
			if (point < 0)
				throw new Exception("クラスが見つかりません:" + typeFullName);
			name = name[..point] + "+" + name[(point + 1)..];
		}
	}

	/// <param name="type">The class.</param>
	/// <param name="methodName">A bracket and what follows it are ignored.</param>
	/// <param name="args">The method takes exactly the types of these; null when its name alone tells it.</param>
	public static MethodInfo GetMethod(Type type, string methodName, object[] args)
	{
		string name = methodName.Split('(')[0];
		MethodInfo method = args == null
			? type.GetMethod(name, BindingFlags.Public | BindingFlags.Static) ?? type.GetMethod(name)
			: Array.Find(type.GetMethods(), method => method.Name == name && Takes(method, args));
		return method ?? throw new Exception($"メソッド名が見つかりません:{type.FullName}.{name}");
	}

	public static MethodInfo GetMethod(string typeFullName, string methodName, object[] args) =>
		GetMethod(GetType(typeFullName), methodName, args);

	/// <summary>Calls a static method.</summary>
	public static void Invoke(string typeFullName, string methodName, object[] args) =>
		Invoke<object>(typeFullName, methodName, args);

	public static void Invoke(object obj, string methodName, object[] args) => Invoke<object>(obj, methodName, args);

	/// <summary>Calls a static method.</summary>
	public static T Invoke<T>(string typeFullName, string methodName, object[] args) =>
		(T)GetMethod(typeFullName, methodName, args).Invoke(null, args);

	public static T Invoke<T>(object obj, string methodName, object[] args) =>
		(T)GetMethod(obj.GetType(), methodName, args).Invoke(obj, args);

	public static FieldInfo GetField(Type type, string fieldName) =>
		type.GetField(fieldName) ?? throw new Exception($"フィールド名が見つかりません:{type.FullName}.{fieldName}");

	public static FieldInfo GetField(string typeFullName, string fieldName) => GetField(GetType(typeFullName), fieldName);

	public static PropertyInfo GetProperty(Type type, string propertyName) =>
		type.GetProperty(propertyName) ?? throw new Exception($"プロパティ名が見つかりません:{type.FullName}.{propertyName}");

	public static PropertyInfo GetProperty(string typeFullName, string propertyName) =>
		GetProperty(GetType(typeFullName), propertyName);

	/// <summary>Reads a static field or property.</summary>
	public static T GetValue<T>(string typeFullName, string fieldName) => (T)GetValue(GetType(typeFullName), null, fieldName);

	/// <summary>Reads a field or property of an object.</summary>
	public static T GetValue<T>(object obj, string fieldName) => (T)GetValue(obj.GetType(), obj, fieldName);

	/// <summary>Sets a static field or property.</summary>
	public static void SetValue(string typeFullName, string fieldName, object value) =>
		SetValue(GetType(typeFullName), null, fieldName, value);

	/// <summary>Sets a field or property of an object.</summary>
	public static void SetValue(object obj, string fieldName, object value) =>
		SetValue(obj.GetType(), obj, fieldName, value);

	/// <summary>The value of an enumeration by its number.</summary>
	public static object GetEnum(string typeFullName, int value) => Enum.ToObject(GetType(typeFullName), value);

	private static object GetValue(Type type, object obj, string name) =>
		type.GetField(name) is FieldInfo field ? field.GetValue(obj) : GetProperty(type, name).GetValue(obj);

	private static void SetValue(Type type, object obj, string name, object value)
	{
		if (type.GetField(name) is FieldInfo field)
			field.SetValue(obj, value);
		else
			GetProperty(type, name).SetValue(obj, value);
	}

	private static bool Takes(MethodInfo method, object[] args) =>
		method.GetParameters().Select(parameter => parameter.ParameterType).SequenceEqual(args.Select(arg => arg?.GetType()));

	[GeneratedRegex(@"\[([a-zA-Z0-9_.]+)\]\s*([a-zA-Z0-9_.]+)")]
	private static partial Regex InAssembly();
}
