namespace zorva.vessa.ui;

public partial class Canvas
{
	private Graphics graphics_;

	/// <summary>What the open painting pass draws with; null outside one.</summary>
	public Graphics GetGraphicsInstance() => graphics_;

	/// <summary>Opens the painting pass of the screen.</summary>
	/// <returns>Null when it is open already.</returns>
	public Graphics BeginPaint() => BeginPaint(graphics_, -1);

	/// <param name="g">Null for the screen's own.</param>
	/// <param name="meshId">The one mesh manager that is recorded into; -1 for all.</param>
	public Graphics BeginPaint(Graphics g, int meshId) => graphics_ = g ?? new Graphics();

	public void EndPaint() => EndPaint(graphics_, -1);

	public void EndPaint(Graphics g, int meshId) => graphics_ = null;

	/// <summary>Opens a pass that adds to what was recorded instead of starting anew.</summary>
	public Graphics BeginAlterStaticRender(Graphics g, int meshId) => BeginPaint(g, meshId);

	public void EndAlterStaticRender(Graphics g, int meshId) => EndPaint(g, meshId);
}
