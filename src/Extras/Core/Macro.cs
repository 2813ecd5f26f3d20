using System.Threading;
using zorva.vessa.ui;

namespace zorva.framework.util;

/// <summary>Runs work on the main thread while the caller waits. Its errors are the caller's.</summary>
public static class Macro
{
	public static void Run(ThreadStart work) => IApplication.GetCurrentApp().RunOnUiThread(work, true);

	public static object Run(IApplication.UIMethod method) => IApplication.GetCurrentApp().RunOnUiThread(method, true);

	public static T Run<T>(IApplication.UIMethod method) => (T)Run(method);
}
