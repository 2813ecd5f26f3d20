/*
 * Tells the stages of a touch, with Began as default.
 */
namespace Host;

public enum TouchPhase
{
	Began,
	Moved,
	Still,
	Ended,
}
