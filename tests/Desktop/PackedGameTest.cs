using System;
using System.Diagnostics;
using System.IO;
using System.Runtime.InteropServices;
using Xunit;

namespace Tests;

/// <summary>The folder that one hands to a friend.</summary>
public sealed class PackedGameTest : IDisposable
{
	private readonly TemporaryFolder folder_ = new();

	[Fact]
	public void TheFolderHasAllThatTheGameNeeds()
	{
		// Packing again, when nothing has changed, leaves all of it there.
		for (int i = 0; i < 2; i++)
		{
			// Named, the system is treated as any other one.
			Run("dotnet", "publish", Path.Join(FindSources(), "src/Desktop"), "-r", RuntimeInformation.RuntimeIdentifier, "-o", PathOf("game"),
				"--nologo", "-v", "quiet", "-p:UseSharedCompilation=false");
		}
		string program = OperatingSystem.IsWindows() ? "HappyCampground.exe" : "HappyCampground";
		foreach (string file in (string[])[program, "content/xls.dat", "fonts/DotGothic16-Regular.ttf", "licences/NET.txt", "licences/DotGothic16.txt"])
			Assert.True(File.Exists(PathOf("game/" + file)), $"{file} is missing");
		Assert.Empty(Directory.GetFiles(PathOf("game"), "*.json"));

		string script = folder_.Put("script.txt", "until TitleForm 600\nwait 60\nkey enter\nuntil SaveForm 40");
		Run(PathOf("game/" + program), "--data", PathOf("data"), "--lang", "en", "--drive", script);
		// Another start finds the settings that were saved.
		Run(PathOf("game/" + program), "--data", PathOf("data"), "--lang", "en", "--drive", script);

		// As out of an archive that was never unpacked.
		Directory.CreateDirectory(PathOf("alone"));
		File.Move(PathOf("game/" + program), PathOf("alone/" + program));
		Assert.Contains("Please unpack the whole folder first.", Start(PathOf("alone/" + program)).Errors);
	}

	public void Dispose() => folder_.Dispose();

	private string PathOf(string name) => Path.Join(folder_.Path, name);

	private static void Run(string program, params string[] words)
	{
		(int status, string output, string errors) = Start(program, words);
		Assert.True(status == 0, output + errors);
	}

	private static (int Status, string Output, string Errors) Start(string program, params string[] words)
	{
		ProcessStartInfo start = new(program, words) { RedirectStandardOutput = true, RedirectStandardError = true };
		// What outlives the command would keep its output open.
		start.Environment["MSBUILDDISABLENODEREUSE"] = "1";
		using Process process = Process.Start(start)!;
		var errors = process.StandardError.ReadToEndAsync();
		string output = process.StandardOutput.ReadToEnd();
		process.WaitForExit();
		return (process.ExitCode, output, errors.Result);
	}

	private static string FindSources()
	{
		string? folder = AppContext.BaseDirectory;
		while (folder != null && !File.Exists(Path.Join(folder, "HappyCampground.slnx")))
			folder = Path.GetDirectoryName(folder);
		return folder ?? throw new DirectoryNotFoundException("The tests don't run from the project's own folder");
	}
}
