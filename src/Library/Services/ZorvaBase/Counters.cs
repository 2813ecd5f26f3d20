using System;
using System.Collections.Generic;
using System.Linq;
using System.Threading;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.vessa.system;

// Counts what players do, and tells the servers from time to time.
public abstract partial class ZorvaBase
{
	/// <summary>Counted for all players together.</summary>
	public const int ACCESSCOUNT_COMMON = 0;

	/// <summary>Counted for each player.</summary>
	public const int ACCESSCOUNT_USER = 1;

	/// <summary>The saved state has no room for more names of a kind.</summary>
	private const int COUNTERS_MAX = sbyte.MaxValue;

	// Each in the order of its first use. The counts are those that the servers don't know yet.
	private readonly List<AccessCount> accessCounter_ = [];
	private readonly List<AccessCount> userCounter_ = [];

	/// <summary>Does a thread tell the servers?</summary>
	private bool uploading_;

	/// <summary>Counts something.</summary>
	/// <param name="type">One of <c>ACCESSCOUNT_*</c>.</param>
	/// <param name="name">What it is.</param>
	/// <param name="up">How often it happened.</param>
	/// <param name="save">Save the service's state now?</param>
	public void AccessCounter(int type, string name, int up = 1, bool save = true)
	{
		List<AccessCount> counters = type == ACCESSCOUNT_COMMON ? accessCounter_ : userCounter_;
		lock (stateLock_)
		{
			AccessCount counter = counters.Find(counter => counter.name_ == name);
			if (counter == null)
			{
				if (counters.Count == COUNTERS_MAX)
				{
					Log.Info($"Too many counters, so nobody counts {name}");
					return;
				}
				counters.Add(counter = new AccessCount(name, 0));
			}
			counter.value_ += up;
		}
		if (!save)
			return;
		try
		{
			Save();
		}
		catch (Exception e)
		{
			Log.Info("AccessCounter", e);
		}
	}

	/// <summary>Tells the servers what was counted.</summary>
	public virtual void ConnectAccessCounter()
	{
		if (OfflineMode || !login_ || Interlocked.Exchange(ref uploading_, true))
			return;
		try
		{
			Upload(accessCounter_, "counter.php", MakeQuery("pkg", IApplication.GetCurrentApp().GetPackageName()));
			Upload(userCounter_, "user_counter.php", "");
		}
		finally
		{
			uploading_ = false;
		}
	}

	/// <summary>Tells one kind. The counts stay until the server knows them, and it goes on counting meanwhile.</summary>
	private void Upload(List<AccessCount> counters, string cgi, string query)
	{
		AccessCount[] sent;
		lock (stateLock_)
			sent = [.. counters.Select(counter => new AccessCount(counter.name_, counter.value_))];
		if (sent.Length == 0)
			return;
		HttpConnect(MakeUrl(cgi + MakeQuery("values", string.Join(',', (object[])sent)) + query), null, true);
		lock (stateLock_)
		{
			foreach (AccessCount known in sent)
				if (counters.Find(counter => counter.name_ == known.name_) is { } counter)
					counter.value_ -= known.value_;
			counters.RemoveAll(counter => counter.value_ == 0);
		}
		Save();
	}

	/// <summary>How often something happened.</summary>
	internal sealed class AccessCount(string name, long value)
	{
		public readonly string name_ = name;
		public long value_ = value;

		/// <summary>As the servers read it, with a sign.</summary>
		public override string ToString() => $"{name_}{(value_ < 0 ? "" : "+")}{value_}";
	}
}
