namespace form;

/// <summary>Somebody speaks.</summary>
internal sealed class TalkWindow : UnfinishedWindow;
