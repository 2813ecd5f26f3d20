namespace zorva.vessa.ui;

/// <summary>The picture that the storefront build starts with.</summary>
public class SplashScreen
{
	public bool IsDisposed { get; private set; }

	public static SplashScreen Start() => new();

	public void Draw() => IsDisposed = true;
}
