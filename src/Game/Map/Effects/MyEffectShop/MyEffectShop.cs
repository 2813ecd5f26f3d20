using zorva.framework.effect;

namespace map.effect;

/// <summary>Shows what the shop gains, and adds it when the picture says so.</summary>
public partial class MyEffectShop : Effect
{
}
