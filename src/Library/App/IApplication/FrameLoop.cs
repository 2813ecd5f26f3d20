using System;
using System.Diagnostics;
using System.Threading;
using Host;
using zorva.common.cfg;
using zorva.vessa.graphics;
using zorva.vessa.util;

namespace zorva.vessa.ui;

// One frame: the update, what comes late in it, and the repaint.
public abstract partial class IApplication
{
	private int totalFrames_;
	private bool update_;
	private bool rendering_;
	private long frameStart_;
	private long updateTime_;
	private long renderTime_;

	/// <summary>Did other threads queue work in this frame?</summary>
	private bool loading_;

	/// <summary>Updates of the running application so far.</summary>
	public static int TotalFrames => instance_.totalFrames_;

	public int GetTotalFrames() => totalFrames_;

	/// <summary>Is the screen or an off-screen target being drawn?</summary>
	public bool IsRendering() => rendering_ || Offscreen.IsRendering();

	/// <summary>Milliseconds that the last update took.</summary>
	public long GetUpdateTime() => updateTime_;

	/// <summary>Milliseconds that the last repaint took.</summary>
	public long GetRenderTime() => renderTime_;

	internal void Update()
	{
		Profiler.FrameUpdate();
		Profiler.BeginSample("Update");
		frameStart_ = Stopwatch.GetTimestamp();
		loading_ = false;
		try
		{
			KInput.Update();
			if (DelayQuit() || TerminateCheck())
				return;
			if (Config.DEBUG && Machine.Current.Input.IsPressed(Key.Q))
				Language.TranslateEnable = !Language.TranslateEnable;
			Image.asyncImageTime_ = 0;
			UpdateResolution();
			DisplayMetrics.Update();
			totalFrames_++;
			update_ = true;
			if (splash_ == null)
			{
				SoundPlayer.GetInstance().UpdateJingle();
				loading_ |= ExecuteUIMethods() > 0;
				ExecuteUpdateMethods();
				Canvas.GetInstance().OnInputUpdate();
				OnUpdate();
			}
			updated_?.Invoke(this, EventArgs.Empty);
		}
		finally
		{
			update_ = false;
			updateTime_ = MillisSince(frameStart_);
			Profiler.EndSample();
		}
	}

	internal void LateUpdate()
	{
		if (TerminateCheck())
			return;
		if (splash_ == null)
			loading_ |= ExecuteUIMethods() > 0;
		if (Config.VESSA_EDITOR && GetFormManager().IsPause() && Machine.Current.Input.IsPressed(Key.PadPlus))
			GetFormManager().FrameAdvance();
	}

	internal void Repaint()
	{
		UpdateResolution();
		if (TerminateCheck() || termination_ || changeResolution_ != null)
			return;
		long start = Stopwatch.GetTimestamp();
		Offscreen.RenderAll();
		rendering_ = true;
		try
		{
			Draw();
		}
		finally
		{
			rendering_ = false;
			renderTime_ = MillisSince(start);
		}
		VessaUtil.SaveScreenshot();
		if (Config.FAST_LOADER && loading_)
			ServeLoaders();
	}

	/// <summary>Shows the last picture again between two updates, if the top form wants that.</summary>
	/// <returns>Was there anything to show?</returns>
	internal bool GoOn()
	{
		if (termination_ || changeResolution_ != null || splash_ != null || !GetFormManager().CanGoOn() || !Graphics.CanGoOn())
			return false;
		GetFormManager().GetTopForm().GoOn();
		Graphics.GoOn();
		return true;
	}

	private void Draw()
	{
		Profiler.BeginSample("OnDraw");
		try
		{
			Seb.ThisFrameRenderAnimation();
			Seb.ResetThisFrameRender();
			if (splash_ == null)
				OnDraw();
			else
				DrawSplash();
		}
		finally
		{
			Profiler.EndSample();
		}
	}

	private void DrawSplash()
	{
		try
		{
			splash_.Draw();
			if (splash_.IsDisposed)
				splash_ = null;
		}
		catch (Exception e)
		{
			Log.Error("SplashScreen", e);
			splash_ = null;
		}
	}

	/// <summary>
	/// A loader queues many small tasks and waits for each. They get what is left of the frame, instead of one task a frame,
	/// until none has come for half a frame.
	/// </summary>
	private void ServeLoaders()
	{
		int period = 1000 / GetFormManager().GetTargetFps();
		for (long left; (left = period - MillisSince(frameStart_)) > 0 && WaitForTask((int)Math.Min(left, period / 2));)
			ExecuteUIMethods();
	}

	private bool WaitForTask(int millis)
	{
		lock (lockUITask_)
			return uiMethodTasks_.Count > 0 || Monitor.Wait(lockUITask_, millis);
	}

	private static long MillisSince(long timestamp) => (long)Stopwatch.GetElapsedTime(timestamp).TotalMilliseconds;
}
