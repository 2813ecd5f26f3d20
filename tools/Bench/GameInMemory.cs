using System;
using System.IO;
using System.Threading;
using form;
using Host;
using Host.Headless;
using main;
using zorva.framework;
using zorva.framework.form;
using zorva.vessa.ui;

namespace Bench;

/// <summary>The game itself with all its content, on a machine without a window. A process can start it only once.</summary>
internal static class GameInMemory
{
	/// <summary>Returns when the title is there.</summary>
	public static HeadlessMachine Start()
	{
		HeadlessMachine machine = new();
		machine.Files.AddContent(Path.Join(AppContext.BaseDirectory, "content"));
		Machine.Current = machine;
		Game.Registration.Run();
		machine.Start(new ApplicationLoop(new ZvMain { Settings = new MyConfig() }));
		while (FormManager.GetInstance().GetTopForm() is not TitleForm)
		{
			machine.Step();
			// Some work has a thread of its own.
			Thread.Sleep(1);
		}
		return machine;
	}
}
