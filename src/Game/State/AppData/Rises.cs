namespace ui;

// The bars at the top show when the camp gets more popular or wins fans.
public partial class AppData
{
	/// <summary>How long that takes.</summary>
	public const int NINKIUP_FINISH_FRAME = 60;

	/// <summary>From 0 on while it is shown; -1 while it isn't.</summary>
	public static int ninkiUPEffectFrame_ = -1;
	public static int funUPEffectFrame_ = -1;

	/// <summary>What the camp had before.</summary>
	public static int oldNinki_;
	public static int oldFun_;
}
