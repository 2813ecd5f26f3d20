/*
 * None comes first as a Person's default and has no drawing in HATS.
 */
namespace Paint;

internal enum Headgear
{
	None,
	Cap,
	Straw,
	Beanie,
	Ranger,
	Helmet,
	Ears,
}
