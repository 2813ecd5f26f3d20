using zorva.vessa.ad;
using zorva.vessa.native;

namespace zorva.vessa.ui;

// What only a phone has, or its system: the answers of a desktop.
public partial class Canvas
{
	/// <summary>Vibrates for a moment, or not at all.</summary>
	public static void Vibrator(bool flag)
	{
		if (flag)
			Vibrator(100);
	}

	public static void Vibrator(long ms) => ZorvaPlugin.Vibrator([0, ms]);

	/// <inheritdoc cref="ZorvaPlugin.Vibrator"/>
	public static void Vibrator(long[] pattern) => ZorvaPlugin.Vibrator(pattern);

	/// <inheritdoc cref="ZorvaPlugin.ImeOnBlock"/>
	public string ImeOnBlock(string text, int displayMode, int inputMode) => ZorvaPlugin.ImeOnBlock(text, displayMode, inputMode);

	public int GetStatusBarHeight() => ZorvaPlugin.GetStatusBarHeight();

	public bool IsGetStatusBarHeight() => true;

	public int GetStatusBarPosition() => ZorvaPlugin.GetStatusBarPosition();

	public bool IsGetStatusBarPosition() => false;

	/// <summary>Binds the screen to an application, where a system runs several.</summary>
	public void SetDisplayCurrent(IApplication app)
	{
	}

	/// <summary>Smooths the whole screen, where its driver can.</summary>
	public void SetLinearFilterEnable(bool enable)
	{
	}

	public bool IsLinearFilterEnable() => false;

	/// <summary>Keeps the screen lit.</summary>
	public void BackLight(bool on)
	{
	}

	/// <summary>The advert banner; a desktop never has one.</summary>
	public AdMobView GetAdMobView() => null;

	/// <returns>Is a banner being made or removed?</returns>
	public bool UpdateAdMobView() => false;

	public void RemoveAdMobView()
	{
	}
}
