using System;
using System.Collections.Generic;

namespace data;

// Finding rows. Lists are in the order of the ids.
public partial class Character
{
	/// <summary>Somebody to show what people do.</summary>
	public static Character GetDefaultCharacter() => throw new NotImplementedException();

	public static int GetFindCustomerNum() => throw new NotImplementedException();

	public static int GetFindAnimalNum() => throw new NotImplementedException();

	public static List<Character> GetFindResidentList() => throw new NotImplementedException();

	public static List<Character> GetFindCustomerList() => throw new NotImplementedException();

	/// <summary>The customers who own a tent.</summary>
	public static List<Character> GetFindTentCustomerList() => throw new NotImplementedException();

	public bool IsCustomer() => Check(FLAG_CUSTOMER);

	public bool IsResident() => !IsCustomer();
}
