/*
 * Runs Program.Main inside the test's own process and catches what it says in one writer, whose
 * text builds up over several runs until ForgetOutput clears it. Input is written below a
 * temporary folder that is there from the making of the test object until Dispose.
 */
using System;
using System.IO;

namespace Content.Tests;

/// <summary>Runs the commands on files in a folder of its own.</summary>
public abstract class ContentTest : IDisposable
{
	private readonly StringWriter output_ = new();

	/// <summary>All that the commands said.</summary>
	protected string Output => output_.ToString();

	protected string[] Lines => Output.Split(Environment.NewLine, StringSplitOptions.RemoveEmptyEntries);

	protected string Folder { get; } = Directory.CreateTempSubdirectory("content").FullName;

	public virtual void Dispose() => Directory.Delete(Folder, true);

	/// <returns>What the command ended with.</returns>
	protected int Run(params string[] command)
	{
		(TextWriter output, TextWriter errors) = (Console.Out, Console.Error);
		// Output and errors share a writer, so they stand in the order in which they were written.
		Console.SetOut(output_);
		Console.SetError(output_);
		try
		{
			return Program.Main(command);
		}
		finally
		{
			Console.SetOut(output);
			Console.SetError(errors);
		}
	}

	protected void ForgetOutput() => output_.GetStringBuilder().Clear();

	protected string At(string name) => Path.Join(Folder, name);

	protected void Write(string name, string text)
	{
		Directory.CreateDirectory(Path.GetDirectoryName(At(name))!);
		File.WriteAllText(At(name), text);
	}
}
