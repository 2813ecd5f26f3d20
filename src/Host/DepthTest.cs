/*
 * Always is 0, so a DrawState has it unless told otherwise.
 */
namespace Host;

public enum DepthTest
{
	Always,
	LessOrEqual,
}
