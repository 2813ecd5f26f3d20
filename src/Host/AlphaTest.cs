/*
 * Names the ways to test alpha; a default value means None.
 */
namespace Host;

public enum AlphaTest
{
	None,
	AtLeast,
	Above,
	AtMost,
}
