using zorva.framework.map;
using zorva.framework.map.objects;

namespace game;

/// <summary>Somebody on the camp: a guest, an animal or a vehicle.</summary>
public partial class Human(ZvMap map) : MapObject(map)
{
}
