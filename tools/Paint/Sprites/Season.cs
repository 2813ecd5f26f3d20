/*
 * Names the seasons, counted from 0 for spring to 3 for winter.
 */
namespace Paint;

internal enum Season
{
	Spring,
	Summer,
	Autumn,
	Winter,
}
