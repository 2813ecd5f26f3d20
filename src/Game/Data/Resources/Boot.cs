namespace R;

/// <summary>What the boot screen shows.</summary>
[Package("boot")]
public static partial class Boot
{
	public const int BG = 0;
	public const int BAR = 3;
	public const int WINDOW = 6;
}
