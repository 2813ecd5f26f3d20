using System;
using System.Diagnostics;
using System.IO;
using Xunit;

namespace Tests;

public enum Harm
{
	Lost,
	CutShort,

	/// <summary>One bit in the middle is wrong.</summary>
	Changed,
}

/// <summary>The real program in a real window, with content and saves of its own that a test may harm.</summary>
internal sealed class Installation : IDisposable
{
	private readonly TemporaryFolder folder_ = new();

	public Installation()
	{
		string content = Path.Join(AppContext.BaseDirectory, "content");
		foreach (string file in Directory.EnumerateFiles(content, "*", SearchOption.AllDirectories))
		{
			string copy = PathOf("content/" + Path.GetRelativePath(content, file));
			Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
			File.Copy(file, copy);
		}
	}

	/// <param name="name">Begins with "content/" or "data/".</param>
	public string PathOf(string name) => Path.Join(folder_.Path, name);

	/// <inheritdoc cref="PathOf"/>
	public void Do(Harm harm, string name)
	{
		string path = PathOf(name);
		if (Directory.Exists(path))
		{
			Directory.Delete(path, recursive: true);
			return;
		}
		byte[] bytes = File.ReadAllBytes(path);
		File.Delete(path);
		if (harm == Harm.Changed)
			bytes[bytes.Length / 2] ^= 1;
		if (harm != Harm.Lost)
			File.WriteAllBytes(path, harm == Harm.CutShort ? bytes[..(bytes.Length / 2)] : bytes);
	}

	/// <summary>Starts the game and plays a script, all of which must work.</summary>
	public void Play(string script)
	{
		(int status, string errors) = Start(script);
		Assert.True(status == 0, errors);
	}

	/// <summary>Starts the game, which must say just this and then end by itself.</summary>
	public void EndsWith(string message) => Play($"until Dialog 600\nexpect {message}\nanswer OK\nend 100");

	/// <summary>Starts the game until it gets a window, which a busy display may refuse.</summary>
	public (int Status, string Errors) Start(string script, bool hasDisplay = true, params string[] options)
	{
		const int ATTEMPTS = 5;
		(int Status, string Errors) end = (0, "");
		for (int i = 0; i < ATTEMPTS && (i == 0 || end.Errors.Contains("cannot open a window", StringComparison.Ordinal)); i++)
			end = Run(script, hasDisplay, options);
		return end;
	}

	private (int Status, string Errors) Run(string script, bool hasDisplay, string[] options)
	{
		ProcessStartInfo start = new(
			Path.Join(AppContext.BaseDirectory, "HappyCampground"),
			[
				"--content", PathOf("content"), "--data", PathOf("data"), "--lang", "en", "--size", "640x360",
				"--drive", folder_.Put("script.txt", script), .. options,
			])
		{
			RedirectStandardError = true,
		};
		if (!hasDisplay)
		{
			start.Environment.Remove("DISPLAY");
			start.Environment.Remove("WAYLAND_DISPLAY");
		}
		using Process game = Process.Start(start)!;
		string errors = game.StandardError.ReadToEnd();
		game.WaitForExit();
		return (game.ExitCode, errors);
	}

	public void Dispose() => folder_.Dispose();
}
