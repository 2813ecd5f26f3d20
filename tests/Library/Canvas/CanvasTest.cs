using System.Linq;
using zorva.vessa.ui;

/// <summary>A canvas with one surface, in an application whose frames read the keys and then ask the test.</summary>
public abstract class CanvasTest : ApplicationTest
{
	private protected readonly Canvas canvas_;
	private protected readonly NotingSurface surface_ = new();

	protected CanvasTest()
	{
		canvas_ = Canvas.GetInstance();
		canvas_.SetSurfaceManager(new SingleSurface(surface_));
		app_.Updating = canvas_.DecideKeyState;
		Start();
	}

	/// <summary>Runs a frame.</summary>
	/// <returns>The motions that the surface got: action, then id and place of each pointer.</returns>
	private protected string Frame()
	{
		machine_.Step();
		string motions = string.Join("; ", surface_.Motions);
		surface_.Motions.Clear();
		return motions;
	}

	/// <summary>Runs frames.</summary>
	/// <returns>For each, whether the key was held.</returns>
	private protected string Held(int key, int frames) =>
		string.Concat(Enumerable.Range(0, frames).Select(_ =>
		{
			machine_.Step();
			return canvas_.CheckKeyState(key) ? 'x' : '.';
		}));
}
