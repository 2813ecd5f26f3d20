namespace Gallery;

internal sealed class DrawingPage() : Page(null);
