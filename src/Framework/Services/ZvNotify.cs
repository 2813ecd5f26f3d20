namespace zorva.framework.system;

/// <summary>The messages that a phone shows while the game is away.</summary>
public class ZvNotify
{
}
