using System.Collections.Generic;
using System.Threading;
using Host;

namespace zorva.vessa.ui;

/// <summary>Runs methods on the main thread at a later time.</summary>
public class Handler
{
	private readonly List<PostData> postQueue_ = [];

	/// <param name="UptimeMillis">When it is due, by the system's clock.</param>
	/// <param name="Monotonic">The same by the clock that never jumps; one of the two is set.</param>
	private readonly record struct PostData(ThreadStart Start, long? UptimeMillis, double? Monotonic)
	{
		public bool IsDue => UptimeMillis <= Machine.Current.Clock.UtcMillis || Monotonic <= Machine.Current.Clock.Monotonic;
	}

	public bool Post(ThreadStart start)
	{
		IApplication.GetCurrentApp().RunOnUiThread(start, false);
		return true;
	}

	public bool PostDelayed(ThreadStart start, long delayMillis) =>
		Add(new PostData(start, null, Machine.Current.Clock.Monotonic + delayMillis));

	/// <param name="start">What to run.</param>
	/// <param name="uptimeMillis">Milliseconds since 1970-01-01 UTC.</param>
	public bool PostAtTime(ThreadStart start, long uptimeMillis) => Add(new PostData(start, uptimeMillis, null));

	/// <summary>Runs what is due, in the order of posting.</summary>
	internal void Run()
	{
		List<PostData> due;
		lock (postQueue_)
		{
			if (!postQueue_.Exists(post => post.IsDue))
				return;
			due = postQueue_.FindAll(post => post.IsDue);
			postQueue_.RemoveAll(due.Contains);
		}
		foreach (PostData post in due)
			Post(post.Start);
	}

	private bool Add(PostData post)
	{
		lock (postQueue_)
			postQueue_.Add(post);
		return true;
	}
}
