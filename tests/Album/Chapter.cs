using System;
using System.Collections.Generic;
using System.Linq;
using form;
using ui;

namespace Album;

/// <summary>Pages about one subject. Whoever adds a chapter only has to write its class.</summary>
internal abstract class Chapter
{
	/// <summary>All pages of all chapters.</summary>
	public static IEnumerable<(string Name, Action Open)> All =>
		from type in typeof(Chapter).Assembly.GetTypes()
		where type.IsSubclassOf(typeof(Chapter))
		orderby type.Name
		from page in ((Chapter)Activator.CreateInstance(type)!).Pages
		select ($"{type.Name.ToLowerInvariant()}-{page.Name}", page.Open);

	/// <summary>Each opens something above the camp.</summary>
	protected abstract (string Name, Action Open)[] Pages { get; }

	protected static void Push(SubForm window) => AppData.GetInstance().Push(window);
}
