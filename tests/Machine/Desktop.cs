using System;
using System.Collections.Concurrent;
using System.Threading;
using System.Threading.Tasks;
using Host.Raylib;
using Xunit;

[assembly: AssemblyFixture(typeof(Tests.Desktop))]

namespace Tests;

/// <summary>The one real window of these tests. It lives on a thread of its own, since OpenGL answers to a single one.</summary>
public sealed class Desktop : IDisposable
{
	public const string TITLE = "Campground test window";

	private readonly BlockingCollection<Task> work_ = [];
	private readonly TemporaryFolder data_ = new();
	private readonly Thread thread_;
	private DesktopMachine? machine_;

	public Desktop()
	{
		thread_ = new Thread(Work);
		thread_.Start();
	}

	public void Do(Action<DesktopMachine> action)
	{
		var task = new Task(() =>
		{
			machine_ ??= new DesktopMachine(new DesktopOptions
			{
				ApplicationName = "CampgroundTest", Title = TITLE, Width = 640, Height = 480, DataFolder = data_.Path,
				// The game would bring letters of its own.
				ContentFolder = data_.Path,
			});
			Host.Machine.Current = machine_;
			action(machine_);
		});
		work_.Add(task);
		task.GetAwaiter().GetResult();
	}

	private void Work()
	{
		foreach (var task in work_.GetConsumingEnumerable())
			task.RunSynchronously();
		machine_?.Dispose();
	}

	public void Dispose()
	{
		work_.CompleteAdding();
		thread_.Join();
		data_.Dispose();
	}
}
