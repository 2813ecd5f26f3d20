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

	/// <summary>What a page says when the game has nothing to show on it.</summary>
	protected static InvalidOperationException Nothing => new("The game has nothing to show there.");

	protected abstract Page[] Pages { get; }

	/// <summary>A window, with what its opener sets.</summary>
	/// <param name="then">What is done in it; null for nothing.</param>
	/// <param name="presses">How often "select" is pressed next: once shows all of a notice at once.</param>
	protected static Page Show(string name, Func<SubForm> make, Action? then = null, int presses = 0) =>
		new(name, () => AppData.GetInstance().Push(make()), then, IsWindow: true, Presses: presses);

	/// <summary>What screens draw in every frame.</summary>
	protected static Page Paint(string name, Action<Graphics, int> paint) =>
		new(name, () => AppData.GetInstance().Push(new Sheet(paint)));
}
