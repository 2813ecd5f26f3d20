using System.Numerics;
using zorva.vessa.graphics;

namespace zorva.vessa.ui;

// A machine may show several pictures for an update. Only the first is painted. The others are drawn from what was recorded for that,
// with what moves farther on its way, so nobody is asked for anything and nothing counts them.
public partial class Graphics
{
	/// <summary>Does the screen show what is recorded?</summary>
	private bool isShown_;

	/// <summary>Was something drawn before the paint ended, and forgotten?</summary>
	private bool isCut_;

	private Way way_;

	/// <summary>Moves what is drawn on the screen from here on; null for nothing.</summary>
	public Motion Motion { get; set; }

	/// <summary>Says how far what is drawn from here on has come since the last update.</summary>
	public void SetWay(float x, float y) => SetWay(new Way(new Vector2(x, y), 1), 1);

	/// <param name="scale">By how much it is drawn larger than where it has gone that way.</param>
	private void SetWay(in Way way, float scale) =>
		way_ = way.Units == default ? default : way with { Size = way.Size * scale * Project(0, 0).Right.Length() };

	/// <summary>Can the last paint of the screen be drawn again?</summary>
	public static bool CanGoOn() => screen_ is { isShown_: true, isCut_: false } && !screen_.GetMeshManager().CheckBrokenMesh();

	/// <summary>Draws it again for the machine's present picture.</summary>
	public static void GoOn()
	{
		MeshManager mesh = screen_.GetMeshManager();
		mesh.GoOn();
		mesh.RenderMesh(Matrix4x4.Identity);
	}

	/// <summary>What is drawn next goes there. The first of a paint puts an end to the last one.</summary>
	private MeshManager GetRecording()
	{
		MeshManager mesh = GetMeshManager();
		if (isShown_)
		{
			mesh.Forget();
			isShown_ = isCut_ = false;
		}
		return mesh;
	}
}
