namespace game;

/// <summary>A site where guests can stay.</summary>
public partial class Kukaku
{
}
