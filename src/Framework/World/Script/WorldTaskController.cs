using zorva.framework.world.objects;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.world.script;

/// <summary>What an object of a world has to do.</summary>
public class WorldTaskController : TaskController
{
	/// <summary>Goes to a point: <see cref="Task.F"/> is x, y, and the speed in percent of the object's own.</summary>
	public static readonly Id ID_MOVE = new(10000);

	/// <summary>Ends the object.</summary>
	public static readonly Id ID_REMOVE = new(10001);

	/// <summary>Waits so many updates.</summary>
	public static readonly Id ID_WAIT = new(10002);

	/// <summary>
	/// Says something: registered words, or -1 for those in <see cref="Task.S"/>, then the frames that it shows and those before
	/// that. Words that aren't registered also have a colour and a style.
	/// </summary>
	public static readonly Id ID_FUKIDASHI = new(10003);

	private const int NOT_REGISTERED = -1;

	private WorldObject obj_;

	/// <summary>Sees each task first; may be null.</summary>
	private DoTaskDelegate doTask_;

	/// <param name="method">Sees each task first; null for none.</param>
	public WorldTaskController(WorldObject obj, DoTaskDelegate method)
		: base(null) =>
		Init(obj, method);

	/// <inheritdoc cref="WorldTaskController(WorldObject, DoTaskDelegate)"/>
	public void Init(WorldObject obj, DoTaskDelegate method)
	{
		(obj_, doTask_) = (obj, method);
		SetDoTaskMethod(DoTask);
	}

	/// <summary>Does one step of a task.</summary>
	/// <returns>Was the task's kind known?</returns>
	public new bool DoTask(TaskController controller, Task task, out bool finish)
	{
		finish = false;
		if (doTask_ != null && doTask_(controller, task, out finish))
			return true;
		finish = false;
		if (task.Id == ID_MOVE)
			finish = Move(new MoveTask(task));
		else if (task.Id == ID_WAIT)
			finish = task.Frame >= new WaitTask(task).Time;
		else if (task.Id == ID_REMOVE)
		{
			obj_.Dispose();
			finish = true;
		}
		else if (task.Id == ID_FUKIDASHI)
		{
			Say(task);
			finish = true;
		}
		else
			return false;
		return true;
	}

	/// <param name="speed">In percent of the object's own.</param>
	public virtual Task AddMove(float x, float y, float speed) => Add(new Task(ID_MOVE, null, null, [x, y, speed], null, null));

	public virtual Task AddRemove() => Add(new Task(ID_REMOVE, []));

	/// <param name="wait">In updates.</param>
	public virtual Task AddWait(int wait) => Add(new Task(ID_WAIT, [wait]));

	/// <param name="id">Registered words.</param>
	/// <param name="length">Frames that they show; -1 until they are taken away.</param>
	/// <param name="delay">Frames before that.</param>
	public virtual Task AddFukidashi(int id, int length, int delay) => Add(new Task(ID_FUKIDASHI, [id, length, delay]));

	/// <inheritdoc cref="AddFukidashi(int, int, int)"/>
	public virtual Task AddFukidashi(string text, int length, int delay, Balloon.Colors color, BalloonObject.Styles style) =>
		Add(new Task(ID_FUKIDASHI, [NOT_REGISTERED, length, delay, (int)color, (int)style], null, null, [text], null));

	/// <summary>Goes on with what the object may still go in this update. All its moves share that.</summary>
	/// <returns>Is it there?</returns>
	private bool Move(MoveTask move)
	{
		float distance = obj_.GetMoveSpeed() * move.Speed / 100 - obj_.MoveDistance;
		return distance > 0 && obj_.Move(move.Goal.X, move.Goal.Y, distance);
	}

	private void Say(Task task)
	{
		SpeechTask speech = new(task);
		if (speech.Words == NOT_REGISTERED)
			obj_.SetFukidashi(speech.Text, speech.Length, speech.Delay, speech.Color, speech.Style, null);
		else
			obj_.SetFukidashi(speech.Words, speech.Length, speech.Delay, null);
	}
}
