using System;

namespace Host.Raylib;

/// <summary>A font with smooth outlines and measures of its own.</summary>
internal sealed class OutlineFace(FontFile file) : Face
{
	public override bool Has(int codePoint) => file.Has(codePoint);

	public override Letter Draw(int codePoint, int size)
	{
		var ink = file.Draw(codePoint, size);
		return new Letter(
			ink with { Y = ink.Y + Ascent(size) }, (int)MathF.Round(file.Advance(codePoint) * size));
	}
}
