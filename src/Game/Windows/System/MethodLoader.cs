namespace form;

/// <summary>Runs the code of windows once before the first of them opens.</summary>
internal sealed class MethodLoader : UnfinishedWindow;
