namespace game;

/// <summary>Goods that a guest carries.</summary>
public class Syouhin
{
}
