/*
 * Reads and writes the player's settings by touch value and passes the volumes on to the sound
 * player. Getter and setter first reduce the type to its kind, so a value packed into it makes no
 * difference. The setter stores a value and then lets it take effect, by redrawing the forms or
 * through SetLevel. ApplyVolumes sends both stored levels to the player without changing them.
 */
using System;
using zorva.common.cfg;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.ui;

namespace form;

// The player's settings are touch values: what is touched names one of them and its new value.
public partial class MyFormBase
{
	/// <summary>The volume of one step of the two levels.</summary>
	private const int VOLUME_STEP = 51;

	/// <param name="type">The kind of the setting, with any value.</param>
	public override int GetTouchValue(int type, int index) => TouchValue.KindOf(type) switch
	{
		ZvGameView.VALUE_KEY => 0,
		ZvGameView.VALUE_QUALITY => S.Quality,
		ZvGameView.VALUE_GAMESPEED => S.GameSpeed,
		ZvGameView.VALUE_BGM_VOLUME => S.System.BgmLevel,
		ZvGameView.VALUE_SE_VOLUME => S.System.SeLevel,
		ZvGameView.VALUE_CURRENCY => S.System.Currency,
		ZvGameView.VALUE_ORIENTATION => S.System.ScreenOrientation,
		int unknown => Config.PRINT ? throw new ArgumentException($"getTouchValue() : not found value type ({unknown})") : 0,
	};

	/// <inheritdoc cref="GetTouchValue"/>
	public override void SetTouchValue(int type, int value)
	{
		switch (TouchValue.KindOf(type))
		{
			case ZvGameView.VALUE_KEY:
				// The value is the number of a bit: 3 clicks key 1 << 3 = 8. Nothing is stored,
				// which is why the getter answers 0.
				canvas_.KeyClick(1 << value);
				break;
			case ZvGameView.VALUE_QUALITY:
				S.Quality = value;
				canvas_.SetLinearFilterEnable(value == 1);
				formMan_.DrawAllForms();
				apdat_.world_?.Refresh();
				apdat_.worldShop_?.Refresh();
				break;
			case ZvGameView.VALUE_GAMESPEED:
				S.GameSpeed = value;
				break;
			case ZvGameView.VALUE_BGM_VOLUME:
				SetLevel(ref S.System.BgmLevel, value, SoundPlayer.TYPE_BGM);
				break;
			case ZvGameView.VALUE_SE_VOLUME:
				SetLevel(ref S.System.SeLevel, value, SoundPlayer.TYPE_SE);
				break;
			case ZvGameView.VALUE_CURRENCY:
				S.System.Currency = value;
				formMan_.DrawAllForms();
				break;
			case ZvGameView.VALUE_ORIENTATION:
				S.System.ScreenOrientation = value;
				// Only -1 turns automatic rotation on; any other value turns it off.
				SurfaceManager.SetAutoRotation(value == -1);
				formMan_.DrawAllForms();
				break;
			// With PRINT off an unknown kind is ignored.
			case int unknown when Config.PRINT:
				throw new ArgumentException($"setTouchValue() : not found value type ({unknown})");
		}
	}

	/// <summary>Makes music and effects as loud as the player wants them.</summary>
	protected static void ApplyVolumes()
	{
		// SetLevel wouldn't do here: it returns early when a level equals the stored one.
		SetVolume(SoundPlayer.TYPE_BGM, S.System.BgmLevel);
		SetVolume(SoundPlayer.TYPE_SE, S.System.SeLevel);
		SoundPlayer.GetInstance().ReflectVolumeAndMute();
	}

	private static void SetLevel(ref int level, int value, int channel)
	{
		if (level == value)
			return;
		// Writes straight into the setting, as the level is passed by reference.
		level = value;
		SetVolume(channel, value);
		SoundPlayer.GetInstance().ReflectVolumeAndMute();
	}

	private static void SetVolume(int channel, int level)
	{
		SoundPlayer player = SoundPlayer.GetInstance();
		// Level 3 gives 3 * 51 = 153. Level 0 gives 0 and mutes the channel as well.
		player.SetVolume(channel, level * VOLUME_STEP);
		player.SetMute(channel, level == 0);
	}
}
