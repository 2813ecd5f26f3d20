namespace zorva.framework.world.collision;

/// <summary>Stands for shapes that bounce off one another. None do yet.</summary>
public class Bounce;
