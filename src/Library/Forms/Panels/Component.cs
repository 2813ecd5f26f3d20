namespace zorva.vessa.panel;

/// <summary>A part of a <see cref="FepPanel"/>. The machine puts it in its place, so sizes are only nominal.</summary>
public abstract class Component(int width)
{
	internal const int PANEL_SIZE = 240;

	private const int HEIGHT = 12;

	public int GetWidth() => width;

	public int GetHeight() => HEIGHT;
}
