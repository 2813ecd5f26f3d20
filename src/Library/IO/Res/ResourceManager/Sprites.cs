using zorva.vessa.type;

namespace zorva.vessa.ui;

// Draws the package's sprites by their numbers. After a sprite's last frame comes its first again. Who names no frame gets the
// present one, which goes on by itself if it is drawn by DrawSeb or DrawSebAnchor. RenderSeb and RenderSebAnchor draw each layer
// at its own depth, counted from the given one.
public partial class ResourceManager
{
	private const int ALL = -1;

	public void DrawSeb(Graphics g, float x, float y, int seb) => this.seb[seb].Draw(g, x, y);

	public void DrawSeb(Graphics g, float x, float y, int seb, int frame) => DrawSeb(g, x, y, seb, frame, ALL);

	public void DrawSeb(Graphics g, float x, float y, int seb, int frame, int layer) => this.seb[seb].Draw(g, x, y, frame, layer);

	/// <inheritdoc cref="GetSebAnchorPosition"/>
	public void DrawSebAnchor(Graphics g, float x, float y, int seb, int anchor)
	{
		this.seb[seb].PushThisFrameRender();
		DrawSebAnchor(g, x, y, seb, this.seb[seb].GetCurFrame(), anchor);
	}

	/// <inheritdoc cref="GetSebAnchorPosition"/>
	public void DrawSebAnchor(Graphics g, float x, float y, int seb, int frame, int anchor) =>
		DrawSebAnchor(g, x, y, seb, frame, ALL, anchor);

	/// <inheritdoc cref="GetSebAnchorPosition"/>
	public void DrawSebAnchor(Graphics g, float x, float y, int seb, int frame, int layer, int anchor)
	{
		SetAnchor(seb, frame, anchor);
		try
		{
			DrawSeb(g, x, y, seb, frame, layer);
		}
		finally
		{
			this.seb[seb].ClearOffset();
		}
	}

	public void RenderSeb(Graphics g, float x, float y, float depth, int seb) =>
		RenderSeb(g, x, y, depth, seb, this.seb[seb].GetCurFrame());

	public void RenderSeb(Graphics g, float x, float y, float depth, int seb, int frame)
	{
		Seb sprite = this.seb[seb];
		foreach (DepthInfo group in sprite.GetDepthInfo(sprite.Wrap(frame), 1, 0) ?? [])
		{
			g.SetDepth(group.depth + depth);
			for (int layer = group.start; layer <= group.GetLast(); layer++)
				DrawSeb(g, x, y, seb, frame, layer);
		}
	}

	/// <summary>Draws one layer at the given depth.</summary>
	public void RenderSeb(Graphics g, float x, float y, float depth, int seb, int frame, int layer)
	{
		g.SetDepth(depth);
		DrawSeb(g, x, y, seb, frame, layer);
	}

	/// <inheritdoc cref="GetSebAnchorPosition"/>
	public void RenderSebAnchor(Graphics g, float x, float y, float depth, int seb, int anchor) =>
		RenderSebAnchor(g, x, y, depth, seb, this.seb[seb].GetCurFrame(), anchor);

	/// <inheritdoc cref="GetSebAnchorPosition"/>
	public void RenderSebAnchor(Graphics g, float x, float y, float depth, int seb, int frame, int anchor)
	{
		SetAnchor(seb, frame, anchor);
		try
		{
			RenderSeb(g, x, y, depth, seb, frame);
		}
		finally
		{
			this.seb[seb].ClearOffset();
		}
	}

	/// <inheritdoc cref="GetSebAnchorPosition"/>
	public void RenderSebAnchor(Graphics g, float x, float y, float depth, int seb, int frame, int layer, int anchor)
	{
		g.SetDepth(depth);
		DrawSebAnchor(g, x, y, seb, frame, layer, anchor);
	}

	/// <summary>Where a sprite is drawn when a frame's rectangle is anchored at a point. It is the same array every time.</summary>
	/// <param name="anchor">Of <see cref="Graphics"/>'s <c>ANCHOR_*</c>. In a direction without one, it is the left or top edge.</param>
	public float[] GetSebAnchorPosition(float x, float y, int seb, int frame, int anchor)
	{
		Rect rect = this.seb[seb].GetBRect(this.seb[seb].Wrap(frame));
		return Graphics.GetAnchorPositionF(x - rect.X, y - rect.Y, rect.Width, rect.Height, anchor);
	}

	/// <inheritdoc cref="GetSebAnchorPosition"/>
	public float[] GetSebAnchorPositionF(float x, float y, int seb, int frame, int anchor) =>
		GetSebAnchorPosition(x, y, seb, frame, anchor);

	private void SetAnchor(int seb, int frame, int anchor)
	{
		float[] position = GetSebAnchorPosition(0, 0, seb, frame, anchor);
		this.seb[seb].SetOffset(position[0], position[1]);
	}
}
