/*
 * Names entries of the title package by number; 0 and 2 have no name.
 */
namespace R;

/// <summary>The title screen.</summary>
[Package("title")]
public static partial class Title
{
	public const int BUTTON = 1;
	public const int TITLE = 3;
	public const int BACK_BACK = 4;
	public const int BUS = 5;
}
