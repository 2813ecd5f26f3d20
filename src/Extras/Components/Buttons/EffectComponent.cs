using System;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.component;

/// <summary>A picture that grows a little, fades away and is gone then. Its position is that of its middle.</summary>
public class EffectComponent(string name) : ImageComponent(name)
{
	/// <summary>Milliseconds of the usual effect.</summary>
	private const int DIFFUSION_LENGTH = 400;

	/// <summary>Pixels by which the larger side grows.</summary>
	private const int GROWTH = 2;

	/// <summary>Milliseconds since it began.</summary>
	private int time_;

	public enum EffectTypes
	{
		Diffusion = 0,
	}

	public EffectTypes Type { get; set; }

	/// <summary>In milliseconds.</summary>
	public long Length { get; set; }

	/// <summary>Makes the effect of a pressed button. The caller adds it to a form.</summary>
	/// <param name="pos">Its middle.</param>
	public static EffectComponent MakeDiffusion(string name, PointF pos, RenderContents image, float scale, int layer) =>
		new(name)
		{
			Image = image,
			Type = EffectTypes.Diffusion,
			Scale = scale,
			Layer = layer,
			Position = pos,
			Length = DIFFUSION_LENGTH,
		};

	protected override void OnDraw(Graphics g, float x, float y, float width, float height)
	{
		time_ += GetElapsed();
		float side = Math.Max(width, height) * Scale;
		float growth = Graph.Easing(1, (side + GROWTH) / side, Length, time_, 0);
		int light = (int)(160 - time_ / 50f * 18);
		g.PushRenderMode(Graphics.OP_ADD, light, 255 - light);
		DrawCentered(g, Image, x, y, Scale * growth);
		g.PopRenderMode();
	}

	protected override void OnUpdate()
	{
		if (time_ > Length)
			Dispose();
	}
}
