namespace Paint;

internal enum HairStyle
{
	Short,
	Bob,
	Ponytail,
	Bald,
}
