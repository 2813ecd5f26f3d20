namespace form;

/// <summary>The year's ranks, and their prizes.</summary>
internal sealed class YearEndReport : UnfinishedWindow;
