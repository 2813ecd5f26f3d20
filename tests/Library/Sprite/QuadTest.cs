/*
 * Turns a recorded paint into simple rectangles that tests can compare as text or numbers.
 * GetQuads paints without the image margin and cuts each draw into groups of six corners, which
 * GetQuad reduces to their bounds. Derived tests use Show for exact expectations and
 * AssertMatricesActAboutTheWhole to compare a drawing with itself at double size.
 */
using System;
using System.Linq;
using Host;
using Host.Headless;
using Xunit;
using zorva.vessa.ui;

/// <summary>Looks at the rectangles that a paint is made of, without the margin that images get.</summary>
public abstract class QuadTest : DrawingTest
{
	/// <summary>One quad of a paint.</summary>
	/// <param name="Part">Of the picture, or the colour.</param>
	private protected sealed record Quad(float X, float Y, float Width, float Height, string Part)
	{
		public override string ToString() => $"{X:0.#},{Y:0.#} {Width:0.#}x{Height:0.#} {Part}";
	}

	private protected static string Show(Action<Graphics> paint) => string.Join('\n', GetQuads(paint));

	private protected static Quad[] GetQuads(Action<Graphics> paint) =>
	[
		.. Paint(g =>
		{
			g.PushImageExpand(0);
			paint(g);
		}).SelectMany(draw => Enumerable.Range(0, draw.Corners.Count / 6).Select(quad => GetQuad(draw, quad * 6)))
	];

	/// <summary>
	/// Texture coordinates are fractions, so they are multiplied by the texture size: 0.5 of a
	/// width of 100 is shown as 50. Places are rounded to keep float noise out of the comparisons.
	/// </summary>
	private static Quad GetQuad(RecordedDraw draw, int first)
	{
		var places = Enumerable.Range(first, 6).Select(draw.Place).ToArray();
		float left = places.Min(place => place.X);
		float top = places.Min(place => place.Y);
		Vertex[] corners = [.. draw.Corners.Skip(first).Take(6)];
		float u = corners.Min(corner => corner.Uv.X);
		float v = corners.Min(corner => corner.Uv.Y);
		return new Quad(
			MathF.Round(left, 2), MathF.Round(top, 2), MathF.Round(places.Max(place => place.X) - left, 2),
			MathF.Round(places.Max(place => place.Y) - top, 2),
			draw.Texture == null
				? $"{corners[0].Colour:X8}"
				: $"< {u * draw.Texture.Width:0},{v * draw.Texture.Height:0} "
					+ $"{(corners.Max(corner => corner.Uv.X) - u) * draw.Texture.Width:0}x{(corners.Max(corner => corner.Uv.Y) - v) * draw.Texture.Height:0}");
	}

	/// <summary>Enlarges the drawing, and not each part of it by itself.</summary>
	private protected static void AssertMatricesActAboutTheWhole(Action<Graphics> draw)
	{
		Quad[] quads = GetQuads(draw);
		Quad[] enlarged = GetQuads(g =>
		{
			g.PushMatrix(Matrix.ScaleTemporary(2, 2, 0, 0));
			draw(g);
		});
		Assert.Equal(quads.Select(quad => (2 * quad.Width, quad.Part)), enlarged.Select(quad => (quad.Width, quad.Part)));
		// Distances are taken from the first quad: one 5 to the right must end up 10 to the right,
		// while parts enlarged about themselves would stay at 5. For an empty drawing the
		// selectors never run, so quads[0] is not touched.
		Assert.Equal(
			quads.Select(quad => (2 * (quad.X - quads[0].X), 2 * (quad.Y - quads[0].Y))),
			enlarged.Select(quad => (quad.X - enlarged[0].X, quad.Y - enlarged[0].Y)));
	}
}
