using zorva.framework.world.objects;

namespace game;

/// <summary>Something that lies on the camp and can be found.</summary>
public class ItemObject : WorldObject
{
}
