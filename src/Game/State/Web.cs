/*
 * Builds the addresses of three score requests and sends them with Http.Connect, which gives back
 * raw bytes. An address is the configured one, then the version, then the parameters; as each of
 * these starts with an ampersand, the configured address has to open the query itself.
 */
using System;
using java.net;
using zorva.common.cfg;
using zorva.vessa.io;

namespace ui;

/// <summary>Asks the maker's server for scores. Values that are null are left out.</summary>
[Obsolete("Nothing in the game calls this. Scores only count on this computer.")]
public static class Web
{
	/// <summary>
	/// Only null drops the parameter: an empty value still sends its name, as in "&amp;m=".
	/// Encoding keeps an ampersand inside a value from starting another parameter.
	/// </summary>
	public static string MakeQuery(string query, string value) => value == null ? "" : query + URLEncoder.Encode(value, "UTF-8");

	public static string CgiRegistScoreURL(string m, string s, string r) =>
		WithVersion(Config.URL_REGIST_SCORE) + MakeQuery("&m=", m) + MakeQuery("&s=", s) + MakeQuery("&r=", r);

	public static string CgiGetScoreURL(string m) => WithVersion(Config.URL_GET_SCORE) + MakeQuery("&m=", m);

	public static string CgiRankingURL(string m, string r, string p) =>
		WithVersion(Config.URL_RANKING) + MakeQuery("&m=", m) + MakeQuery("&r=", r) + MakeQuery("&p=", p);

	public static byte[] CgiRegistScore(string m, string s, string r) => Http.Connect(CgiRegistScoreURL(m, s, r), null, false);

	public static byte[] CgiGetScore(string m) => Http.Connect(CgiGetScoreURL(m), null, false);

	public static byte[] CgiRanking(string m, string r, string p) => Http.Connect(CgiRankingURL(m, r, p), null, false);

	private static string WithVersion(string url) => $"{url}&ver={Config.APPLI_VERSION}";
}
