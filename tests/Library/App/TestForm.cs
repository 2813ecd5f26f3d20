using System;
using System.Collections.Generic;
using zorva.vessa.ui;

/// <summary>A form that notes what it hears.</summary>
internal sealed class TestForm() : FormBase(0)
{
	public List<string> Heard { get; } = [];

	/// <summary>Fails whenever the application pauses or goes on.</summary>
	public bool Broken { get; init; }

	/// <summary>What it does in an update.</summary>
	public Action Updating { get; set; } = () => { };

	public bool TakesBackKey { get; set; }

	/// <summary>How often it got the back key.</summary>
	public int BackKeys { get; private set; }

	public override bool Update()
	{
		Updating();
		return true;
	}

	public override bool ProcessBackKey()
	{
		BackKeys++;
		return TakesBackKey;
	}

	public override bool Resume()
	{
		Hear("resume");
		return true;
	}

	public override void Suspend() => Hear("suspend");

	public override bool ProcessEvent(AppEvent evt)
	{
		Heard.Add(evt.Type.ToString());
		return false;
	}

	private void Hear(string what)
	{
		if (Broken)
			throw new InvalidOperationException(what);
		Heard.Add(what);
	}
}
