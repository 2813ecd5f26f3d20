using System;
using System.Collections.Generic;
using java.lang;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.form;

/// <summary>Runs work of a form or an engine beside the main thread, one piece at a time.</summary>
public class ThreadController(ThreadInterface owner)
{
	/// <summary>By the full names of the classes that they belong to.</summary>
	private static readonly Dictionary<string, List<ModeSetting>> threadModes_ = [];

	private Job job_;

	/// <summary>The thread sets it last, so what it left can be read once it is set.</summary>
	private volatile States state_;

	public enum States
	{
		None = 0,
		Running = 1,

		/// <summary>The owner hasn't got the result yet.</summary>
		Succeed = 2,

		/// <summary>The owner hasn't got the error yet.</summary>
		Failed = 3,
	}

	/// <summary>How the screen behaves while work goes on.</summary>
	/// <param name="Draw">Does a spinner turn above it?</param>
	/// <param name="Background">Does the form go on?</param>
	/// <param name="Interruption">Is "back" on the right soft key?</param>
	public sealed record ModeSetting(Id Mode, bool Draw, bool Background, bool Interruption);

	/// <summary>The mode of the last work.</summary>
	public Id Mode { get; private set; } = Id.Empty;

	public States State
	{
		get => state_;
		set => state_ = value;
	}

	public ModeSetting Setting => GetSetting(Mode);

	/// <summary>A new mode for the work of a class.</summary>
	/// <param name="draw">As in <see cref="ModeSetting"/>.</param>
	/// <param name="background">As in <see cref="ModeSetting"/>.</param>
	/// <param name="interruption">As in <see cref="ModeSetting"/>.</param>
	public static Id Regist<TOwner>(bool draw, bool background, bool interruption)
	{
		string owner = typeof(TOwner).FullName;
		if (!threadModes_.TryGetValue(owner, out List<ModeSetting> modes))
			threadModes_[owner] = modes = [];
		Id mode = new(modes.Count, typeof(TOwner));
		modes.Add(new ModeSetting(mode, draw, background, interruption));
		return mode;
	}

	/// <summary>Null for an id that is no mode.</summary>
	public static ModeSetting GetSetting(Id mode) =>
		mode.Value >= 0 && threadModes_.TryGetValue(mode.Type, out List<ModeSetting> modes) && mode.Value < modes.Count
			? modes[mode.Value]
			: null;

	/// <summary>Begins work. The last must have ended.</summary>
	/// <param name="mode">What <see cref="Regist{TOwner}"/> returned.</param>
	/// <param name="args">Whatever the owner wants to know then.</param>
	public void Start(Id mode, params object[] args)
	{
		Job job = new(args);
		Mode = mode;
		job_ = job;
		state_ = States.Running;
		new JThread(() =>
		{
			try
			{
				job.Result = owner.OnThreadExecute(mode, args);
				state_ = States.Succeed;
			}
			catch (Exception e)
			{
				job.Error = e;
				state_ = States.Failed;
			}
		}).Start();
	}

	/// <summary>Tells the owner when its work has ended. Main thread only.</summary>
	/// <returns>Does the owner go on?</returns>
	public bool Update()
	{
		Job job = job_;
		States state = state_;
		if (state is States.Succeed or States.Failed)
		{
			if (state == States.Succeed)
				owner.OnThreadSuccess(Mode, job.Args, job.Result);
			else if (!owner.OnThreadFailure(Mode, job.Args, job.Error))
				DefaultFailure(Mode, job.Error);
			// The owner may have begun more work, which may have ended already.
			if (job == job_ && state == state_)
				state_ = States.None;
		}
		return state_ == States.None || Setting.Background;
	}

	/// <summary>Tells the player of an error, unless the work went on in the background.</summary>
	public void DefaultFailure(Id mode, Exception error)
	{
		Log.Info("ThreadController", error);
		if (GetSetting(mode).Background)
			return;
		string message = (error as ZorvaException)?.DisplayMessage;
		Dialog.Show(Dialog.DIALOG_ERROR, "ｴﾗｰ", string.IsNullOrEmpty(message) ? "通信エラーが発生しました" : message);
	}

	private sealed class Job(object[] args)
	{
		public object[] Args => args;
		public object Result { get; set; }
		public Exception Error { get; set; }
	}
}
