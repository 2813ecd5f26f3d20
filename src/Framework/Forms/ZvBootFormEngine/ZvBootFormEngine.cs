using System;
using System.Collections.Generic;
using System.Threading;
using zorva.framework.system;
using zorva.vessa.io;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.form;

/// <summary>
/// Loads the game while the boot form shows how far it has come, and tells that form when all is there. The form says in its
/// first hook what there is to load.
/// </summary>
public partial class ZvBootFormEngine : FormEngine
{
	private const int RESOURCE_STORE = 1;

	/// <summary>In the order in which they run.</summary>
	private readonly List<LoadTask> task_ = [];

	public delegate void TaskMethod(string name);

	public delegate void OnLoadCompleteDelegate();

	/// <summary>Runs on the main thread, once the player has seen that all is loaded.</summary>
	public OnLoadCompleteDelegate OnLoadComplete { get; set; }

	/// <summary>Updates that this takes.</summary>
	public int AfterLoadWait { get; set; }

	/// <summary>In percent.</summary>
	public int LoadingProgress
	{
		get
		{
			int index = taskIndex_;
			(int done, int total) = (0, 0);
			for (int i = 0; i < task_.Count; i++)
			{
				total += task_[i].Weight;
				if (i < index)
					done += task_[i].Weight;
			}
			if (total < 1)
				return 100;
			if (index < task_.Count && task_[index].SystemLoading == SystemLoadings.ZorvaService)
				done += ZvZorvaService.GetInstance().GetStartProgress() * task_[index].Weight / 100;
			return done * 100 / total;
		}
	}

	/// <summary>Adds a call of a method with a name that says what it loads. The order is that of <see cref="LoadTask"/>.</summary>
	public void AddLoading(TaskMethod method, string name, int order) => AddLoading(new LoadTask(name, () => method(name), order));

	/// <summary>Adds the start of a part of the framework, which comes only once.</summary>
	/// <inheritdoc cref="AddLoading(TaskMethod, string, int)"/>
	public void AddLoading(SystemLoadings load, int order)
	{
		RemoveLoading(load);
		AddLoading(new LoadTask(load.ToString(), ZvZorvaService.GetInstance().Start, order) { SystemLoading = load });
	}

	/// <summary>Adds a package that a record of the resource store holds.</summary>
	/// <param name="field">Gets the package.</param>
	/// <param name="resRecord">The record.</param>
	/// <inheritdoc cref="AddLoading(TaskMethod, string, int)"/>
	public void AddLoading(Action<ResourceManager> field, int resRecord, int order) =>
		AddLoading(new LoadTask($"package {resRecord}", () => field(Load(resRecord)), order));

	/// <summary>Adds a packaged archive.</summary>
	/// <param name="field">Gets the package.</param>
	/// <param name="resDirectory">Its name.</param>
	/// <inheritdoc cref="AddLoading(TaskMethod, string, int)"/>
	public void AddLoading(Action<ResourceManager> field, string resDirectory, int order) =>
		AddLoading(new LoadTask(resDirectory, () => field(Load(resDirectory)), order));

	public void AddLoading(LoadTask task)
	{
		int next = task_.FindIndex(other => other.Order > task.Order);
		task_.Insert(next < 0 ? task_.Count : next, task);
	}

	public void RemoveLoading(SystemLoadings load) => task_.RemoveAll(task => task.SystemLoading == load);

	public bool ContainsLoading(SystemLoadings load) => task_.Exists(task => task.SystemLoading == load);

	private static ResourceManager Load(string directory)
	{
		ResourceManager package = new();
		package.Load(directory);
		package.CheckWhole(directory);
		return package;
	}

	/// <summary>Loads a record, or else the packaged folder that is registered under its number.</summary>
	private static ResourceManager Load(int resRecord)
	{
		string name = RecordStore.GetResourceFile(resRecord);
		if (RecordStore.ReadRecord(RESOURCE_STORE, resRecord) is not { Length: > 0 } data)
			return Load(name);
		ResourceManager package = new();
		string file = RecordStore.GetFileName(RESOURCE_STORE, resRecord);
		package.SetFolderName(file);
		try
		{
			using JarInflater jar = new(data, file);
			package.Load(jar);
		}
		catch (Exception e) when (e is not (OperationCanceledException or ThreadInterruptedException))
		{
			throw new PackageException(name, e);
		}
		package.CheckWhole(name);
		return package;
	}
}
