using System;
using System.Collections.Generic;
using System.IO;
using java.lang;
using java.net;
using java.util;
using zorva.common.cfg;
using zorva.vessa.io;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.vessa.system;

// Saves that the player and the maker's support send one another, in pieces. It needs no login, since that may be what went wrong.
public abstract partial class ZorvaBase
{
	private const int SUPPORT_PIECE = 1 << 20;

	/// <summary>Bytes. All saves of a player are much smaller.</summary>
	private const int SUPPORT_MAX = 64 << 20;

	/// <summary>The server's word for a code that it doesn't know.</summary>
	private const int SUPPORT_UNKNOWN = -200;

	/// <summary>The page of the support, with the beginning of a query.</summary>
	public static string URL_SP =>
		$"{Config.SUPPORT_SERVER}{Config.SUPPORT_FOLDER}/{(IsDevelopmentMode ? "save_debug.php" : "save.php")}?pid={Config.PID}&ver={Config.APPLI_VERSION}";

	/// <summary>Sends saves to the maker's support.</summary>
	/// <param name="progress">Is told how far it has come; may be null.</param>
	/// <param name="data">May be empty.</param>
	/// <param name="name">The player's, if he has one.</param>
	/// <param name="infomation">What the support should know.</param>
	/// <param name="error">Why the player asks for help; may be null.</param>
	public static void SpOut(Progress progress, byte[] data, string name, string infomation, Exception error)
	{
		string package = IApplication.GetCurrentApp().GetPackageName();
		string url = $"{URL_SP}{(error == null ? "" : "&err=1")}&pkg={package}";
		SpTask[] tasks = MakeSendDataTask(data, $"pkg={package}\n{infomation}", error);
		string label = JCalendar.GetInstance().GetString("([YYYY].[MM].[DD]_[HH].[mm].[ss])") + GetLabel(name);
		SetProgress(progress, 0, tasks.Length);
		for (int i = 0; i < tasks.Length; i++)
		{
			Http.Connect($"{url}&file={tasks[i].File}&index={tasks[i].Position}&name={label}", tasks[i].Data, true);
			SetProgress(progress, i + 1, tasks.Length);
		}
	}

	/// <summary>Gets what the support has put ready for the player, who can get it once.</summary>
	/// <param name="progress">Is told how far it has come; may be null.</param>
	/// <param name="code">The support has told it to the player. Without one, developers get their own saves.</param>
	/// <returns>Empty if there is nothing.</returns>
	public static byte[] SpIn(Progress progress, string code)
	{
		SetProgress(progress, 0, 1);
		string file = URLEncoder.Encode((string.IsNullOrEmpty(code) ? "save" : code) + ".bin");
		string url = $"{URL_SP}&load={file}";
		string[] answer = JString.New(Http.Connect(url + "&size=1", null, false)).Split('\n');
		if (answer is ["NG", var error, ..] && int.TryParse(error, out int number) && number == SUPPORT_UNKNOWN)
			return [];
		if (!int.TryParse(answer[0], out int size) || size is < 0 or > SUPPORT_MAX)
			throw new IOException($"The support has no saves of a size \"{answer[0]}\"");
		byte[] data = new byte[size];
		for (int position = 0; position < size;)
		{
			int length = Math.Min(SUPPORT_PIECE, size - position);
			byte[] piece = Http.Connect($"{url}&pos={position}&len={length}", null, false);
			// Errors come in the place of a piece, too.
			if (piece.Length != length)
				throw new IOException($"The support sent {piece.Length} bytes instead of {length}");
			piece.CopyTo(data, position);
			position += length;
			SetProgress(progress, position, size);
		}
		if (!string.IsNullOrEmpty(code) && !Config.DEBUG)
			DeleteFromSupport(file);
		return data;
	}

	/// <summary>Divides what is sent: first a text about the game and its device, then the pieces of the data.</summary>
	/// <param name="infomation">More lines of that text; may be null.</param>
	/// <param name="error">May be null.</param>
	public static SpTask[] MakeSendDataTask(byte[] data, string infomation, Exception error)
	{
		string user = GetInstance().CheckUserId() ? $"userid={GetInstance().GetUserId()}\n" : "";
		string text = $"dev={Config.GetPlatform()}\nver={Config.APPLI_VERSION}\n{user}locale={JLocale.GetDefault()}\n";
		if (!string.IsNullOrEmpty(infomation))
			text += infomation.EndsWith('\n') ? infomation : infomation + "\n";
		if (error != null)
			text += "error=" + Describe(error);
		List<SpTask> tasks = [new SpTask(WithoutPlayer(text).GetBytes(), "info", 0)];
		for (int start = 0; start < data.Length; start += SUPPORT_PIECE)
			tasks.Add(new SpTask(data[start..Math.Min(start + SUPPORT_PIECE, data.Length)], "save", start / SUPPORT_PIECE));
		return [.. tasks];
	}

	/// <summary>The request that failed last, if one did, and the error itself.</summary>
	private static string Describe(Exception error)
	{
		string request = Http.GetErrorUrl() is { Length: > 0 } url ? $"{GetFileName(Http.WithoutQuery(url))},{Http.GetErrorCode()}\n" : "";
		return request + error;
	}

	/// <summary>Errors name files, and these the player.</summary>
	private static string WithoutPlayer(string text)
	{
		string home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
		return home.Length > 1 ? text.Replace(home, "~") : text;
	}

	private static string GetLabel(string name)
	{
		string label = string.Concat((name ?? "").Split('\b', '\r', '\n', '\t')).Trim();
		return label == "" ? "" : URLEncoder.Encode(" " + label);
	}

	/// <summary>The player has his saves, whether the server forgets them or not.</summary>
	private static void DeleteFromSupport(string file)
	{
		try
		{
			Http.Connect($"{URL_SP}&delete={file}", null, true);
		}
		catch (Exception e)
		{
			Log.Info("DeleteFromSupport", e);
		}
	}

	private static void SetProgress(Progress progress, int done, int all)
	{
		if (progress != null)
			progress.Value = (int)(100L * done / all);
	}

	/// <summary>One piece on its way to the support.</summary>
	/// <param name="File">"info" for the text, "save" for data.</param>
	/// <param name="Position">The piece's number.</param>
	public readonly record struct SpTask(byte[] Data, string File, int Position);
}
