namespace zorva.framework.world;

/// <summary>The view of a world.</summary>
public class Camera
{
	/// <summary>In percent.</summary>
	public int Zoom { get; set; } = 100;
}
