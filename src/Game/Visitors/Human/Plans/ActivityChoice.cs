using System;

namespace game;

// Which kind of activity comes next.
public partial class Human
{
	public enum CustomerActionTypes
	{
		USE_NONE = 0,
		USE_BUILDING = 1,
		USE_EQUIPMENT = 2,
		USE_RENTAL_SHISETSU = 3,
		TALK_ANIMAL = 4,
		SEISAKUBUTSU = 5,
		TAKIBI_RANDOM = 6,
		YOZORA_MIAGERU = 7,
	}

	public CustomerActionTypes GetRandomCustomerAction(CustomerActionTypes latest) => throw new NotImplementedException();

	public bool ActionPre(bool clear_task) => throw new NotImplementedException();
}
