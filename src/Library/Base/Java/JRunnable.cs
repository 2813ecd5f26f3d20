/*
 * Work to be run; JThread calls Run on its new thread.
 */
namespace java.lang;

public interface JRunnable
{
	void Run();
}
