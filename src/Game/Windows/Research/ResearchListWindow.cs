namespace form;

/// <summary>The research on offer.</summary>
internal sealed class ResearchListWindow : UnfinishedWindow;
