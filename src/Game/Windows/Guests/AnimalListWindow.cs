namespace form;

/// <summary>The animals that are known.</summary>
internal sealed class AnimalListWindow : UnfinishedWindow;
