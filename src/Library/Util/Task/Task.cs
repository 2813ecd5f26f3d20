using System.Collections.Generic;
using System.Runtime.CompilerServices;
using java.io;
using Library;
using zorva.vessa.ui;

namespace zorva.vessa.util;

/// <summary>
/// One step of what an object does, such as a walk or a wait, over as many frames as it takes. The work itself is the
/// owner's, by the task's kind and parameters; <see cref="TaskController"/> runs it.
/// </summary>
public partial class Task : ISerializable
{
	/// <summary>A blank task, which ends as soon as its children have.</summary>
	public Task()
	{
	}

	public Task(Id id, int[] param)
		: this(id, param, null, null, null, null)
	{
	}

	public Task(Id id, int[] ints, long[] longs, float[] floats, string[] strs, object option)
	{
		Id = id;
		I = (int[])ints?.Clone();
		L = (long[])longs?.Clone();
		F = floats;
		S = strs;
		Opt = option;
	}

	/// <summary>The kind; <see cref="Id.Empty"/> for a blank or finished task.</summary>
	public Id Id { get; set; } = Id.Empty;

	/// <summary>0 in the first step and one more in each that follows, unless the owner rewinds or skips.</summary>
	public int Frame { get; set; } = -1;

	/// <summary>As <see cref="Frame"/>, but nobody changes it.</summary>
	public int Count { get; set; } = -1;
	public int[] I { get; set; }
	public long[] L { get; set; }
	public float[] F { get; set; }
	public string[] S { get; set; }

	/// <summary>Anything else that the task needs. It is saved if it is <see cref="ISerializable"/>.</summary>
	public object Opt { get; set; }

	/// <summary>What the object does after this.</summary>
	public Task Next { get; set; }

	/// <summary>The first tasks of chains that run before this task in every frame.</summary>
	public List<Task> Childs { get; private set; } = [];

	/// <summary>How the object is drawn while it does this.</summary>
	public PaintInfo Paint { get; set; }

	public TaskFrameChecker FrameChecker { get; } = new();

	/// <summary>Number of parameters in <see cref="I"/>.</summary>
	public int Length => I.Length;

	public int this[int index]
	{
		get => I[index];
		set => I[index] = value;
	}

	public override string ToString() => $"[{Id},Frame={Frame}] ";

	/// <summary>Writes this task with all that follow it and their children.</summary>
	public void Serialize(OutputStream os)
	{
		StreamUtil.WriteObject(os, Id);
		StreamUtil.WriteInt(os, Frame);
		StreamUtil.WriteInt(os, Count);
		StreamUtil.WriteArray(os, I, 4);
		StreamUtil.WriteArray(os, L, 4);
		StreamUtil.WriteArray(os, F, 4);
		StreamUtil.WriteArray(os, S, 4);
		StreamUtil.WriteBoolean(os, Opt is ISerializable);
		if (Opt is ISerializable)
		{
			StreamUtil.WriteInt(os, TextTable.Regist(Opt.GetType().FullName));
			StreamUtil.WriteObject(os, Opt, Opt.GetType());
		}
		StreamUtil.WriteObject(os, Next);
		StreamUtil.WriteInt(os, Childs.Count);
		foreach (Task child in Childs)
			child.Serialize(os);
		StreamUtil.WriteObject(os, Paint);
	}

	public void Deserialize(InputStream stream)
	{
		// Tasks lie within tasks: damaged data must end in an error before it ends in a full stack.
		RuntimeHelpers.EnsureSufficientExecutionStack();
		Id = StreamUtil.ReadObject<Id>(stream);
		Frame = StreamUtil.ReadInt(stream);
		Count = StreamUtil.ReadInt(stream);
		I = StreamUtil.ReadArray<int[]>(stream, 4);
		L = StreamUtil.ReadArray<long[]>(stream, 4);
		F = StreamUtil.ReadArray<float[]>(stream, 4);
		S = StreamUtil.ReadArray<string[]>(stream, 4);
		Opt = StreamUtil.ReadBoolean(stream)
			? StreamUtil.ReadObject(stream, Registration.Find(TextTable.Get(StreamUtil.ReadInt(stream))))
			: null;
		Next = StreamUtil.ReadObject<Task>(stream);
		Childs = [];
		for (int rest = StreamUtil.ReadInt(stream); rest > 0; rest--)
		{
			Task child = new();
			child.Deserialize(stream);
			Childs.Add(child);
		}
		Paint = StreamUtil.ReadObject<PaintInfo>(stream);
	}
}
