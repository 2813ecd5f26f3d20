using System;
using System.Linq;

namespace zorva.vessa.util;

public static class EnumArray
{
	/// <summary>The length of an array that has a place for every value of an enumeration.</summary>
	public static int GetLength(Type type) => Enum.GetValues(type).Cast<object>().Select(Convert.ToInt32).Append(-1).Max() + 1;
}
