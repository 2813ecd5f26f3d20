using System;
using System.Collections.Generic;
using zorva.framework.form;
using zorva.vessa.ui;

namespace Framework.Tests;

/// <summary>A form that notes its hooks, and does what a test wants in its updates and draws.</summary>
public class TestForm(FormStyles style = FormStyles.Game) : ZvFormBase(style)
{
	public List<string> Calls { get; } = [];
	public Action? Initializing { get; set; }
	public Action? Updating { get; set; }
	public Action<Graphics>? Drawing { get; set; }
	public Action? Finishing { get; set; }

	/// <summary>Moves what is shown between two updates; null when nothing does.</summary>
	public Action? GoingOn { get; set; }
	public override bool IsSmooth => GoingOn != null;

	public override bool Init()
	{
		Note("init");
		Initializing?.Invoke();
		return true;
	}

	public override bool Finish()
	{
		Note("finish");
		Finishing?.Invoke();
		return true;
	}

	public override bool Update()
	{
		Note("update");
		Updating?.Invoke();
		return true;
	}

	public override void Draw(Graphics g)
	{
		Note("draw");
		Drawing?.Invoke(g);
	}

	public override void GoOn() => GoingOn?.Invoke();

	private bool Note(string call)
	{
		Calls.Add(call);
		return true;
	}
}
