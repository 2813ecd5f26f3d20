using System;
using System.Collections.Generic;
using System.Linq;
using System.Linq.Expressions;
using System.Reflection;
using System.Runtime.ExceptionServices;
using zorva.vessa.ui;

namespace zorva.vessa.util;

/// <summary>Loads resource packages into fields, one after the other, and tells how far it has come.</summary>
public class ResourceLoader
{
	private readonly List<LoadTask> tasks_ = [];

	/// <summary>Percent of the tasks that are complete. Other threads may read it while this one loads.</summary>
	public int Progress => tasks_.Count == 0
		? 100
		: 100 * tasks_.Count(task => task.State == LoadTask.States.Complete) / tasks_.Count;

	/// <summary>Adds a task, in place of an earlier one of the same name or field.</summary>
	public void Add(LoadTask task)
	{
		int same = tasks_.FindIndex(other => task.Name != null
			? other.Name == task.Name
			: other.FieldInfo == task.FieldInfo && other.Object == task.Object);
		if (same >= 0)
			tasks_[same] = task;
		else
			tasks_.Add(task);
	}

	public void Add(LoadTask.TaskMethod method, string name) => Add(new LoadTask(method, name));

	/// <summary>Fills a field, given as "() => obj.field", from a record.</summary>
	public void Add(Expression<Func<ResourceManager>> field, int resRecord, object obj, ResourceManager res) =>
		Add(new LoadTask(GetField(obj, field), resRecord, obj, res));

	/// <summary>Fills a field, given as "() => obj.field", from a directory.</summary>
	public void Add(Expression<Func<ResourceManager>> field, string resName, object obj) =>
		Add(new LoadTask(GetField(obj, field), resName, obj, null));

	public FieldInfo GetField(object obj, Expression<Func<ResourceManager>> field)
	{
		if (field.Body is not MemberExpression { Member: FieldInfo info } member)
			throw new ArgumentException("見つかりません");
		if (!info.IsStatic && obj == null)
		{
			string owner = (member.Expression as MemberExpression)?.Member.Name ?? "this";
			throw new ArgumentException(owner + " を引数 obj に渡して下さい。");
		}
		return info;
	}

	/// <summary>Runs all tasks that aren't complete. The first error is thrown when all have run.</summary>
	public void StartLoading()
	{
		foreach (LoadTask task in tasks_)
		{
			if (task.State != LoadTask.States.Complete)
				CallBack(task);
		}
		Exception error = tasks_.Find(task => task.State == LoadTask.States.Failure)?.Error;
		if (error != null)
			ExceptionDispatchInfo.Throw(error);
	}

	private static void CallBack(LoadTask task)
	{
		task.State = LoadTask.States.Loading;
		task.Error = null;
		try
		{
			task.Execute();
			task.State = LoadTask.States.Complete;
		}
		catch (Exception e)
		{
			task.Error = e;
			task.State = LoadTask.States.Failure;
		}
	}
}
