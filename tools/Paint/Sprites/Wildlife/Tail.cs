/*
 * Names the tails for Zoo's beasts; None is the enum's zero value.
 */
namespace Paint;

internal enum Tail
{
	None,
	Puff,
	Thin,
	Tufted,
	Curl,
	Bushy,
	Ringed,
	Hair,
}
