namespace form;

/// <summary>Tells that an animal was found.</summary>
internal sealed class NewAnimalNotice : UnfinishedWindow;
