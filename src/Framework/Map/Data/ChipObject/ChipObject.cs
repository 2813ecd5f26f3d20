using System;
using System.Collections.Generic;
using java.io;
using zorva.common.ver;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.map.data;

/// <summary>An animated part of a building. Models have the parts that those of their buildings are copies of.</summary>
public partial class ChipObject
{
	private const int RECORD_VERSION = 2;

	/// <summary>The part of the model; null for a part of a model itself.</summary>
	public ChipObject original_;
	public ZvBuilding building_;

	/// <summary>The commands that are still to be done.</summary>
	private readonly List<Task> task_ = [];

	public enum Layers
	{
		Normal = 0,
		Back = 1,
		Front = 2,
	}

	public int Id { get; set; }

	/// <summary>-1 for the sprite of the model.</summary>
	public int Seb { get; set; } = -1;

	/// <summary>The frame that it shows while it isn't played.</summary>
	public int Frame { get; set; } = -1;
	public bool Show { get; set; } = true;
	public Layers Layer { get; set; }
	public bool Play { get; set; }

	/// <summary>The last frame that is played; -1 for the sprite's last.</summary>
	public int PlayEnd { get; set; } = -1;

	/// <summary>How many more frames of the game each frame lasts.</summary>
	public int PlayWait { get; set; }
	public int Alpha { get; set; } = 255;

	/// <summary>From where its building stands.</summary>
	public Point Offset { get; set; }

	public int InitialSeb => original_?.Seb ?? -1;

	public int InitialFrame => original_?.Frame ?? -1;

	/// <summary>The frame to draw. Parts that are played alike show the same at any time.</summary>
	public int PlayFrame => GetPlayFrame(IApplication.TotalFrames);

	/// <summary>A part like this one, of no building yet.</summary>
	public ChipObject Clone() => new()
	{
		Id = Id,
		Seb = Seb,
		Frame = Frame,
		Show = Show,
		Layer = Layer,
		Play = Play,
		PlayEnd = PlayEnd,
		PlayWait = PlayWait,
		Alpha = Alpha,
		Offset = Offset,
	};

	/// <summary>Makes it as its model has it, and forgets all commands.</summary>
	public void Reset()
	{
		if (original_ == null)
			return;
		Seb = original_.Seb;
		Frame = original_.Frame;
		Show = original_.Show;
		Play = original_.Play;
		PlayEnd = original_.PlayEnd;
		PlayWait = original_.PlayWait;
		Offset = default;
		Alpha = 255;
		task_.Clear();
	}

	/// <summary>Does its commands, up to one that takes time.</summary>
	public void Update()
	{
		while (task_.Count > 0)
		{
			Task task = task_[0];
			Task.State state = task.Do(this);
			if (state == Task.State.Running)
				return;
			// It may have taken itself away with all others.
			if (task_.Count > 0 && task_[0] == task)
				task_.RemoveAt(0);
			if (state == Task.State.Last)
				return;
		}
	}

	public void AddTask(Task task) => task_.Add(task);

	public int GetTaskCount() => task_.Count;

	/// <summary>Reads it from a package of maps.</summary>
	public void Load(InputStream stream)
	{
		Id = StreamUtil.ReadInt(stream);
		Seb = StreamUtil.ReadInt(stream);
		Frame = StreamUtil.ReadInt(stream);
		Show = StreamUtil.ReadBoolean(stream);
		Play = StreamUtil.ReadBoolean(stream);
		if (ToolVersions.MapEditor.Version > 1)
			Layer = (Layers)StreamUtil.ReadByte(stream);
		PlayEnd = StreamUtil.ReadInt(stream);
		PlayWait = StreamUtil.ReadInt(stream);
	}

	public void Serialize(OutputStream stream)
	{
		StreamUtil.WriteVersion(stream, RECORD_VERSION);
		StreamUtil.WriteInt(stream, Id);
		StreamUtil.WriteInt(stream, Seb);
		StreamUtil.WriteInt(stream, Frame);
		StreamUtil.WriteBoolean(stream, Show);
		StreamUtil.WriteBoolean(stream, Play);
		StreamUtil.WriteByte(stream, (sbyte)Layer);
		StreamUtil.WriteInt(stream, PlayEnd);
		StreamUtil.WriteInt(stream, PlayWait);
		StreamUtil.WriteInt(stream, Alpha);
		StreamUtil.WritePoint(stream, Offset);
		StreamUtil.WriteInt(stream, task_.Count);
		foreach (Task task in task_)
			task.Serialize(stream);
	}

	public void Deserialize(InputStream stream)
	{
		using StreamUtil.VersionObject version = StreamUtil.ReadVersion(stream);
		Id = StreamUtil.ReadInt(stream);
		Seb = StreamUtil.ReadInt(stream);
		Frame = StreamUtil.ReadInt(stream);
		Show = StreamUtil.ReadBoolean(stream);
		Play = StreamUtil.ReadBoolean(stream);
		if (stream.Version > 0)
			Layer = (Layers)StreamUtil.ReadByte(stream);
		PlayEnd = StreamUtil.ReadInt(stream);
		PlayWait = StreamUtil.ReadInt(stream);
		Alpha = StreamUtil.ReadInt(stream);
		if (stream.Version > 1)
			Offset = StreamUtil.ReadPoint(stream);
		task_.Clear();
		for (int count = StreamUtil.ReadInt(stream); count > 0; count--)
			task_.Add(new Task(stream));
	}

	/// <param name="time">In updates of the application.</param>
	internal int GetPlayFrame(int time)
	{
		if (!Play || building_?.Core.GetSeb(Seb) is not { } seb)
			return Frame;
		int first = Math.Max(0, InitialFrame);
		int length = seb.GetMaxFrame() - first;
		if (PlayEnd != -1)
			length = Math.Min(PlayEnd + 1 - first, length);
		return length > 0 ? first + time / (PlayWait + 1) % length : Frame;
	}
}
