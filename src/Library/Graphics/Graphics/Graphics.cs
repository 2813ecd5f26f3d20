using System.Collections.Generic;
using Host;
using zorva.vessa.graphics;

namespace zorva.vessa.ui;

/// <summary>The drawing context that every <c>Draw</c> receives. Main thread only.</summary>
public partial class Graphics
{
	/// <summary>The one that is being painted.</summary>
	public static Graphics current_;

	/// <summary>By their numbers; null where nothing was recorded.</summary>
	internal readonly List<MeshManager> meshManList_ = [];
	private readonly bool isGUI_;
	private int meshId_;
	private int width_;
	private int height_;

	/// <summary>Draws on the screen.</summary>
	public Graphics()
	{
		isGUI_ = true;
		Init(null);
	}

	/// <summary>Draws for an off-screen target.</summary>
	/// <param name="dynamic">Is it painted anew each time, and not kept?</param>
	public Graphics(Offscreen offscreen, bool dynamic)
	{
	}

	/// <summary>The one that is being painted.</summary>
	public static Graphics GetCurrent() => current_;

	/// <summary>Takes over the target's size, and starts from nothing.</summary>
	/// <param name="img">Null for the screen.</param>
	public void Init(Image img)
	{
		width_ = img?.GetWidth() ?? Machine.Current.Window.Width;
		height_ = img?.GetHeight() ?? Machine.Current.Window.Height;
		scale_ = 100;
	}

	/// <inheritdoc cref="ResetRender"/>
	public void Init() => ResetRender();

	/// <summary>Back to the state that each paint starts with.</summary>
	public void ResetRender()
	{
	}

	/// <summary>Frees what was recorded.</summary>
	/// <param name="keep">Do nothing.</param>
	public void Dispose(bool keep)
	{
	}

	/// <summary>Does it draw on the screen?</summary>
	public bool IsGUI() => isGUI_;

	/// <summary>Records into another mesh manager, and makes it if need be.</summary>
	public void SetCurrentMeshManager(int id) => meshId_ = id;

	public MeshManager GetMeshManager() => meshManList_[meshId_];

	public MeshManager GetMeshManager(int id) => meshManList_[id];
}
