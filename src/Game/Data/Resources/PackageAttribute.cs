using System;

namespace R;

/// <summary>
/// This class names the entries of a package by their numbers. <c>tools/Getters</c> adds a property for each, and what loads the
/// package.
/// </summary>
/// <param name="folder">Its name.</param>
[AttributeUsage(AttributeTargets.Class)]
internal sealed class PackageAttribute(string folder) : Attribute
{
	public string Folder => folder;

	/// <summary>It lies open in a folder; else it is an archive.</summary>
	public bool IsFolder { get; init; }
}
