using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using zorva.vessa.ui;

namespace Proof;

/// <summary>The packs that only the game needs. Each is loaded when it is asked for.</summary>
internal sealed class Packs
{
	private static readonly string[] SHARED = ["zorvalib", "component", "system"];

	private readonly Dictionary<string, ResourceManager> packs_ = [];

	public static IEnumerable<string> Names =>
		from file in Directory.EnumerateFiles(Path.Join(AppContext.BaseDirectory, "content"), "*.dat")
		let name = Path.GetFileNameWithoutExtension(file)
		where name is not "xls" and not "language" && !SHARED.Contains(name)
		orderby name
		select name;

	/// <summary>The ground and the facilities with the pictures of a season, from 0 on.</summary>
	public ResourceManager GetChips(int season)
	{
		string name = $"img{season}";
		if (packs_.TryGetValue(name, out ResourceManager? pack))
			return pack;
		pack = new ResourceManager(name, "seb");
		pack.Load("chip", 3);
		return packs_[name] = pack;
	}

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
