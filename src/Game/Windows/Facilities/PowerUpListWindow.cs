namespace form;

/// <summary>The kinds of facilities that an item can make better.</summary>
internal sealed class PowerUpListWindow : UnfinishedWindow;
