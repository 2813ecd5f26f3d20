namespace form;

/// <summary>What a kind of guest has bought.</summary>
internal sealed class BelongingsWindow : UnfinishedWindow;
