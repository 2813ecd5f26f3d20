using zorva.framework.world.objects;

namespace zorva.framework.effect;

/// <summary>A picture that plays at a place in a world and goes.</summary>
public class Effect : WorldObject;
