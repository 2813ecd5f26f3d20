using System.Collections.Generic;
using zorva.vessa.ui;

namespace Proof;

/// <summary>The packs that every screen draws with.</summary>
internal sealed class Packs
{
	public ResourceManager Library { get; } = Load("zorvalib");
	public ResourceManager Component { get; } = Load("component");
	public ResourceManager System { get; } = Load("system");

	public IEnumerable<(string Name, ResourceManager Pack)> All =>
		[("zorvalib", Library), ("component", Component), ("system", System)];

	private static ResourceManager Load(string name)
	{
		ResourceManager pack = new();
		pack.Load(name, 3);
		return pack;
	}
}
