using System.Collections.Generic;
using System.Reflection;

namespace Content.Building;

/// <summary>Makes some of the files that the game loads.</summary>
internal abstract class BuildStep
{
	/// <summary>No other step has it.</summary>
	public abstract string Name { get; }

	/// <summary>The files and folders of the content that it reads.</summary>
	public abstract IEnumerable<string> Sources { get; }

	/// <summary>When one of these changes, the step runs again. A slow one should name what it can't do without.</summary>
	public virtual IEnumerable<Assembly> Code => ResourceClass.Assemblies;

	/// <param name="content">Where the sources lie.</param>
	/// <exception cref="ContentException">Something is wrong with a source.</exception>
	public abstract void Run(string content, Output output);
}
