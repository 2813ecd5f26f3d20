/*
 * Follows scripts that can't finish at once because of a delay, a Wait or an open window, and
 * sends waiting ones through a save. Execute starts a script, ScriptEngine.Update moves the
 * waiting ones on, and Said shows what has been spoken so far. Serialize and Deserialize carry the
 * waiting scripts over, after which further updates must end as if nothing had come between.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using data;
using java.io;
using Xunit;
using zorva.framework.script;
using zorva.vessa.util;

namespace Framework.Tests.Core;

public sealed class WaitingScriptTest : GameTest
{
	public WaitingScriptTest() => Shop.Open();

	/// <summary>
	/// Keeps only the calls of Say, logged as "4(text)", and strips them to the text.
	/// </summary>
	private static string Said => string.Join(' ', Shop.Log.Where(call => call.StartsWith("4(")).Select(call => call[2..^1]));

	[Fact]
	public void AScriptBeginsWhenItsDelayIsOver()
	{
		// A delay of 3 means three updates with nothing said; the script runs in the fourth.
		ScriptEngine.Execute("[Say]now", null, null, 0, 3);
		Assert.Equal(["", "", "", "now"], Update(4));
	}

	[Fact]
	public void APauseStopsTheRun()
	{
		ScriptData script = ScriptEngine.Parse("[Say]a\n[Wait]2\n[Say]b\n[Wait]5");
		ScriptEngine.Execute(script, afterScript: new DelayScript(ScriptEngine.Parse("[Say]c"), null, null, 0));
		Assert.True(ScriptEngine.CheckRunning(script));
		// "b" comes in the second update after the one that still waits, and "c" with it: the Wait
		// of 5 at the very end of the script doesn't hold back the follow-up.
		Assert.Equal(["a", "a", "a b c"], Update(3));
		Assert.False(ScriptEngine.CheckRunning(script));
	}

	/// <summary>A wait and a window may be the last thing in a branch, and the next one may have none at all.</summary>
	[Theory]
	[InlineData("[Wait]0")]
	[InlineData("@Open")]
	[InlineData("IF 1\n[Wait]0\nEND IF")]
	[InlineData("IF 0\nELSE IF 1\nELSE\n[Say]wrong\nEND IF\n[Wait]0")]
	[InlineData("")]
	public void OnlyOneBranchRunsHoweverItEnds(string last)
	{
		Start(new TestForm());
		ScriptData script = ScriptEngine.Parse($"IF $0\n{last}\nELSE IF 1\n[Say]wrong\nELSE\n[Say]wrong\nEND IF\n[Say]end");
		ScriptEngine.Execute(script, argi: [1]);
		using ByteArrayInputStream saved = new(Save());
		// Reads the waiting scripts back while the script may be stopped inside its branch. "end"
		// is said just once, so those read back don't run beside the old ones.
		ScriptEngine.Deserialize(saved);
		Update(2);
		Assert.Equal("end", Said);
	}

	[Fact]
	public void AScriptGoesOnWhenItsWindowHasClosed()
	{
		Queue<string> scripts = new(["[Say]a\n@Open\n[Say]b", "@Open", "[Say]c"]);
		TestForm camp = new()
		{
			Updating = () =>
			{
				// Waiting scripts go on before new ones are taken from the queue, which keeps them
				// in order.
				ScriptEngine.Update();
				// Two scripts start in one update, so the second is started while the first still
				// waits for its window.
				for (int i = 0; i < 2 && scripts.TryDequeue(out string? script); i++)
					ScriptEngine.Execute(script);
			},
		};
		Start(camp);
		machine_.Step(3);
		Assert.Equal("a", Said);
		Shop.Window!.Pop(0);
		machine_.Step(2);
		// The second script opened the next window, for which the last one had to wait.
		Assert.Equal("a b", Said);
		Shop.Window.Pop(0);
		machine_.Step(2);
		Assert.Equal("a b c", Said);
	}

	[Fact]
	public void AWindowHoldsNothingOfAKilledScript()
	{
		ScriptData script = ScriptEngine.Parse("@Open\n[Say]a");
		ScriptEngine.Execute(script);
		ScriptEngine.Kill(script);
		// Runs what the window still keeps as script_. Nothing is said, so Kill has emptied that
		// rest as well.
		ScriptEngine.Execute(Shop.Window!.script_);
		Assert.Equal("", Said);
	}

	[Fact]
	public void AWaitingScriptIsSavedWithItsArguments()
	{
		GoodsData.Load("@id\t@sort\t@name\t@flag\tkind\ttexts\teffect", $"1\t0\tsoap\t0\t0\t\t{ScriptEngine.Parse("[Say]old").Pack()}");
		// This script belongs to the goods table. After the save its entry is replaced, and "new"
		// is heard, so the save refers to the entry and doesn't hold the lines.
		ScriptEngine.Execute(GoodsData.data[1].effect_, new Shop.Guest { Name = "Ann" }, null, 0, 1);
		ScriptEngine.Execute("[Say]a\nIF Guest == \"Ann\" && $0 == 7\n[Say]b\nEND IF", new Shop.Guest { Name = "Ann" }, [7], 0, 1);
		byte[] saved = Save();

		GoodsData.data[1].effect_ = ScriptEngine.Parse("[Say]new");
		using ByteArrayInputStream stream = new(saved);
		ScriptEngine.Deserialize(stream);
		// The reader must take exactly the bytes that were written, as other data may follow.
		Assert.Equal(0, stream.Available());
		// "b" is said only if both the guest's name and the 7 for $0 came back.
		Assert.Equal(["", "new a b"], Update(2));
	}

	[Fact]
	public void ArgumentsOfAClassThatIsNoMoreAreLeftOut()
	{
		ScriptEngine.Execute("[Say]a", new Shop.Guest { Name = "Ann" }, null, 0, 1);
		ScriptEngine.Execute("[Say]b", null, null, 0, 1);
		byte[] bytes = Save();
		// Spoils the class name in the saved bytes without changing their length. The first script
		// must still run without its guest, and the record after it must still be found.
		bytes[bytes.AsSpan().IndexOf("Guest"u8)] = (byte)'g';
		using ByteArrayInputStream stream = new(bytes);
		ScriptEngine.Deserialize(stream);
		Assert.Equal(["", "a b"], Update(2));
	}

	/// <summary>A record of the first form: a script without arguments, line 0, and one update to wait.</summary>
	[Fact]
	public void AnOldRecordHasNoFollowUp()
	{
		ByteArrayOutputStream saved = new();
		// The number of records. The bytes end after the wait of the only one, so the reader has
		// to take the end of the stream as no follow-up.
		StreamUtil.WriteInt(saved, 1);
		ScriptEngine.Parse("[Say]a").Serialize(saved);
		saved.Write(new byte[3]);
		StreamUtil.WriteInt(saved, 0);
		StreamUtil.WriteInt(saved, 1);
		using ByteArrayInputStream stream = new(saved.ToByteArray());
		ScriptEngine.Deserialize(stream);
		Assert.Equal(["", "a"], Update(2));
	}

	private static byte[] Save()
	{
		ByteArrayOutputStream saved = new();
		ScriptEngine.Serialize(saved);
		return saved.ToByteArray();
	}

	/// <summary>
	/// Each element holds everything said up to that update, not only what the update added.
	/// </summary>
	private static string[] Update(int times) => [.. Enumerable.Range(0, times).Select(_ =>
	{
		ScriptEngine.Update();
		return Said;
	})];
}
