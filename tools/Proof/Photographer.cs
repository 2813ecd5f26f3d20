using System.IO;
using Host;

namespace Proof;

/// <summary>Takes a picture of each scene, then those of the packs, and ends the game.</summary>
internal sealed class Photographer(IProgram game, IMachine machine, string folder) : IProgram
{
	/// <summary>After so many frames, a screen stands still.</summary>
	private const int FRAMES = 25;

	private int frame_;

	public void Repaint()
	{
		game.Repaint();
		if (++frame_ % FRAMES != 0)
			return;
		Save(Scenes.Current.Name);
		if (Scenes.Next())
			return;
		foreach (string page in Gallery.Draw(machine))
			Save(page);
		machine.Quit();
	}

	private void Save(string name)
	{
		PixelRect window = new(0, 0, machine.Window.Width, machine.Window.Height);
		File.WriteAllBytes(Path.Join(folder, name + ".png"), Png.Encode(machine.Drawing.Read(window)));
	}

	public void Start() => game.Start();
	public void Update() => game.Update();
	public void FocusChanged(bool focused) => game.FocusChanged(focused);
	public void CloseRequested() => game.CloseRequested();
	public void Waiting() => game.Waiting();
	public void Ended() => game.Ended();
}
