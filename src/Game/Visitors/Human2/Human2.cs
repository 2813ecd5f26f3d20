using zorva.framework.map;
using zorva.framework.map.objects;

namespace game;

/// <summary>A customer of the shop.</summary>
public partial class Human2(ZvMap map) : MapObject(map)
{
}
