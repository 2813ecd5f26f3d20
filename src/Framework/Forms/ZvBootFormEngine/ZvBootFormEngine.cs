using System;
using System.Collections.Generic;
using zorva.vessa.ui;

namespace zorva.framework.form;

/// <summary>Loads the game before its title.</summary>
public partial class ZvBootFormEngine : FormEngine
{
	/// <summary>In the order in which they run.</summary>
	private readonly List<LoadTask> task_ = [];

	/// <summary>Adds a package that a record of the resource store holds.</summary>
	/// <param name="field">Gets the package.</param>
	/// <param name="resRecord">The record.</param>
	/// <param name="order">Lower ones come first; the same ones in the order in which they are added.</param>
	public void AddLoading(Action<ResourceManager> field, int resRecord, int order) =>
		AddLoading(new LoadTask(field, resRecord, null, order));

	/// <summary>Adds a packaged archive.</summary>
	/// <param name="field">Gets the package.</param>
	/// <param name="resDirectory">Its name.</param>
	/// <param name="order">Lower ones come first; the same ones in the order in which they are added.</param>
	public void AddLoading(Action<ResourceManager> field, string resDirectory, int order) =>
		AddLoading(new LoadTask(field, -1, resDirectory, order));

	public void AddLoading(LoadTask task)
	{
		int next = task_.FindIndex(other => other.Order > task.Order);
		task_.Insert(next < 0 ? task_.Count : next, task);
	}
}
