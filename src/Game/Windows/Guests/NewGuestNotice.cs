namespace form;

/// <summary>Tells that a new kind of guest will come.</summary>
internal sealed class NewGuestNotice : UnfinishedWindow;
