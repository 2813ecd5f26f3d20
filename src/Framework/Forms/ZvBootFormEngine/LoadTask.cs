using System;
using zorva.vessa.ui;

namespace zorva.framework.form;

public partial class ZvBootFormEngine
{
	/// <summary>Something to load.</summary>
	/// <param name="Field">Gets a package.</param>
	/// <param name="ResRecord">The record of the resource store that holds it; -1 for none.</param>
	/// <param name="ResDirectory">The name of the archive otherwise.</param>
	/// <param name="Order">Lower ones come first.</param>
	public sealed record LoadTask(Action<ResourceManager> Field, int ResRecord, string ResDirectory, int Order);
}
