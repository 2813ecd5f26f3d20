/*
 * Gives tests a concrete ZorvaBase whose whole state is one text, which the save and load hooks
 * write and read with the same string format. Creating it puts it in the inherited instance_, so
 * code that goes through that field reaches it.
 */
using System;
using System.Collections.Generic;
using java.io;
using zorva.vessa.system;
using zorva.vessa.util;

namespace Library.Tests.Services;

/// <summary>A service that notes what it is asked to do, and keeps a text of its own.</summary>
internal sealed class TestService : ZorvaBase
{
	public TestService() => instance_ = this;

	public List<string> Calls { get; } = [];
	public string? Text { get; set; } = "";

	/// <summary>Steps of its own.</summary>
	public string[] Steps { get; set; } = [];
	public Action Starting { get; set; } = () => { };

	/// <summary>What was saved last.</summary>
	public byte[] Saved { get; private set; } = [];

	public override void Save() => Saved = Write();

	public override void SaveAll() => Save();

	/// <summary>
	/// Steps must be set before this runs, while a Text set earlier is lost.
	/// </summary>
	protected override void OnInit()
	{
		Text = "";
		foreach (string step in Steps)
			AddStartProcess(step);
	}

	protected override void OnStart() => Calls.Add("start");

	/// <summary>
	/// The name is noted before Starting runs, so it stays in Calls even if that action throws.
	/// </summary>
	protected override void OnStart(string processName)
	{
		Calls.Add(processName);
		Starting();
	}

	protected override void OnWrite(OutputStream os) => StreamUtil.WriteString(os, Text);

	protected override void OnLoad(InputStream stream) => Text = StreamUtil.ReadString(stream);

	protected override void OnNewGame(bool take) => Text = "new";

	protected override void OnWriteGame(OutputStream os) => StreamUtil.WriteString(os, Text);

	protected override void OnLoadGame(InputStream stream) => Text = StreamUtil.ReadString(stream);
}
