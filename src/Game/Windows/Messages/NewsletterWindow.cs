namespace form;

/// <summary>An issue of the newsletter.</summary>
internal sealed class NewsletterWindow : UnfinishedWindow;
