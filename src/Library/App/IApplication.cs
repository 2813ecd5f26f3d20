/*
 * Hands out one shared application object, which keeps the common control and runs UI work
 * directly on the calling thread.
 */
using System.Threading;

namespace zorva.vessa.ui;

/// <summary>The running application.</summary>
public class IApplication
{
	private static readonly IApplication current_ = new();
	private CommonControl commonControl_ = new();

	public delegate object UIMethod();

	public static IApplication GetCurrentApp() => current_;

	public CommonControl GetCommonControl() => commonControl_;

	public void SetCommonControl(CommonControl control) => commonControl_ = control;

	/// <summary>
	/// Ignores wait: start has finished, or thrown into the caller, before this returns.
	/// </summary>
	public void RunOnUiThread(ThreadStart start, bool wait) => start();

	public object RunOnUiThread(UIMethod start, bool wait) => start();

	/// <summary>
	/// The ratio is 100 whatever forceAuto says.
	/// </summary>
	public float GetScaleRatio(bool forceAuto) => 100;

	public float GetResolutionScaleRatio() => 100;
}
