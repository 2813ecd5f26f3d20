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

	private const int WIDTH = 640;
	private const int HEIGHT = 480;
	private const int MARK = 10;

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

	/// <summary>What the window shows.</summary>
	public Picture Show()
	{
		IDrawing drawing = Host.Machine.Current.Drawing;
		offscreen_.Render();
		drawing.Clear(Buffers.All, SKY);
		Graphics g = new();
		g.DrawScaledImage(offscreen_.Image, 0, 0, WIDTH, HEIGHT, 0, 0, WIDTH * 100 / zoom_, HEIGHT * 100 / zoom_);
		g.EndGLRender(true);
		return drawing.Read(new PixelRect(0, 0, WIDTH, HEIGHT));
	}

	/// <summary>What stands still has changed.</summary>
	public void Refresh() => offscreen_.RenderStatics();

	public void Dispose() => offscreen_.Dispose();

	private void GetLayout(out int width, out int height, out Image.Format format, out Image.Filter filterMode) =>
		(width, height, format, filterMode) =
			(2 * WIDTH, 2 * HEIGHT, Image.Format.Default, zoom_ < 100 ? Image.Filter.Bilinear : Image.Filter.Point);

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
