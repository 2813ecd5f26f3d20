/*
 * Chooses the marks that Ground.Meadow paints on a cell; Plain adds none.
 */
namespace Paint;

internal enum Grass
{
	Plain,
	Patch,
	TallTuft,
	Tuft,
	Dashes,
	Flowers,
}
