using zorva.framework.view;
using zorva.framework.world;
using zorva.framework.world.objects;
using zorva.vessa.type;

namespace zorva.framework.component;

/// <summary>
/// A world. Each frame controls and updates its objects and paints them into a picture, of which the camera tells what is
/// shown.
/// </summary>
public partial class WorldComponent : ComponentBase
{
	/// <summary>What the whole view can be touched as.</summary>
	public static readonly int TID_CAMERA = ZvGameView.CreateTouchComponent(0, 0, 0, 0, false, true, Camera.OnTouchCamera);

	public WorldComponent(string name)
		: this(name, DefaultDensity)
	{
	}

	/// <param name="density">How finely it is painted.</param>
	public WorldComponent(string name, int density)
		: base(name)
	{
		lists_ =
		[
			(WorldObject.Flags.Draw, drawableObjects_),
			(WorldObject.Flags.DynamicRender, renderableDynamicObjects_),
			(WorldObject.Flags.StaticRender, renderableStaticObjects_),
			(WorldObject.Flags.Update, updatableObjects_),
			(WorldObject.Flags.Control, controlableObjects_),
		];
		depthMethod_ = DepthMethod;
		Camera = new Camera(this);
		Offscreen.Density = density;
		Offscreen.Enable = true;
	}

	/// <summary>How finely worlds are painted.</summary>
	public static int DefaultDensity { get; set; } = 1;

	public override bool IsWorld => true;

	public Camera Camera { get; set; }

	/// <summary>Does time pass in it?</summary>
	public bool IsPlaying { get; set; } = true;

	/// <summary>Saved with it, and free for the game.</summary>
	public int ZScale { get; set; } = 100;

	/// <summary>Added to the place of the view on the screen.</summary>
	public PointF Offset { get; set; }
}
