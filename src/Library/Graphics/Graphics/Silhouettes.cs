using System;
using System.Numerics;

namespace zorva.vessa.ui;

// An outline or a shadow is the same text once more, below it: all in one colour, without its pictures, and larger or elsewhere.
public partial class Graphics
{
	/// <summary>In the order of drawing.</summary>
	private static readonly Vector2[] SHADOW = [new(1, 0), new(0, 1), new(1, 1)];

	private Look? silhouette_;

	/// <summary>Are texts drawn as silhouettes?</summary>
	internal bool IsSilhouette => silhouette_ != null;

	private static int ShadowCopies => SHADOW.Length * (outlineQuality_ + 1);

	/// <param name="Border">How much larger the letters are on every side.</param>
	internal readonly record struct Look(int Color, float Border, Vector2 Offset);

	/// <summary>Texts are outlines until what it returns is disposed.</summary>
	internal Silhouette Outline(int color) => new(this, new Look(color, outlineWidth_, default));

	/// <summary>Texts are one of the copies that make up a shadow until what it returns is disposed.</summary>
	private Silhouette Shadow(int color, int copy) =>
		Shadow(color, SHADOW[copy % SHADOW.Length] * outlineWidth_ * (copy / SHADOW.Length + 1) / (outlineQuality_ + 1));

	/// <summary>Texts are shadows until what it returns is disposed.</summary>
	internal Silhouette Shadow(int color, Vector2 offset) => new(this, new Look(color, 0, offset));

	internal readonly ref struct Silhouette : IDisposable
	{
		private readonly Graphics g_;
		private readonly Look? before_;

		public Silhouette(Graphics g, Look look)
		{
			g_ = g;
			before_ = g.silhouette_;
			g.silhouette_ = look;
		}

		public void Dispose() => g_.silhouette_ = before_;
	}
}
