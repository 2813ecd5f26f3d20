/*
 * Shows the forms about guests and animals, built from the customer list and the character table
 * of the running game; the new-guest page takes element 0, so there must be at least one customer.
 */
using System.Linq;
using data;
using form;

namespace Album;

internal sealed class Guests : Chapter
{
	protected override Page[] Pages =>
	[
		Show("list", static () => new SubForm(SubForm.TYPE_CUSTOMER_LIST)),
		Show("info", static () => SubForm.MakeGuestInfo(Character.GetFindCustomerList())),
		Show("belongings", static () => SubForm.MakeBelongings(Character.GetFindCustomerList())),
		Show("animals", static () => new SubForm(SubForm.TYPE_DOUBUTSU_LIST)),
		Show("new-guest", static () => SubForm.MakeNewGuest(Character.GetFindCustomerList()[0]), presses: 2),
		Show("new-animal", static () => SubForm.MakeNewGuest(
			Character.data.First(static row => row?.type_ == Character.TYPE_ANIMAL)), presses: 2),
	];
}
