namespace Host;

/// <summary>What the machine's loop calls. Every call comes on the main thread.</summary>
public interface IProgram
{
	/// <summary>Once, when the window stands and before the first update.</summary>
	void Start();

	/// <summary>Once a frame, at the rate that <see cref="IWindow.FrameRate"/> asks for.</summary>
	void Update();

	/// <summary>Exactly once after each update, with the screen as the drawing target.</summary>
	void Repaint();

	/// <summary>
	/// Between two updates, where <see cref="IWindow.PictureRate"/> asks for it and there is time: shows the last picture again, with what
	/// moves farther on its way. Nothing else may change.
	/// </summary>
	/// <returns>False when the last picture stays until the next update.</returns>
	bool GoOn() => false;

	/// <summary>
	/// The window lost or regained the keyboard focus. A window that never had it, as on a virtual display,
	/// reports nothing.
	/// </summary>
	void FocusChanged(bool focused);

	/// <summary>The player closed the window. The loop goes on until the program calls <see cref="IMachine.Quit"/>.</summary>
	void CloseRequested();

	/// <summary>Called all the time while a dialog of the machine blocks the main thread: run what other threads queued for it.</summary>
	void Waiting();

	/// <summary>Once, after the last frame, while window, sound and files still work.</summary>
	void Ended();
}
