namespace form;

/// <summary>An empty window. The first one of all takes longest, so the game lets this one run once while it starts.</summary>
internal sealed class MethodLoader : GameWindow
{
	public override bool IsVisible => false;
}
