namespace form;

/// <summary>A research before it begins.</summary>
internal sealed class ResearchConfirmWindow : UnfinishedWindow;
