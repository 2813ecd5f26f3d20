/*
 * Checks the lookup of types and members by text. A type is written as its assembly in brackets
 * and then its full name, with a dot also before a nested type. A string as target reaches static
 * members, an object its own ones.
 */
using System;
using Xunit;
using zorva.vessa.util;

namespace Library.Tests.Util;

public class ReflectionUtilTest
{
	private const string TARGET = "[Library.Tests] Library.Tests.Util.ReflectionUtilTest.Target";

	[Fact]
	public void MembersAreFoundByName()
	{
		Target target = new();
		// The types in brackets choose the overload; the next call has none and is matched to the
		// string version.
		Assert.Equal(3, ReflectionUtil.Invoke<int>(TARGET, "Sum(int, int)", [1, 2]));
		Assert.Equal("ab", ReflectionUtil.Invoke<string>(target, "Sum", ["a", "b"]));
		ReflectionUtil.SetValue(target, "Name", "new");
		// SetValue handles properties and fields alike.
		ReflectionUtil.SetValue(TARGET, "count", 5);
		Assert.Equal(("new", 5), (target.Name, ReflectionUtil.GetValue<int>(TARGET, "count")));
		Assert.Equal(DayOfWeek.Friday, ReflectionUtil.GetEnum("[System.Runtime] System.DayOfWeek", 5));
	}

	[Theory]
	[InlineData("Nowhere.Type", "Any", "DLLが見つかりません:Nowhere")]
	[InlineData("[Library.Tests] Tests.Missing", "Any", "クラスが見つかりません:[Library.Tests] Tests.Missing")]
	[InlineData(TARGET, "Missing(int)", "メソッド名が見つかりません:Library.Tests.Util.ReflectionUtilTest+Target.Missing")]
	[InlineData(TARGET, "Hidden", "メソッド名が見つかりません:Library.Tests.Util.ReflectionUtilTest+Target.Hidden")]
	public void WhatIsMissingIsNamed(string type, string method, string message) =>
		Assert.Equal(message, Assert.Throws<Exception>(() => ReflectionUtil.GetMethod(type, method, [])).Message);

	public class Target
	{
		public static int count;

		public string Name { get; set; } = "";

		public static int Sum(int a, int b) => a + b;

		public string Sum(string a, string b) => a + b;

		internal static void Hidden()
		{
		}
	}
}
