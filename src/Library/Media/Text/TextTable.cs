using System.Collections.Generic;

namespace zorva.vessa.ui;

/// <summary>Turns texts into numbers and back.</summary>
public static class TextTable
{
	public const int USERHEAD = 1000000;

	private static readonly List<string> user_ = [];

	public static int Regist(string text)
	{
		int at = user_.IndexOf(text);
		if (at < 0)
		{
			at = user_.Count;
			user_.Add(text);
		}
		return at + USERHEAD;
	}

	public static string Get(int id) => id >= USERHEAD && id - USERHEAD < user_.Count ? user_[id - USERHEAD] : null;
}
