namespace game;

/// <summary>People who have come together.</summary>
public partial class HumanGroup
{
}
