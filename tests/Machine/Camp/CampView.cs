using System;
using System.Collections.Generic;
using Host;
using zorva.vessa.graphics;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Tests.Camp;

/// <summary>A view of the camp, painted as worlds are: what stands still only once, the rest in every frame.</summary>
internal sealed class CampView : IDisposable
{
	/// <summary>What shows beside the camp. Nothing in it has this colour.</summary>
	public const int SKY = unchecked((int)0xFFFF00FF);

	/// <summary>The colour of those who stand there, which nothing else has.</summary>
	public const int CAMPER = unchecked((int)0xFF00FFFF);

	private const int MARK = 21;

	private readonly IWindow window_ = Host.Machine.Current.Window;
	private readonly IDrawing drawing_ = Host.Machine.Current.Drawing;
	private readonly Graphics graphics_ = new();
	private readonly CampMap map_;
	private readonly int zoom_;
	private readonly Offscreen offscreen_;

	/// <param name="zoom">In percent.</param>
	public CampView(CampMap map, int zoom = 100)
	{
		(map_, zoom_) = (map, zoom);
		offscreen_ = Offscreen.CreateOffscreen(Paint, (g, _) => { map_.OnStaticRender(g); return true; }, GetLayout, 0, 1);
	}

	/// <summary>Points of the map where somebody stands, who is a plain mark.</summary>
	public List<PointF> Campers { get; } = [];

	/// <summary>The point of the map at the top left of the view.</summary>
	public (int X, int Y) Corner { get; set; }

	/// <summary>The part of the map that the window shows.</summary>
	private (int Width, int Height) Size => (window_.Width * 100 / zoom_, window_.Height * 100 / zoom_);

	/// <summary>Fills the window.</summary>
	public void Draw()
	{
		offscreen_.Render();
		drawing_.Clear(Buffers.All, SKY);
		(int width, int height) = Size;
		graphics_.ResetRender();
		graphics_.DrawScaledImage(offscreen_.Image, 0, 0, window_.Width, window_.Height, 0, 0, width, height);
		graphics_.EndGLRender(true);
	}

	/// <summary>What the window shows.</summary>
	public Picture Show()
	{
		Draw();
		return drawing_.Read(new PixelRect(0, 0, window_.Width, window_.Height));
	}

	/// <summary>What stands still has changed.</summary>
	public void Refresh() => offscreen_.RenderStatics();

	public void Dispose() => offscreen_.Dispose();

	private void GetLayout(out int width, out int height, out Image.Format format, out Image.Filter filterMode)
	{
		(width, height) = Size;
		(format, filterMode) = (Image.Format.Default, zoom_ < 100 ? Image.Filter.Bilinear : Image.Filter.Point);
	}

	private bool Paint(Graphics g, Offscreen offscreen)
	{
		offscreen.SetStaticsTransform(-Corner.X, -Corner.Y, 0, 1, 1);
		offscreen.SetDynamicsTransform(-Corner.X, -Corner.Y, 0, 1, 1);
		g.GLClear(true, true, true, SKY);
		map_.OnDynamicRender(g);
		foreach (PointF camper in Campers)
		{
			g.SetDepth(map_.GetDepthPosition(camper));
			Thing.Sprites.seb[MARK].Draw(g, camper.X, camper.Y - map_.GetFloorHeight(camper.X, camper.Y), 0, -1);
		}
		return true;
	}
}
