namespace form;

/// <summary>Adds up the score of a game that has ended.</summary>
internal sealed class EndingScore : UnfinishedWindow;
