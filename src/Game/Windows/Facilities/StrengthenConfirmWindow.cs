namespace form;

/// <summary>A kind of facility before it is strengthened.</summary>
internal sealed class StrengthenConfirmWindow : UnfinishedWindow;
