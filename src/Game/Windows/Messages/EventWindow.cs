namespace form;

/// <summary>Tells of events, each with a picture.</summary>
internal sealed class EventWindow : UnfinishedWindow;
