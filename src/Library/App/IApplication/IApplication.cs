using System;
using zorva.common.cfg;

namespace zorva.vessa.ui;

/// <summary>
/// The application: the one object that the machine's loop drives, and through which all the rest reaches the main thread,
/// the screen and the device. The framework derives its own from it.
/// </summary>
public abstract partial class IApplication
{
	private static IApplication instance_;

	private readonly object lockUpdated_ = new();
	private CommonControl commonControl_ = new();
	private EventHandler updated_;

	/// <summary>Raised after every update. A handler that was added twice is called once.</summary>
	public event EventHandler Updated
	{
		add
		{
			lock (lockUpdated_)
			{
				if (Array.IndexOf(updated_?.GetInvocationList() ?? [], value) < 0)
					updated_ += value;
			}
		}
		remove
		{
			lock (lockUpdated_)
				updated_ -= value;
		}
	}

	/// <summary>The application's own settings; null keeps the library's.</summary>
	public Config Settings { get; init; }

	public static void Init(IApplication app) => instance_ = app;

	/// <summary>Null before there is one.</summary>
	public static IApplication GetCurrentApp() => instance_;

	public CommonControl GetCommonControl() => commonControl_;

	public void SetCommonControl(CommonControl control) => commonControl_ = control;

	/// <summary>Null before the framework made one.</summary>
	public virtual FormManagerBase GetFormManager() => FormManagerBase.GetInstance();

	/// <summary>The first step, before the framework's settings are loaded.</summary>
	protected virtual void OnAwake()
	{
	}

	/// <summary>Loads the framework's settings.</summary>
	protected virtual void OnLoadSettings()
	{
	}

	protected virtual void OnCreate()
	{
	}

	/// <summary>Loads the framework's own pictures.</summary>
	protected virtual void OnLoadPackages()
	{
	}

	protected virtual void OnStart()
	{
	}

	/// <summary>The window got the keyboard focus.</summary>
	protected virtual void OnRestart()
	{
	}

	/// <summary>The window lost the keyboard focus.</summary>
	protected virtual void OnStop()
	{
	}

	/// <summary>The game goes on.</summary>
	protected virtual void OnResume()
	{
	}

	/// <summary>The game pauses.</summary>
	protected virtual void OnSuspend()
	{
	}

	/// <summary>Runs one pass of the forms.</summary>
	protected abstract void OnUpdate();

	/// <summary>Draws the forms.</summary>
	protected abstract void OnDraw();

	/// <summary>The program ends.</summary>
	protected virtual void OnDestroy()
	{
	}
}
