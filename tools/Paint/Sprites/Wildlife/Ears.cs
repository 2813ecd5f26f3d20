/*
 * Lets each beast in Zoo's table choose what its head carries.
 */
namespace Paint;

internal enum Ears
{
	Pointed,
	Round,
	Long,
	Hanging,
	Horns,
	Antlers,
}
