using Host;
using java.lang;
using zorva.common.cfg;
using zorva.vessa.util;

namespace zorva.vessa.ui;

// How a developer hurries the game: the right button makes it run ahead, and a click just before winds the clock forward.
public partial class Canvas
{
	/// <summary>Longest click in milliseconds, and longest time between it and the next press.</summary>
	private const int CLICK_TIME = 150;

	private bool onMouseRight_;
	private bool onMouseRightClick_;

	/// <summary>When the right button last went down or up.</summary>
	private long onMouseRightTime_;

	/// <summary>The form for which the clock is being wound forward; null while it isn't.</summary>
	private FormBase onMouseRightTimeSkipForm_;
	private int onMouseRightTimeSkipCount_;

	/// <summary>The game's time when the clock began to be wound forward.</summary>
	public long TimeSkipStart { get; private set; }

	/// <summary>Shall the game run ahead?</summary>
	public bool IsGameSkip() => Config.VESSA_EDITOR
		&& (onMouseRight_ && !IsTimeSkip()
			|| IApplication.IsMetaKeyEnable() && (KInput.GetKey(Key.LeftControl) || KInput.GetKey(Key.RightControl)));

	/// <summary>Is the clock being wound forward?</summary>
	public bool IsTimeSkip() => onMouseRightTimeSkipForm_ != null;

	/// <summary>Messages are never skipped.</summary>
	public bool IsMessageSkip() => false;

	private void ReadRightButton()
	{
		bool button = Config.VESSA_EDITOR && mouse_.Right;
		FormBase top = FormManagerBase.GetInstance()?.GetTopForm();
		if (!button || onMouseRightTimeSkipForm_ != top)
			onMouseRightTimeSkipForm_ = null;
		if (IsTimeSkip())
			TimeUtil.TimeOffset += GetTimeSkip(onMouseRightTimeSkipCount_++);
		if (button == onMouseRight_)
			return;
		onMouseRight_ = button;
		if (!IApplication.IsTimeSkipEnable())
			return;
		long now = JSystem.CurrentTimeMillis();
		bool quick = now - onMouseRightTime_ <= CLICK_TIME;
		onMouseRightTime_ = now;
		if (button && quick && onMouseRightClick_)
		{
			TimeSkipStart = TimeUtil.GetTimeMillis();
			onMouseRightTimeSkipForm_ = top;
			onMouseRightTimeSkipCount_ = 0;
		}
		else if (button)
			KeyDown(KEY_4, true);
		else
			KeyUp(KEY_4);
		onMouseRightClick_ = quick && !button;
	}

	/// <summary>Milliseconds by which the clock moves in a frame: the more, the longer it lasts.</summary>
	private static int GetTimeSkip(int frames) => frames switch
	{
		< 20 => 60_000,
		< 40 => 300_000,
		< 60 => 600_000,
		< 80 => 1_800_000,
		< 160 => 3_600_000,
		_ => 10_800_000,
	};
}
