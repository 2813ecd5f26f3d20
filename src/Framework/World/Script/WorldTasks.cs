using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.world.script;

// What tasks have been told, by names. Each of these only looks at the task that it is made from.

/// <summary>Goes to a point.</summary>
public readonly struct MoveTask(Task task)
{
	public PointF Goal => new(task.F[0], task.F[1], 0);

	/// <summary>In percent of the object's own.</summary>
	public float Speed => task.F[2];
}

/// <summary>Waits.</summary>
public readonly struct WaitTask(Task task)
{
	/// <summary>In updates.</summary>
	public int Time => task[0];
}

/// <summary>Says something.</summary>
public readonly struct SpeechTask(Task task)
{
	/// <summary>Registered words; -1 for <see cref="Text"/>.</summary>
	public int Words => task[0];

	/// <summary>Frames that they show; -1 until they are taken away.</summary>
	public int Length => task[1];

	/// <summary>Frames before that.</summary>
	public int Delay => task[2];

	// Only for words that aren't registered.
	public string Text => task.S[0];
	public Balloon.Colors Color => (Balloon.Colors)task[3];
	public objects.BalloonObject.Styles Style => (objects.BalloonObject.Styles)task[4];
}
