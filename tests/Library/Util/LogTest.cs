/*
 * Checks the texts that Log makes from exceptions, who receives them, and the counting of draw
 * calls. Log and Config.PRINT are static, so a test that changes the listener, the print switch or
 * the error console must put them back, also after a failed assertion. Counting runs between
 * StartLogDrawCall and EndLogDrawCall, which hands over the counts.
 */
using System;
using System.IO;
using System.Linq;
using Host;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.graphics;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace Library.Tests.Util;

public class LogTest
{
	private sealed class Listener : LogListener
	{
		public string? Heard { get; private set; }

		public void OnRecvLog(string log) => Heard = log;
	}

	private sealed class OddErrorException : Exception;

	[Fact]
	public void ErrorsHaveShortNames()
	{
		Assert.Equal("IllegalFile:save", Log.GetThrowableLog("save", new IllegalFileException()));
		// Both endings are cut from the type name, first Exception and then Error. Without a text
		// there is no colon either.
		Assert.Equal("Odd", Log.GetThrowableLog(null, new OddErrorException()));
		Assert.Null(Log.GetThrowableLog(null, null));
		Assert.Equal("", Log.Info(null, null));
	}

	[Fact]
	public void TheListenerHearsErrorsAlsoWithoutPrinting()
	{
		Listener listener = new();
		TextWriter console = Console.Error;
		StringWriter printed = new();
		bool print = Config.PRINT;
		Config.PRINT = false;
		Console.SetError(printed);
		Log.SetListener(listener);
		try
		{
			// With printing off, the text is still returned and passed to the listener; only the
			// console stays empty.
			Assert.Equal("IO:disk", Log.Error("disk", new IOException()));
			Assert.Equal("IO:disk", listener.Heard);
			Assert.Equal("", printed.ToString());
			Config.PRINT = true;
			Log.Error(new IOException("full"));
			Assert.Contains("full", listener.Heard);
			Assert.Contains("full", printed.ToString());
		}
		finally
		{
			Config.PRINT = print;
			Log.SetListener(null);
			Console.SetError(console);
		}
	}

	[Fact]
	public void DrawCallsAreCountedByName()
	{
		Shader shader = new("S", new DrawState(), Shader.QUEUE_TRANSPARENT);
		using Image image = new();
		image.SetName("tent");
		Log.StartLogDrawCall();
		Log.AddLogDrawCall("a", 1);
		Log.AddLogDrawCall("a", 2);
		Log.AddLogDrawCall((string)null!, 1);
		Log.AddLogDrawCall(image, 1);
		Log.AddLogDrawCall((Image)null!, 1);
		Log.AddLogDrawCall(new Material(shader, null), 1);
		Log.AddLogDrawCall(new Material(shader, image), 1);
		Assert.True(Log.IsLoggingDrawCall);
		// Entries keep the order of their first call, and "a" adds up to 1 + 2. A null string is
		// dropped, while a null image counts as "null". A material is named by queue and shader,
		// followed by its image if it has one.
		Assert.Equal(
			["a=3", "tent=1", "null=1", "3000 S=1", "3000 S : tent=1"],
			Log.EndLogDrawCall().Select(call => call.Key + "=" + call.Value));
		Assert.False(Log.IsLoggingDrawCall);
		// A new start begins with no counts from the last run.
		Log.StartLogDrawCall();
		Assert.Empty(Log.EndLogDrawCall());
	}
}
