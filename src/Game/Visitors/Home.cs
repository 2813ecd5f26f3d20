namespace game;

/// <summary>The stay of a group: where its tent stands, and what it has set up there.</summary>
public class Home
{
}
