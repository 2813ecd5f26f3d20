/*
 * Checks how a Task is written to a stream and read back, and how its frame checker walks through
 * windows of frames. Save turns a task into bytes; Reload reads those bytes into a task that
 * already holds other values and expects the stream to be used up. The byte layout is checked by
 * joining saved parts by hand.
 */
using java.io;
using Xunit;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace Library.Tests.Util;

public class TaskTest
{
	/// <summary>No next task, no children, no paint.</summary>
	private const int END_LENGTH = 1 + 4 + 1;

	[Fact]
	public void ABlankTaskSurvivesASave()
	{
		Task task = Reload(new Task());
		Assert.True(task.Id == Id.Empty);
		// Reload's target began with an argument, a next task, a child and a paint, so these
		// checks also show that loading clears what the record lacks.
		Assert.Equal((-1, -1), (task.Frame, task.Count));
		Assert.Null(task.I);
		Assert.Null(task.Next);
		Assert.Null(task.Paint);
		Assert.Empty(task.Childs);
	}

	[Fact]
	public void AllOfATaskSurvivesASave()
	{
		Task task = new(new Id(7), [1, -2], [1L << 40], [0.5f], ["吹き出し", null], new Location(3, 4, 5))
		{
			Frame = 12,
			Count = 20,
			Paint = new Task.PaintInfo(true) { Pos = PointF.Null, Dir = 2 }.SetArgs([9]),
		};
		task.Paint.SetSeb(31, 4);
		task = Reload(task);
		Assert.True(task.Id == 7);
		Assert.Equal((12, 20, -2), (task.Frame, task.Count, task[1]));
		// The value needs more than 32 bits, so a long cut down to an int would show here.
		Assert.Equal([1L << 40], task.L);
		Assert.Equal([0.5f], task.F);
		Assert.Equal("吹き出し", task.S[0]);
		Assert.Null(task.S[1]);
		Assert.Equal(new Location(3, 4, 5), task.Opt);
		Assert.Equal((31, 4, 2, -1, true), (task.Paint.Seb, task.Paint.Frame, task.Paint.Dir, task.Paint.State, task.Paint.AutoReset));
		Assert.Equal([9], task.Paint.Args);
		Assert.False(task.Paint.Pos.IsEmpty);
	}

	[Fact]
	public void AnOptionThatCannotBeSavedIsLeftOut() =>
		Assert.Null(Reload(new Task(new Id(1), null, null, null, null, new object())).Opt);

	[Fact]
	public void TheNextTaskLiesBeforeTheChildrenAndThePaint()
	{
		Task a = new(new Id(1), [10]);
		// A childless task without next or paint ends in six bytes: a flag, a four-byte count and
		// a flag. Cutting them off leaves only its own values.
		byte[] head = Save(a)[..^END_LENGTH];
		a.Next = new Task(new Id(2), [20]);
		Task c = new(new Id(3), [30]) { Next = new Task(new Id(4), [40]) };
		a.Childs.Add(c);
		// The 1 after the head announces the next task, the four bytes 0, 0, 0, 1 count one child,
		// and the last 0 says that there is no paint. The child's record holds its own next task
		// in turn.
		Assert.Equal([.. head, 1, .. Save(a.Next), 0, 0, 0, 1, .. Save(c), 0], Save(a));
	}

	[Fact]
	public void DamagedDataEndsInAnError()
	{
		byte[] head = Save(new Task())[..^END_LENGTH];
		ByteArrayOutputStream os = new();
		// Each head followed by 1 promises another task, and after 200,000 of them the data just
		// stops. Reading must end in an exception that can be caught, as a stack overflow would
		// end the whole test process.
		for (int i = 0; i < 200_000; i++)
		{
			os.Write(head, 0, head.Length);
			os.Write(1);
		}
		Assert.ThrowsAny<System.Exception>(() => new Task().Deserialize(new ByteArrayInputStream(os.ToByteArray())));
	}

	[Fact]
	public void WindowsFollowOneAnother()
	{
		Task task = new() { Frame = 12 };
		TaskFrameChecker checker = task.FrameChecker;
		checker.Init(task);
		Assert.False(checker.Check(10));
		Assert.True(checker.Check(5));
		// Frame 12 lies past the first window of 10, so it is frame 12 - 10 = 2 of the second one,
		// which covers 10 to 14.
		Assert.Equal(2, checker);
		Assert.False(checker.Check(5));
		Assert.False(checker.IsFinished());

		task.Frame = 3;
		checker.Init(task);
		// A window of 3 covers frames 0 to 2, so frame 3 is already behind it.
		Assert.False(checker.Check(3));
		Assert.True(checker.IsFinished());
		Assert.True(checker.Check(0));
		Assert.True(checker.End(3));
		Assert.False(checker.End(0));
	}

	private static byte[] Save(Task task)
	{
		ByteArrayOutputStream os = new();
		task.Serialize(os);
		return os.ToByteArray();
	}

	private static Task Reload(Task task)
	{
		// Filled on purpose, so that a value which loading fails to overwrite is noticed.
		Task loaded = new(new Id(99), [1]) { Next = new Task(), Paint = new Task.PaintInfo() };
		loaded.Childs.Add(new Task());
		ByteArrayInputStream stream = new(Save(task));
		loaded.Deserialize(stream);
		Assert.Equal(0, stream.Available());
		return loaded;
	}
}
