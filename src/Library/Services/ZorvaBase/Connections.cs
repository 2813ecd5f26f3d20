using System;
using zorva.vessa.io;
using zorva.vessa.util;

namespace zorva.vessa.system;

// Requests that wait for their answer. Whoever sends one does so beside the main thread.
public abstract partial class ZorvaBase
{
	/// <summary>That of the calling thread, if it has one of its own.</summary>
	[ThreadStatic]
	private static ConnectObject connection_;

	/// <returns>The answer.</returns>
	/// <inheritdoc cref="Connect(string, byte[], bool, bool)"/>
	public static byte[] Connect(string cgi, byte[] send = null) => Connect(cgi, send, false, true)?[0];

	/// <inheritdoc cref="Connect(string, byte[], bool, bool)"/>
	public static byte[][] Connect(string cgi, bool split) => Connect(cgi, null, split, true);

	/// <summary>Sends a request, and after it whatever else the servers should know.</summary>
	/// <param name="cgi">As <see cref="MakeUrl(string, byte[])"/> takes it; null to send only the rest.</param>
	/// <param name="send">What is posted; null for nothing.</param>
	/// <param name="split">Does the answer consist of blocks?</param>
	/// <param name="autoLogin">Sign the player in before?</param>
	/// <returns>The blocks of the answer, or the whole of it as one; null without a request.</returns>
	public static byte[][] Connect(string cgi, byte[] send, bool split, bool autoLogin)
	{
		ZorvaBase service = GetInstance();
		if (autoLogin && cgi != null && !OfflineMode && !service.login_)
			service.ConnectLogin(false, false);
		byte[][] answer = cgi == null ? null : service.HttpConnect(service.MakeUrl(cgi, send), send, true, split);
		if (autoLogin && !OfflineMode)
			service.Connected(cgi, send, split);
		return answer;
	}

	/// <summary>Sends a request to a whole address.</summary>
	/// <inheritdoc cref="Http.Connect(string, byte[], bool)"/>
	public byte[] HttpConnect(string url, byte[] send, bool check) => HttpConnect(url, send, check, false)[0];

	/// <inheritdoc cref="HttpConnect(string, byte[], bool)"/>
	public byte[][] HttpConnect(string url, byte[] send, bool check, bool split) =>
		RegistConnectBatching(url, send, check, split)
			?? (connection_ == null ? Http.Connect(url, send, check, split) : connection_.Connect(url, send, check, split));

	/// <summary>Gives the calling thread a connection that never asks the player anything, until that is disposed.</summary>
	public ConnectObject ReadyConnection() => new();

	/// <summary>Comes after each request that went well.</summary>
	/// <inheritdoc cref="Connect(string, byte[], bool, bool)"/>
	protected virtual void Connected(string cgi, byte[] send, bool split)
	{
		RegistForMessages();
		try
		{
			ConnectAccessCounter();
		}
		catch (Exception e)
		{
			Log.Info("ConnectAccessCounter", e);
		}
		ExecuteAsyncConnects();
	}

	/// <summary>A thread's own connection.</summary>
	public sealed class ConnectObject : HttpObject, IDisposable
	{
		internal ConnectObject()
			: base(false) =>
			connection_ = this;

		public void Dispose() => connection_ = null;
	}
}
