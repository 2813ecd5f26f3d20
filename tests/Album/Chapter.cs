using System;
using System.Collections.Generic;
using System.Linq;
using form;
using ui;
using zorva.vessa.ui;

namespace Album;

/// <summary>Pages about one subject. Whoever adds a chapter only has to write its class.</summary>
internal abstract class Chapter
{
	/// <summary>All pages of all chapters.</summary>
	public static IEnumerable<Page> All =>
		from type in typeof(Chapter).Assembly.GetTypes()
		where type.IsSubclassOf(typeof(Chapter))
		orderby type.Name
		from page in ((Chapter)Activator.CreateInstance(type)!).Pages
		select page with { Name = $"{type.Name.ToLowerInvariant()}-{page.Name}" };

	protected abstract Page[] Pages { get; }

	/// <summary>A window, with what its opener sets; null if the game has nothing to show there.</summary>
	/// <param name="then">What is done in it; null for nothing.</param>
	protected static Page Show(string name, Func<SubForm?> make, Action? then = null) => new(name, () =>
	{
		if (make() is { } window)
			AppData.GetInstance().Push(window);
	}, then);

	/// <summary>What screens draw in every frame.</summary>
	protected static Page Paint(string name, Action<Graphics, int> paint) =>
		new(name, () => AppData.GetInstance().Push(new Sheet(paint)));
}
