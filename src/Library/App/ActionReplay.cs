using System;
using System.Collections.Generic;
using System.Numerics;
using Host;
using java.io;
using zorva.common.cfg;
using zorva.vessa.util;

namespace zorva.vessa.ui;

/// <summary>
/// Records what a developer does with the mouse, and plays it back on the saves that it was done to. Preferences switch it
/// on for the next run. In such a run the game saves nothing, and at its end the developer's own saves are back.
/// </summary>
public static class ActionReplay
{
	private const string KEY_RECORD = "DEVCMD_REPLAY_RECORD";
	private const string KEY_PLAY = "DEVCMD_REPLAY_PLAY";
	private const string KEY_CAPTURE = "DEVCMD_REPLAY_CAPTURE";

	private const string SAVES = "rs/";
	private const string FOLDER = "replay/";
	private const string RECORDED = FOLDER + "default.bin";

	/// <summary>The developer's own saves during a run.</summary>
	private const string BACKUP = FOLDER + "backup";
	private const int VERSION = 1;

	private static readonly List<Record> records_ = [];
	private static readonly Queue<Record> replay_ = [];

	/// <summary>The mode, once the first form has started.</summary>
	private static Modes mode_;

	public enum Modes
	{
		None = 0,
		Record = 1,
		Play = 2,
	}

	/// <summary>What this run is for.</summary>
	public static Modes Mode
	{
		get
		{
			if (!Config.VESSA_EDITOR)
				return Modes.None;
			if (Machine.Current.Preferences.GetText(KEY_RECORD) == "on")
				return Modes.Record;
			return CheckReplayFile() ? Modes.Play : Modes.None;
		}
	}

	private static string ReplayFile => FOLDER + Machine.Current.Preferences.GetText(KEY_PLAY) + ".bin";

	/// <summary>Is there a replay to be played?</summary>
	public static bool CheckReplayFile() => Machine.Current.Files.Exists(ReplayFile);

	/// <summary>From here on the mouse is recorded or played back.</summary>
	public static void Start() => mode_ = Mode;

	/// <summary>Comes before anything reads a save.</summary>
	internal static void Init()
	{
		// A run that broke down has left them.
		Restore();
		records_.Clear();
		replay_.Clear();
		mode_ = Modes.None;
		if (Mode == Modes.None)
			return;
		Config.DEBUG = Config.SHOW_DEBUG = Config.SHOW_FPS = Config.SHOW_MEM = false;
		ByteArrayOutputStream backup = new();
		WriteSaves(backup);
		Machine.Current.Files.Write(BACKUP, backup.ToByteArray());
		if (Mode == Modes.Play)
			Load(Machine.Current.Files.Read(ReplayFile));
	}

	/// <summary>Takes a frame of the mouse.</summary>
	/// <returns>The frame that counts: the same, or that of the replay. The application ends with the replay.</returns>
	internal static Record Next(in Record mouse)
	{
		if (mode_ == Modes.Record)
			records_.Add(mouse);
		if (mode_ != Modes.Play)
			return mouse;
		if (!replay_.TryDequeue(out Record played))
		{
			IApplication.GetCurrentApp().Terminate();
			return mouse;
		}
		bool capture = played.Capture && Machine.Current.Preferences.GetText(KEY_CAPTURE) == "on";
		return played with { Capture = capture || mouse.Capture };
	}

	/// <summary>The program ends: keeps what was recorded and puts the developer's saves back.</summary>
	internal static void Finish()
	{
		if (mode_ == Modes.Record)
		{
			Machine.Current.Files.Write(RECORDED, Save());
			Machine.Current.Preferences.Delete(KEY_RECORD);
			Machine.Current.Preferences.Save();
			Log.Info("リプレイが記録されました。");
		}
		Restore();
	}

	private static byte[] Save()
	{
		ByteArrayOutputStream os = new();
		StreamUtil.WriteInt(os, VERSION);
		StreamUtil.WriteInt(os, records_.Count);
		Record former = default;
		foreach (Record record in records_)
		{
			record.Write(os, former);
			former = record;
		}
		WriteSaves(os);
		return os.ToByteArray();
	}

	private static void Load(byte[] data)
	{
		ByteArrayInputStream stream = new(data);
		int version = StreamUtil.ReadInt(stream);
		for (int count = StreamUtil.ReadInt(stream); count > 0; count--)
			replay_.Enqueue(Record.Read(stream, version));
		ReadSaves(stream);
	}

	private static void Restore()
	{
		if (Machine.Current.Files.Read(BACKUP) is not byte[] backup)
			return;
		ReadSaves(new ByteArrayInputStream(backup));
		Machine.Current.Files.Delete(BACKUP);
	}

	private static void WriteSaves(OutputStream os)
	{
		IReadOnlyList<string> files = Machine.Current.Files.List(SAVES);
		StreamUtil.WriteInt(os, files.Count);
		foreach (string file in files)
		{
			StreamUtil.WriteString(os, file[SAVES.Length..]);
			StreamUtil.Write(os, Machine.Current.Files.Read(file), true);
		}
	}

	/// <summary>Puts other saves in the place of the present ones.</summary>
	private static void ReadSaves(InputStream stream)
	{
		Dictionary<string, byte[]> files = [];
		for (int count = StreamUtil.ReadInt(stream); count > 0; count--)
			files.Add(SAVES + FileName.CheckChange(StreamUtil.ReadString(stream)), StreamUtil.Read(stream, true));
		Machine.Current.Files.Delete(SAVES);
		foreach ((string file, byte[] data) in files)
			Machine.Current.Files.Write(file, data);
	}

	/// <summary>The mouse in one frame.</summary>
	/// <param name="Position">In pixels from the top left corner of the window.</param>
	/// <param name="Wheel">Notches that it turned.</param>
	/// <param name="Capture">Was a picture of the screen asked for?</param>
	public readonly record struct Record(Vector2 Position, bool Left, bool Right, float Wheel, bool Capture)
	{
		// Files count the height from below, have the wheel twice, and tell how each button changed.
		internal void Write(OutputStream os, in Record former)
		{
			WriteFloats(os, 0, Wheel, Position.X, Machine.Current.Window.Height - Position.Y, 0, Wheel);
			StreamUtil.WriteBoolean(os, Capture);
			WriteButton(os, Left, former.Left);
			WriteButton(os, Right, former.Right);
		}

		internal static Record Read(InputStream stream, int version)
		{
			StreamUtil.ReadLong(stream);
			float x = StreamUtil.ReadFloat(stream);
			float y = Machine.Current.Window.Height - StreamUtil.ReadFloat(stream);
			StreamUtil.ReadFloat(stream);
			float wheel = StreamUtil.ReadFloat(stream);
			bool capture = version > 0 && StreamUtil.ReadBoolean(stream);
			return new Record(new Vector2(x, y), ReadButton(stream), ReadButton(stream), wheel, capture);
		}

		private static void WriteFloats(OutputStream os, params ReadOnlySpan<float> values)
		{
			foreach (float value in values)
				StreamUtil.WriteFloat(os, value);
		}

		private static void WriteButton(OutputStream os, bool held, bool before)
		{
			StreamUtil.WriteBoolean(os, held);
			StreamUtil.WriteBoolean(os, held && !before);
			StreamUtil.WriteBoolean(os, before && !held);
		}

		private static bool ReadButton(InputStream stream)
		{
			bool held = StreamUtil.ReadBoolean(stream);
			StreamUtil.ReadShort(stream);
			return held;
		}
	}
}
