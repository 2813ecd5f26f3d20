/*
 * Positions of the legs, which Visitors combines with positions of the arms for Figure.
 */
namespace Paint;

internal enum Legs
{
	Stand,
	Step,
	OtherStep,
	Kneel,
	Sit,
}
