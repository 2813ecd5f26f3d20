/*
 * Tells Interface.Button which kind to paint, as Window does with Back.
 */
namespace Paint;

internal enum ButtonKind
{
	Do,
	Back,
	Start,
	Warn,
	Off,
}
