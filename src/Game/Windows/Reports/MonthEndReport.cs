namespace form;

/// <summary>The shop's month.</summary>
internal sealed class MonthEndReport : UnfinishedWindow;
