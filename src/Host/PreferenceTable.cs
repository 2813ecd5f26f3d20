using System.Collections.Generic;

namespace Host;

/// <summary>Preferences in memory. A value that was set as another type counts as missing.</summary>
public abstract class PreferenceTable : IPreferences
{
	/// <summary>Each an int, a float or a string.</summary>
	protected Dictionary<string, object> Values { get; set; } = [];

	public bool Has(string key) => Values.ContainsKey(key);
	public int GetInt(string key, int missing = 0) => Get(key) is int value ? value : missing;
	public float GetFloat(string key, float missing = 0) => Get(key) is float value ? value : missing;
	public string? GetText(string key, string? missing = null) => Get(key) as string ?? missing;
	public void Set(string key, int value) => Values[key] = value;
	public void Set(string key, float value) => Values[key] = value;
	public void Set(string key, string value) => Values[key] = value;
	public void Delete(string key) => Values.Remove(key);
	public void DeleteAll() => Values.Clear();
	public abstract void Save();

	private object? Get(string key) => Values.GetValueOrDefault(key);
}
