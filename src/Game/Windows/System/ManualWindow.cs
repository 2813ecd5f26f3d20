namespace form;

/// <summary>How the game is played.</summary>
internal sealed class ManualWindow : UnfinishedWindow;
