using System;
using Host;
using Host.Headless;
using zorva.common.cfg;
using zorva.framework;
using zorva.framework.form;
using zorva.vessa.system;
using zorva.vessa.ui;

namespace Framework.Tests;

/// <summary>A small game on a machine of its own.</summary>
public abstract class GameTest : IDisposable
{
	private readonly IMachine machineBefore_ = Machine.Current;
	private readonly KeptSettings settings_ = new();

	protected GameTest()
	{
		Machine.Current = machine_;
		machine_.Files.Content["SerializedObjects/ZorvaServiceInterface"] = "offlineMode=true"u8.ToArray();
		// No game starts without its packages. These are empty.
		foreach (string package in new[] { "component", "system", "zorvalib" })
			machine_.Files.Content[package + "/img.txt"] = [];
		Canvas.instance_ = null;
		forms_ = new FormManager();
	}

	private protected readonly HeadlessMachine machine_ = new();
	private protected readonly FormManager forms_;

	public void Dispose()
	{
		Machine.Current = machineBefore_;
		settings_.Dispose();
	}

	/// <summary>Starts the game with a first form, as a new program. The test runs its frames.</summary>
	protected void Start(ZvFormBase boot, Config? settings = null)
	{
		ZorvaBase.instance_ = null;
		TestGame.Boot = () => boot;
		machine_.Start(new ApplicationLoop(new ZvMain { Settings = settings }));
		TestPictures.Show();
	}
}
