namespace form;

/// <summary>The kinds of guests that are known.</summary>
internal sealed class GuestListWindow : UnfinishedWindow;
