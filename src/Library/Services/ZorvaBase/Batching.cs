using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using System.Text.RegularExpressions;
using System.Threading;
using java.io;
using java.net;
using zorva.common.cfg;
using zorva.vessa.io;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.vessa.system;

// A game asks much the same with each start. It may note that, and ask for all of it at once the next time.
public abstract partial class ZorvaBase
{
	private const string BATCH_PREF = "BATCH_CONNECTION";

	/// <summary>A request that this bit is set for is asked for again, even if the game left it out the last time.</summary>
	private const int KEEP = 1;

	/// <summary>The requests that always have the same answer for a while, with a key before some of them.</summary>
	private static readonly string[] BATCH_CGI =
	[
		@"login\.php\?userid=[0-9]+",
		@"counter\.php\?values=boot\+1&",
		@"appli\.php\?mode=update",
		@"regist_friend\.php",
		@"friend_get\.php",
		@"arena_log\.php\?mode=list",
		@"gamedata\.php\?mode=get",
		KEEP + "\t" + @"lineup\.php\?mode=list",
		@"friend_random\.php",
	];

	/// <summary>Guards the two lists of requests.</summary>
	private readonly Lock batchLock_ = new();

	private (int Key, Regex Cgi)[] connectBatchingCgiList_ = [];

	/// <summary>What the game asked the last time, with the answers that it hasn't used yet.</summary>
	private List<ConnectCommand> connectBatching_ = [];

	/// <summary>What it asks this time.</summary>
	private List<ConnectCommand> connectBatchingNew_ = [];
	private volatile bool isStartConnectBatching_;

	/// <summary>Asks for all that the game asked the last time, and notes what it asks from now on.</summary>
	/// <param name="extCgiList">
	/// More requests to note, as regular expressions for their plain addresses; a number and a tab may stand before one. Null for none.
	/// </param>
	public void StartConnectBatching(string[] extCgiList)
	{
		if (OfflineMode)
			return;
		isStartConnectBatching_ = false;
		connectBatchingCgiList_ = Array.ConvertAll([.. BATCH_CGI, .. extCgiList ?? []], ReadPattern);
		List<ConnectCommand> commands = [];
		IApplication.GetCurrentApp().RunOnUiThread(() => commands = ReadBatch(PlayerPrefs.GetString(BATCH_PREF)), true);
		if (commands.Count > 0)
			AskAtOnce(commands);
		lock (batchLock_)
			(connectBatching_, connectBatchingNew_) = (commands, []);
		isStartConnectBatching_ = true;
	}

	/// <summary>Keeps what was noted for the next start.</summary>
	public void EndConnectBatching()
	{
		if (!isStartConnectBatching_)
			return;
		isStartConnectBatching_ = false;
		ByteArrayOutputStream os = new();
		lock (batchLock_)
		{
			foreach ((int key, Regex cgi) in connectBatchingCgiList_)
			{
				if ((key & KEEP) != 0 && !connectBatchingNew_.Exists(Matches) && connectBatching_.Find(Matches) is { } kept)
					connectBatchingNew_.Add(kept);

				bool Matches(ConnectCommand command) => cgi.IsMatch(command.decodeUrl_);
			}
			StreamUtil.WriteInt(os, connectBatchingNew_.Count);
			foreach (ConnectCommand command in connectBatchingNew_)
			{
				StreamUtil.WriteString(os, command.url_);
				StreamUtil.WriteString(os, command.decodeUrl_);
				StreamUtil.Write(os, command.send_, true);
			}
		}
		string record = Base64.Encode(os.ToByteArray());
		IApplication.GetCurrentApp().RunOnUiThread(
			() =>
			{
				PlayerPrefs.SetString(BATCH_PREF, record);
				PlayerPrefs.Save();
			},
			true);
	}

	/// <summary>Sends several requests as one.</summary>
	/// <returns>A whole answer each; null without a service.</returns>
	public byte[][] CgiBatch(byte[] post) => OfflineMode ? null : HttpConnect(MakeUrl("batch.php", post), post, true, true);

	/// <summary>The address of a request as a person reads it, without what only guards or logs it.</summary>
	public static string DecodeUrl(string url)
	{
		string plain = URLDecoder.Decode(MixedQuery().Replace(url, mixed =>
			Encoding.UTF8.GetString(Mix(Base64.Decode(URLDecoder.Decode(mixed.Groups[1].Value)), Config.QUERY_KEY))));
		string[] parts = plain.Split('?', 2);
		IEnumerable<string> query = parts[^1].Split('&').Distinct()
			.Where(pair => !pair.StartsWith("_2=") && !pair.StartsWith("hl=") && !pair.StartsWith("log="));
		return $"{parts[0]}?{string.Join('&', query)}";
	}

	/// <summary>Notes a request, and answers it if the answer is there. Each is used once.</summary>
	/// <returns>Null if the server must be asked.</returns>
	/// <inheritdoc cref="HttpConnect(string, byte[], bool, bool)"/>
	private byte[][] RegistConnectBatching(string url, byte[] send, bool check, bool split)
	{
		if (OfflineMode || !isStartConnectBatching_ || !url.Contains(".php"))
			return null;
		byte[] answer = null;
		lock (batchLock_)
		{
			if (connectBatching_.Find(command => command.result_ != null && command.Equals(url, send)) is { } known)
				(answer, known.result_) = (known.result_, null);
			if (!connectBatchingNew_.Exists(command => command.Equals(url, send)))
			{
				string plain = DecodeUrl(url);
				if (Array.Exists(connectBatchingCgiList_, pattern => pattern.Cgi.IsMatch(plain)))
					connectBatchingNew_.Add(new ConnectCommand(url, plain, send));
			}
		}
		// Whatever is wrong with the answer, the server tells by itself when it is asked again.
		if (answer == null || check && !answer.AsSpan().StartsWith("OK"u8))
			return null;
		byte[] payload = check ? answer[Math.Min(3, answer.Length)..] : answer;
		try
		{
			return split ? HttpObject.Split(payload) : [payload];
		}
		catch (InvalidDataException e)
		{
			Log.Info("RegistConnectBatching", e);
			return null;
		}
	}

	private static (int Key, Regex Cgi) ReadPattern(string entry)
	{
		string[] parts = entry.Split('\t');
		return (parts.Length > 1 ? int.Parse(parts[0]) : 0, new Regex($@"\b{parts[^1]}\b"));
	}

	/// <summary>A record that can't be read is as good as none.</summary>
	private static List<ConnectCommand> ReadBatch(string record)
	{
		if (record == "")
			return [];
		try
		{
			List<ConnectCommand> commands = [];
			using ByteArrayInputStream stream = new(Base64.Decode(record));
			for (int count = StreamUtil.ReadInt(stream); count > 0; count--)
				commands.Add(new ConnectCommand(StreamUtil.ReadString(stream), StreamUtil.ReadString(stream), StreamUtil.Read(stream, true)));
			return commands;
		}
		catch (Exception e)
		{
			Log.Info("ReadBatch", e);
			return [];
		}
	}

	private void AskAtOnce(List<ConnectCommand> commands)
	{
		ByteArrayOutputStream body = new();
		StreamUtil.WriteInt(body, commands.Count);
		foreach (ConnectCommand command in commands)
		{
			StreamUtil.WriteString(body, command.url_);
			StreamUtil.Write(body, command.send_, true);
		}
		byte[][] answers = CgiBatch(body.ToByteArray());
		if (answers.Length > commands.Count)
			throw new InvalidDataException("There are more answers than requests");
		for (int i = 0; i < answers.Length; i++)
			commands[i].result_ = answers[i];
	}

	[GeneratedRegex("_1=([^&]*)")]
	private static partial Regex MixedQuery();

	/// <summary>A request that was noted.</summary>
	internal sealed class ConnectCommand(string url, string decodeUrl, byte[] send)
	{
		public readonly string url_ = url;
		public readonly string decodeUrl_ = decodeUrl;

		/// <summary>What is posted; null for nothing.</summary>
		public readonly byte[] send_ = send;

		/// <summary>The whole answer; null if there is none, or if it was used.</summary>
		public byte[] result_;

		public bool Equals(string url, byte[] send) =>
			url == url_ && (send == null ? send_ == null : send_ != null && send.AsSpan().SequenceEqual(send_));
	}
}
