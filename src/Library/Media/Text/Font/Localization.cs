using System;
using System.Collections.Generic;
using Host;
using zorva.common.cfg;

namespace zorva.vessa.ui;

// Screens are laid out for Japanese texts. Translations are longer, so their letters are a little smaller.
public partial class Font
{
	private static readonly Stack<bool> localizeSettingStack_ = new();
	private static bool localizeSettingLock_;

	/// <summary>The language that the machine has its letters for.</summary>
	private static string defaultGUIFontLanguage_;

	/// <summary>Until the unlock, no letters become smaller: they are already.</summary>
	public static void LockLocalizeSetting() => localizeSettingLock_ = true;

	public static void UnlockLocalizeSetting() => localizeSettingLock_ = false;

	/// <summary>Says, until the pop, whether letters are smaller in other languages.</summary>
	public static void PushLocalizeSetting(bool scale) => localizeSettingStack_.Push(scale);

	public static void PopLocalizeSetting() => localizeSettingStack_.TryPop(out _);

	public static void ClearLocalizeSettings() => localizeSettingStack_.Clear();

	/// <summary>Must the letters become smaller for the language?</summary>
	public bool IsNeedLocalizeScale()
	{
		const int SMALLEST = 5;
		bool enabled = localizeSettingStack_.TryPeek(out bool scale) ? scale : Config.LOCALIZE_FONT_SCALE;
		return enabled && !localizeSettingLock_ && !Language.Japanese() && GetHeight() > SMALLEST;
	}

	/// <summary>The size that they get then. Small letters lose a pixel at most.</summary>
	public int GetLocalizeScale()
	{
		const int SMALL = 9;
		int height = GetHeight();
		int size = (int)((Config.ASIA_FONT_SCALE && IsAsian() ? 0.98f : 0.83f) * height + 0.1f);
		return height <= SMALL ? Math.Max(size, height - 1) : size;
	}

	/// <summary>
	/// Gives the machine the Latin letters that go with the game's pictures. Beside Japanese letters, those of the same font
	/// look better.
	/// </summary>
	internal static void UpdateGUIFont()
	{
		string language = Language.GetLanguageCode();
		if (language == defaultGUIFontLanguage_)
			return;
		defaultGUIFontLanguage_ = language;
		Machine.Current.Glyphs.Own = Language.Japanese() ? null : LetterSheet.Load();
		TextLayout.ClearCache();
	}

	/// <summary>Is the language Korean or Chinese?</summary>
	internal static bool IsAsian()
	{
		string code = Language.GetLanguageCode();
		return code.StartsWith("ko", StringComparison.OrdinalIgnoreCase) || code.StartsWith("zh", StringComparison.OrdinalIgnoreCase);
	}

	/// <summary>
	/// Gives a font the size that a text has in the player's language, until it is disposed: that of the text's format, or else
	/// a smaller one than in Japanese. Texts within the text don't become smaller once more.
	/// </summary>
	internal readonly ref struct LocalSize
	{
		private readonly Font font_;
		private readonly Looks before_;
		private readonly bool isLocked_;

		/// <param name="format">Null for none.</param>
		public LocalSize(Font font, TextFormat format)
		{
			font_ = font;
			before_ = font.Look;
			isLocked_ = localizeSettingLock_;
			int height = font.GetHeight();
			int size = format == null || Language.Japanese() ? -1 : format.GetFont();
			if (size != -1)
				font.SetSize(size, true);
			else if (font.IsNeedLocalizeScale())
			{
				font.SetSize(font.GetLocalizeScale(), true);
				Shift = (height - font.GetHeight()) * 0.5f;
			}
			else
				return;
			LockLocalizeSetting();
		}

		/// <summary>How far down the smaller letters must move to stay in the middle of their line.</summary>
		public float Shift { get; }

		public void Dispose()
		{
			font_.Look = before_;
			localizeSettingLock_ = isLocked_;
		}
	}
}
