using System.Numerics;
using Host;

namespace zorva.vessa.graphics;

/// <summary>How far something on a picture has come since the last update. It glides there, from one whole unit to the next.</summary>
/// <param name="Units">Of the picture that it is on.</param>
/// <param name="Size">Pixels of the target for each.</param>
public readonly record struct Way(Vector2 Units, float Size)
{
	/// <summary>What is left of it when the machine's present picture is shown, in pixels of the target.</summary>
	internal Vector2 Rest => Size * GetRest(Units);

	/// <summary>What is left of a way when the machine's present picture is shown, in whole units.</summary>
	public static Vector2 GetRest(Vector2 units)
	{
		Vector2 rest = (1 - Machine.Current.Window.Progress) * units;
		return new Vector2(float.Round(rest.X), float.Round(rest.Y));
	}
}
