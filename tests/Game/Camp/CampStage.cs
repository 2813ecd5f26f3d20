using System;
using data;
using form;
using ui.formula;
using zorva.framework.form;
using zorva.framework.script;
using zorva.vessa.ui;

namespace Tests.Camp;

/// <summary>Takes the place of the camp's screen: the game goes on as there, as fast as it can, and nobody looks or reads.</summary>
internal sealed class CampStage() : MyFormBase(FormStyles.Game)
{
	private int frame_;

	/// <summary>The steps that the next frame is to make.</summary>
	public int Steps { get; set; }

	/// <summary>Called after each step.</summary>
	public Action? OnStep { get; set; }

	public override bool Init()
	{
		base.Init();
		AddComponent(apdat_.world_);
		AddComponent(apdat_.worldShop_);
		return true;
	}

	public override bool Update()
	{
		base.Update();
		for (; Steps > 0 && IsTop(); Steps--)
		{
			Step();
			OnStep?.Invoke();
		}
		return true;
	}

	public override void Draw(Graphics g)
	{
	}

	/// <summary>Closes the windows that have opened.</summary>
	public void CloseWindows()
	{
		for (int i = formMan_.Count - 1; formMan_.GetForm(i) != this; i--)
			formMan_.Pop(formMan_.GetForm(i));
	}

	private void Step()
	{
		frame_++;
		if (!ScriptEngine.Update())
			return;
		UpdateComponents();
		apdat_.UpdateHistory();
		CustomFormula.ResetCacheNum();
		apdat_.CheckAutoEvents();
		foreach (EventData story in EventData.autoEvents_)
		{
			if (!IsTop())
				return;
			if (!story.executed_ && ScriptEngine.Execute(story.termsScript_).ToBoolean())
				apdat_.ExecEvent(story.id_, null, null);
		}
		apdat_.Update(frame_);
	}
}
