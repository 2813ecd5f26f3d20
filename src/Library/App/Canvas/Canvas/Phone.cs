using zorva.vessa.ad;

namespace zorva.vessa.ui;

// What only a phone has, or its system: the answers of a desktop.
public partial class Canvas
{
	/// <summary>A desktop doesn't vibrate.</summary>
	public static void Vibrator(bool flag)
	{
	}

	/// <inheritdoc cref="Vibrator(bool)"/>
	public static void Vibrator(long ms)
	{
	}

	/// <inheritdoc cref="Vibrator(bool)"/>
	/// <param name="pattern">Milliseconds of rest and of vibration in turn.</param>
	public static void Vibrator(long[] pattern)
	{
	}

	public int GetStatusBarHeight() => 0;

	public bool IsGetStatusBarHeight() => true;

	public int GetStatusBarPosition() => 0;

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
