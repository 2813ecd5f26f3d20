using java.lang;
using java.util;
using zorva.vessa.io;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.vessa.system;

// The service for translators, on the servers that all games share. These requests go out in offline mode too: the player asks for
// each of them himself.
public abstract partial class ZorvaBase
{
	private const string LANGPACK_CGI = "com/cgi/langpack.php";

	/// <summary>Shows one of the maker's pages in the browser, or throws what the player is to be told.</summary>
	public static void OpenPage(string url)
	{
		Http.CheckUrl(url);
		if (!Canvas.OpenBrowser(url))
			throw new ZorvaException("The browser didn't start", Language.LT("ブラウザの起動に失敗しました。"), null);
	}

	/// <summary>Does the maker want a template for language packs?</summary>
	/// <param name="ver">The version of the game, times 100.</param>
	/// <param name="hash">Of its text.</param>
	public bool ConnectLangPackCheck(string file, int ver, int hash) =>
		int.Parse(JString.New(Connect(MakeTemplateRequest("check", file, ver, hash)))) == 1;

	/// <summary>Sends such a template.</summary>
	/// <inheritdoc cref="ConnectLangPackCheck"/>
	public void ConnectLangPackSet(string file, int ver, int hash, string data) =>
		Connect(MakeTemplateRequest("set", file, ver, hash), data.GetBytes());

	/// <summary>Opens the page about such a template, as <see cref="OpenPage"/> does.</summary>
	/// <param name="copyFile">A second file that belongs to it, or null.</param>
	public void ConnectLangPackWeb(string file, string copyFile)
	{
		string copy = copyFile == null ? "" : "&file2=" + WithoutBlanks(copyFile);
		OpenPage($"{GetCommonUrl(LANGPACK_CGI)}?file={WithoutBlanks(file)}{copy}");

		static string WithoutBlanks(string name) => name.Replace(" ", "").Replace("\u3000", "");
	}

	/// <summary>What the maker's library of packs has for the player's locale.</summary>
	/// <returns>The blocks of the answer.</returns>
	public byte[][] ConnectLangPackLib() => ConnectLangPackLib(null, JLocale.GetDefault().ToString());

	/// <summary>What it has from one language into another.</summary>
	/// <returns>The blocks of the answer.</returns>
	public byte[][] ConnectLangPackLib(string fromLang, string toLang) =>
		Connect(GetCommonUrl(LANGPACK_CGI) + MakeQuery("mode", "lib") + MakeQuery("from", fromLang) + MakeQuery("lang", toLang), true);

	private string MakeTemplateRequest(string mode, string file, int ver, int hash) =>
		GetCommonUrl(LANGPACK_CGI) + MakeQuery("mode", mode) + MakeQuery("file", file) + MakeQuery("ver", ver) + MakeQuery("hash", hash);
}
