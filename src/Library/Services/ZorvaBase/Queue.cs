using System;
using System.Collections.Generic;
using System.Linq;
using System.Threading;
using zorva.vessa.io;
using zorva.vessa.util;

namespace zorva.vessa.system;

// Requests that may wait, even until the next start: they go out one after the other when there is an occasion.
public abstract partial class ZorvaBase
{
	/// <summary>Guards the requests that wait and the counters, but never while something is being sent.</summary>
	private readonly Lock stateLock_ = new();

	/// <summary>In the order in which they go out. One that is being sent still counts.</summary>
	private readonly List<ConnectTask> connectTaskList_ = [];

	/// <summary>Does a thread send them?</summary>
	private bool sending_;

	/// <summary>Puts off a request, which is given up after a day or the second failure.</summary>
	/// <inheritdoc cref="ConnectAsync(string, byte[], int, int)"/>
	public static void ConnectAsync(string cgi, byte[] send) => ConnectAsync(cgi, send, 2, 1);

	/// <summary>Puts off a request.</summary>
	/// <param name="cgi">As <see cref="MakeUrl(string, byte[])"/> takes it.</param>
	/// <param name="send">What is posted; null for nothing.</param>
	/// <param name="count">After so many failures it is given up; -1 for never.</param>
	/// <param name="day">Or after a failure when it is so many days old.</param>
	public static void ConnectAsync(string cgi, byte[] send, int count, int day)
	{
		ZorvaBase service = GetInstance();
		ConnectTask task = new(service.MakeUrl(cgi, send), (byte[])send?.Clone(), count, day);
		lock (service.stateLock_)
			service.connectTaskList_.Add(task);
	}

	/// <summary>Sends the requests that were put off. What goes wrong only means that they wait on.</summary>
	public static void ExecuteAsyncConnects()
	{
		try
		{
			GetInstance().ExecuteConnectTask();
		}
		catch (Exception e)
		{
			Log.Info("ExecuteAsyncConnects", e);
		}
	}

	/// <summary>How many requests were put off.</summary>
	public int GetAsyncConnectNum()
	{
		lock (stateLock_)
			return connectTaskList_.Count;
	}

	/// <summary>Sends the requests that were put off, until one fails.</summary>
	public void ExecuteConnectTask()
	{
		if (OfflineMode || !login_ || Interlocked.Exchange(ref sending_, true))
			return;
		try
		{
			while (GetNextTask() is { } task && Send(task))
			{
			}
		}
		finally
		{
			sending_ = false;
		}
	}

	private ConnectTask GetNextTask()
	{
		lock (stateLock_)
			return connectTaskList_.FirstOrDefault();
	}

	/// <returns>Did it get there?</returns>
	private bool Send(ConnectTask task)
	{
		bool sent = false;
		try
		{
			// The player may not have had a number when the request was put off.
			string user = task.Url.Contains("&userid=") ? "" : "&userid=" + userId_;
			HttpConnect(task.Url + user, task.Body, true);
			sent = true;
		}
		catch (Exception e)
		{
			Log.Info("ExecuteConnectTask", e);
			// The server is away for everybody, which is no fault of the request.
			if ((connection_?.GetErrorCode() ?? Http.GetErrorCode()) == ErrorCode.ERROR_MAINTENANCE)
				return false;
		}
		lock (stateLock_)
		{
			if (connectTaskList_.Remove(task) && !sent && task.CanRetry())
				connectTaskList_.Add(task);
		}
		return sent;
	}
}
