using System.Collections.Generic;
using System.Threading;

namespace zorva.vessa.ui;

/// <summary>Keeps what texts were turned into while somebody asks for them at least once in 20 frames.</summary>
internal sealed class TranslateCache
{
	private const int LIFE = 20;

	private readonly Lock lock_ = new();
	private readonly Dictionary<Key, Entry> entries_ = [];

	private readonly record struct Key(string Source, string Args, long? Number);

	private sealed class Entry(string result)
	{
		public readonly string result_ = result;
		public int frame_ = GetFrame();
	}

	/// <summary>Null for a text that isn't there.</summary>
	/// <param name="source">The text as it was asked for.</param>
	/// <param name="args">What was to fill its slots.</param>
	/// <param name="number">The same as a number.</param>
	public string Get(string source, string args = null, long? number = null)
	{
		lock (lock_)
		{
			if (!entries_.TryGetValue(new Key(source, args, number), out Entry entry))
				return null;
			entry.frame_ = GetFrame();
			return entry.result_;
		}
	}

	public void Set(string result, string source, string args = null, long? number = null)
	{
		lock (lock_)
			entries_[new Key(source, args, number)] = new Entry(result);
	}

	public void Clear()
	{
		lock (lock_)
			entries_.Clear();
	}

	public void RemoveExpired()
	{
		int frame = GetFrame();
		lock (lock_)
		{
			foreach ((Key key, Entry entry) in entries_)
			{
				if (frame - entry.frame_ >= LIFE)
					entries_.Remove(key);
			}
		}
	}

	private static int GetFrame() => IApplication.GetCurrentApp()?.GetTotalFrames() ?? 0;
}
