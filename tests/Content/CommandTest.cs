/*
 * Gives each test a fresh temporary folder and runs the program inside the test's own process,
 * with all it writes to the console caught in one writer. Write and WriteSound lay out input below
 * the folder, Run returns the exit code, and Dispose deletes the folder with what is in it.
 */
using System;
using System.IO;
using Host;

namespace Content.Tests;

/// <summary>Runs commands in a folder of its own.</summary>
public abstract class CommandTest : IDisposable
{
	private protected readonly string folder_ = Directory.CreateTempSubdirectory("content").FullName;
	private protected readonly StringWriter output_ = new();

	public virtual void Dispose() => Directory.Delete(folder_, true);

	/// <returns>What the program ends with.</returns>
	protected int Run(params string[] command)
	{
		(TextWriter output, TextWriter errors) = (Console.Out, Console.Error);
		// Console's writers belong to the whole process, so the finally block puts them back even
		// if the command throws.
		Console.SetOut(output_);
		Console.SetError(output_);
		try
		{
			return Program.Run(command);
		}
		finally
		{
			Console.SetOut(output);
			Console.SetError(errors);
		}
	}

	protected string At(string name) => Path.Join(folder_, name);

	protected void Write(string name, string text)
	{
		Directory.CreateDirectory(Path.GetDirectoryName(At(name))!);
		File.WriteAllText(At(name), text);
	}

	protected void WriteSound(string name)
	{
		Directory.CreateDirectory(Path.GetDirectoryName(At(name))!);
		File.WriteAllBytes(At(name), Ogg.Silence(2));
	}
}
