/*
 * Short comes first, so a Person without a set Style has it.
 */
namespace Paint;

internal enum HairStyle
{
	Short,
	Bob,
	Ponytail,
	Long,
	Curly,
	Bun,
	Bald,
}
