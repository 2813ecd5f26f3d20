/*
 * Checks the rows of Character. Rules that begin with a filter concern the rows that pass it, and
 * those made with Some ask for somebody who fits.
 */
using System.Linq;
using data;

namespace Content.Rules;

/// <summary>Guests and animals.</summary>
internal sealed class GuestRules : RuleSet<Character>
{
	private const int WISHES = 6;

	public GuestRules()
	{
		Each(
			"has to be a person, an animal or a vehicle",
			row => row.type_ is Character.TYPE_CHARACTER or Character.TYPE_ANIMAL or Character.TYPE_NORIMONO);
		// The first hat or bag has number 0, so a negative number fails.
		Each("needs a hat and a bag, if only the first", row => row.initBoushi_ >= 0 && row.initKaban_ >= 0);
		Each(row => IsGuest(row) || row.type_ == Character.TYPE_ANIMAL, "needs a speed", row => row.moveSpeed_ > 0);
		Each(row => row.type_ == Character.TYPE_ANIMAL, "is never up", row => row.katsudouZikan_ > 0);
		// Repeated wishes count once: seven with one pair among them make 6 and pass.
		Each(IsGuest, $"needs {WISHES} wishes and a town", row => row.juyou_.Distinct().Count() >= WISHES && row.machi_ != -1);
		Each(IsGuest, "wishes for what he has", row => !row.juyou_.Intersect(row.initUrimono_).Any());
		Each(row => row.type_ == Character.TYPE_NORIMONO, "needs a vehicle", row => row.vehicleId_ != -1);

		// This rule and the next may be met by two different guests.
		Some("has to be a guest with a tent, from the start", row => IsThere(row) && OwnsTent(row));
		Some("has to be a guest of the first town, from the start", row => IsThere(row) && row.machi_ == 0);
		Some(
			"has to be somebody who is no customer, to show what people do",
			row => row.type_ == Character.TYPE_CHARACTER && row.IsResident() && row.talk_ == -1);
	}

	/// <summary>
	/// Player counts the guests found with this as well, so a change here also moves the conditions
	/// that ask for their number.
	/// </summary>
	public static bool IsGuest(Character row) => row.type_ == Character.TYPE_CHARACTER && row.IsCustomer();

	private static bool IsThere(Character row) => IsGuest(row) && row.Check(Character.FLAG_INIT_FIND);

	/// <summary>
	/// Goes from the goods a guest starts with to their models; one tent that is no tarp is enough.
	/// </summary>
	private static bool OwnsTent(Character row) => row.initUrimono_.SelectMany(id => UrimonoData.data[id].chipModel_).Select(ChipModel.Find)
		.Any(model => model.type_ == ChipModel.TYPE_TENT && !model.IsTarp());
}
