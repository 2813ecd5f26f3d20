using System.Collections.Generic;
using Host;
using zorva.vessa.graphics;

namespace zorva.vessa.ui;

/// <summary>
/// The drawing context that every <c>Draw</c> receives. Everything that changes its state can be saved by a push and put
/// back by a pop; a pop without a push does nothing. Main thread only.
/// </summary>
public partial class Graphics
{
	/// <summary>The one that is being painted.</summary>
	public static Graphics current_;

	private static readonly MaterialManager mateMan_ = MaterialManager.GetInstance();

	/// <summary>The one that draws on the screen, or did so last.</summary>
	private static Graphics screen_;

	/// <summary>The picture that is painted into; null for the screen.</summary>
	internal Image render_;

	/// <summary>The off-screen target that it records for, or null.</summary>
	internal Offscreen offscreen_;

	/// <summary>What is recorded, by numbers; null where nothing was.</summary>
	internal readonly List<MeshManager> meshManList_ = [];
	private readonly bool isGUI_;
	private int meshId_;
	private int width_;
	private int height_;
	private bool linearFilter_ = true;

	/// <summary>Draws on the screen.</summary>
	public Graphics()
	{
		isGUI_ = true;
		meshManList_.Add(new MeshManager(false));
		ResetRender();
	}

	/// <summary>Records what is drawn for a target.</summary>
	/// <param name="img">The target's picture.</param>
	public Graphics(Image img)
	{
		render_ = img;
		meshManList_.Add(new MeshManager(true));
		ResetRender();
	}

	/// <summary>The one that is being painted.</summary>
	public static Graphics GetCurrent() => current_;

	/// <summary>Back to the state that each paint starts with, in the target's present size.</summary>
	public void ResetRender()
	{
		if (isGUI_)
			screen_ = this;
		width_ = render_?.GetWidth() ?? Machine.Current.Window.Width;
		height_ = render_?.GetHeight() ?? Machine.Current.Window.Height;
		ResetText();
		clipStack_.Clear();
		clipEnableStack_.Clear();
		renderModeStack_.Clear();
		blendModeStack_.Clear();
		originStack_.Clear();
		renderQueueStack_.Clear();
		imageClipStack_.Clear();
		imageExpandStack_.Clear();
		cullingStack_.Clear();
		depthOffsetStack_.Clear();
		stackState_.Clear();
		localMatrixStack_.Clear();
		localCoordinates_.Clear();
		renderMatrices_.Clear();
		SetImageExpand(DefaultImageExpand);
		ClearImageClip();
		ClearCulling();
		setFigureClip_ = useFigureClip_ = false;
		clipEnable_ = isGUI_;
		scale_ = 100;
		ClearRenderRect();
		SetRenderMode();
		SetBlendMode(BLEND_NONE, 0);
		flipmode_ = FLIP_NONE;
		SetColor(BLACK);
		renderQueue_ = 0;
		depthOffset_ = 0;
		meshId_ = 0;
		(Motion, way_) = (null, default);
	}

	/// <summary>Frees what was recorded.</summary>
	/// <param name="keep">Do nothing.</param>
	public void Dispose(bool keep)
	{
		if (keep)
			return;
		foreach (MeshManager mesh in meshManList_)
			mesh?.Clear();
	}

	/// <summary>Does it draw on the screen?</summary>
	public bool IsGUI() => isGUI_;

	/// <summary>Remembered for those who ask; the machine draws each image by the filter that it was made with.</summary>
	public void LinearFilter(bool on) => linearFilter_ = on;

	public bool IsLinearFilter() => linearFilter_;

	/// <summary>Records into another mesh manager from here on, and makes it if need be.</summary>
	public void SetCurrentMeshManager(int id)
	{
		while (meshManList_.Count <= id)
			meshManList_.Add(null);
		meshManList_[id] ??= new MeshManager(!isGUI_);
		meshId_ = id;
	}

	public MeshManager GetMeshManager() => meshManList_[meshId_];

	public MeshManager GetMeshManager(int id) => meshManList_[id];
}
