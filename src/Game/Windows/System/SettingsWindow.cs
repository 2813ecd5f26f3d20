namespace form;

/// <summary>The settings.</summary>
internal sealed class SettingsWindow : UnfinishedWindow;
