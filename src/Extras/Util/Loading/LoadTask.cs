using System;
using System.Reflection;
using zorva.vessa.io;
using zorva.vessa.ui;

namespace zorva.vessa.util;

/// <summary>One thing that a <see cref="ResourceLoader"/> does: fill a field with a resource package, or call a method.</summary>
public class LoadTask
{
	public delegate void TaskMethod(string name);

	public enum States
	{
		None = 0,
		Loading = 1,
		Complete = 2,
		Failure = 3,
	}

	/// <summary>The record store in which packages lie.</summary>
	private const int RESOURCE_STORE = 1;

	/// <summary>Fills a field from a record.</summary>
	/// <param name="fieldInfo">A field for a <see cref="ResourceManager"/>.</param>
	/// <param name="resRecord">The package's record.</param>
	/// <param name="obj">Whose field it is; null for a static one.</param>
	/// <param name="res">Loads the package and goes into the field; null for a new one.</param>
	public LoadTask(FieldInfo fieldInfo, int resRecord, object obj, ResourceManager res)
		: this(fieldInfo, null, obj, res) => ResRecord = resRecord;

	/// <summary>Fills a field from a directory.</summary>
	public LoadTask(FieldInfo fieldInfo, string resDirectory, object obj, ResourceManager res)
	{
		FieldInfo = fieldInfo;
		ResDirectory = resDirectory;
		Object = obj;
		Resource = res;
	}

	public LoadTask(TaskMethod method, string name)
	{
		Method = method;
		Name = name;
	}

	public object Object { get; }
	public FieldInfo FieldInfo { get; }

	/// <summary>-1 for a package in a directory.</summary>
	public int ResRecord { get; } = -1;
	public string ResDirectory { get; }
	public ResourceManager Resource { get; }
	public TaskMethod Method { get; }

	/// <summary>What the method is told.</summary>
	public string Name { get; }
	public States State { get; internal set; }

	/// <summary>Why it failed.</summary>
	public Exception Error { get; internal set; }

	/// <summary>Does the work. A field that is filled already stays as it is.</summary>
	public void Execute()
	{
		if (Method != null)
		{
			Method(Name);
			return;
		}
		if (FieldInfo.GetValue(Object) != null)
			return;
		ResourceManager resource = Resource ?? new ResourceManager();
		if (ResRecord == -1)
			resource.Load(ResDirectory, 3);
		else
			resource.Load(RecordStore.ReadRecord(RESOURCE_STORE, ResRecord), 3);
		FieldInfo.SetValue(Object, resource);
	}
}
