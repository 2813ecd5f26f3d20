using System;
using System.Collections.Generic;
using System.Linq;

namespace data;

// Finding rows. Lists are in the order of the ids.
public partial class Character
{
	/// <summary>Somebody to show what people do.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public static Character GetDefaultCharacter() => Array.Find(data, static row => row is { talk_: -1 } && row.IsResident());

	// Achievements ask for these two in each frame.

	public static int GetFindCustomerNum()
	{
		int number = 0;
		foreach (Character row in data)
			if (row?.state_ == STATE_FINDED && row.IsCustomer())
				number++;
		return number;
	}

	public static int GetFindAnimalNum()
	{
		int number = 0;
		foreach (Character row in data)
			if (row?.state_ == STATE_FINDED && row.type_ == TYPE_ANIMAL)
				number++;
		return number;
	}

	[Obsolete("Nothing in the game calls this.")]
	public static List<Character> GetFindResidentList() => [.. Found.Where(static row => row.IsResident())];

	public static List<Character> GetFindCustomerList() => [.. Found.Where(static row => row.IsCustomer())];

	/// <summary>The customers who own a tent.</summary>
	public static List<Character> GetFindTentCustomerList() =>
		[.. Found.Where(static row => row.IsCustomer() && row.GetTentList().Count > 0)];

	private static IEnumerable<Character> Found => data.Where(static row => row?.state_ == STATE_FINDED);

	public bool IsCustomer() => Check(FLAG_CUSTOMER);

	public bool IsResident() => !IsCustomer();
}
