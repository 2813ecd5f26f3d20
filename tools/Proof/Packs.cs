using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using zorva.vessa.ui;

namespace Proof;

/// <summary>All packs that the game loads, each when it is asked for.</summary>
internal sealed class Packs
{
	private readonly Dictionary<string, ResourceManager> packs_ = [];

	public ResourceManager Library => this["zorvalib"];
	public ResourceManager Component => this["component"];
	public ResourceManager System => this["system"];

	public static IEnumerable<string> Names =>
		from file in Directory.EnumerateFiles(Path.Join(AppContext.BaseDirectory, "content"), "*.dat")
		let name = Path.GetFileNameWithoutExtension(file)
		where name is not "xls" and not "language"
		orderby name
		select name;

	public ResourceManager this[string name]
	{
		get
		{
			if (packs_.TryGetValue(name, out ResourceManager? pack))
				return pack;
			pack = new ResourceManager();
			pack.Load(name, 3);
			return packs_[name] = pack;
		}
	}
}
