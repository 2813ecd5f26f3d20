using System;
using Host;
using zorva.common.cfg;
using zorva.vessa.native;
using zorva.vessa.util;

namespace zorva.vessa.ui;

// The screen's size, and how much larger than the game's own pixels it is drawn.
public abstract partial class IApplication
{
	/// <summary>The shorter side of the screen that the game is laid out for, in the game's own pixels.</summary>
	private const int BASE_SIZE = 240;

	/// <summary>Updates that the window gets to take on a size that it was asked for.</summary>
	private const int RESIZE_UPDATES = 10;

	private readonly int[] GetViewport_result = [BASE_SIZE, BASE_SIZE];
	private float fixedScaleRatio_ = float.NaN;
	private float resolutionScaleRatio_ = 100;
	private ResolutionChange changeResolution_;

	/// <summary>Is a very wide window used only in part? See <see cref="ZorvaPlugin.GetSteamScreenSize"/>.</summary>
	internal static bool screenLimit_;

	/// <summary>Are touches shifted by the status bar of a phone?</summary>
	public bool TouchOffset { get; set; }

	/// <summary>A resolution that the window hasn't taken on yet.</summary>
	private sealed record ResolutionChange(int Width, int Height, float ScaleRatio, int Frame);

	/// <summary>In pixels.</summary>
	public int GetWidth() => ZorvaPlugin.GetAppWidth();

	public int GetHeight() => ZorvaPlugin.GetAppHeight();

	public int GetSystemBarHeight() => ZorvaPlugin.GetSystemBarHeight();

	/// <inheritdoc cref="screenLimit_"/>
	public static void SetScreenLimit(bool limit) => screenLimit_ = limit;

	/// <summary>The width at full resolution.</summary>
	public int GetWidth2() => (int)(GetWidth() * 100 / resolutionScaleRatio_ + 0.01f);

	public int GetHeight2() => (int)(GetHeight() * 100 / resolutionScaleRatio_ + 0.01f);

	/// <summary>By how many percent the game's own pixels are enlarged.</summary>
	/// <param name="forceAuto">Ignore the ratio that was set.</param>
	public float GetScaleRatio(bool forceAuto) => forceAuto || float.IsNaN(fixedScaleRatio_)
		? ZorvaPlugin.GetScaleRatio(BASE_SIZE, BASE_SIZE)
		: fixedScaleRatio_ * resolutionScaleRatio_ / 100;

	public void SetScaleRatio(float scaleRatio) => fixedScaleRatio_ = scaleRatio;

	/// <summary>Percent of the full resolution.</summary>
	public float GetResolutionScaleRatio() => resolutionScaleRatio_;

	/// <summary>Asks for another resolution. It counts once the window has taken it on.</summary>
	public void SetResolutionScaleRatio(float scaleRatio)
	{
		if (scaleRatio == (changeResolution_?.ScaleRatio ?? resolutionScaleRatio_))
			return;
		RunOnUiThread(
			() =>
			{
				IWindow window = Machine.Current.Window;
				changeResolution_ = new ResolutionChange(Scale(window.Width), Scale(window.Height), scaleRatio, totalFrames_);
				window.Resize(changeResolution_.Width, changeResolution_.Height);
				UpdateResolution();
			},
			true);

		int Scale(int size) => (int)(scaleRatio * (size * 100 / resolutionScaleRatio_) / 100 + 0.01f);
	}

	/// <summary>Takes over the resolution that was asked for, or drops it when the window keeps another size.</summary>
	public void UpdateResolution()
	{
		if (changeResolution_ is not ResolutionChange change)
			return;
		IWindow window = Machine.Current.Window;
		if (window.Width == change.Width && window.Height == change.Height)
		{
			resolutionScaleRatio_ = change.ScaleRatio;
			DisplayMetrics.Update();
		}
		else if (totalFrames_ - change.Frame < RESIZE_UPDATES)
			return;
		changeResolution_ = null;
	}

	/// <summary>The resolution that makes the shorter side a whole multiple of the game's own.</summary>
	public float GetHalfResolutionScaleRatio()
	{
		const int STEP = 2 * BASE_SIZE;
		int side = Math.Min(GetWidth2(), GetHeight2());
		int times = (side * 100 / STEP + 99) / 100;
		return Math.Min(times * BASE_SIZE * 100f / side, 100);
	}

	/// <summary>The part of the layout that stays visible, in the game's own pixels.</summary>
	public void SetViewport(int width, int height)
	{
		GetViewport_result[0] = width;
		GetViewport_result[1] = height;
	}

	/// <summary>Width and height. It is the same array every time.</summary>
	public int[] GetViewport() => GetViewport_result;

	/// <summary>0 for a tall window, 1 for a wide one.</summary>
	public int GetOrientation() => IsSide() ? 1 : 0;

	/// <summary>Nothing happens: a window has the shape that the player gives it.</summary>
	public void SetOrientation(int orientation)
	{
	}

	/// <summary>Is the screen wider than high?</summary>
	public bool IsSide() => Config.APPLI_TYPE == Config.APPLITYPE_STEAM || GetWidth() > GetHeight();
}
