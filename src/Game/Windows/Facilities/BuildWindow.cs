namespace form;

/// <summary>What can be built, on tabs, and the tools that move and remove.</summary>
internal sealed class BuildWindow : UnfinishedWindow;
