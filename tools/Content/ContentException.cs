using System;
using System.Collections.Generic;
using System.Linq;

namespace Content;

/// <summary>Something is wrong with a file of the content. The message begins with the file, and its line where that is known.</summary>
internal sealed class ContentException(string message) : Exception(message)
{
	public ContentException(string file, string reason)
		: this($"{file}: {reason}")
	{
	}

	/// <summary>All that is wrong at once, a line each. What several steps have found is told once.</summary>
	public ContentException(IEnumerable<ContentException> errors)
		: this(string.Join('\n', errors.SelectMany(error => error.Message.Split('\n')).Distinct()))
	{
	}

	/// <summary>Does something with each of them, and throws what was wrong only then, all at once.</summary>
	public static void ForEach<T>(IEnumerable<T> items, Action<T> action)
	{
		List<ContentException> errors = [];
		foreach (T item in items)
		{
			try
			{
				action(item);
			}
			catch (ContentException error)
			{
				errors.Add(error);
			}
		}
		if (errors.Count > 0)
			throw new ContentException(errors);
	}
}
