using System;
using System.Collections.Generic;
using System.Linq;
using System.Text;
using System.Text.RegularExpressions;
using java.lang;
using java.net;
using zorva.common.cfg;
using zorva.vessa.io;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.vessa.system;

// How requests are addressed. Each says which game and player it comes from; that part of the query is mixed with a key which the
// servers know, with digests of it and of what is posted behind it.
public abstract partial class ZorvaBase
{
	/// <summary>How much a server logs of a request: a digit each for what is sent, for the answer and for the query.</summary>
	private const int LOG_LEVEL = 222;

	/// <summary>For requests with a level of their own, by the name of their file.</summary>
	private readonly Dictionary<string, int> cgiLogLevel_ = [];

	/// <summary>A pair of a query; empty without a value.</summary>
	/// <param name="query">The name, with or without the signs around it.</param>
	public static string MakeQuery(string query, string param)
	{
		if (string.IsNullOrEmpty(param))
			return "";
		// The last sign of a text that isn't to be translated is no part of it.
		string value = URLEncoder.Encode(param.Replace("\b", ""));
		return $"{(query.StartsWith('&') ? "" : "&")}{query}{(query.EndsWith('=') ? "" : "=")}{value}";
	}

	/// <inheritdoc cref="MakeQuery(string, string)"/>
	public static string MakeQuery(string query, int param) => MakeQuery(query, param.ToString());

	/// <summary>Asks another server than the game's own, without a player.</summary>
	/// <param name="cgi">The request with its whole path; null for none.</param>
	/// <returns>The answer.</returns>
	public static byte[] SConnect(string host, string cgi, byte[] send) =>
		cgi == null ? null : Http.Connect(MakeUrl(null, 100, null, GetAddress(host), cgi, send), send, true);

	/// <summary>The address of a request to the game's own server.</summary>
	/// <param name="cgi">The request's name with its own pairs, or a whole address of another server.</param>
	/// <param name="send">What is posted; null for nothing.</param>
	public string MakeUrl(string cgi, byte[] send = null) =>
		MakeUrl(this, appliVersion_, userId_, Host, cgi, send);

	/// <inheritdoc cref="MakeUrl(string, byte[])"/>
	/// <param name="zw">The service that asks; null for none.</param>
	public static string MakeUrl(ZorvaBase zw, int appliVersion, string userId, string host, string cgi, byte[] send)
	{
		int queryStart = cgi.IndexOf('?') is >= 0 and int mark ? mark : cgi.IndexOf('&');
		string path = queryStart < 0 ? cgi : cgi[..queryStart];
		string query = queryStart < 0 ? "" : "&" + cgi[(queryStart + 1)..];
		string package = IApplication.GetCurrentApp().GetPackageName();
		(string Name, string Value)[] common =
			[("&pid=", Config.PID.ToString()), ("&ver=", appliVersion.ToString()), ("&userid=", userId), ("&pkg=", package)];
		query += string.Concat(common.Where(pair => !query.Contains(pair.Name)).Select(pair => MakeQuery(pair.Name, pair.Value)));
		string request = $"{path}?{query.Replace("&&", "&")[1..]}";
		string address = request;
		if (!path.StartsWith("http://", StringComparison.Ordinal) && !path.StartsWith("https://", StringComparison.Ordinal))
		{
			address = $"{host.TrimEnd('/')}/{(GameFolder().IsMatch(path) ? "" : GetGameFolder())}{request.TrimStart('/')}";
			address = zw?.Proc_changeUrl(address, request) ?? address;
		}

		string[] parts = address.Split('?', 2);
		List<string> sent = [];
		if (parts.Length > 1)
		{
			string mixed = Base64.Encode(Mix(Encoding.UTF8.GetBytes(parts[1]), Config.QUERY_KEY));
			sent.Add("_1=" + URLEncoder.Encode(mixed));
			sent.Add("_2=" + MD5.GetValue(Encoding.UTF8.GetBytes(mixed)));
		}
		if (send != null)
			sent.Add("_3=" + MD5.GetValue(send));
		sent.Add("hl=" + (Language.Japanese() ? "ja" : "en"));
		sent.Add("log=" + (zw?.cgiLogLevel_.GetValueOrDefault(GetFileName(path), LOG_LEVEL) ?? LOG_LEVEL));
		sent.Add("pkg=" + package);
		return $"{parts[0]}?{string.Join('&', sent)}";
	}

	/// <param name="cgi">The name of the request's file, without its ending.</param>
	/// <param name="send">How much the server logs of what is sent; -1 for the usual.</param>
	/// <param name="recv">How much of its answer.</param>
	/// <param name="query">How much of the query.</param>
	public void SetLogLevel(string cgi, int send, int recv, int query) =>
		cgiLogLevel_[cgi] = (send == -1 ? 2 : send) * 100 + (recv == -1 ? 2 : recv) * 10 + (query == -1 ? 3 : query);

	/// <summary>May send a request elsewhere.</summary>
	/// <param name="url">The address with its plain query.</param>
	/// <param name="cgi">The request's name with the same query.</param>
	public virtual string Proc_changeUrl(string url, string cgi) => url;

	/// <summary>Hides a text from whoever looks for texts in the program: as numbers, which a developer puts into the code.</summary>
	public string Encode(string src) =>
		Config.DEBUG ? string.Join(',', Mix(Encoding.UTF8.GetBytes(Base64.Encode(src)), Config.TEXT_KEY)) : "";

	/// <summary>The text that <see cref="Encode"/> has hidden.</summary>
	public string Decode(int[] src) =>
		JString.New(Base64.Decode(Mix(Array.ConvertAll(src, number => (byte)number), Config.TEXT_KEY)));

	/// <param name="key">Empty for none.</param>
	/// <returns>The same bytes.</returns>
	private static byte[] Mix(byte[] bytes, byte[] key)
	{
		if (key.Length > 0)
			Encrypter.Encode(bytes, key);
		return bytes;
	}

	private static string GetGameFolder() =>
		$"{(Config.APPLI_TYPE is Config.APPLITYPE_ANDROID or Config.APPLITYPE_IPHONE ? "android/" : "")}gm{Config.PID}/cgi/";

	private static string GetFileName(string path)
	{
		string file = path[(path.LastIndexOf('/') + 1)..];
		return file.EndsWith(".php", StringComparison.Ordinal) || file.EndsWith(".cgi", StringComparison.Ordinal) ? file[..^4] : file;
	}

	[GeneratedRegex("/gm[0-9]+/cgi/")]
	private static partial Regex GameFolder();
}
