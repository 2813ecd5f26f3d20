namespace form;

/// <summary>How the camp is doing, and its accounts.</summary>
internal sealed class OverallReport : UnfinishedWindow;
