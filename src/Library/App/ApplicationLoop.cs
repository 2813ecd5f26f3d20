using System;
using Host;

namespace zorva.vessa.ui;

/// <summary>Drives the application from the machine's loop. Every error that it doesn't handle itself ends it with a message.</summary>
public class ApplicationLoop(IApplication app) : IProgram
{
	public void Start()
	{
		try
		{
			app.Create();
			app.Start();
		}
		catch (Exception e)
		{
			app.Error(e);
		}
	}

	public void Update()
	{
		try
		{
			app.Update();
			app.LateUpdate();
		}
		catch (Exception e)
		{
			app.Error(e);
		}
	}

	public void Repaint()
	{
		try
		{
			app.Repaint();
		}
		catch (Exception e)
		{
			app.Error(e);
		}
	}

	public bool GoOn()
	{
		try
		{
			return app.GoOn();
		}
		catch (Exception e)
		{
			app.Error(e);
			return false;
		}
	}

	/// <summary>A game that the player turns away from pauses.</summary>
	public void FocusChanged(bool focused)
	{
		try
		{
			app.OnApplicationPause(!focused);
			app.OnApplicationFocus(focused);
		}
		catch (Exception e)
		{
			app.Error(e);
		}
	}

	/// <summary>Asks what the back key asks when no form takes it.</summary>
	public void CloseRequested()
	{
		if (!app.Focus())
			FocusChanged(true);
		app.GetFormManager()?.ShowTerminationDialog();
	}

	public void Waiting() => app.ExecuteUIMethods();

	public void Ended() => app.OnApplicationQuit();
}
