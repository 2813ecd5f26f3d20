namespace form;

/// <summary>Keeps the player waiting for some frames.</summary>
internal sealed class WaitWindow : UnfinishedWindow;
