/*
 * Names the pointer's buttons for input reports such as ScriptedInput's clicks.
 */
namespace Host;

public enum PointerButton
{
	Left,
	Right,
	Middle,
}
