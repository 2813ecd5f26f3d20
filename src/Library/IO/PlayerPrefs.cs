using System;
using Host;
using zorva.common.cfg;

namespace zorva.vessa.io;

/// <summary>The machine's preferences, where each application has keys of its own.</summary>
public static class PlayerPrefs
{
	/// <summary>The key as the machine has it.</summary>
	public static string GetKey(string key)
	{
		if (Config.ROOT_FOLDER != "")
			return Config.ROOT_FOLDER.Replace('/', '_') + key;
		return Config.MULTIPLE_PACKAGE ? "root_" + key : key;
	}

	public static int GetInt(string key, int defaultValue = 0) => Machine.Current.Preferences.GetInt(GetKey(key), defaultValue);

	public static float GetFloat(string key, float defaultValue = 0) => Machine.Current.Preferences.GetFloat(GetKey(key), defaultValue);

	public static string GetString(string key, string defaultValue = "") => Machine.Current.Preferences.GetText(GetKey(key), defaultValue);

	public static void SetInt(string key, int value) => Machine.Current.Preferences.Set(GetKey(key), value);

	public static void SetFloat(string key, float value) => Machine.Current.Preferences.Set(GetKey(key), value);

	public static void SetString(string key, string value) => Machine.Current.Preferences.Set(GetKey(key), value);

	public static bool HasKey(string key) => Machine.Current.Preferences.Has(GetKey(key));

	public static void DeleteKey(string key) => Machine.Current.Preferences.Delete(GetKey(key));

	/// <summary>Deletes the keys of all who share the preferences, so it is refused where there are others.</summary>
	public static void DeleteAll()
	{
		if (Config.MULTIPLE_PACKAGE)
			throw new InvalidOperationException("DeleteAll は使えません。");
		Machine.Current.Preferences.DeleteAll();
	}

	/// <summary>Makes all changes outlive the program.</summary>
	public static void Save() => Machine.Current.Preferences.Save();
}
