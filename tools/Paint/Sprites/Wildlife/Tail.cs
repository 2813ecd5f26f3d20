namespace Paint;

internal enum Tail
{
	None,
	Puff,
	Thin,
	Curl,
	Bushy,
	Ringed,
	Hair,
}
