using System;
using System.Collections.Generic;
using zorva.vessa.ui;

/// <summary>An application with forms of its own that notes which of its hooks run.</summary>
internal sealed class TestApplication : IApplication
{
	private readonly FormManagerBase forms_ = new();

	public List<string> Calls { get; } = [];
	public Action? Creating { get; init; }
	public Action? Updating { get; set; }
	public Action? Drawing { get; set; }

	/// <summary>Are its forms updated and drawn? Otherwise the test does what it needs of that.</summary>
	public bool RunsForms { get; set; }

	public override FormManagerBase GetFormManager() => forms_;

	protected override void OnAwake() => Calls.Add("awake");

	protected override void OnLoadSettings() => Calls.Add("settings");

	protected override void OnCreate()
	{
		Calls.Add("create");
		Creating?.Invoke();
		forms_.ExecuteInitAndFinish();
	}

	protected override void OnLoadPackages() => Calls.Add("packages");

	protected override void OnStart() => Calls.Add("start");

	protected override void OnRestart() => Calls.Add("restart");

	protected override void OnStop() => Calls.Add("stop");

	protected override void OnResume() => Calls.Add("resume");

	protected override void OnSuspend() => Calls.Add("suspend");

	protected override void OnUpdate()
	{
		Calls.Add("update");
		Updating?.Invoke();
		if (RunsForms)
			forms_.Execute();
	}

	protected override void OnDraw()
	{
		Calls.Add("draw");
		Drawing?.Invoke();
		if (RunsForms)
			forms_.OnDraw();
	}

	protected override void OnDestroy() => Calls.Add("destroy");
}
