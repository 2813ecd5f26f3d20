namespace form;

/// <summary>The issues of the newsletter.</summary>
internal sealed class NewsletterListWindow : UnfinishedWindow;
